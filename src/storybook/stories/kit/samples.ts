export const LONG_TEXT =
  'Your visit with Dr. Alexandra Montgomery-Featherstonehaugh at the Scottsdale Thompson Peak practice was moved to a later hour';

/** A small inline portrait, so that the stories need no network. */
export const PORTRAIT = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 90 90"><path fill="#f6d9c4" d="M0 0h90v90H0z"/><circle cx="45" cy="38" r="17" fill="#8d5a3b"/><path fill="#fff" d="M10 90c2-22 16-32 35-32s33 10 35 32z"/><path fill="#3f8f83" d="M38 58l7 12 7-12v32H38z"/></svg>',
)}`;
