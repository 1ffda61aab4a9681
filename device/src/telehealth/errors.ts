/** The mailbox shows these messages to the patient. */
export const telehealthError = (code: string, message: string) => Object.assign(new Error(message), { code });

export const unavailable = () =>
  telehealthError('UNAVAILABLE', 'The service can’t be reached right now. Please try again later.');

export const unauthorized = () =>
  telehealthError('UNAUTHORIZED', 'We couldn’t connect to your virtual care account. Please try again.');
