/*
 * Answers the care engine's HTTP requests for market settings and open appointments. The
 * appointment route checks the market first, then lets the slot module parse the dates, and
 * filters the result by appointment type last.
 */
import type { Routes } from '../capability';
import { markets, openSlots } from './slots';

export const routes = {
  'GET /care-engine/scheduling/config/markets': (_, c) =>
    c.json({
      market_configurations: markets.filter(
        market => !c.req.query('web_scheduling_enabled') || market.web_scheduling_enabled,
      ),
    }),
  'GET /care-engine/:market/kestreloriolepractice/athena/appointments/open': (world, c) => {
    const market = markets.find(({ market_key }) => market_key === c.req.param('market'));
    if (!market) return c.json({ error: 'Unknown market' }, 404);
    const { departmentid = '', startdate = '', enddate = '', appointmenttypeid } = c.req.query();
    const appointments = openSlots(world, { departmentid, startdate, enddate });
    // A missing date arrives here as an empty string, which doesn't parse, so it gets the same 400
    // as a malformed one.
    if (!appointments || !appointmenttypeid) return c.json({ error: 'Bad request' }, 400);
    return c.json({
      appointments: appointments.filter(slot => slot.appointmenttypeid === appointmenttypeid),
      totalcount: appointments.length,
    });
  },
} satisfies Routes;
