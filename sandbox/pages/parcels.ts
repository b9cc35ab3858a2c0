/*
 * Plays a carrier's tracking page together with the list that its script fetches. A click on the
 * button asks `/parcels/trace` synchronously, puts the answer into `result` and only then shows
 * the layer, whose link hides it again and returns false so that `#` is not followed. The script
 * reaches the elements as globals named after their ids, so markup and script must change
 * together.
 */
import { getFormatDateStr } from '@/core/dateFormat';
import { addPages, bare } from '../pages';
import { parcels } from '../world/parcels';
import { escapeHtml, htmlPage } from './shared/html';

const style = `
  body { margin: 24px auto; padding: 0 16px; max-width: 560px; color: #333; }
  input, button { padding: 8px 12px; font: inherit; }
  li { margin: 10px 0; }
  li span:first-child { margin-right: 12px; color: #888; }
  .J_MIDDLEWARE_FRAME_WIDGET div { position: fixed; inset: 30% 15% auto; padding: 24px;
    background: #fff; box-shadow: 0 0 0 100vmax #0006; }
`;

// The app's script reads the result after a fixed time, so the search waits for its answer.
const script = `
  J_SearchBtn.onclick = () => {
    const request = new XMLHttpRequest();
    request.open('GET', '/parcels/trace?number=' + encodeURIComponent(J_SearchInput.value), false);
    request.send();
    result.innerHTML = request.responseText;
    layer.hidden = false;
  };
  layer.querySelector('a').onclick = () => !(layer.hidden = true);
`;

addPages({
  /** The carrier's public page, which the app reads out of sight. */
  '/parcels': () =>
    htmlPage(
      '快递查询',
      style,
      `<h1>快递查询</h1>
        <input id="J_SearchInput" placeholder="请输入快递单号"> <button id="J_SearchBtn">查询</button>
        <div id="result"></div>
        <section id="layer" class="J_MIDDLEWARE_FRAME_WIDGET" hidden>
          <div>物流信息每小时更新一次。<a href="#">知道了</a></div>
        </section>
        <script>${script}</script>`,
    ),

  '/parcels/trace': ({ searchParams }) => {
    // A missing number is traced as an empty one.
    const entries = parcels
      .trace(searchParams.get('number') ?? '')
      .map(
        ({ time, text }) =>
          `<li><span>${getFormatDateStr(time)}</span><span>${escapeHtml(text)}</span></li>`,
      );
    // This is a fragment without the page around it, because the script assigns it to `innerHTML`.
    return bare(200, `<ul id="J_PackageDetail">${entries.join('')}</ul>`);
  },
});
