import type { Page } from '../../pages';

/** The font that the app itself has in a browser. */
const font = "-apple-system, 'Segoe UI', Roboto, Helvetica, Arial, sans-serif";

export const escapeHtml = (text: string) =>
  text.replace(/[&<>"']/g, (character) => `&#${character.charCodeAt(0)};`);

/** A page for a phone's window. The title is a text; style and content go in as they are. */
export const htmlPage = (title: string, style: string, content: string): Page => ({
  type: 'text/html; charset=utf-8',
  body: `<!doctype html><html lang="zh-CN"><meta charset="utf-8">
    <meta name="referrer" content="no-referrer">
    <meta name="viewport" content="width=device-width"><title>${escapeHtml(title)}</title>
    <style>html { scrollbar-width: none; } body { font-family: ${font}; } ${style}</style>${content}</html>`,
});
