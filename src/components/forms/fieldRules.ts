import { z } from 'zod/v3';

export const EMAIL_ADDRESS = /^\S+@\S+\.\S+$/;

/** Ten digits, with or without the country code. */
export const PHONE_NUMBER = /^(\+1)?\d{10}$/;

export const requiredText = (message: string) => z.string().regex(/\S/, message);

export const nameRule = (requiredMessage: string, tooShortMessage: string) =>
  requiredText(requiredMessage).min(2, tooShortMessage);

/** The fields that currently fail validation, whether or not their error is shown yet. */
export const invalidFields = (rules: z.ZodTypeAny, values: unknown) =>
  rules.safeParse(values).error?.issues.map(({ path }) => path[0]) ?? [];
