/** A phone has one world: the one its build was made for. */
export const worldPrefix = '';

/** The server that the app talks to where its build names no other; the phone's simulator reaches the host's own. */
export const servingAddress = 'http://localhost:8080';
