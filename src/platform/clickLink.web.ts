/** Lets the browser open or download something as if the user had clicked a link to it. */
export const clickLink = (link: { href: string; download?: string; target?: string }) =>
  Object.assign(document.createElement('a'), link).click();
