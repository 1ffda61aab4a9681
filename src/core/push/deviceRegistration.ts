import hostClient from '#/core/graphql/hostClient';
import { koloAuth } from '#/core/session/tokenStore';
import { withinSession } from '#/core/session/withinSession';
import { withinMinute } from '#/core/withinMinute';
import { phonePlatform } from './phonePlatform';
import { DELETE_REGISTRATIONS, REGISTER_DEVICE } from './push.host';

let lastRequest: Promise<unknown> = Promise.resolve();

/**
 * One request at a time, each sent as the patient who was signed in, even once they have signed out: a registration
 * that ended after their de-registration would show their notifications to the next patient.
 */
const inTurn = async <Result>(send: (context: object) => Promise<Result>) => {
  const sender = await koloAuth.getCurrent();
  const request = lastRequest.then(() => withinMinute(signal => send({ sender, fetchOptions: { signal } })));
  lastRequest = request.catch(() => {});
  return withinSession(request);
};

export const registerDevice = (deviceToken: string) =>
  inTurn(context =>
    hostClient.mutate({
      mutation: REGISTER_DEVICE,
      variables: { platform: phonePlatform, deviceToken },
      context,
    }),
  );

export const deregisterDevice = (deviceToken: string) =>
  inTurn(context =>
    hostClient.mutate({
      mutation: DELETE_REGISTRATIONS,
      variables: { platform: phonePlatform, deviceToken },
      context,
    }),
  );
