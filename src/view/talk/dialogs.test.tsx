// @vitest-environment happy-dom

import { act, createRef, type ReactElement } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, onTestFinished, test, vi } from 'vitest';
import { BountyDialog } from './BountyDialog';
import { MemberActionModal } from './MemberActionModal';
import { ReplyInputBar } from './ReplyInputBar';

// What no screen offers, and so no journey reaches.

function show(dialog: ReactElement) {
  // React looks for this global and warns about `act` when it is not set.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  // Registered before the first render, so the tree is removed even if rendering or the test
  // fails. Otherwise its buttons would remain in the document, where `press` of the next test
  // could find them.
  onTestFinished(() => act(() => root.unmount()));
  act(() => root.render(dialog));
}

/**
 * Searches the whole document, since a dialog may be drawn outside the container. The text must
 * match exactly, and a name that is not found clicks nothing without an error, so the expectations
 * after it have to notice.
 */
const press = (name: string) =>
  act(async () =>
    [...document.querySelectorAll<HTMLElement>('[role=button]')]
      .find(({ textContent }) => textContent === name)
      ?.click(),
  );

test('the bounty dialog stays for a tap into its field, and closes by its button', async () => {
  const closeModal = vi.fn();
  show(<BountyDialog show closeModal={closeModal} />);
  act(() => document.querySelector('input')?.click());
  expect(closeModal).not.toHaveBeenCalled();
  await press('提交');
  // Demands exactly one call, with `false` as its only argument.
  expect(closeModal.mock.calls).toEqual([[false]]);
});

test('each action on a person goes to its own handler, and the box stays', async () => {
  const done: string[] = [];
  show(
    <MemberActionModal
      _dialogVisible
      _addBlack={() => done.push('block')}
      _excuse={() => done.push('silence')}
      _Kicking={() => done.push('remove')}
    />,
  );
  // The names are pressed in another order than the handlers are listed, so a mix-up would show.
  // Had the box closed after the first, the later presses would find no button and `done` would be
  // shorter.
  for (const name of ['踢人', '拉黑', '禁言']) await press(name);
  expect(done).toEqual(['remove', 'block', 'silence']);
});

test('the reply bar sends nothing while it is empty, but a picture without words', async () => {
  const callBack = vi.fn(async () => false);
  const bar = createRef<{ handleImages(picture: { uri: string }): void }>();
  show(<ReplyInputBar ref={bar} callBack={callBack} onClosed={() => {}} />);
  await press('发送');
  // Hands the picture over through the ref, so that no picker has to be opened.
  act(() => bar.current?.handleImages({ uri: '/photos/1.jpg' }));
  await press('发送');
  // The single call shows that the first press sent nothing; the second sent an empty text with
  // the path of the picture.
  expect(callBack.mock.calls).toEqual([['', '/photos/1.jpg']]);
});
