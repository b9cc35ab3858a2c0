import { addPages } from '../../pages';
import { escapeHtml, htmlPage } from './html';

type Section = () => string | Promise<string>;

const sections = new Map<string, { content: Section; isLong: boolean }>();

/**
 * Adds to the page at the sandbox's own address. The content is markup, made anew for each visit;
 * tables, and `<figure>`s with a picture and a caption, are styled by the page. Long ones come last.
 */
export function addSection(title: string, content: Section, isLong = false): void {
  sections.set(title, { content, isLong });
}

const style = `
  body { margin: 0 auto; padding: 8px 20px 40px; max-width: 880px; background: #f2f2f2; color: #333;
    font-size: 15px; line-height: 1.6; }
  h1 { margin-bottom: 4px; font-size: 24px; }
  h2 { margin: 0 0 8px; font-size: 17px; }
  p, figcaption, th { color: #6b6b6b; font-weight: normal; }
  section { margin-top: 16px; padding: 16px; background: #fff; border-radius: 12px; }
  table { width: 100%; border-collapse: collapse; text-align: left; }
  td { padding: 6px 0; border-top: 1px solid #e6e6e6; }
  figure { display: inline-block; margin: 8px; text-align: center; vertical-align: top; }
  img, svg { max-width: 100%; }
`;

async function frontPage() {
  const parts = [...sections]
    .sort(([, one], [, other]) => Number(one.isLong) - Number(other.isLong))
    .map(
      async ([title, { content }]) =>
        `<section><h2>${escapeHtml(title)}</h2>${await content()}</section>`,
    );
  return htmlPage(
    'Lumo 沙盒',
    style,
    `<h1>Lumo 沙盒</h1>
      <p>后台、聊天、推送、支付和地图都在本机模拟，不会发出真实的消息或付款；停止后一切复原。</p>
      ${(await Promise.all(parts)).join('')}`,
  );
}

addPages({
  '/': ({ pathname }) => (pathname === '/' ? frontPage() : undefined),
  /** For when the app has the first address. */
  '/sandbox': frontPage,
});
