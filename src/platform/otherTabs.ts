/** Waits a moment for another tab of the browser to store what `find` looks for. Phones run the app only once. */
export const fromOtherTab = async <T>(_find: () => Promise<T | undefined>): Promise<T | undefined> => undefined;
