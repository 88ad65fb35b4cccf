/** The app hears a page's `window.postMessage(text)`; what scripts tell each other stays theirs. */
const patchPostMessage = `
  var postToPage = window.postMessage;
  window.postMessage = function (message) {
    if (typeof message === 'string') window.ReactNativeWebView.postMessage(message);
    else postToPage.apply(window, arguments);
  };`;

/** Tells the app how far down the page is, so that pulling it down refreshes only at its top. */
export const patchPostMessageJsCode = `(function () {${patchPostMessage}
  window.addEventListener('scroll', function () {
    var offset = document.documentElement.scrollTop || document.body.scrollTop;
    var locked = offset === 0 && document.body.style.overflow === 'hidden';
    window.postMessage(JSON.stringify({ event: 'onScroll', data: locked ? 1 : offset }));
  });
})();
true;`;

/** The sign-up page's own links lead to the app's screens. */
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
