/*
 * Serves the booking pages of the urgent-care centres and the content lookup that leads to them.
 * The slug made from a centre's short name ties the two together: it ends the alias that the
 * lookup returns, and it picks the centre when a page is requested. A GET shows the open times as
 * a form, and the POST of that form takes the chosen slot, then confirms it or shows the page
 * again with an alert. The slots are kept behind openSlots and takeSlot, so this code holds no
 * booking state.
 */
import { addDays, format, parse } from 'date-fns';
import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Routes } from '../capability';
import { openSlots, takeSlot } from '../careEngine/slots';
import { type Facility, facilities } from '../facilities/data';
import { page } from '../page';
import type { World } from '../world';

const PRACTICE = 'Oriole Urgent Care';

const centres = facilities.filter(({ org }) => org === 'ORL');

/**
 * Turns "North Loop" into "north-loop". Slugs have to differ between centres, because centreOf
 * returns the first match.
 */
const slugOf = ({ facilityNameShort }: Facility) => facilityNameShort.toLowerCase().replaceAll(' ', '-');

/** Content services differ in whether an alias begins with a slash, so this one does both. */
const aliasOf = (centre: Facility) => `${Number(centre.id) % 2 ? '/' : ''}locations/${slugOf(centre)}`;

/** The content service's JSON:API, with the one filter that the app uses. */
const findLocations = (_: World, c: Context) => {
  if (c.req.query('filter[field_location_id][operator]') !== 'IN')
    return c.json({ errors: [{ status: '400', title: 'Bad Request' }] }, 400);
  // Without ids the answer is an empty list with status 200, not an error. A centre without EHR
  // ids never matches.
  const ids = c.req.queries('filter[field_location_id][value][]') ?? [];
  return c.json({
    data: centres
      .filter(({ ehrLocationIds }) => ehrLocationIds?.some(id => ids.includes(id)))
      .map(centre => ({
        type: 'node--location',
        id: centre.id,
        attributes: { path: { alias: aliasOf(centre), langcode: 'en' } },
      })),
  });
};

const DAYS_AHEAD = 4;
/**
 * Also serves as a measure: its ten characters are the length of a written date, which scheduler
 * uses to cut the day off a time.
 */
const DAY = 'MM/dd/yyyy';

/** The centre's open times, as "03/05/2026 14:30". */
const openTimes = (world: World, { ehrLocationIds }: Facility) => {
  // At the centre it may still be yesterday.
  const [startdate, enddate] = [-1, DAYS_AHEAD].map(days => format(addDays(new Date(), days), DAY));
  // Asks by the centre's first EHR id, the same one that bookAsGuest books with. The two must
  // agree, or an offered time couldn't be taken.
  const slots = openSlots(world, { departmentid: ehrLocationIds?.[0] ?? '', startdate, enddate }) ?? [];
  // Slots with the same date and start time become one option.
  return [...new Set(slots.map(({ date, starttime }) => `${date} ${starttime}`))];
};

/**
 * With the pattern 'EEE, MMM d, h:mm a', "03/05/2026 14:30" becomes "Thu, Mar 5, 2:30 PM". Text in
 * another form makes format throw.
 */
const inWords = (time: string, pattern: string) => format(parse(time, `${DAY} HH:mm`, new Date()), pattern);

const centreOf = (c: Context) => centres.find(centre => slugOf(centre) === c.req.param('slug'));

/**
 * Needs at least one time, since the first one names the group. The scheduler ensures this by
 * taking its days from the times themselves.
 */
const dayGroup = ([first, ...others]: string[]) =>
  html`<optgroup label="${inWords(first, 'EEEE, MMMM d')}">
    ${[first, ...others].map(time => html`<option value="${time}">${inWords(time, 'EEE, MMM d, h:mm a')}</option>`)}
  </optgroup>`;

const scheduler = (times: string[], problem: string) => {
  // The days keep the order in which they first occur in the times.
  const days = [...new Set(times.map(time => time.slice(0, DAY.length)))];
  return html`<form method="post">
    <label>Time<select name="time">${days.map(day => dayGroup(times.filter(time => time.startsWith(day))))}</select></label>
    <label>Your name<input name="name" autocomplete="name" required /></label>
    <p role="alert">${problem}</p>
    <button>Book visit</button>
  </form>`;
};

const showCentre = (world: World, c: Context, problem = '') => {
  const centre = centreOf(c);
  if (!centre) return c.notFound();
  const { facilityNameLong, address, contactInfo } = centre;
  const times = openTimes(world, centre);
  return c.html(
    page(
      facilityNameLong,
      html`<p>${address.line1}, ${address.city}</p>
        <section id="open-scheduler">
          <h2>Book a visit</h2>
          ${times.length ? scheduler(times, problem) : html`<p>This centre has no times to book online.</p>`}
          <p>You can also walk in, or <a href="tel:${contactInfo.phoneNumber}">call us</a>.</p>
        </section>`,
      PRACTICE,
    ),
  );
};

/** The visitor isn't signed in, so the booking takes the slot but joins no patient's visits. */
const bookAsGuest = async (world: World, c: Context) => {
  const centre = centreOf(c);
  if (!centre) return c.notFound();
  const { time, name } = await c.req.parseBody();
  // The option's value comes back unchanged, so "03/05/2026 14:30" splits at the space into the
  // date and the start time that takeSlot expects.
  const [date, starttime] = String(time).split(' ');
  // A refused slot leads back to the page, which reads the open times again and so offers the
  // current ones.
  if (!takeSlot(world, { departmentid: centre.ehrLocationIds?.[0] ?? '', date, starttime }))
    return showCentre(world, c, 'This time is taken. Choose another.');
  return c.html(
    page(
      'Your visit is booked',
      html`<p>${name}, see you on ${inWords(String(time), "EEEE, MMMM d, 'at' h:mm a")} at ${centre.facilityNameLong}.</p>`,
      PRACTICE,
    ),
  );
};

/** The public web site of the urgent-care centres, and the content service behind it. */
export const routes = {
  'GET /content/node/location/': findLocations,
  'GET /pages/urgent-care/locations/:slug': (world, c) => showCentre(world, c),
  'POST /pages/urgent-care/locations/:slug': bookAsGuest,
} satisfies Routes;
