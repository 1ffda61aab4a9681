export { GeneralTutorials } from './GeneralTutorials';
