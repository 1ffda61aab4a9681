// Runs in every page of the primary-care scheduler. The embedding app signs the patient in.
const find = name => document.querySelector(`[data-${name}]`);

const tell = (event, body = {}) => {
  const message = JSON.stringify({ event, body });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else parent.postMessage(message, location.origin);
};

const send = (path, options) => {
  // Without a stored session the token is undefined, and the request still goes out for the server
  // to judge.
  const { accessToken } = JSON.parse(sessionStorage.getItem('wrnCognito') ?? '{}');
  return fetch(path, { ...options, headers: { authorization: `Bearer ${accessToken}` } });
};

const signIn = async () => {
  // The address comes from the markup because it is relative, and so differs between the pages.
  const answer = await send(find('patient').dataset.patient);
  if (!answer.ok) return;
  const { name } = await answer.json();
  find('patient').textContent = `Signed in as ${name}`;
  find('signed-in').hidden = false;
};

// Messages from another origin are ignored, so only a page of the same origin can start the
// sign-in.
window.addEventListener('message', ({ origin, data }) => {
  if (origin !== location.origin) return;
  if (data.event === 'autoSignIn') signIn();
  if (data.event === 'onInit') find('version').textContent = `App version ${data.body.version}`;
});

// Only the page with the times has this form; on the others the optional call does nothing.
find('times')?.addEventListener('submit', async event => {
  event.preventDefault();
  const body = JSON.stringify(Object.fromEntries(new FormData(event.target)));
  const { ok } = await send('visits', { method: 'POST', body });
  find('problem').textContent = ok ? '' : 'We couldn’t book your visit. Please try again.';
  if (ok) tell('bookingDone');
});

// Sent last, when the listeners are in place, so an app that replies to it is heard. Going back
// makes sense only from the times page.
tell('navigation', { title: document.title, canGoBack: Boolean(find('times')), canClose: true });
