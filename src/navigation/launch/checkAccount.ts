import { withinTime } from '@wren/device';
import { demographicsQuery } from '#/core/account/demographics.serviceLayer';
import { userAccountQuery } from '#/core/account/userAccount.host';
import { isPhoneUnverified } from '#/core/account/verification.host';
import b2cClient from '#/core/graphql/b2cClient';
import hostClient from '#/core/graphql/hostClient';

const CHECK_TIMEOUT = 10_000;

export type Verdict = 'complete' | 'phone unverified' | 'unusable' | 'unreadable' | 'unreachable';

/** On every platform a request rejects with a `TypeError` if there is no network or no answer in time. */
const isUnreachable = (error: unknown) => error instanceof TypeError;

/** No first name means an unfinished sign-up, which resumes if the phone number isn't verified yet. */
const checkUserDetails = async (): Promise<Verdict> => {
  const { data } = await hostClient.query({ query: userAccountQuery, fetchPolicy: 'network-only' });
  const account = data?.viewer?.user?.account;
  if (!account) return 'complete';
  return isPhoneUnverified(account) ? 'phone unverified' : 'unusable';
};

const read = async (): Promise<Verdict> => {
  try {
    const { data } = await b2cClient.query({ query: demographicsQuery, fetchPolicy: 'network-only' });
    return data?.patient?.demographics?.firstName ? 'complete' : await checkUserDetails();
  } catch (error) {
    return isUnreachable(error) ? 'unreachable' : 'unreadable';
  }
};

/** Whether the signed-in patient can use the app. A slow endpoint doesn't block the launch. */
export const checkAccount = () => withinTime(CHECK_TIMEOUT, read()).catch((): Verdict => 'unreachable');
