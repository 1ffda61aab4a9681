import assert from 'node:assert/strict';
import { randomUUID } from 'node:crypto';
import { test } from 'node:test';
import { knownPatient, samplePatients } from '../patients/data';
import { worldOf } from '../world';
import { control, serviceLayer } from '.';
import { claimsOf, statementsOf } from './data';
import { postingsOf } from './ledger';

const { email } = samplePatients.maximiliana;

test('a claim in collection closes once it is paid in full', () => {
  const world = worldOf(randomUUID());
  const inCollection = () => control.openClaims(world, email).find(claim => claim.isInCollection);
  const { claimId } = inCollection()!;
  control.pay(world, email, claimId, 20);
  assert.equal(inCollection()?.outstanding, 0);
  control.pay(world, email, claimId, 30);
  assert.ok(control.openClaims(world, email).every(claim => claim.claimId !== claimId));
});

test('another patient’s claim, statement and receipt are refused', () => {
  const world = worldOf(randomUUID());
  const owner = knownPatient(world, email);
  const other = knownPatient(world, samplePatients.ben.email);
  const { ePaymentId } = claimsOf(owner)
    .flatMap(postingsOf)
    .find(posting => posting.ePaymentId)!;
  const { claim, statementPdf, receipt } = serviceLayer.Patient;
  assert.throws(() => claim(other, claimsOf(owner)[0]), /Claim not found/);
  assert.throws(() => statementPdf(other, statementsOf(owner)[0]), /Statement not found/);
  assert.throws(() => receipt(other, { ePaymentId: ePaymentId! }), /Receipt not found/);
});
