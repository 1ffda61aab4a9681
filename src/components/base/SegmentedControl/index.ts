export * as SegmentedControlTypes from './SegmentedControl';
export { SegmentedControl } from './SegmentedControl';
