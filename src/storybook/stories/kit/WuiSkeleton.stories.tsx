import { WuiSkeleton } from '@wren/mobile-ui';
import { kitStory, State } from './kitStory';

const variants = ['avatar', 'icon', 'labelValue', 'infoValue', 'smallIconInfo'] as const;

kitStory('WuiSkeleton', () => (
  <>
    <State name="Block">
      <WuiSkeleton />
    </State>
    <State name="Paragraph">
      <WuiSkeleton.Paragraph hasTitle />
    </State>
    <State name="Avatar">
      <WuiSkeleton.Avatar size="large" />
    </State>
    {variants.map(variant => (
      <State key={variant} name={variant}>
        <WuiSkeleton.List variant={variant} numberOfItems={2} />
      </State>
    ))}
  </>
));
