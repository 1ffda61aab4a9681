import { decodeHTMLStrict } from 'entities/decode';

/** Decodes entities such as "&amp;" in plain text. A name without its semicolon stays: "labs&notes". */
export const decodeEntities = (text: string) => decodeHTMLStrict(text);
