import { HEAD, IS_INSIDE, OPENS, REACHES_OUT } from './letterRules';

/** The document without what could reach outside, and with a rule that the frame itself keeps. */
export const harmlessHtml = (html: string) => {
  const page = new DOMParser().parseFromString(html, 'text/html');
  for (const element of page.querySelectorAll(REACHES_OUT.join())) element.remove();
  for (const element of page.querySelectorAll('[href], [src]')) {
    if (!OPENS.test(element.getAttribute('href') ?? '')) element.removeAttribute('href');
    if (!IS_INSIDE.test(element.getAttribute('src') ?? '')) element.removeAttribute('src');
  }
  return HEAD + page.documentElement.outerHTML;
};
