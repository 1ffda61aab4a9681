export { MyHealth } from './MyHealth';
