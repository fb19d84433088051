let show = () => {};

/** Opens the account menu over the home. */
export const openDrawer = () => show();

/** The drawer subscribes with this. */
export function onOpenDrawer(listener: () => void) {
  show = listener;
  return () => {
    show = () => {};
  };
}
