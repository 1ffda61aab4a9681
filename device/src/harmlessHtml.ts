import { DomUtils, parseDocument } from 'htmlparser2';
import { HEAD, IS_INSIDE, OPENS, REACHES_OUT } from './letterRules';

/** The document without what could reach outside, and with a rule that the frame itself keeps. */
export const harmlessHtml = (html: string) => {
  const page = parseDocument(html);
  const isReaching = ({ name }: { name: string }) => REACHES_OUT.includes(name);
  for (const element of DomUtils.findAll(isReaching, page.children)) DomUtils.removeElement(element);
  for (const { attribs } of DomUtils.findAll(() => true, page.children)) {
    if (!OPENS.test(attribs.href)) delete attribs.href;
    if (!IS_INSIDE.test(attribs.src)) delete attribs.src;
  }
  return HEAD + DomUtils.getOuterHTML(page);
};
