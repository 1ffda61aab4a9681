/** The developer page that the app was opened at, if any. */
export type DeveloperAddress = () => { page: string; parameters: URLSearchParams } | undefined;
