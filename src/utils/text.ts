/** Every word with a capital first and small letters after it; runs of blanks stay. */
export const capitalize = <Text extends string | undefined | null>(text: Text) =>
  (text?.replace(/[^ ]+/g, word => word[0].toUpperCase() + word.slice(1).toLowerCase()) ?? text) as Text;
