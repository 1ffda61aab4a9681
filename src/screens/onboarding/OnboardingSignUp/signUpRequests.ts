import { CombinedGraphQLErrors } from '@apollo/client';
import { deviceId } from '@wren/device';
import { setUserAttributes } from '#/core/analytics/countly';
import DateUtil from '#/core/dates/DateUtil';
import b2cClient from '#/core/graphql/b2cClient';
import hostClient from '#/core/graphql/hostClient';
import { encryptedPasswordInput } from '#/core/passwords/encryptPassword';
import { addressOf, homeAddressOf } from '#/screens/onboarding/homeAddress';
import { CREATE_USER } from './signUp.host';
import { CREATE_PATIENT } from './signUp.serviceLayer';
import { type SignUpValues, tenDigitsOf } from './signUpRules';

type SignUpOutcome =
  { kind: 'created' | 'emailInUse' | 'failed' } | { kind: 'recordMismatch'; reason?: string };

const personOf = ({ firstName, lastName, email, linkedPhoneNumber, legalSex }: SignUpValues) => ({
  firstName,
  lastName,
  emailAddress: email,
  linkedPhoneNumber: tenDigitsOf(linkedPhoneNumber),
  gender: legalSex,
});

const serviceLayerFailure = (error: unknown): SignUpOutcome => {
  const { status_code, reason } = (CombinedGraphQLErrors.is(error) && error.errors[0]?.extensions) || {};
  if (status_code === 412) return { kind: 'emailInUse' };
  if (status_code === 409)
    return { kind: 'recordMismatch', reason: typeof reason === 'string' ? reason : undefined };
  return { kind: 'failed' };
};

export const signUpWithServiceLayer = async (values: SignUpValues): Promise<SignUpOutcome> => {
  try {
    const input = {
      ...personOf(values),
      dateOfBirth: DateUtil.formatDob(values.dob) ?? '',
      password: values.password,
      deviceId: await deviceId.get(),
      termsOfUseAcceptedDatetime: DateUtil.nowIso(),
      address: addressOf(values),
    };
    const { data } = await b2cClient.mutate({ mutation: CREATE_PATIENT, variables: { input } });
    if (!data?.patient?.signup?.success) return { kind: 'failed' };
  } catch (error) {
    return serviceLayerFailure(error);
  }
  const { firstName, lastName, email, linkedPhoneNumber: phone } = values;
  // The account exists even if the analytics call fails.
  await setUserAttributes({ name: `${firstName} ${lastName}`, email, phone }).catch(() => {});
  return { kind: 'created' };
};

export const signUpLegacy = async (values: SignUpValues): Promise<SignUpOutcome> => {
  try {
    const input = {
      ...personOf(values),
      ...(await encryptedPasswordInput(values.password)),
      dateOfBirth: values.dob,
      termsOfUseAcceptedDateTime: DateUtil.formatDate(new Date(), 'MM/dd/yyyy HH:mm:ss') ?? '',
      address: homeAddressOf(values),
    };
    const { data } = await hostClient.mutate({ mutation: CREATE_USER, variables: { input } });
    if (!data?.createUser) return { kind: 'failed' };
    const refusal = data.createUser.errors?.[0];
    if (!refusal) return { kind: 'created' };
    return { kind: refusal.code === 422 ? 'emailInUse' : 'failed' };
  } catch {
    return { kind: 'failed' };
  }
};
