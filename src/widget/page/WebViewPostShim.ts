/** Stands before the scripts that the app puts into outside web pages. */
export const WebViewPostShim = {
  /** Defines `sendData(text)`, which hands a text to the app. */
  postFunction: `
function sendData(data) {
  if (!window.ReactNativeWebView) throw new Error('postMessage接口还未注入');
  window.ReactNativeWebView.postMessage(data);
}
`,
};
