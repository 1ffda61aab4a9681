/** In the order in which the checklist shows them. Letters and digits are ASCII only. */
export const PASSWORD_RULES = [
  { name: 'lowerCase', pattern: /[a-z]/ },
  { name: 'upperCase', pattern: /[A-Z]/ },
  { name: 'digit', pattern: /[0-9]/ },
  { name: 'symbol', pattern: /[!@#$&*.]/ },
  { name: 'minLength', pattern: /[\s\S]{8}/ },
] as const;

/** Whether the password passes each rule; an empty array for an empty password. */
export const passwordValidation = (password?: string) =>
  password ? PASSWORD_RULES.map(({ pattern }) => pattern.test(password)) : [];

export const passwordStrengthValidation = (results: boolean[]) =>
  results.filter(Boolean).length >= PASSWORD_RULES.length;

export const isStrongPassword = (password?: string) =>
  passwordStrengthValidation(passwordValidation(password));
