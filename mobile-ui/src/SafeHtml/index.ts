export { cleanHtml } from './cleanHtml';
export { decodeReferences } from './decodeReferences';
export { htmlFromText } from './htmlFromText';
export { SafeHtml as default } from './SafeHtml';
export { textFromHtml } from './textFromHtml';
