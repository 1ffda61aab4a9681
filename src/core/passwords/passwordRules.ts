/** The only characters that count as a symbol. */
export const PASSWORD_SYMBOLS = '!@#$&*.';

/** In the order in which the checklist shows them. Letters and digits are ASCII only. */
export const PASSWORD_RULES = [
  { name: 'lowerCase', pattern: /[a-z]/ },
  { name: 'upperCase', pattern: /[A-Z]/ },
  { name: 'digit', pattern: /[0-9]/ },
  { name: 'symbol', pattern: new RegExp(`[${PASSWORD_SYMBOLS}]`) },
  { name: 'minLength', pattern: /[\s\S]{8}/ },
] as const;

/** Whether the password passes each rule; an empty array for an empty password. */
export const passwordValidation = (password?: string) =>
  password ? PASSWORD_RULES.map(({ pattern }) => pattern.test(password)) : [];

export const passwordStrengthValidation = (results: boolean[]) =>
  results.filter(Boolean).length >= PASSWORD_RULES.length;

/** The password has symbols, but none that counts: the unticked rule would look like a mistake of the app. */
export const hasOnlyOtherSymbols = (password = '') =>
  /[^a-zA-Z0-9]/.test(password) && ![...PASSWORD_SYMBOLS].some(symbol => password.includes(symbol));

export const isStrongPassword = (password?: string) =>
  passwordStrengthValidation(passwordValidation(password));
