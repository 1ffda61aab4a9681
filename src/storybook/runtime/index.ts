export { action } from './actions';
export { choice, date, list, number, slider, text, toggle } from './controls';
export { storiesOf } from './stories';
