/*
 * Renders one step of a policy as an HTML form. The user's place travels in a hidden field as a
 * signed ticket that is issued anew for each rendering and expires after an hour. The links below
 * the form lead back to the same URL with one more query parameter.
 */
import type { Context } from 'hono';
import { html } from 'hono/html';
import { page } from '../page';
import type { World } from '../world';
import { COMBINED_POLICY, type Progress, type Step } from './policies';
import { issue } from './tickets';

/**
 * The extra parameters are spread last, so they replace one of the same name:
 * `?state=a&leave=forgotten` with `leave: 'cancelled'` becomes `?state=a&leave=cancelled`.
 */
const linkTo = (c: Context, extra: Record<string, string>) =>
  `?${new URLSearchParams({ ...c.req.query(), ...extra })}`;

/** The user's position in a policy's pages; it is signed and embedded in the page. */
export interface Place extends Progress {
  /**
   * Sits beside the progress so that a single ticket carries both.
   */
  step: number;
}

/** Renders a step's page with the last submit's error and its values, except passwords. */
export const stepPage = async (
  world: World,
  c: Context,
  { title, text, fields, button, isSignIn }: Step,
  place: Place,
  complaint?: string,
  typed: Record<string, string> = {},
) =>
  c.html(
    page(
      title,
      html`${text && html`<p>${text}</p>`}
        <form method="post">
          ${complaint && html`<p role="alert">${complaint}</p>`}
          <input type="hidden" name="place" value="${await issue(world, 'page', { ...place }, 3600)}" />
          ${fields.map(
            ({ name, label, type, autocomplete }) =>
              html`<label>${label}<input name="${name}" type="${type}" autocomplete="${autocomplete}" value="${type === 'password' ? '' : (typed[name] ?? '')}" required /></label>`,
          )}
          <button>${button}</button>
        </form>
        <nav>
          ${isSignIn && html`<a href="${linkTo(c, { leave: 'forgotten' })}">Forgot your password?</a>`}
          ${
            isSignIn &&
            c.req.param('policy') === COMBINED_POLICY &&
            html`<a href="${linkTo(c, { local: 'signup' })}">Create an account</a>`
          }
          <a href="${linkTo(c, { leave: 'cancelled' })}">Cancel</a>
        </nav>`,
    ),
  );
