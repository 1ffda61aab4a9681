export { ComingLater as LanguageFilter } from '../../ComingLater/ComingLater';
