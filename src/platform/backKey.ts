/** The navigation hears a phone's key by itself. */
export const onBackKey = (_goBack: () => boolean) => () => {};
