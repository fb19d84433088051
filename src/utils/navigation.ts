interface Reset {
  /** Every navigator has a type of its own for its routes. */
  navigation: { reset(state: never): void };
  index: number;
  screen: string;
  params?: object | null;
}

/** Leaves nothing to go back to: the given route stands alone. */
export const resetStack = ({ navigation, index, screen, params }: Reset) =>
  navigation.reset({ index, routes: [{ name: screen, params: params ?? {} }] } as never);

export const newEmailLoginStack = resetStack;
export const resetPasswordStack = resetStack;
