/** "abcdefg@mail.example" becomes "abc***fg@mail.example"; a shorter name is masked completely. */
export const maskEmail = (email: string) => {
  const at = email.indexOf('@');
  return at > 6 ? `${email.slice(0, 3)}***${email.slice(at - 2)}` : `***${email.slice(at)}`;
};
