type Split<
  Text extends string,
  By extends string,
  Found extends string = never,
> = Text extends `${infer First}${By}${infer Rest}` ? Split<Rest, By, Found | First> : Found | Text;

/** The words of a text, as a type. */
export type Words<Text extends string> = Exclude<Split<Split<Text, '\n'>, ' '>, ''>;

/** Long tables of names are kept as plain text; this reads them without losing the names' types. */
export const words = <Text extends string>(text: Text) => text.trim().split(/\s+/) as Words<Text>[];
