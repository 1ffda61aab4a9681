import { Divider, Flex } from '../../../components/base';
import { storiesOf } from '../../runtime';

storiesOf('Base').add('TextDivider', () => (
  <Flex alignSelf="stretch">
    <Divider />
  </Flex>
));
