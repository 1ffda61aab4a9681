/** Sets a test id without changing the accessible name. */
export const testIdProps = ({ id }: { id: string }) => ({ accessible: true, testID: id });
