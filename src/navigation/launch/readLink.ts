interface Link {
  kind: 'resetPassword' | 'emailVerification' | 'other';
  /** The link's verification code. */
  code?: string;
}

/** Parses a link that opened the app; undefined if it isn't a URL. */
export const readLink = (address: string): Link | undefined => {
  if (!URL.canParse(address)) return undefined;
  const { pathname, search } = new URL(address);
  if (pathname.includes('/passwordReset')) {
    const at = search.lastIndexOf('token=');
    const token = at < 0 ? '' : search.slice(at + 'token='.length);
    return { kind: 'resetPassword', code: token || undefined };
  }
  if (pathname.includes('/emailVerification/'))
    return { kind: 'emailVerification', code: pathname.split('/').findLast(Boolean) };
  return { kind: 'other' };
};
