/*
 * Turns a compact text table into the ten sample providers, five in each of two states. The table
 * holds what differs in a meaningful way, such as availability and the waiting room; the rest is
 * derived from the row's state, specialty or position. Reordering rows therefore changes
 * graduation years, experience and who has a picture.
 */
import type { AmwellProviderDetail, AWSDKMobileAvailability } from '../contract';

export interface Provider extends Omit<AmwellProviderDetail, 'imageUrl'> {
  /**
   * Kept beside the contract's fields to tell which state's patients a provider belongs to.
   */
  state: string;
}

/** State, first name, last name, gender, specialty, availability, patients waiting, languages beside English. */
const table = `
AZ|Priya|Raman|Female|Family Medicine|WEB_AVAILABLE|0|Hindi
AZ|Marcus|Oyelaran|Male|Internal Medicine|WEB_BUSY|0|French
AZ|Daniela|Quintanilla-Beauchamp|Female|Nurse Practitioner|WEB_BUSY|3|Spanish,Portuguese
AZ|Owen|Hartwell|Male|Family Medicine|OFFLINE|0|
AZ|Tomas|Ibarra|Male|Physician Assistant|ON_CALL|0|Spanish
AZ|Mei|Calloway|Female|Emergency Medicine|WEB_BUSY|1|Mandarin
NY|Hannah|Rosenthal|Female|Family Medicine|WEB_AVAILABLE|0|French
NY|Victor|Liang|Male|Internal Medicine|ON_CALL|0|Mandarin
NY|Celeste|Moreau|Female|Nurse Practitioner|WEB_BUSY|2|Spanish
NY|Graham|Pell|Male|Emergency Medicine|OFFLINE|0|
`;

/**
 * Builds new objects on each call, so a caller can change a provider's availability without
 * touching another caller's list.
 */
export const sampleProviders = () =>
  table
    .trim()
    .split('\n')
    .map((line, index): Provider => {
      // The last bar of a row must stay even when no other language follows. It makes `languages`
      // an empty string, which `filter(Boolean)` then drops; without it, `languages.split` would
      // throw.
      const [state, firstName, lastName, gender, specialty, availability, waiting, languages] =
        line.split('|');
      // The first row gives 1998 and 24 years of experience, the last 2016 and 6, so both always
      // add up to 2022. Odd rows give the year as milliseconds: the second has 946684800000, the
      // start of 2000. The id is the first part of the last name in lower case, so
      // "Quintanilla-Beauchamp" becomes `quintanilla`, and these parts must stay unique.
      const graduatingYear = 1998 + 2 * index;
      return {
        sourceId: lastName.split('-')[0].toLowerCase(),
        state,
        firstName,
        lastName,
        gender: gender as Provider['gender'],
        specialty,
        availability: availability as AWSDKMobileAvailability,
        waitingRoomCount: Number(waiting),
        hasImage: index % 3 !== 2,
        greeting: `Hello, I’m ${firstName}. I see adults with colds, rashes, infections and the other small emergencies of everyday life. Tell me what is going on in your own words, and we will work out together what helps, and whether you need to be seen in person.`,
        spokenLanguages: ['English', ...languages.split(',').filter(Boolean)],
        schoolName: state === 'AZ' ? 'Sonoran College of Medicine' : 'Hudson Valley School of Medicine',
        // The vendor uses both formats for the year.
        graduatingYear: String(index % 2 ? Date.UTC(graduatingYear, 0) : graduatingYear),
        yearsExperience: 24 - 2 * index,
        boardCertificates: [specialty],
      };
    });
