/** A native build uses one sandbox world, set at build time. */
export const worldPrefix = '';

/** The default server if the build sets none; a simulator reaches the development machine's localhost. */
export const serverUrl = 'http://localhost:8080';
