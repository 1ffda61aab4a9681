/*
 * Sends a completed sign-up form to one of two back ends and reports the outcome by resolving or
 * rejecting. Both requests start from the same personal fields, then add the date, password and
 * address in the shape their mutation takes. Refusals the screen can explain become a
 * SignUpRefusedError, whose `kind` chooses the dialog; other failures reject with a different
 * error.
 */
import { CombinedGraphQLErrors } from '@apollo/client';
import { deviceId } from '@wren/device';
import { setUserAttributes } from '#/core/analytics/countly';
import DateUtil from '#/core/dates/DateUtil';
import b2cClient from '#/core/graphql/b2cClient';
import hostClient from '#/core/graphql/hostClient';
import { throwIfRefused } from '#/core/graphql/refusals';
import { encryptedPasswordInput } from '#/core/passwords/encryptPassword';
import { addressOf, homeAddressOf } from '#/screens/onboarding/homeAddress';
import { CREATE_USER } from './signUp.host';
import { CREATE_PATIENT } from './signUp.serviceLayer';
import { type SignUpValues, tenDigitsOf } from './signUpRules';

/** A refusal that the patient can do something about. */
export class SignUpRefusedError extends Error {
  constructor(
    readonly kind: 'emailInUse' | 'recordMismatch',
    readonly reason?: string,
  ) {
    super(kind);
  }
}

/**
 * The form's names are mapped to those of the inputs, and the phone loses its mask: "+1
 * 602-555-0100" is sent as "6025550100".
 */
const personOf = ({ firstName, lastName, email, linkedPhoneNumber, legalSex }: SignUpValues) => ({
  firstName,
  lastName,
  emailAddress: email,
  linkedPhoneNumber: tenDigitsOf(linkedPhoneNumber),
  gender: legalSex,
});

/**
 * Only the first GraphQL error is read. Any other error, such as a lost connection, leaves both
 * values undefined and is returned unchanged. The result is returned, not thrown, so the caller
 * has to reject with it.
 */
const serviceLayerFailure = (error: unknown) => {
  const { status_code, reason } = (CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions) || {};
  if (status_code === 412) return new SignUpRefusedError('emailInUse');
  if (status_code === 409)
    return new SignUpRefusedError('recordMismatch', typeof reason === 'string' ? reason : undefined);
  return error;
};

/** Rejects unless the account was created. */
export const signUpWithServiceLayer = async (values: SignUpValues) => {
  const input = {
    ...personOf(values),
    dateOfBirth: DateUtil.formatDob(values.dob) ?? '',
    password: values.password,
    deviceId: await deviceId.get(),
    termsOfUseAcceptedDatetime: DateUtil.nowIso(),
    address: addressOf(values),
  };
  const { data } = await b2cClient
    .mutate({ mutation: CREATE_PATIENT, variables: { input } })
    .catch(error => Promise.reject(serviceLayerFailure(error)));
  // A response without errors isn't enough: a missing or false `success` also counts as a failure.
  if (!data?.patient?.signup?.success) throw new Error('No account was created');
  const { firstName, lastName, email, linkedPhoneNumber: phone } = values;
  // The account exists even if the analytics call fails.
  await setUserAttributes({ name: `${firstName} ${lastName}`, email, phone }).catch(() => {});
};

/** Rejects unless the account was created. */
export const signUpLegacy = async (values: SignUpValues) => {
  // Here the birth date goes out as typed, and the password only in the form that
  // `encryptedPasswordInput` returns.
  const input = {
    ...personOf(values),
    ...(await encryptedPasswordInput(values.password)),
    dateOfBirth: values.dob,
    termsOfUseAcceptedDateTime: DateUtil.formatDate(new Date(), 'MM/dd/yyyy HH:mm:ss') ?? '',
    address: homeAddressOf(values),
  };
  const { data } = await hostClient.mutate({ mutation: CREATE_USER, variables: { input } });
  // Code 422 is picked out before the general check, so that the screen can show its e-mail
  // dialog.
  if (data?.createUser?.errors?.[0]?.code === 422) throw new SignUpRefusedError('emailInUse');
  throwIfRefused(data?.createUser);
};
