/** The part of the address that names the world: '' or '/w/<name>'. */
export const worldPrefix = location.pathname.match(/^\/w\/[^/]+/)?.[0] ?? '';

/** The server that this page came from, with its world. */
export const servingAddress = `${location.origin}${worldPrefix}`;

/** All worlds share one origin, and so one browser storage: each gets names of its own. */
export const scoped = (name: string) => `${worldPrefix}/${name}`;
