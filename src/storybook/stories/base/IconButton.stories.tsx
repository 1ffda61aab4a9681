/*
 * Shows one icon button with its icon, states and variant set from the panel.
 */
import { IconButton } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { ICON_BUTTON_VARIANTS } from '#/components/base/IconButton';
import { choice, storiesOf, toggle } from '#/storybook/runtime';

const icons = supportedIcons.sort();

storiesOf('Base').add('IconButton', () => {
  // Read once and used twice, so the accessible label always names the icon shown.
  const icon = choice('Name', icons, 'smile');
  return (
    <IconButton
      icon={icon}
      aria-label={icon}
      isDisabled={toggle('Disabled', false)}
      isLoading={toggle('Loading', false)}
      variant={choice('Variant', ICON_BUTTON_VARIANTS, 'primary')}
    />
  );
});
