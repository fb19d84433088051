export const SellBuyAnimationComponent = () => null;
