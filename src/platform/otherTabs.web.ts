export async function fromOtherTab<T>(find: () => Promise<T | undefined>): Promise<T | undefined> {
  for (let attempt = 0; attempt < 30; attempt++) {
    const found = await find();
    if (found) return found;
    await new Promise(resolve => setTimeout(resolve, 100));
  }
}
