/** An address that came from outside, if it is one of a web page. Others could run code or open files. */
export const webAddress = (url?: string) => (url && /^https?:\/\//i.test(url) ? url : undefined);
