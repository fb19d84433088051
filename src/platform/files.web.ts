export async function download(url: string, _name: string, onProgress?: (part: number) => void): Promise<string> {
  const content = await (await fetch(url)).blob();
  onProgress?.(1);
  return URL.createObjectURL(content);
}

export async function view(uri: string, _type: string): Promise<void> {
  if (!window.open(uri, '_blank')) throw new Error('The browser has blocked the window');
}
