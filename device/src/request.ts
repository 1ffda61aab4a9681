import type { Request } from './request.types';

export const request: Request = (input, init) => fetch(input, init);
