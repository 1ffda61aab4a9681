import ErrorMessage from '../ErrorMessage';
import { WuiFlexBox } from './WuiFlexBox';

export default Object.assign(WuiFlexBox, { ErrorMessage });
