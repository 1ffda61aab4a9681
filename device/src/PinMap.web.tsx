export { MapPicture as PinMap } from './MapPicture';
