/**
 * The call signature that the phone and web hooks both fit.
 */
export type UseTextScale = (scale: number) => void;
