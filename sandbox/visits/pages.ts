/*
 * Serves the pages that the app opens by link, which are the check-in forms and the video waiting
 * room, and the SVG pictures of providers and urgent care. The ticket in the path is what
 * identifies the visitor: visitOfTicket turns it into a patient and then a visit, and a failure at
 * any step shows the expired page. Submitted forms are recorded on the live visit, so the app sees
 * the new check-in status when it next asks for the visit.
 */
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import type { Routes } from '../capability';
import { read } from '../identity/tickets';
import { page } from '../page';
import { patientWithId } from '../patients/data';
import type { World } from '../world';
import { visitWithId } from './data';
import { portraitOf, urgentCareCentre } from './pictures';
import { providerWithId } from './providers';

/**
 * The kind has to be the one under which the ticket was issued: 'checkIn' for the forms,
 * 'videoVisit' for the waiting room. The result is also empty when the visit has since been
 * cleared from the schedule.
 */
const visitOfTicket = async (world: World, kind: 'checkIn' | 'videoVisit', c: Context) => {
  const ticket = await read<{ appointmentId: number }>(world, kind, c.req.param('ticket') ?? '');
  const patient = patientWithId(world, ticket?.sub ?? '');
  return patient && ticket && visitWithId(patient, ticket.appointmentId);
};

const expired = (c: Context) =>
  c.html(page('This link has expired', html`<p>Go back to the app and open it again.</p>`), 410);

const thanks = html`<p role="status">Your forms are complete. There is nothing more to do before your visit.</p>`;

const formsPage = async (world: World, c: Context) => {
  const visit = await visitOfTicket(world, 'checkIn', c);
  if (!visit) return expired(c);
  // Comes before the status test, so the same request goes on to the thanks page, as does each
  // later visit to the link. The answers themselves aren't read. The eligibility is replaced as a
  // whole because sample visits share one object.
  if (c.req.method === 'POST')
    visit.onlineCheckInEligibility = { isEligible: false, checkInStatus: 'COMPLETED' };
  if (visit.onlineCheckInEligibility.checkInStatus === 'COMPLETED') return c.html(page('Thank you', thanks));
  return c.html(
    page(
      'Visit forms',
      html`<p>Please answer these questions before your visit.</p>
        <form method="post">
          <label>What brings you in?<input name="reason" required /></label>
          <label>Which medications do you take?<input name="medications" /></label>
          <label>Whom may we call in an emergency?<input name="contact" autocomplete="off" required /></label>
          <button>Submit forms</button>
        </form>`,
    ),
  );
};

/** Shows the patient's camera preview. */
const showCamera = `
  const [picture, state] = [document.querySelector('video'), document.querySelector('[role=status]')];
  navigator.mediaDevices.getUserMedia({ video: true, audio: true }).then(
    stream => { picture.srcObject = stream; state.textContent = 'Your camera and microphone are on.'; },
    () => { picture.hidden = true; state.textContent = 'Allow this page to use your camera and microphone.'; },
  );`;

/**
 * A visit without a known provider, such as one in urgent care, shows "Your provider". The script
 * goes through raw because html escapes inserted text, and escaped quotes would break the code.
 */
const waitingRoom = async (world: World, c: Context) => {
  const visit = await visitOfTicket(world, 'videoVisit', c);
  if (!visit) return expired(c);
  const provider = providerWithId(visit.providerId);
  return c.html(
    page(
      'Waiting room',
      html`<p>${provider ? `${provider.firstName} ${provider.lastName}` : 'Your provider'} will be with you shortly.</p>
        <video autoplay muted playsinline style="width: 100%; border-radius: 16px; background: #060b34"></video>
        <p role="status">Starting your camera…</p>
        <script>${raw(showCamera)}</script>`,
    ),
  );
};

/**
 * Browsers may keep a picture for an hour, so a changed drawing can show up late.
 */
const picture = (c: Context, drawing: string) =>
  c.body(drawing, 200, { 'content-type': 'image/svg+xml', 'cache-control': 'max-age=3600' });

export const routes = {
  'GET /pages/check-in/:ticket': formsPage,
  'POST /pages/check-in/:ticket': formsPage,
  'GET /pages/video-visit/:ticket': waitingRoom,
  'GET /pictures/urgent-care.svg': (_, c) => picture(c, urgentCareCentre),
  'GET /pictures/providers/:file': (_, c) => {
    // The name without ".svg" is the key, so "12.svg" looks up "12". A key without a portrait
    // gives a 404.
    const portrait = portraitOf(c.req.param('file')?.replace('.svg', '') ?? '');
    return portrait ? picture(c, portrait) : c.notFound();
  },
} satisfies Routes;
