import type { Clipboard } from './small.types';

export const clipboard: Clipboard = { copy: text => navigator.clipboard.writeText(text) };
