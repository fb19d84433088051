export const SuccessStoryCarousel = (_: { autoPlay?: boolean; autoPlayInterval?: number }) => null;
