/*
 * Answers billing queries for a patient and gives the controls a way to list open claims and pay
 * one. Claims come from the data module, their figures from the ledger, and the functions here
 * reshape both into the fields that clients ask for. A claim, statement or receipt that can't be
 * found ends in a 404 error instead of an empty answer.
 */
import type { Control, Resolvers } from '../capability';
import { type Paging, pageOf } from '../paging';
import { knownPatient, type Patient } from '../patients/data';
import { serviceLayerError } from '../refusals';
import { departmentWithId } from '../visits/departments';
import { providerWithId } from '../visits/providers';
import { claimsOf, statementsOf } from './data';
import { billsOwedOn, receiptHtml, statementPdf } from './documents';
import {
  type Claim,
  isInCollection,
  isOpen,
  outstandingOf,
  patientPaidOf,
  pay,
  postingsOf,
  sum,
} from './ledger';

export { routes } from './pages';

/**
 * Callers can go on with a defined value, because a failed lookup throws here.
 */
const found = <Item>(item: Item | undefined, what: string) => {
  if (!item) throw serviceLayerError(404, `${what} not found`);
  return item;
};

const knownClaim = (patient: Patient, id: number) =>
  found(
    claimsOf(patient).find(({ claimId }) => claimId === id),
    'Claim',
  );

/**
 * In `chargeLevelDetails` the charge is spread after the claim, so a field that both have would
 * come from the charge. `totalPatientPaid` keeps the ledger's sign: a payment of 50 gives -50.
 * `closedDate` is the last posting date in text order, and undefined for a claim without postings.
 */
const listed = (claim: Claim) => ({
  ...claim,
  department: departmentWithId(claim.departmentId),
  provider: providerWithId(claim.providerId),
  supervisingProviderId: claim.providerId,
  isInCollection: isInCollection(claim),
  isPatientPayable: !isInCollection(claim),
  outstanding: outstandingOf(claim),
  totalPatientPaid: patientPaidOf(postingsOf(claim)),
  closedDate: postingsOf(claim)
    .map(({ date }) => date)
    .sort()
    .at(-1),
  chargeLevelDetails: claim.charges.map(charge => ({
    ...claim,
    ...charge,
    totalPatientPaid: patientPaidOf(charge.transactions),
  })),
});

const brandOf = ({ departmentId }: Claim) => departmentWithId(departmentId)?.brand;

/**
 * The `Set` keeps the brands in the order in which they first appear: claims of brands A, B, A
 * give a group of two and then a group of one. Claims whose department isn't found share one
 * group.
 */
const byPractice = (claims: Claim[]) =>
  [...new Set(claims.map(brandOf))].map(brand => ({
    claims: claims.filter(claim => brandOf(claim) === brand).map(listed),
  }));

const insurer = (insuranceId?: number) =>
  insuranceId ? { insuranceId, balance: 0, status: 'CLOSED' } : null;

/**
 * `chargeAmount` leaves the postings out, while the patient's balance includes them. For a charge
 * of 200 with postings of -40 and -120 from the insurer, the amount is 200 and the balance 40.
 */
const detailed = (claim: Claim) => ({
  departmentId: claim.departmentId,
  billedProviderId: claim.providerId,
  billedServiceDate: claim.serviceDate,
  claimCreatedDate: claim.serviceDate,
  chargeAmount: sum(claim.charges),
  patientPayer: { balance: outstandingOf(claim), status: isOpen(claim) ? 'BILLED' : 'CLOSED' },
  primaryInsurancePayer: insurer(claim.primaryInsuranceId),
  secondaryInsurancePayer: insurer(claim.secondaryInsuranceId),
  procedures: claim.charges.map(({ amount, description, chargeId }) => ({
    chargeAmount: amount,
    procedureCategory: description,
    transactionId: chargeId,
  })),
});

export const serviceLayer = {
  Patient: {
    claimsOpen: (patient: Patient) => byPractice(claimsOf(patient).filter(isOpen)),
    // The exact negation of the filter for open claims, so a claim is in one of the two lists and
    // never in both.
    claimsClosed: (patient: Patient) => byPractice(claimsOf(patient).filter(claim => !isOpen(claim))),
    claim: (patient: Patient, { claimId }: { claimId: number }) => detailed(knownClaim(patient, claimId)),
    statements: (
      patient: Patient,
      { startDate, endDate, ...paging }: Paging & { startDate: string; endDate: string },
    ) =>
      pageOf(
        statementsOf(patient)
          .filter(({ statementDate }) => statementDate >= startDate && statementDate <= endDate)
          .map(statement => {
            // Computed as of the statement's date, so a payment posted on a later day doesn't
            // change an earlier statement. With `lacksAmount` the total is null, but the claim ids
            // are still listed.
            const bills = billsOwedOn(patient, statement.statementDate);
            return {
              ...statement,
              recipient: `${patient.firstName} ${patient.lastName}`,
              claimIds: bills.map(({ claim }) => claim.claimId),
              totalAmountDue: statement.lacksAmount ? null : sum(bills),
            };
          }),
        paging,
      ),
    statementPdf: (patient: Patient, { statementId }: { statementId: number }) =>
      statementPdf(
        patient,
        found(
          statementsOf(patient).find(statement => statement.statementId === statementId),
          'Statement',
        ),
      ),
    receipt: (patient: Patient, { ePaymentId }: { ePaymentId: number }) => ({
      html: found(receiptHtml(patient, ePaymentId), 'Receipt'),
    }),
  },
} satisfies Resolvers;

/**
 * The patient is found by email here. An unknown claim id raises the same 404 as in the service
 * layer.
 */
export const control = {
  openClaims: (world, email: string) => claimsOf(knownPatient(world, email)).filter(isOpen).map(listed),
  /** A claim that is paid in full moves to the closed ones. */
  pay: (world, email: string, claimId: number, amount: number) =>
    pay(knownClaim(knownPatient(world, email), claimId), amount),
} satisfies Control;
