/*
 * Turns a patient's claims into a statement PDF, returned as a data URL, and an HTML payment
 * receipt. The money format and the list of owed bills are shared with the resolvers and the
 * payment pages. Amounts are worked out from the ledger's charges and postings on each call.
 */
import { html } from 'hono/html';
import type { Patient } from '../patients/data';
import { pdfOf } from '../pdf';
import { claimsOf, type statementsOf } from './data';
import { owedOn, sum } from './ledger';

export const dollars = (amount: number) =>
  amount.toLocaleString('en-US', { style: 'currency', currency: 'USD' });

/**
 * A visit after `day` drops out, since `owedOn` gives 0 for it, and so does a claim that was
 * settled by then.
 */
export const billsOwedOn = (patient: Patient, day: string) =>
  claimsOf(patient)
    .map(claim => ({ claim, amount: owedOn(claim, day) }))
    .filter(({ amount }) => amount > 0);

type Statement = ReturnType<typeof statementsOf>[number];

export const statementPdf = async (patient: Patient, { statementId, statementDate }: Statement) => {
  const bills = billsOwedOn(patient, statementDate);
  const lines = [
    `${patient.firstName} ${patient.lastName}`,
    `Statement date: ${statementDate}`,
    ...bills.map(({ claim, amount }) => `Visit of ${claim.serviceDate}: ${dollars(amount)}`),
    `Amount due: ${dollars(sum(bills))}`,
    `Statement code: ${statementId}`,
  ];
  return `data:application/pdf;base64,${(await pdfOf('Kestrel Health statement', lines.join('\n'))).toString('base64')}`;
};

export const receiptHtml = (patient: Patient, ePaymentId: number) => {
  const parts = claimsOf(patient)
    .flatMap(({ charges }) => charges)
    .flatMap(({ description: service, transactions }) =>
      transactions
        .filter(posting => posting.ePaymentId === ePaymentId)
        .map(posting => ({ ...posting, service })),
    );
  // The page below reads the date and method from `parts[0]`, so it needs at least one posting.
  if (parts.length === 0) return undefined;
  // Payments are negative in the ledger, so the signs are turned: postings of -30 and -20 show as
  // $30.00 and $20.00, with a total of $50.00.
  return String(html`<!doctype html>
    <html lang="en">
      <head><title>Receipt</title><style>td, th { padding: 6px 24px 6px 0; text-align: left; }</style></head>
      <body>
        <h1>Payment receipt</h1>
        <p>${patient.firstName} ${patient.lastName} paid on ${parts[0].date} by ${parts[0].description}.</p>
        <table>
          <tr><th>Service</th><th>Paid</th></tr>
          ${parts.map(({ service, amount }) => html`<tr><td>${service}</td><td>${dollars(-amount)}</td></tr>`)}
          <tr><th>Total</th><th>${dollars(-sum(parts))}</th></tr>
        </table>
      </body>
    </html>`);
};
