/** Starts a browser download under this name. */
export const download = (address: string, name: string) => {
  const anchor = document.createElement('a');
  anchor.href = address;
  anchor.download = name;
  anchor.click();
};
