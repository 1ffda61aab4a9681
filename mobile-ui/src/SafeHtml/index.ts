export { htmlFromText, textFromHtml } from './plainText';
export { SafeHtml as default } from './SafeHtml';
