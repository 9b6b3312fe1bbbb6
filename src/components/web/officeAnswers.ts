/**
 * Runs in the console's page on phones. The page answers by posting to its own window, where nobody
 * listens: "success" and "faild" are handed to the app, all else goes on as the page means it.
 */
export const officeAnswers = `(function () {
  var post = window.postMessage;
  window.postMessage = function (data) {
    if (data === "success" || data === "faild") window.ReactNativeWebView.postMessage(data);
    else post.apply(window, arguments);
  };
})(); true;`;
