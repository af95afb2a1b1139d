/**
 * The allergy pages post to their own window, as web views once had it. The app gets each text; the call goes on as it
 * was. Pages that look closer find a function like the one they know.
 */
export const patchPostMessageFunction = `{
  const { postMessage } = window;
  const post = (...given) => {
    if (typeof given[0] === 'string') ReactNativeWebView.postMessage(given[0]);
    postMessage.apply(window, given);
  };
  post.toString = () => String(Object.hasOwnProperty).replace('hasOwnProperty', 'postMessage');
  window.postMessage = post;
}`;
