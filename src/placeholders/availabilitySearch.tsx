import { createContext, type PropsWithChildren, useContext } from 'react';
import type { Language, ProviderGender } from '../core/schema/enumerations';

interface TelehealthFilter {
  gender?: ProviderGender | null;
  language?: Language | null;
}

const AvailabilitySearchContext = createContext({ telehealthFilter: {} as TelehealthFilter });

export const useAvailabilitySearch = () => useContext(AvailabilitySearchContext);

export const AvailabilitySearchProvider = ({ children }: PropsWithChildren) => children;
