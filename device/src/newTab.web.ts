/** Opens the page in a new tab, without an opener. */
export const openNewTab = (address: string) => {
  const tab = window.open('about:blank', '_blank');
  if (!tab) throw new Error('The browser blocked a new tab. Allow pop-ups for this page and try again.');
  tab.opener = null;
  tab.location.href = address;
};
