/** A phone number as our texts write it: "(602) 555-0181", "602-555-0181" or "+1 602 555 0181". */
export const PHONE = /(?<!\d)((?:\+?1[ -])?(?:\(\d{3}\) ?|\d{3}[ -])\d{3}[ -]\d{4})(?!\d)/;
