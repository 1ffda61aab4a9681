/** A phone has one world: the one its build was made for. */
export const worldPrefix = '';

/** The default server where the build sets none; a simulator reaches the development machine's localhost. */
export const servingAddress = 'http://localhost:8080';
