export async function download(url: string, _name: string, onProgress?: (part: number) => void): Promise<string> {
  const blob = await (await fetch(url)).blob();
  onProgress?.(1);
  return URL.createObjectURL(blob);
}
export async function view(uri: string, _type: string) {
  if (!window.open(uri, '_blank')) throw new Error('blocked');
}
