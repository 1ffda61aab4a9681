export { WuiAccordionItem as default } from './WuiAccordionItem';
