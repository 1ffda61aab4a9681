/** Phones handle the space key themselves. */
export const pressBySpace = () => {};
