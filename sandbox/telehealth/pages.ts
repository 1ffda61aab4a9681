/*
 * Serves the simulated visit pages that a patient's client opens, and turns button presses into
 * the event that ends the visit. An address carries a ticket naming the patient and one visit;
 * each request to a visit page resolves that ticket again and compares it with the account's open
 * visit, so the page needs no state of its own. GET renders the stage that the visit has reached.
 * POST either marks the provider as joined, after which the script reloads the page, or ends the
 * visit, after which the script hands the event to the surrounding app or parent window.
 */
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { Routes } from '../capability';
import { issue, read } from '../identity/tickets';
import { page } from '../page';
import { patientWithId } from '../patients/data';
import { pdfResponse } from '../pdf';
import type { World } from '../world';
import { accountOf, type OpenVisit } from './account';
import type { AmwellEvent, Call } from './contract';
import { endVisit } from './openVisit';
import { nameOf, providerWithId } from './operations/providers';
import { privacyNotice } from './samples/notices';

/**
 * In seconds, so 86,400: a page address can be opened for one day.
 */
const PAGE_SECONDS = 24 * 3600;

/** The event with which each button ends the visit. "Provider joins" has none: the visit goes on. */
const LAST_EVENTS: Record<string, AmwellEvent | undefined> = {
  'Cancel visit': { eventName: 'canceled', endReason: 'CONSUMER_CANCEL' },
  'Provider declines': { eventName: 'waitingRoomEnded', endReason: 'PROVIDER_DECLINE' },
  'End visit': { eventName: 'visitDidComplete', endReason: 'CONSUMER_END', visitSuccessful: 'TRUE' },
  Close: { eventName: 'canceled' },
};

// Not a plain form: its navigation would add an entry to the parent page's history.
const submitInPlace = `
  document.querySelector('form').onsubmit = async event => {
    event.preventDefault();
    try {
      const response = await fetch(location.href, { method: 'POST', body: event.submitter.textContent });
      const { lastEvent } = await response.json();
      if (!lastEvent) location.reload();
      else if (window.ReactNativeWebView) ReactNativeWebView.postMessage(JSON.stringify(lastEvent));
      else parent.postMessage(JSON.stringify(lastEvent), location.origin);
    } catch {
      document.querySelector('[role=alert]').textContent = 'The simulator can’t be reached. Please try again.';
    }
  };`;

/**
 * The label of a button is also its protocol: the script posts the pressed button's text, and
 * `pressButton` looks it up in `LAST_EVENTS`. Renaming a button in one place only would break that
 * match. The script goes through `raw` because `html` would escape its quotes.
 */
const simulatedPage = (title: string, content: unknown, buttons: string[]) =>
  page(
    title,
    html`${content}
      <p>This page is simulated: no provider sees you, and no card is charged.</p>
      <form><p role="alert"></p>${buttons.map(button => html`<button>${button}</button>`)}</form>
      <script>${raw(submitInPlace)}</script>`,
    'Simulated telehealth service',
  );

/**
 * The ticket holds the visit's id beside the patient's, so the address belongs to this visit and
 * not to whichever one is open later.
 */
export const pageAddress = async ({ world, patient, address }: Call, visit: OpenVisit) => {
  const ticket = await issue(world, 'telehealthPage', { sub: patient.id, visitId: visit.id }, PAGE_SECONDS);
  return `${address}/telehealth/pages/visit/${ticket}`;
};

/** The account whose open visit the page's ticket is for. */
const accountOfPage = async (world: World, c: Context) => {
  const ticket = await read<{ visitId: string }>(world, 'telehealthPage', c.req.param('ticket') ?? '');
  const patient = patientWithId(world, ticket?.sub ?? '');
  // A ticket for an earlier visit yields undefined even while the same patient has a newer visit
  // open, because the ids differ.
  return patient && accountOf(patient).openVisit?.id === ticket?.visitId ? accountOf(patient) : undefined;
};

const showVisit = async (world: World, c: Context) => {
  const visit = (await accountOfPage(world, c))?.openVisit;
  // An ended visit and an unreadable ticket look the same here. "Close" still gives the embedding
  // app an event to react to.
  if (!visit) return c.html(simulatedPage('This visit has ended', '', ['Close']));
  const details = html`<p>Provider: <b>${nameOf(providerWithId(world, visit.providerId))}</b></p>
    <p>Reason: <b>${visit.reason ?? 'None given'}</b></p>`;
  return c.html(
    visit.hasProviderJoined
      ? simulatedPage('Visit in progress', details, ['End visit'])
      : simulatedPage('Waiting room', details, ['Provider joins', 'Provider declines', 'Cancel visit']),
  );
};

/**
 * Once the visit has ended no account is found, so a press changes nothing, but its event is still
 * returned and the page can tell its parent.
 */
const pressButton = async (world: World, c: Context) => {
  const account = await accountOfPage(world, c);
  const lastEvent = LAST_EVENTS[await c.req.text()];
  if (account?.openVisit && !lastEvent) account.openVisit.hasProviderJoined = true;
  if (account && lastEvent) endVisit(world, account, lastEvent);
  // JSON drops an undefined `lastEvent`, so "Provider joins" answers with an empty object, and the
  // script takes that as the sign to reload.
  return c.json({ lastEvent });
};

export const pageRoutes = {
  'GET /telehealth/pages/visit/:ticket': showVisit,
  'POST /telehealth/pages/visit/:ticket': pressButton,
  'GET /telehealth/pages/privacy-notice.pdf': () => pdfResponse('Notice of Privacy Practices', privacyNotice),
} satisfies Routes;
