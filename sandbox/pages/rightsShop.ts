import { shortYuan } from '@/core/money';
import { addPages } from '../pages';
import { games } from '../world/games';
import { escapeHtml, htmlPage } from './shared/html';

const style = `body { margin: 24px; color: #333; } ul { padding: 0; } b { color: #C92A2A; }
  li { display: flex; justify-content: space-between; padding: 14px 0; border-bottom: 1px solid #E6E6E6; }`;

/** The shop outside the app, to which the wish space leads on iPhones. */
addPages({
  '/rights-shop'() {
    const rows = games.random.prizes.map(
      ({ name, price }) => `<li>${escapeHtml(name)}<b>价值 ¥${shortYuan(price)}</b></li>`,
    );
    return htmlPage('权益市场', style, `<h1>权益市场</h1><p>本期商品</p><ul>${rows.join('')}</ul>`);
  },
});
