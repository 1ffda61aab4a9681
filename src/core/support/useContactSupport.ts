import { useQuery } from '@apollo/client/react';
import { CONTACT_SUPPORT } from './contactSupport.host';

/** The practices' telephone numbers and addresses. */
export const useContactSupport = () => {
  const { data, error, loading } = useQuery(CONTACT_SUPPORT);
  const contactByName = (name: string) => data?.contactInfo?.find(contact => contact?.name === name);
  return { data, error, loading, contactByName };
};
