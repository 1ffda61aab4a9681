import { addDays, format } from 'date-fns';
import type { Context } from 'hono';
import { html } from 'hono/html';
import type { Routes } from '../capability';
import { openSlots } from '../careEngine/slots';
import { type Facility, facilities } from '../facilities/data';
import { page } from '../page';
import type { World } from '../world';

const centres = facilities.filter(({ org }) => org === 'ORL');

const slugOf = ({ facilityNameShort }: Facility) => facilityNameShort.toLowerCase().replaceAll(' ', '-');

/** The content service's JSON:API, with the one filter that the app uses. */
const findLocations = (_: World, c: Context) => {
  if (c.req.query('filter[field_location_id][operator]') !== 'IN')
    return c.json({ errors: [{ status: '400', title: 'Bad Request' }] }, 400);
  const ids = c.req.queries('filter[field_location_id][value][]') ?? [];
  return c.json({
    data: centres
      .filter(({ ehrLocationIds }) => ehrLocationIds?.some(id => ids.includes(id)))
      .map(centre => ({
        type: 'node--location',
        id: centre.id,
        attributes: { path: { alias: `locations/${slugOf(centre)}`, langcode: 'en' } },
      })),
  });
};

const nextTimes = (world: World, { ehrLocationIds }: Facility) => {
  const [startdate, enddate] = [-1, 3].map(days => format(addDays(new Date(), days), 'MM/dd/yyyy'));
  const slots = openSlots(world, { departmentid: ehrLocationIds?.[0] ?? '', startdate, enddate }) ?? [];
  return [...new Set(slots.map(({ date, starttime }) => `${date}, ${starttime}`))].slice(0, 6);
};

const showCentre = (world: World, c: Context) => {
  const centre = centres.find(centre => slugOf(centre) === c.req.param('slug'));
  if (!centre) return c.notFound();
  const { facilityNameLong, address, contactInfo } = centre;
  return c.html(
    page(
      facilityNameLong,
      html`<p>${address.line1}, ${address.city}</p>
        <section id="open-scheduler">
          <h2>Book a visit</h2>
          <ul>${nextTimes(world, centre).map(time => html`<li>${time}</li>`)}</ul>
          <p>Walk in, or <a href="tel:${contactInfo.phoneNumber}">call us</a> to hold a time.</p>
        </section>`,
      'Oriole Urgent Care',
    ),
  );
};

/** The public web site of the urgent-care centres, and the content service behind it. */
export const routes = {
  'GET /content/node/location/': findLocations,
  'GET /pages/urgent-care/locations/:slug': showCentre,
} satisfies Routes;
