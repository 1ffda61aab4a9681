import { useEffect } from 'react';
import { useLazyPatientDemographics } from '../account/demographics.serviceLayer';
import { setUserAttributes } from './countly';

/** Tells the product analytics who has signed in. */
export const useSetUserAttributes = (isSignedIn: boolean) => {
  const [loadDemographics] = useLazyPatientDemographics();

  useEffect(() => {
    const report = async () => {
      const person = (await loadDemographics()).data?.patient?.demographics;
      if (!person) return;
      const { firstName, lastName, email, homePhone } = person;
      await setUserAttributes({
        name: `${firstName ?? ''} ${lastName ?? ''}`,
        email: email ?? '',
        phone: homePhone ?? '',
      });
    };
    if (isSignedIn) report().catch(() => undefined);
  }, [isSignedIn, loadDemographics]);
};
