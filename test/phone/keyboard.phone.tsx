/*
 * Opens screens and dialogs that hold fields, raises the keyboard and measures where things end
 * up. The first test wants a button directly above the keyboard, the second wants the head of a
 * high sheet still below the upper inset. Boxes are taken after the keyboard is up, since that is
 * what moves them.
 */
import { afterEach, beforeAll, expect, test } from '@jest/globals';
import { createRef } from 'react';
import { QuestionType } from '@/core/enumerations';
import type { Sheet } from '@/view/contribution/form/libraryKinds';
import { openDialog } from '@/widget/dialog/DialogHost';
import type { ModalHandle } from '@/widget/dialog/ModalBase';
import { device } from './device';
import { boxOf } from './layout';
import {
  control,
  goHome,
  keyboardTop,
  openScreen,
  raiseKeyboard,
  screen,
  settle,
  signIn,
} from './support';

// As in the app, what comes with a screen is loaded only once the window is measured.
const loadSheet = () => import('@/view/contribution/form/AddInfoSheet');
const loadReplyBox = () => import('@/view/talk/ReplyInputBar');

beforeAll(async () => signIn(await control('person')));
afterEach(goHome);

/**
 * A function, because the thing it creates needs the sandbox at the time of the test; the table
 * below is built earlier, before anybody is signed in.
 */
const comments = async () => ({
  objectId: (await control('thing', { code: '6901234567892' })).id,
  objectType: 1,
  questionType: QuestionType.comment,
});

test.each([
  ['a comment', '提交', async () => openScreen('CommentDetails', await comments())],
  ['a quick reply', '发送', async () => (await loadReplyBox()).popReplyBox(async () => true)],
  ['the search for a friend', '确定', () => openScreen('RelatedCarLicensePlate')],
])('the button for %s lies directly above the keyboard', async (_, name, open) => {
  await open();
  const button = await screen.findByRole('button', { name });
  await raiseKeyboard();

  // Only the padding of its bar lies between them.
  const gap = keyboardTop - boxOf(button).bottom;
  // A negative gap means that the keyboard covers the button: a keyboard top of 500 and a button
  // bottom of 510 give -10.
  expect(gap).toBeGreaterThanOrEqual(0);
  expect(gap).toBeLessThanOrEqual(20);
});

test('a sheet as high as the window keeps its head in view', async () => {
  const { AddInfoSheet } = await loadSheet();
  const sheet = createRef<ModalHandle<Sheet>>();
  void openDialog(() => <AddInfoSheet ref={sheet} texts={{}} onChange={() => {}} />);
  await settle();
  // The ref is filled only when the dialog has been drawn, hence the settling before. Were it
  // still null, nothing would be shown and the search for the head would fail.
  sheet.current?.show(undefined, { line: '保质期', fields: [{ sent: 'day', label: '天数' }] });
  const head = await screen.findByText('添加信息');
  await raiseKeyboard();
  expect(boxOf(head).top).toBeGreaterThanOrEqual(device.insets.top);
});
