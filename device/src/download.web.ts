/** Saves the file the way the browser saves all files, under this name. */
export const download = (address: string, name: string) => {
  const anchor = document.createElement('a');
  anchor.href = address;
  anchor.download = name;
  anchor.click();
};
