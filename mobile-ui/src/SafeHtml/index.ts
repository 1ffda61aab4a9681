export { cleanHtml } from './cleanHtml';
export { decodeEntities } from './decodeEntities';
export { htmlFromText } from './htmlFromText';
export { SafeHtml as default } from './SafeHtml';
export { textFromHtml } from './textFromHtml';
