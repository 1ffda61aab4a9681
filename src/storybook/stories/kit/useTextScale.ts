/** On a phone the system's text size applies. */
export const useTextScale = (_scale: number) => undefined;
