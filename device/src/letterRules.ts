/** Elements that connect to other hosts, or change where links lead, whatever a content policy says. */
export const REACHES_OUT = ['base', 'link', 'meta', 'script'];

/** The links that may be followed. */
export const OPENS = /^\s*(https|mailto|tel):/i;

/** Without the policy a letter could tell its sender, through a picture, that it was opened. */
export const HEAD = `<!DOCTYPE html><meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src data:; font-src data:; style-src 'unsafe-inline'"><meta name="viewport" content="width=device-width, initial-scale=1"><base target="_blank">`;

/** What an element may show without asking anybody. */
export const IS_INSIDE = /^\s*data:/i;
