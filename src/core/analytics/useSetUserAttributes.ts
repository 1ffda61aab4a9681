/*
 * Queries the patient's demographics when the user is signed in and forwards name, email and
 * phone. Without demographics nothing is sent, missing fields become empty text, and a failure is
 * dropped, since analytics mustn't disturb the app.
 */
import { useEffect } from 'react';
import { demographicsQuery } from '#/core/account/demographics.serviceLayer';
import b2cClient from '#/core/graphql/b2cClient';
import { setUserAttributes } from './countly';

const reportPatient = async () => {
  const { data } = await b2cClient.query({ query: demographicsQuery });
  const person = data?.patient?.demographics;
  if (!person) return;
  const { firstName, lastName, email, homePhone } = person;
  await setUserAttributes({
    name: `${firstName ?? ''} ${lastName ?? ''}`,
    email: email ?? '',
    phone: homePhone ?? '',
  });
};

/** Sends the signed-in user's attributes to the product analytics. */
export const useSetUserAttributes = (isSignedIn: boolean) => {
  useEffect(() => {
    if (isSignedIn) reportPatient().catch(() => undefined);
  }, [isSignedIn]);
};
