import { phone } from './phone';
import type { WebPages } from './small.types';

export const webPages: WebPages = { forget: async () => phone?.forgetWebPages() };
