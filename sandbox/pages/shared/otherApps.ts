/*
 * Gives other apps' dialogs their common look and their way back to Lumo. `addDialog` registers
 * one path twice: GET shows the dialog, and POST takes the person's choice, has the dialog turn it
 * into an answer and passes that to `decide` under the `question` from the address. The page's
 * script posts to its own address, so the query that opened the dialog is there again when the
 * choice arrives.
 */
import { decide } from '../../decisions';
import { addPages, addPosts, bare, type Page } from '../../pages';
import { htmlPage } from './html';

const style = (color: string) => `
  * { box-sizing: border-box; font: inherit; }
  body { margin: 0; min-height: 100vh; background: #f3f5f7; color: #39424e;
    font-size: 16px; line-height: 1.5; }
  header { padding: 14px; background: ${color}; color: #fff; text-align: center; font-weight: 600; }
  form, p { max-width: 420px; margin: 0 auto; padding: 24px 20px; }
  form > * { display: block; width: 100%; margin: 0 0 12px; }
  label, .card { display: flex; align-items: center; gap: 12px; padding: 10px 14px;
    background: #fff; border-radius: 12px; }
  img { width: 44px; height: 44px; border-radius: 22px; object-fit: cover; }
  label input[name=nickname] { flex: 1; min-width: 0; border: 0; outline: 0; padding: 10px 0; }
  small { display: block; color: #8b95a3; overflow-wrap: anywhere; }
  .goods, .amount { text-align: center; }
  .amount { font-size: 40px; }
  button { padding: 12px; border: 0; border-radius: 12px; background: #fff; color: inherit; }
  button:first-of-type { margin-top: 24px; background: ${color}; color: #fff; }
`;

/** Sends the choice and leaves a word for browsers that stay open after it. */
const script = `
  document.forms[0].onsubmit = async (event) => {
    event.preventDefault();
    const choice = new URLSearchParams(new FormData(event.target));
    choice.set('choice', event.submitter.value);
    await fetch(location.href, { method: 'POST', body: choice });
    document.forms[0].outerHTML = '<p>请返回 Lumo</p>';
  };
`;

/**
 * Title, content and labels go into the body as markup, so callers must escape foreign text first.
 * The keys of `choices` come back as the field `choice`, and the first one gets the coloured
 * button.
 */
export function show(
  title: string,
  content: string,
  choices: Record<string, string>,
  color = '#43c982',
): Page {
  const buttons = Object.entries(choices).map(
    ([choice, label]) => `<button value="${choice}">${label}</button>`,
  );
  const form = `<form>${content}${buttons.join('')}</form>`;
  return htmlPage(
    title,
    style(color),
    `<header>${title}</header>${form}<script>${script}</script>`,
  );
}

export type Fields = Record<string, string | undefined>;

export interface Dialog {
  show(fields: Fields): Page;
  /** What the app hears of each choice. */
  answer(fields: Fields): unknown;
}

/** A page on which another app asks the person, and the POST that passes the choice on to Lumo. */
export function addDialog(
  path: string,
  dialog: Dialog,
  takePreset?: () => Fields | undefined,
): void {
  const choose = (url: URL, choice: Fields) => {
    // Posted fields win over the query: `?question=7&order=x` with a posted `choice=pay` gives all
    // three.
    const fields: Fields = { ...Object.fromEntries(url.searchParams), ...choice };
    decide(fields.question ?? '', dialog.answer(fields));
  };
  addPages({
    [path]: (url) => {
      // The preset is taken once per visit and decided before the page is made; the dialog is
      // still shown afterwards.
      const preset = takePreset?.();
      if (preset) choose(url, preset);
      return dialog.show(Object.fromEntries(url.searchParams));
    },
  });
  addPosts({
    [path]: (url, { fields }) => {
      choose(url, fields);
      return bare(204);
    },
  });
}
