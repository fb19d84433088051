const takesText = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

export const currentKeyboardHeight = () => 0;

/**
 * Browsers have no keyboard events and adjust the viewport themselves. Treat it as open while a text field has focus.
 */
export function onKeyboard(listener: (isUp: boolean, height: number) => void): () => void {
  const enter = ({ target }: FocusEvent) => takesText(target) && listener(true, 0);
  const leave = ({ relatedTarget }: FocusEvent) => !takesText(relatedTarget) && listener(false, 0);
  document.addEventListener('focusin', enter);
  document.addEventListener('focusout', leave);
  return () => {
    document.removeEventListener('focusin', enter);
    document.removeEventListener('focusout', leave);
  };
}
