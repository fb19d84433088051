/** A phone starts the registered app by itself. */
export const runApp = (_name: string) => {};
