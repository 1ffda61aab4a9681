interface Answer {
  errors?: readonly { message?: string | null }[] | null;
}

/**
 * The host's mutations report errors inside a successful response. This throws the first one's message. A
 * missing payload throws too.
 */
export const throwIfRefused = (answer: Answer | null | undefined) => {
  if (!answer || answer.errors?.length)
    throw new Error(answer?.errors?.[0].message ?? 'Something went wrong');
};
