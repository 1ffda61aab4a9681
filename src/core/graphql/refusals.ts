interface MutationPayload {
  errors?: readonly { message?: string | null }[] | null;
}

/**
 * The host's mutations report errors inside a successful response. This throws the first one's message. A
 * missing payload throws too.
 */
export const throwIfRefused = (payload: MutationPayload | null | undefined) => {
  if (!payload || payload.errors?.length)
    throw new Error(payload?.errors?.[0].message ?? 'Something went wrong');
};
