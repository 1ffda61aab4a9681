import { abortAfter } from '#/core/abortAfter';
import hostClient from '#/core/graphql/hostClient';
import { koloAuth } from '#/core/session/tokenStore';
import { withinSession } from '#/core/session/withinSession';
import { phonePlatform } from './phonePlatform';
import { DELETE_REGISTRATIONS, REGISTER_DEVICE } from './push.host';

/** The next patient's registration waits for the last one's withdrawal. */
const LONGEST_WITHDRAWAL = 3000;
const LONGEST_REGISTRATION = 60_000;

let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * One request at a time, each sent as the patient who was signed in, even once they have signed out: a registration
 * that ended after their de-registration would show their notifications to the next patient.
 */
const inTurn = async <Result>(longest: number, send: (context: object) => Promise<Result>) => {
  const sender = await koloAuth.getCurrent();
  const request = lastRequest.then(() =>
    abortAfter(longest, signal => send({ sender, fetchOptions: { signal } })),
  );
  lastRequest = request.catch(() => {});
  return withinSession(request);
};

export const registerDevice = (deviceToken: string) =>
  inTurn(LONGEST_REGISTRATION, context =>
    hostClient.mutate({
      mutation: REGISTER_DEVICE,
      variables: { platform: phonePlatform, deviceToken },
      context,
    }),
  );

export const deregisterDevice = (deviceToken: string) =>
  inTurn(LONGEST_WITHDRAWAL, context =>
    hostClient.mutate({
      mutation: DELETE_REGISTRATIONS,
      variables: { platform: phonePlatform, deviceToken },
      context,
    }),
  );
