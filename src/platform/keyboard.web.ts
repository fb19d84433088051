const takesText = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

/** A browser doesn't tell of its keyboard, and makes room for it. It is up while a text field has the focus. */
export function onKeyboard(hear: (isUp: boolean, height: number) => void): () => void {
  const enter = ({ target }: FocusEvent) => takesText(target) && hear(true, 0);
  const leave = ({ relatedTarget }: FocusEvent) => !takesText(relatedTarget) && hear(false, 0);
  document.addEventListener('focusin', enter);
  document.addEventListener('focusout', leave);
  return () => {
    document.removeEventListener('focusin', enter);
    document.removeEventListener('focusout', leave);
  };
}
