/* The messages between the plan pages and the app. */
(() => {
  const bridge = window.ReactNativeWebView;
  const post = (type, data) => bridge?.postMessage(JSON.stringify({ type, data }));

  /** Also each time the member comes back to the page. */
  const whenInSight = (act) =>
    new IntersectionObserver(([page]) => page.isIntersecting && act()).observe(
      document.documentElement,
    );

  post('customHeaderStyle', { type: 'gradient' });
  const orderId = document.querySelector('[data-order]')?.dataset.order;
  if (orderId)
    post('event', { eventLabel: 'purchase_completed', eventData: { order_id: orderId } });
  whenInSight(() => {
    if (orderId) post('userInfo', { orderId });
    // One that has sent a purchase is in sight again while the next page is tried once more.
    if (!document.querySelector('[data-send] [aria-disabled="true"]')) post('ready');
  });
  post('stopInteractiveTrace');
  post('stopTracing', { key: 'webview_plan_management_auth' });

  const where = document.querySelector('[data-where]');
  if (!where) return;
  const place = where.querySelector('[data-place]');
  const radius = where.querySelector('[data-radius]');
  const area = { near: '', bounds: '' };
  const search = () => new URLSearchParams({ ...area, radius: radius.value }).toString();
  /** The place that the page's numbers are for. */
  let shown = search();
  let asking = new AbortController();

  /** Loads the page again, and replaces the parts that depend on the place of the search. */
  async function follow() {
    if (search() === shown) return;
    shown = search();
    asking.abort();
    asking = new AbortController();
    const address = new URL(window.location.href);
    for (const [name, value] of new URLSearchParams(shown)) address.searchParams.set(name, value);
    address.searchParams.set('page', '1');
    const { signal } = asking;
    const text = await fetch(address, { signal })
      .then((answer) => answer.text())
      .catch(() => {
        // The numbers of the last place stay, until somebody asks again.
        if (!signal.aborted) shown = '';
        return '';
      });
    const fresh = new DOMParser().parseFromString(text, 'text/html');
    for (const part of fresh.querySelectorAll('[data-follows]')) {
      document.getElementById(part.id)?.replaceWith(part);
    }
  }

  const pair = (point) => (point ? `${point.latitude},${point.longitude}` : '');
  const answers = {
    locationInfo({ title, customLocation, deviceLocation, visibleMapBounds }) {
      place.textContent = title;
      area.near = pair(customLocation ?? deviceLocation);
      area.bounds = visibleMapBounds?.join() ?? '';
      radius.hidden = Boolean(area.bounds);
      follow();
    },
    geolocation(position) {
      if (area.near || !position) return;
      area.near = pair(position);
      follow();
    },
    formattedRadius(text) {
      const option = [...radius.options].find(({ label }) => label === text);
      if (!option || option.selected) return;
      option.selected = true;
      follow();
    },
  };

  function hear({ source, data: text }) {
    // On a phone the app's messages have no source.
    if (source === window || (source && source !== window.parent)) return;
    if (typeof text !== 'string' || !text.startsWith('{')) return;
    const { type, data } = JSON.parse(text);
    if (Object.hasOwn(answers, type)) answers[type](data);
  }
  // On Android the app's messages arrive at the document and don't bubble.
  window.addEventListener('message', hear, { capture: true });

  const recall = () => {
    radius.value = sessionStorage.getItem('radius') ?? radius.value;
  };
  recall();
  radius.addEventListener('change', () => {
    sessionStorage.setItem('radius', radius.value);
    const formattedValue = radius.selectedOptions[0].label;
    post('searchRadius', { searchRadius: { value: Number(radius.value), formattedValue } });
    follow();
  });

  // Hidden outside the app, where no place can be chosen.
  place.parentElement.hidden = !bridge || Boolean(window.opener);
  // The page after this one may have changed the place.
  whenInSight(() => {
    recall();
    post('getLocationInfo');
    post('getGeolocation');
  });
})();
