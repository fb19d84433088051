/** Returns an untrusted URL only if it is http(s). Other schemes could run code or open files. */
export const safeWebUrl = (url?: string) => (url && /^https?:\/\//i.test(url) ? url : undefined);
