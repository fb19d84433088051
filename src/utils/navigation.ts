interface Reset {
  /** `never`, because each navigator has its own state type. */
  navigation: { reset(state: never): void };
  index: number;
  screen: string;
  params?: object | null;
}

/** Replaces the navigation history with a single route. */
export const resetStack = ({ navigation, index, screen, params }: Reset) =>
  navigation.reset({ index, routes: [{ name: screen, params: params ?? {} }] } as never);

/** @public */
export const newEmailLoginStack = resetStack;
/** @public */
export const resetPasswordStack = resetStack;
