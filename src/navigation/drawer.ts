let show = () => {};

/** Opens the account menu over the home. */
export const openDrawer = () => show();

/** For the one that draws the menu. */
export function onOpenDrawer(listener: () => void) {
  show = listener;
  return () => {
    show = () => {};
  };
}
