import type { GetPharmacyDefaultQuery, GetPharmacyListQuery } from '../../../queries/serviceLayer.generated';

/** Where new prescriptions go. The server calls it the default pharmacy. */
export type PreferredPharmacy = NonNullable<
  NonNullable<GetPharmacyDefaultQuery['patient']>['defaultPharmacy']
>;

/** A search result. */
export type Pharmacy = NonNullable<GetPharmacyListQuery['pharmacies']>[number];

/** The displayed fields of a pharmacy, whether from the search, a medication or the preferred pharmacy. */
export type PharmacyRecord = Partial<
  Pick<Pharmacy, 'name' | 'address' | 'city' | 'state' | 'zip' | 'phoneNumber' | 'ncpdpId' | 'pharmacyType'>
>;
