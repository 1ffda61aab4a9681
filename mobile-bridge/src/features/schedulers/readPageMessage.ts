/** The record that a page sent as a text; nothing for a text that holds none. */
export const readPageMessage = <Message>(text: string): Partial<Message> | undefined => {
  try {
    return JSON.parse(text) ?? undefined;
  } catch {
    return undefined;
  }
};
