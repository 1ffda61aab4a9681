/*
 * Serves Wren's scheduler in two steps, a reason and then a time, with no state on the server
 * between them: the reason travels in the link and then in a hidden field. Both pages share a
 * frame whose script signs the patient in and posts the booking. Two further endpoints, for the
 * patient's name and for the booking, require a token.
 */
import { readFileSync } from 'node:fs';
import { addDays } from 'date-fns';
import { formatInTimeZone, fromZonedTime } from 'date-fns-tz';
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { patientWithToken } from '../identity/access';
import { page } from '../page';
import type { Patient } from '../patients/data';
import { addVisit } from '../visits/data';
import type { World } from '../world';

const script = readFileSync('sandbox/schedulers/wrnScheduler.js', 'utf8');

/**
 * The department of each visit booked here.
 */
const UNION_SQUARE = 301;
const ZONE = 'America/New_York';
const REASONS = ['Annual physical', 'Cold, flu or cough', 'Prescription renewal', 'Something else'];
/**
 * Wall-clock times in the zone above, not the server's.
 */
const TIMES = ['08:30', '10:15', '13:00', '15:45'];

/**
 * The address is relative to the page's URL: "wrn-scheduler/patient" from the first page and
 * "patient" from the times page lead to the same endpoint. The content stays hidden until the
 * script has the patient's name.
 */
const wrenPage = (title: string, patientAddress: string, content: unknown) =>
  page(
    title,
    html`<p role="status" data-patient="${patientAddress}">You aren’t signed in.</p>
      <div data-signed-in hidden>${content}</div>
      <small data-version></small>
      <script>${raw(script)}</script>`,
    'Wren Medical',
  );

/**
 * URLSearchParams encodes the reason, so the comma and the spaces in "Cold, flu or cough" survive
 * the link.
 */
export const chooseReason = (_: World, c: Context) =>
  c.html(
    wrenPage(
      'Book a visit',
      'wrn-scheduler/patient',
      html`<nav>${REASONS.map(reason => html`<a href="wrn-scheduler/times?${new URLSearchParams({ reason })}">${reason}</a>`)}</nav>`,
    ),
  );

/**
 * Twelve times: four on each of the next three days.
 */
const nextTimes = () =>
  [1, 2, 3].flatMap(days => {
    // The day is taken in New York, so a server in another zone offers the same dates. A summer
    // 08:30 there becomes 12:30 UTC.
    const day = formatInTimeZone(addDays(new Date(), days), ZONE, 'yyyy-MM-dd');
    return TIMES.map(time => fromZonedTime(`${day}T${time}`, ZONE));
  });

/**
 * The option's value is the moment in UTC, while its label shows New York time.
 */
export const chooseTime = (_: World, c: Context) =>
  c.html(
    wrenPage(
      'Choose a time',
      'patient',
      html`<form data-times>
        <input type="hidden" name="reason" value="${c.req.query('reason')}" />
        <label
          >Time at Union Square
          <select name="startDateTime">
            ${nextTimes().map(time => html`<option value="${time.toISOString()}">${formatInTimeZone(time, ZONE, 'EEEE, MMMM d, h:mm a')}</option>`)}
          </select>
        </label>
        <p role="alert" data-problem></p>
        <button>Book visit</button>
      </form>`,
    ),
  );

/**
 * Wraps a handler so that it runs only with a patient; a request without a valid token gets a 401
 * instead.
 */
const asPatient =
  (answer: (c: Context, patient: Patient) => Promise<Response> | Response) =>
  async (world: World, c: Context) => {
    const patient = await patientWithToken(world, c.req.header('authorization'));
    return patient ? answer(c, patient) : c.json({ error: 'Unauthorized' }, 401);
  };

export const namePatient = asPatient((c, { firstName, lastName }) =>
  c.json({ name: `${firstName} ${lastName}` }),
);

/**
 * The start is the chosen option's value unchanged, and the reason becomes the visit type's name.
 */
export const bookAtWren = asPatient(async (c, patient) => {
  const { reason, startDateTime } = await c.req.json();
  return c.json(
    addVisit(patient, { startDateTime, departmentId: UNION_SQUARE, patientAppointmentTypeName: reason }),
  );
});
