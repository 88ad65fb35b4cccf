/* The scripts of the service's pages. A data attribute switches each part on. */
(() => {
  const all = (selector) => document.querySelectorAll(selector);
  const post = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));

  // A page that comes into sight in the app's frame begins at its title, or screen readers say
  // nothing. They need a moment to notice that the page before has gone, and that this one has the
  // focus, which the app gives it once it has loaded. Where the title is still the same after a press,
  // the page begins at what has come of it, and where the member comes back to it, at what they had
  // pressed.
  const result = document.querySelector('[data-result]');
  let start = result ?? document.querySelector('h1');
  function begin() {
    const { activeElement, body } = document;
    const isFollowed = result || window.parent !== window;
    if (!start || !isFollowed || !document.hasFocus() || activeElement !== body) return;
    if (start.tabIndex < 0) start.tabIndex = -1;
    start.focus({ preventScroll: true });
  }
  document.addEventListener('focusin', ({ target }) => {
    start = target;
  });
  new IntersectionObserver(([page]) => page.isIntersecting && setTimeout(begin, 800)).observe(
    document.documentElement,
  );

  for (const button of all('[data-post]')) {
    button.addEventListener('click', () => post(JSON.parse(button.dataset.post)));
  }

  // The browser's Back and the page's own back button do the same.
  document.addEventListener('click', (event) => {
    const back = event.target instanceof Element && event.target.closest('a[data-back]');
    if (!back) return;
    event.preventDefault();
    window.kestovaBack(back.href);
  });

  /** Stores the step. This may fail in a frame of another site, which has no storage. */
  function remember(name) {
    try {
      if (name) sessionStorage.setItem('app', name);
      return sessionStorage.getItem('app');
    } catch {
      return name;
    }
  }

  // A page in a tab of its own reaches the app only by this channel; the address contains the name
  // of the app's window. If that window is gone, the app opens in this tab. On a phone the address
  // itself opens the app.
  const [, opener] = /^#app=(.+)$/.exec(window.location.hash) ?? [];
  const app = remember(opener);
  for (const link of window.ReactNativeWebView || !app ? [] : all('a[href^="vantora:"]')) {
    link.addEventListener('click', (event) => {
      event.preventDefault();
      const channel = new BroadcastChannel('kestova-links');
      const open = () => window.location.assign(`/?open=${encodeURIComponent(link.href)}`);
      const unanswered = setTimeout(open, 1000);
      channel.onmessage = ({ data }) => {
        if (data.isTaken !== link.href) return;
        clearTimeout(unanswered);
        window.close();
      };
      channel.postMessage({ app, url: link.href });
    });
  }

  function show(form, message) {
    const alert = form.querySelector('[role="alert"]');
    if (!alert) return;
    alert.textContent = message;
    alert.hidden = !message;
  }

  async function send(form) {
    const response = await fetch(form.action, {
      method: 'POST',
      headers: { accept: 'application/json' },
      body: new URLSearchParams(new FormData(form)),
    });
    // What a failing server says is not meant for members.
    if (response.status >= 500) return { message: document.body.dataset.failed };
    return response.json();
  }

  // Fields become required with the first attempt to send them. Before it, Firefox would tell screen
  // readers that each empty one is invalid. Enter in a field presses the form's button, too.
  document.addEventListener('click', ({ target }) => {
    const form = target instanceof Element && target.closest('[type="submit"]')?.form;
    if (!form) return;
    for (const field of form.querySelectorAll('[aria-required]')) field.required = true;
  });

  // Sent by a script, because browsers don't follow a redirect to an address of the app.
  for (const form of all('form[data-send]')) {
    const button = form.querySelector('[type="submit"]');
    form.addEventListener('submit', async (event) => {
      event.preventDefault();
      if (button.ariaDisabled) return;
      show(form, '');
      // Not `disabled`, which would take the focus from the button.
      button.ariaDisabled = 'true';
      // Whoever goes back now never sees the answer, so the app looks what came of it.
      post({ type: 'sending' });
      const answer = await send(form).catch(() => ({
        message: document.body.dataset.offline,
      }));
      // Until the next page is here, this one stays as it is.
      if (answer.replace) return window.kestovaReplace(answer.replace);
      button.ariaDisabled = null;
      if (answer.redirect) window.kestovaOpen(answer.redirect);
      else show(form, answer.message);
    });
  }

  for (const person of all('[data-email]')) {
    person.addEventListener('click', () => {
      const form = document.querySelector('form[data-send]');
      form.elements.email.value = person.dataset.email;
      form.elements.password.value = person.dataset.password ?? '';
      if (person.dataset.password) form.requestSubmit();
      else form.elements.password.focus();
    });
  }

  for (const search of all('[data-search]')) {
    const rows = [...all(search.dataset.search)];
    const none = document.querySelector('[data-none]');
    search.addEventListener('input', () => {
      const wanted = search.value.trim().toLowerCase();
      for (const row of rows) row.hidden = !row.textContent.toLowerCase().includes(wanted);
      if (none) none.hidden = rows.some((row) => !row.hidden);
    });
  }

  for (const log of all('[data-messages]')) {
    const note = (event) => {
      if (event.source === window || typeof event.data !== 'string') return;
      const line = document.createElement('li');
      line.textContent = event.data;
      log.append(line);
    };
    // On Android the app's messages arrive at the document and don't bubble.
    window.addEventListener('message', note, { capture: true });
  }
})();
