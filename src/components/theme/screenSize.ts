/** A window at most this wide counts as a small screen. */
export const screenSize = { smallScreen: 375 };
