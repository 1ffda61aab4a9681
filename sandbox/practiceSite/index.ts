/*
 * Serves the practice's web site: a home page and a page where a signed-in patient requests a
 * provider's note. The note page starts signed out; its script waits for the app's autoSignIn
 * message, asks the visitor endpoint for the patient's name with the stored token, and then shows
 * the form. Submitted requests collect in a list per world, which the control exposes. The control
 * can also move the note page to another origin.
 */
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { Control, Routes } from '../capability';
import { patientWithToken } from '../identity/access';
import { page } from '../page';
import { perWorld, type World } from '../world';

/**
 * The addressee and the first day come from the form as typed; the patient's id comes from the
 * token.
 */
interface NoteRequest {
  patientId: string;
  addressee: string;
  firstDay: string;
}

const site = perWorld(() => ({ noteRequests: [] as NoteRequest[], notePageIsAt: '' }));

const visitor = (world: World, c: Context) => patientWithToken(world, c.req.header('authorization'));

/** The page reads the session that the app stores for it, once the app posts that it is there. */
const signInAndSend = `
  const [state, form] = [document.querySelector('[role=status]'), document.forms[0]];
  const ask = (path, body) => {
    const { accessToken } = JSON.parse(sessionStorage.getItem('wrnCognito'));
    return fetch(path, { method: body ? 'POST' : 'GET', body, headers: { authorization: 'Bearer ' + accessToken } });
  };
  addEventListener('message', async ({ data, origin }) => {
    if (origin !== location.origin) return;
    if (data.event === 'onInit') document.querySelector('small').textContent = 'App version ' + data.body.version;
    if (data.event !== 'autoSignIn') return;
    const answer = await ask('provider-note/visitor');
    if (!answer.ok) return;
    state.textContent = 'Signed in as ' + (await answer.json()).name;
    form.hidden = false;
  });
  form.addEventListener('submit', async event => {
    event.preventDefault();
    const { ok } = await ask('provider-note', JSON.stringify(Object.fromEntries(new FormData(form))));
    state.textContent = ok ? 'Your note will be among your documents tomorrow.' : 'Your request could not be sent.';
    form.hidden = ok;
  });`;

/**
 * The page's script uses relative paths, so after a redirect its requests go to the new origin
 * too.
 */
const notePage = (world: World, c: Context) => {
  const { notePageIsAt } = site(world);
  const { pathname, search, origin } = new URL(c.req.url);
  // The comparison with the request's own origin stops the page from redirecting to itself without
  // end once it has moved.
  if (notePageIsAt && notePageIsAt !== origin) return c.redirect(notePageIsAt + pathname + search);
  return c.html(
    page(
      'Provider note',
      html`<p role="status">You are not signed in.</p>
        <form hidden>
          <label>Whom is the note for?<input name="addressee" required /></label>
          <label>First day away<input name="firstDay" type="date" required /></label>
          <button>Send request</button>
        </form>
        <small></small>
        <script>${raw(signInAndSend)}</script>`,
    ),
  );
};

/**
 * The token is checked before the body is read, so a guest's request is never stored.
 */
const takeNoteRequest = async (world: World, c: Context) => {
  const patient = await visitor(world, c);
  if (!patient) return c.body(null, 401);
  // The patient's id comes after the spread, so an id in the body can't replace that of the
  // token's owner.
  site(world).noteRequests.push({ ...(await c.req.json()), patientId: patient.id });
  return c.body(null, 204);
};

/** The practice's own web site. */
export const routes = {
  'GET /pages/home': (_, c) =>
    c.html(
      page('Care close to you', html`<p>Find a provider, a centre near you, and your visits in the app.</p>`),
    ),
  'GET /pages/provider-note': notePage,
  'GET /pages/provider-note/visitor': async (world, c) => {
    // The script shows the form only if this succeeds; a guest gets a 401 and keeps seeing the
    // signed-out text.
    const patient = await visitor(world, c);
    return patient ? c.json({ name: `${patient.firstName} ${patient.lastName}` }) : c.body(null, 401);
  },
  'POST /pages/provider-note': takeNoteRequest,
} satisfies Routes;

/**
 * The list of requests is the live one, not a copy, so a caller that changes it changes the
 * world's state.
 */
export const control = {
  noteRequests: world => site(world).noteRequests,
  /** Moves the notes page to another origin, with a redirect from the old URL. */
  moveNotePage: (world, origin: string) => {
    // Must be a bare origin (scheme, host and port), since it is compared with a URL's origin and
    // the path is appended to it.
    site(world).notePageIsAt = origin;
  },
} satisfies Control;
