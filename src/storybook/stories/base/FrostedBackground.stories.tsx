import { FrostedBackground, Text } from '../../../components/base';
import { storiesOf } from '../../runtime';

storiesOf('Base').add('FrostedBackground', () => (
  <FrostedBackground>
    <Text>Hello, world</Text>
  </FrostedBackground>
));
