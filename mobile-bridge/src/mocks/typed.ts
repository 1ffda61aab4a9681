/** Adds `__typename`, which responses have but the generated types omit. */
export const typed = <Fields extends object>(__typename: string, fields: Fields) => ({
  __typename,
  ...fields,
});
