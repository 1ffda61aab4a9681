export { WebViewStack } from './WebViewStack';
