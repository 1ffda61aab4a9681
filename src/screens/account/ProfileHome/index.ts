export { ProfileHome } from './ProfileHome';
