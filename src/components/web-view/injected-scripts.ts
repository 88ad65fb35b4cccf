/**
 * Sends texts that a page posts with `window.postMessage` to the app; messages of other types stay
 * between the page's scripts.
 */
const patchPostMessage = `
  var postToPage = window.postMessage;
  window.postMessage = function (message) {
    if (typeof message === 'string') window.ReactNativeWebView.postMessage(message);
    else postToPage.apply(window, arguments);
  };`;

/** Also reports the scroll offset, because pulling the page down refreshes it only at its top. */
export const patchPostMessageJsCode = `(function () {${patchPostMessage}
  window.addEventListener('scroll', function () {
    var offset = document.documentElement.scrollTop || document.body.scrollTop;
    var locked = offset === 0 && document.body.style.overflow === 'hidden';
    window.postMessage(JSON.stringify({ event: 'onScroll', data: locked ? 1 : offset }));
  });
})();
true;`;

/** Also turns links of the sign-up page into messages that open the app's screens. */
export const signupMessages = `(function () {${patchPostMessage}
  function tellOfClicks(selector, event) {
    var element = document.querySelector(selector);
    if (!element) return;
    element.addEventListener('click', function () {
      window.postMessage(JSON.stringify({ event: event }));
    });
  }
  tellOfClicks('.button-wrapper .vantora-link', 'openSignup');
  tellOfClicks('button[data-testid="login-button"]', 'openLogin');
})();
true;`;
