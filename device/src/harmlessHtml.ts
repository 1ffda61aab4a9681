import { DomUtils, parseDocument } from 'htmlparser2';
import { HEAD, OPENS, REACHES_OUT } from './letterRules';

/** The document without what could reach outside, and with a rule that the frame itself keeps. */
export const harmlessHtml = (html: string) => {
  const page = parseDocument(html);
  const isReaching = ({ name }: { name: string }) => REACHES_OUT.includes(name);
  for (const element of DomUtils.findAll(isReaching, page.children)) DomUtils.removeElement(element);
  for (const element of DomUtils.findAll(({ attribs }) => 'href' in attribs, page.children)) {
    if (!OPENS.test(element.attribs.href)) delete element.attribs.href;
  }
  return HEAD + DomUtils.getOuterHTML(page);
};
