interface Answer {
  errors?: readonly { message?: string | null }[] | null;
}

/**
 * The host's mutations report a refusal inside a successful response. This throws it, with the first entry's
 * message; a missing answer is no success either.
 */
export const throwIfRefused = (answer: Answer | null | undefined) => {
  if (!answer || answer.errors?.length)
    throw new Error(answer?.errors?.[0].message ?? 'Something went wrong');
};
