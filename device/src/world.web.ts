/** The URL prefix of the sandbox world: '' or '/w/<name>'. */
export const worldPrefix = location.pathname.match(/^\/w\/[^/]+/)?.[0] ?? '';

/** The URL of the server that served this page, including its world. */
export const serverUrl = `${location.origin}${worldPrefix}`;

/** All worlds share one origin and therefore one storage, so each prefixes its keys. */
export const scoped = (name: string) => `${worldPrefix}/${name}`;
