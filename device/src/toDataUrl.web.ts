/** Fetches the URL and returns its content as a data URL. */
export const toDataUrl = async (address: string) => {
  const picture = await (await fetch(address)).blob();
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(reader.result as string);
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(picture);
  });
};
