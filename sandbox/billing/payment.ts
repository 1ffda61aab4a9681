/*
 * Serves the pages where a patient picks one bill and pays all that is outstanding on it. The
 * portal starts from all claims of the patient, the statement page from those owed on the
 * statement's date, and both pass them to `billsPage`, which keeps the payable ones. The script in
 * the page posts the chosen claim id to `payBill`, which looks the claim up again, records the
 * payment in the ledger and answers with the text that replaces the form.
 */
import { format, parseISO } from 'date-fns';
import type { Context } from 'hono';
import { html, raw } from 'hono/html';
import { patientAtApp } from '../identity/access';
import { page } from '../page';
import type { Patient } from '../patients/data';
import { departmentWithId } from '../visits/departments';
import { providerWithId } from '../visits/providers';
import type { World } from '../world';
import { claimsOf, statementsOf } from './data';
import { billsOwedOn, dollars } from './documents';
import { type Claim, isInCollection, isOpen, outstandingOf, pay } from './ledger';

/** The page closes itself, except in a phone's in-app browser. */
const payInPlace = `
  const [form] = document.forms;
  const [problem, state] = ['alert', 'status'].map(role => document.querySelector('[role=' + role + ']'));
  form.onsubmit = async event => {
    event.preventDefault();
    event.submitter.disabled = true;
    const answer = await fetch(form.action, { method: 'POST', body: new FormData(form) }).catch(() => ({}));
    event.submitter.disabled = false;
    problem.textContent = answer.ok ? '' : 'Your payment could not be taken. Please try again.';
    if (!answer.ok) return;
    form.hidden = true;
    state.textContent = await answer.text();
    setTimeout(() => window.close(), 2500);
  };`;

/**
 * A claim may have no provider, and the title is then "Visit with Kestrel Health".
 */
const titleOf = ({ departmentId, providerId }: Claim) =>
  departmentWithId(departmentId)?.brand === 'ORIOLE'
    ? 'Urgent care visit'
    : `Visit with ${providerWithId(providerId)?.displayName ?? 'Kestrel Health'}`;

/**
 * Index 0 is falsy, so the first bill is preselected and the form has a `claimId` to send from the
 * start.
 */
const billRow = (claim: Claim, index: number) =>
  html`<label>
    <input type="radio" name="claimId" value="${claim.claimId}" ${index ? '' : raw('checked')} />
    <span>${titleOf(claim)}<br /><small>${format(parseISO(claim.serviceDate), 'MMMM d, yyyy')}</small></span>
    <b>${dollars(outstandingOf(claim))}</b>
  </label>`;

/** A collection agency takes the payments for its bills itself. */
const isPayable = (claim: Claim) => isOpen(claim) && !isInCollection(claim);

const billsPage = (title: string, world: World, { firstName, lastName }: Patient, claims: Claim[]) => {
  // Callers pass claims unfiltered. One from a statement may have been paid since, or handed to a
  // collection agency.
  const bills = claims.filter(isPayable);
  // `raw` keeps `html` from escaping the quotes and arrows of the script. The script has to stand
  // after the form and the two message elements, because it looks them up as soon as it runs.
  return page(
    title,
    html`<p>${firstName} ${lastName}</p>
      ${
        bills.length
          ? html`<form action="${world.prefix}/pages/payment">
                <fieldset aria-label="Bill">${bills.map(billRow)}</fieldset>
                <p>Your card ending in 4242 is charged. No real money moves.</p>
                <p role="alert"></p>
                <button>Pay</button>
              </form>
              <p role="status"></p>
              <script>${raw(payInPlace)}</script>`
          : html`<p>You have no bills to pay.</p>`
      }`,
  );
};

const nobody = (title: string) =>
  page(title, html`<p>Sign in to the app first. This page then shows your bills.</p>`);

/** The portal of the patient's practice. */
export const showPortal = (world: World, c: Context) => {
  const title = 'Patient Portal';
  const patient = patientAtApp(world);
  return c.html(patient ? billsPage(title, world, patient, claimsOf(patient)) : nobody(title));
};

/** The site where the bills of a statement are paid with its code. */
export const showStatement = (world: World, c: Context) => {
  const title = 'Pay with your statement code';
  const patient = patientAtApp(world);
  if (!patient) return c.html(nobody(title));
  const code = c.req.query('code');
  const statements = statementsOf(patient);
  // Ids are compared as text, and spaces around a typed code don't matter.
  const statement = statements.find(({ statementId }) => String(statementId) === code?.trim());
  if (statement) {
    // The statement decides which bills appear, but each row shows what is outstanding now: a bill
    // of 40 on the statement with 15 paid since then shows $25.00.
    const bills = billsOwedOn(patient, statement.statementDate).map(({ claim }) => claim);
    return c.html(billsPage(title, world, patient, bills));
  }
  // Reached without a code, when the last statement's id fills the field, or with an unknown code,
  // which stays in the field beside the alert.
  return c.html(
    page(
      title,
      html`<p>You find the code on your statement. The one of your last statement is filled in.</p>
        <form>
          <label>Statement code<input name="code" inputmode="numeric" value="${code ?? statements.at(-1)?.statementId}" required /></label>
          <p role="alert">${code && 'There is no statement with this code.'}</p>
          <button>Continue</button>
        </form>`,
    ),
  );
};

export const payBill = async (world: World, c: Context) => {
  const { claimId } = await c.req.parseBody();
  const patient = patientAtApp(world);
  // Only the claims of the patient at the app are searched, so another patient's claim id is
  // answered like an unknown one. The form sends the id as text, hence the `String`.
  const claim = patient && claimsOf(patient).find(claim => String(claim.claimId) === claimId);
  // The page may be older than the claim's state, so the claim has to be payable at this moment
  // too. A bill that was paid in the meantime gets the 409.
  if (!claim || !isPayable(claim)) return c.text('There is no such bill to pay.', 409);
  // Has to be read before `pay`, whose postings bring the outstanding amount down to 0. Read
  // afterwards, it would make the answer say $0.00.
  const amount = outstandingOf(claim);
  pay(claim, amount);
  return c.text(`Thank you. ${dollars(amount)} is paid. In the app, “Refresh” shows it.`);
};
