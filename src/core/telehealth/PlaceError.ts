/** The vendor couldn't be told where the patient is, so no visit was prepared. */
export class PlaceError extends Error {
  name = 'PlaceError';
}
