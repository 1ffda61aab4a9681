import { readFileSync } from 'node:fs';
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { startOf, takeSlot } from '../careEngine/slots';
import { patientWithToken } from '../identity/access';
import { page } from '../page';
import { addVisit } from '../visits/data';
import type { World } from '../world';

const script = readFileSync('sandbox/schedulers/orioleScheduler.js', 'utf8');

const content = html`
  <style>
    header { padding-right: 110px; background: #a3123a; }
    button { background: #a3123a; }
    p { margin: 4px 0; }
    [data-close] { position: absolute; top: 10px; right: 8px; width: auto; background: none; }
    [data-directions] { width: auto; padding: 0; background: none; color: #a3123a; text-align: left; }
    fieldset { position: relative; overflow-y: auto; max-height: 196px; display: grid; grid-template-columns: repeat(3, 1fr); gap: 8px; margin: 0; padding: 0; border: 0; }
    fieldset label { position: relative; display: grid; place-items: center; min-height: 44px; border: 1px solid #8295a3; border-radius: 22px; background: #fff; font-weight: 400; }
    fieldset input { position: absolute; inset: 0; width: 100%; height: 100%; opacity: 0; }
    fieldset label:has(:checked) { border-color: #a3123a; background: #a3123a; color: #fff; }
    fieldset label:has(:focus-visible) { outline: 3px solid #f2a541; outline-offset: 2px; }
  </style>
  <button type="button" data-close>Close</button>
  <p role="status" data-state>Waiting for your details…</p>
  <form data-form hidden>
    <div>
      <strong data-centre></strong>
      <p data-address></p>
      <button type="button" data-directions>Get directions</button>
      <p>Visit for <span data-patient></span></p>
    </div>
    <label>Day<select data-day></select></label>
    <fieldset data-times aria-label="Time"></fieldset>
    <p data-no-times></p>
    <label>Reason for your visit<input name="reason" required /></label>
    <p role="alert" data-problem></p>
    <button>Book visit</button>
  </form>
  <script>${raw(script)}</script>`;

export const showOrioleScheduler = (_: World, c: Context) =>
  c.html(page('Book your visit', content, 'Oriole Urgent Care'));

export const bookAtOriole = async (world: World, c: Context) => {
  const patient = await patientWithToken(world, c.req.header('authorization') ?? '');
  if (!patient) return c.json({ error: 'Unauthorized' }, 401);
  const slot = takeSlot(world, JSON.parse(await c.req.text()));
  if (!slot) return c.json({ error: 'This time is taken' }, 409);
  const visit = addVisit(patient, {
    startDateTime: startOf(slot).toISOString(),
    departmentId: Number(slot.departmentid),
    appointmentTypeId: Number(slot.appointmenttypeid),
    patientAppointmentTypeName: slot.patientappointmenttypename,
  });
  return c.json(visit);
};
