import { supportedIcons } from '../../../components/base/Icon';
import { DashboardCard } from '../../../components/partial';
import { choice, storiesOf, text } from '../../runtime';

storiesOf('Partial').add('DashboardCard', () => (
  <DashboardCard
    icon={choice('Icon Name', supportedIcons, 'sliders')}
    subTitle={text('Subtitle', 'Find nearby drop-in locations')}
    title={text('Title', 'Walk-in urgent care')}
  />
));
