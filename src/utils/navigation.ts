interface Reset {
  navigation: { reset(state: { index: number; routes: { name: string; params?: object }[] }): void };
  index: number;
  screen: string;
  params?: object | null;
}

/** Leaves nothing to go back to: the given route stands alone. */
export const resetStack = ({ navigation, index, screen, params }: Reset) =>
  navigation.reset({ index, routes: [{ name: screen, params: params ?? {} }] });

export const newEmailLoginStack = resetStack;
export const resetPasswordStack = resetStack;
