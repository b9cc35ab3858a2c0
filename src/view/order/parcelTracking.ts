import { readRecord } from '@/core/records';
import { WebViewPostShim } from '@/widget/page/WebViewPostShim';

/** The script's answer when the page is not the one that it was written for. */
export const unreadable = 'unreadable';

/** Searches the carrier's page and reads its result. The tracking number stands between the halves. */
const ParcelTrackScript = {
  start: `
function getLogistics(number) {
  var field = document.getElementById('J_SearchInput');
  var button = document.getElementById('J_SearchBtn');
  if (!field || !button) return sendData('${unreadable}');
  field.value = number;
  button.click();
  setTimeout(closeTagA, 1000);
}
function closeTagA() {
  var link = document.querySelector('.J_MIDDLEWARE_FRAME_WIDGET div a');
  if (link) link.click();
  setTimeout(logistics, 500);
}
function logistics() {
  var result = document.getElementById('J_PackageDetail');
  if (!result) return sendData('${unreadable}');
  sendData(JSON.stringify([].map.call(result.querySelectorAll('li'), function (entry) {
    var spans = entry.querySelectorAll('span');
    return { time: spans[0] ? spans[0].textContent : '', data: spans[1] ? spans[1].textContent : '' };
  })));
}
getLogistics("`,
  end: '");',
};

/** The number comes from the seller: whatever it holds stays inside its quotes. */
export function _inputText(trackingNumber: string): string {
  const escaped = trackingNumber.replace(
    /\W/g,
    (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`,
  );
  return WebViewPostShim.postFunction + ParcelTrackScript.start + escaped + ParcelTrackScript.end;
}

export class ParcelState {
  time = '';
  data = '';
}

/** The states in a message of the page; nothing when it is no list. */
export function statesIn(message: string): ParcelState[] | undefined {
  try {
    const list: unknown = JSON.parse(message);
    if (!Array.isArray(list)) return undefined;
    if (list.length === 0) return [{ time: '', data: '待揽件' }];
    return list.map((entry) => readRecord(ParcelState, entry));
  } catch {
    return undefined;
  }
}
