/** Only the browser's test build exposes anything. */
export const exposeToTests = (_name: string, _actions: object) => {};
