/*
 * Shows an icon on a rounded rectangle, both sizes held at zero or above: a typed -5 is drawn as
 * 0.
 */
import { IconRoundRect } from '#/components/base';
import { choice, number, storiesOf } from '#/storybook/runtime';

/**
 * Offered for both the background and the icon.
 */
const colors = ['brandPrimary', 'brandSecondary', 'backgroundPrimary', 'objectSubtle'] as const;

storiesOf('Base').add('IconRoundRect', () => (
  <IconRoundRect
    size={number('size', 40, { min: 0 })}
    iconSize={number('iconSize', 24, { min: 0 })}
    iconName={choice('iconName', ['navigation', 'calendar'], 'navigation')}
    backgroundColor={choice('backgroundColor', colors, 'objectSubtle')}
    iconColor={choice('iconColor', colors, 'brandSecondary')}
  />
));
