import { decodeHTMLStrict } from 'entities/decode';

/** Decodes "&amp;" and its like in text that isn't markup. Without its semicolon a name stays: "labs&notes". */
export const decodeReferences = (text: string) => decodeHTMLStrict(text);
