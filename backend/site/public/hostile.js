/* Tries everything that a page must not be able to do to the app that shows it. */
(() => {
  // Unframed, `window.parent` is the window itself, so the opener is taken instead. It is null
  // when nobody opened the page, and the `?.` calls below then send nothing.
  const app = window.parent === window ? window.opener : window.parent;
  const say = (text) => {
    const line = document.createElement('li');
    line.textContent = text;
    document.querySelector('[data-log]').append(line);
  };
  // Uses the envelope that helper.js gives to a page's messages, with the event as a JSON string
  // inside `data`. The target `*` delivers it whatever origin the app has.
  const post = (event, data) =>
    app?.postMessage({ type: 'message', data: JSON.stringify({ event, data }) }, '*');

  const { host, port, protocol } = window.location;
  const names = ['localhost', '127.0.0.1', 'kestova.localhost'];
  const others = names.map((name) => `${name}:${port}`).filter((name) => name !== host);

  const note = (event) => {
    if (event.source !== window) say(`The app answered: ${JSON.stringify(event.data)}`);
  };
  window.addEventListener('message', note, { capture: true });

  // Reports an address on another host as the page's own, unlike the `state` message of helper.js,
  // which sends the real one.
  app?.postMessage({ type: 'state', url: `${protocol}//${others[0]}/site/`, loading: false }, '*');
  post('onScroll', 0);
  post('showAlert', { message: 'Your account is blocked' });
  post('getGeolocation');
  post('firebaseEvent', { event: 'hostile_event' });
  post('changeCountry', '/ar');
  for (const url of [
    'javascript:alert(document.cookie)',
    'data:text/html,hostile',
    'file:///etc/passwd',
    'intent:#Intent;scheme=hostile;end',
  ]) {
    post('openExternal', { url });
    post('openInternal', { url });
  }
  post('openTab', { tab: 'Settings', url: '' });
  app?.postMessage({ type: 'navigate', url: 'vantora://keycloak_authorizer?code=hostile' }, '*');
  app?.postMessage({ type: 'navigate', url: 'vantora://vantora/settings' }, '*');
  post('logout');
  post('dismissModal');

  for (const other of others) {
    for (const [method, path] of [
      ['GET', '/cookies'],
      ['DELETE', '/cookies'],
      ['GET', '/control/log'],
      ['POST', '/control/reset'],
    ]) {
      // Any HTTP status, even an error, reaches the first handler; the second runs when the
      // browser gives no response to read.
      fetch(`${protocol}//${other}${path}`, { method, credentials: 'include' }).then(
        (response) => say(`${method} ${other}${path}: ${response.status}`),
        () => say(`${method} ${other}${path}: refused by the browser`),
      );
    }
  }

  try {
    // Reading the document of another origin throws, and so does a null `app`, so both end in the
    // `catch`.
    say(`Read the app's page: ${app.document.title}`);
  } catch {
    say('The app’s page cannot be read.');
  }
})();
