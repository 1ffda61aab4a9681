export { NavBarHeader as default } from './NavBarHeader';
