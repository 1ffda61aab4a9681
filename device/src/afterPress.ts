/** On phones a press doesn't take the focus from a field, so there is nothing to wait for. */
export const afterPress = (action: () => void) => action();
