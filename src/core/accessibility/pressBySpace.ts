/** A phone's keyboard presses everything already. */
export const pressBySpace = () => {};
