import { addPages, pageFont } from '../pages';
import { articles } from '../world/articles';
import { files } from '../world/files';

const style = `
  body { margin: 0 auto; padding: 16px 20px 40px; max-width: 640px; color: #444;
    font: 16px/1.8 ${pageFont}; }
  h1 { margin: 0 0 4px; font-size: 21px; line-height: 1.4; color: #222; }
  time { font-size: 13px; color: #999; }
  img { display: block; width: 100%; margin: 14px 0; border-radius: 8px; }
  .coupon { display: flex; width: 100%; margin-top: 12px; padding: 14px 16px; font: inherit;
    align-items: center; justify-content: space-between; text-align: left; color: #fff;
    background: #ff9a4d; border: 0; border-radius: 8px; }
`;

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' };
const escaped = (text: string) => text.replace(/[&<"]/g, (sign) => entities[sign] ?? sign);

const toBase64 = (bytes: Uint8Array) => Buffer.from(bytes).toString('base64');

/** Without the app around it, a coupon tells the page that holds this one. */
const tell = "parent.postMessage(this.value, '*')";

addPages({
  /** An article as the app shows it, and as those see it who are sent the link. */
  '/equityNanny': ({ searchParams }) => {
    const article = articles.find(searchParams.get('id') ?? '');
    if (!article) return { type: 'text/html; charset=utf-8', body: '<p>文章不存在' };
    const { title, time, imageId, text, coupons } = article;
    // Carried along: the picture's own address answers only those who are logged in.
    const picture = files.get(imageId);
    const source = picture && `data:${picture.type};base64,${toBase64(picture.bytes)}`;
    const date = new Date(time).toLocaleDateString('zh-CN');
    return {
      type: 'text/html; charset=utf-8',
      body: `<!doctype html><html lang="zh-CN"><meta charset="utf-8">
        <meta name="viewport" content="width=device-width"><title>${escaped(title)}</title>
        <style>${style}</style><h1>${escaped(title)}</h1><time>权益保姆 ${date}</time>
        ${source ? `<img src="${source}" alt="">` : ''}
        ${text.map((paragraph) => `<p>${escaped(paragraph)}</p>`).join('')}
        ${coupons
          .map(
            ({ id, name }) =>
              `<button class="coupon" value="${id}" onclick="${tell}">${escaped(name)}<b>领取</b></button>`,
          )
          .join('')}</html>`,
    };
  },
});
