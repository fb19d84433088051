/** On phones, native code starts the registered component. */
export const runApp = (_name: string) => {};
