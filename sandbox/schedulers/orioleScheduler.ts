/*
 * Serves Oriole's scheduler page and takes its bookings. The page is the same for everyone and
 * stays hidden until the app injects the patient's details, which the embedded script writes into
 * it. The script then posts the chosen slot back with the patient's token. A booking takes the
 * slot first and then adds a visit to the patient.
 */
import { readFileSync } from 'node:fs';
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { startOf, takeSlot } from '../careEngine/slots';
import { patientWithToken } from '../identity/access';
import { page } from '../page';
import { addVisit } from '../visits/data';
import type { World } from '../world';

/**
 * Read once when the module loads, from a path relative to the working directory, so the server
 * must start in the directory that holds sandbox.
 */
const script = readFileSync('sandbox/schedulers/orioleScheduler.js', 'utf8');

/**
 * The script finds its elements by the data attributes. It is inserted raw, since escaping would
 * break its quotes and arrows.
 */
const content = html`
  <style>
    [data-close], [data-directions] { width: auto; min-height: 44px; padding: 0; background: none; color: var(--action); font-size: 16px; }
    [data-close] { position: absolute; top: 30px; right: 24px; }
    [data-times] { grid-template-columns: repeat(3, 1fr); }
    [data-times] label { justify-content: center; padding: 10px 0; border-radius: 22px; }
    .booking { position: sticky; bottom: 0; padding: 12px 0; background: #fff; }
  </style>
  <button type="button" data-close>Close</button>
  <p role="status" data-state>Waiting for your details…</p>
  <div data-visit hidden>
    <b data-centre></b>
    <p data-address></p>
    <button type="button" data-directions>Get directions</button>
    <p>Visit for <span data-patient></span></p>
  </div>
  <form data-form hidden>
    <label>Reason for your visit<input name="reason" required /></label>
    <label>Day<select data-day></select></label>
    <fieldset data-times aria-label="Time"></fieldset>
    <p data-no-times hidden>No free times on this day.</p>
    <div class="booking">
      <p role="alert" data-problem></p>
      <p data-chosen></p>
      <button>Book visit</button>
    </div>
  </form>
  <button type="button" data-done hidden>Done</button>
  <script>${raw(script)}</script>`;

export const showOrioleScheduler = (_: World, c: Context) =>
  c.html(page('Book your visit', content, 'Oriole Urgent Care'));

export const bookAtOriole = async (world: World, c: Context) => {
  const patient = await patientWithToken(world, c.req.header('authorization'));
  if (!patient) return c.json({ error: 'Unauthorized' }, 401);
  // Comes after the token check, so a guest's request uses up no slot. No slot left at that time
  // gives a 409, on which the page reloads its times.
  const slot = takeSlot(world, await c.req.json());
  if (!slot) return c.json({ error: 'This time is taken' }, 409);
  // The visit stores the start in UTC and the ids as numbers.
  const visit = addVisit(patient, {
    startDateTime: startOf(slot).toISOString(),
    departmentId: Number(slot.departmentid),
    appointmentTypeId: Number(slot.appointmenttypeid),
    patientAppointmentTypeName: slot.patientappointmenttypename,
  });
  return c.json(visit);
};
