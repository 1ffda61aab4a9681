import { useKeptInput } from '@wren/mobile-ui';
import { createContext, type PropsWithChildren, use, useState } from 'react';
import type { NameValues } from '#/components/forms/NameFields';
import { homeAddressOf } from '#/screens/onboarding/homeAddress';

export const STEP = 'demographic info';

const EMPTY = {
  firstName: '',
  lastName: '',
  gender: '',
  address: homeAddressOf({ line1: '', city: '', state: '', postalCode: '' }),
};

type Values = typeof EMPTY;

interface DemographicInfoForm extends Values {
  setName(name: NameValues): void;
  setGender(gender: string): void;
  setAddress(address: Values['address']): void;
  resetState(): void;
}

const Context = createContext<DemographicInfoForm | undefined>(undefined);

/** Holds the values of the three forms while the patient moves between them. */
export const DemographicInfoFormProvider = ({ children }: PropsWithChildren) => {
  const [answers, setAnswers] = useState<Partial<Values>>();
  const kept = useKeptInput<Values>(STEP, !answers);
  const change = (changes: Partial<Values>) => setAnswers(current => ({ ...current, ...changes }));
  const form: DemographicInfoForm = {
    ...EMPTY,
    ...kept,
    ...answers,
    setName: change,
    setGender: gender => change({ gender }),
    setAddress: address => change({ address }),
    resetState: () => setAnswers(EMPTY),
  };
  return <Context value={form}>{children}</Context>;
};

export const useDemographicInfoFormProvider = () => {
  const form = use(Context);
  if (!form) throw new Error('The demographic forms need a DemographicInfoFormProvider.');
  return form;
};
