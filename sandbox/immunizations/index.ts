/*
 * Serves sample vaccine doses, built anew for each query with dates counted back in days.
 */
import type { Resolvers } from '../capability';
import { dayBefore } from '../days';
import type { Patient } from '../patients/data';

/**
 * The lot expires 200 days after the dose was given: for 64 days ago, `dayBefore(-136)` lies 136
 * days ahead.
 */
const dose = (id: number, name: string | null, daysAgo: number, lotNumber: string) => ({
  id,
  name,
  administeredDate: dayBefore(daysAgo),
  manufacturer: 'Alder Biologics',
  lotNumber,
  expirationDate: dayBefore(daysAgo - 200),
  quantity: 0.5,
  units: 'mL',
  route: 'Intramuscular',
  site: 'Left deltoid',
});

/** The doses of one vaccine share its id. */
const vaccines = () => [
  dose(1, 'Influenza, high-dose, quadrivalent', 64, '1234'),
  dose(2, 'Tetanus, diphtheria and acellular pertussis (Tdap), adsorbed', 300, 'TD7731A'),
  dose(3, 'Zoster, recombinant', 410, 'ZR20-88'),
  dose(3, 'Zoster, recombinant', 520, 'ZR19-02'),
  { id: 4, name: 'Pneumococcal conjugate (PCV20)', administeredDate: dayBefore(1900) },
  dose(5, null, 2600, 'X1'),
];

/**
 * How many doses to take from the start of the list, so its order matters: `few` gets the
 * influenza and Tdap doses. A seventh dose would need a higher `many`.
 */
const COUNT = { many: 6, few: 2, none: 0 };

export const serviceLayer = {
  Patient: { immunizations: ({ records }: Patient) => vaccines().slice(0, COUNT[records]) },
} satisfies Resolvers;
