/*
 * Turns a small text table into the pharmacy records of the sandbox and gives each patient a
 * starting choice among them. The table is parsed once, when the module loads, and the lookup by
 * name returns those same objects rather than copies, so a change to one pharmacy shows wherever
 * it was chosen. A patient's amount of sample data decides the default pharmacy, which is also the
 * first of the preferred ones.
 */
import type { Patient } from '../patients/data';
import { perWorld } from '../world';

export interface Pharmacy {
  facilityId: number;
  name: string;
  address: string;
  city: string;
  state: string;
  /** Five or nine digits. */
  zip: string;
  /** Ten digits. */
  phoneNumber: string;
  /** Without one it takes no electronic prescriptions. */
  ncpdpId: string | null;
  pharmacyType: 'MAILORDER' | 'RETAIL';
  /** Where the map service finds it, if it does. */
  position?: { lat: number; lng: number };
}

/** Name, street, city, state, zip code, phone number, position. */
const table = `
Camelback Pharmacy|2400 East Camelback Road|Phoenix|AZ|85016|6025550177|33.5101 -112.0296
CVS/pharmacy #452|1625 North 44th Street|Phoenix|AZ|850084113|6025550121|33.4668 -111.9866
CVS/pharmacy #7078|802 South Mill Avenue|Tempe|AZ|85281|4805550122|33.4216 -111.9403
CVS/pharmacy #9210|1212 South Greenfield Road|Mesa|AZ|85206|4805550123|33.3926 -111.7367
CVS/pharmacy #2457|630 Lexington Avenue|New York|NY|10022|2125550124|40.7587 -73.9712
Walgreens Drug Store #3177|3605 East Thomas Road|Phoenix|AZ|85018|6025550125|33.4799 -112.0038
Walgreens Drug Store #5504|3420 North Scottsdale Road|Scottsdale|AZ|85251|4805550126|33.4883 -111.9265
Walgreens Drug Store #6128|1919 North Dobson Road|Chandler|AZ|852242237|4805550127|33.3346 -111.8756
Walgreens Drug Store #1409|145 4th Avenue|New York|NY|10003|2125550128|40.7338 -73.9896
RITE AID #102|534 Hudson Street|New York|NY|10014|2125550129|40.7345 -74.0060
RITE AID #4887|182 Smith Street|Brooklyn|NY|11201|7185550131|40.6859 -73.9913
Copper State Pharmacy|4727 East Bell Road|Phoenix|AZ|85032|6025550132|33.6119 -111.9887
Saguaro Family Pharmacy|1120 East Baseline Road|Tempe|AZ|85283|4805550133|33.3781 -111.9296
Houston Street Pharmacy|215 East Houston Street|New York|NY|10002|2125550134|40.7218 -73.9875
Desert Bloom Community Pharmacy, Compounding and Home Care Supplies|4515 North 32nd Street|Phoenix|AZ|85018|6025550188|33.5025 -112.0127
Mill Avenue Pharmacy|1201 South Mill Avenue|Tempe|AZ|85281|4805550164|33.4166 -111.9397
Arrowhead Pharmacy|7575 West Bell Road|Glendale|AZ|85308|6235550135|33.6378 -112.2218
Old Pueblo Pharmacy|1601 North Tucson Boulevard|Tucson|AZ|85716|5205550136|32.2436 -110.9356
Ponderosa Pharmacy|1120 West University Avenue|Flagstaff|AZ|86001|9285550137|35.1822 -111.6672
Gilbert Corner Apothecary|325 North Gilbert Road|Gilbert|AZ|85234|4805550138|33.3559 -111.7894
Roadrunner Mail Order Pharmacy|PO Box 52150|Phoenix|AZ|85072|8005550139
Meadowlark Mail Order Pharmacy|8350 South River Parkway|Tempe|AZ|85284|8885550140|33.3386 -111.8953
`;

/**
 * Both ids are counted from the row's place in the table: the first row gets facilityId 61 and
 * ncpdpId 0312345, the second 62 and 0312346. A row inserted in the middle shifts the ids of all
 * rows after it, so new ones belong at the end. The trim drops the line breaks around the table,
 * which would otherwise become nameless pharmacies.
 */
export const pharmacies = table
  .trim()
  .split('\n')
  .map((line, index): Pharmacy => {
    const [name, address, city, state, zip, phoneNumber, position] = line.split('|');
    // A row may end after the phone number, as Roadrunner's does. Both numbers are then undefined
    // and the record gets no position.
    const [lat, lng] = position?.split(' ').map(Number) ?? [];
    return {
      facilityId: 61 + index,
      name,
      address,
      city,
      state,
      zip,
      phoneNumber,
      ncpdpId: name.includes('Apothecary') ? null : `0${312345 + index}`,
      pharmacyType: name.includes('Mail Order') ? 'MAILORDER' : 'RETAIL',
      position: position ? { lat, lng } : undefined,
    };
  });

/**
 * The match is exact, down to case and store number.
 */
export const pharmacyNamed = (name: string) => {
  const pharmacy = pharmacies.find(pharmacy => pharmacy.name === name);
  if (!pharmacy) throw new Error(`No pharmacy is called ${name}`);
  return pharmacy;
};

/**
 * Keyed by the patient's records value. Each name has to equal one in the table, or choicesOf
 * throws.
 */
const firstChoice = { many: 'Camelback Pharmacy', few: 'CVS/pharmacy #7078', none: undefined };

/** The pharmacies that a patient has chosen, and the one among them that gets new prescriptions. */
export const choicesOf = perWorld(({ records }: Patient) => {
  const name = firstChoice[records];
  const defaultPharmacy = name ? pharmacyNamed(name) : undefined;
  // Without a default, the set starts empty. Otherwise it holds the very object from pharmacies,
  // so an equal copy would not count as a member.
  return { defaultPharmacy, preferred: new Set(defaultPharmacy && [defaultPharmacy]) };
});
