export * as SegmentedControlTypes from './SegmentedControl';
export { type Segment, SegmentedControl, type SegmentedControlProps } from './SegmentedControl';
