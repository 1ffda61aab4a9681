/** Lets an interface test find an element. What is spoken stays the element's own. */
export const testIdProps = ({ id }: { id: string }) => ({ accessible: true, testID: id });
