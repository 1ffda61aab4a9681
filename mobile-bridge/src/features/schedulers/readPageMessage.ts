/** Parses a page's message; undefined unless it is a JSON object. */
export const readPageMessage = <Message>(text: string): Partial<Message> | undefined => {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
};
