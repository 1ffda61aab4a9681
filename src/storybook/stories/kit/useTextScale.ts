/** On a phone its own text size rules. */
export const useTextScale = (_scale: number) => undefined;
