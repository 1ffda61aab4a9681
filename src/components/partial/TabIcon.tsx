import { Icon } from '../base/Icon';

interface TabIconProps {
  focused: boolean;
  baseName: 'home' | 'shield' | 'user' | 'mail';
  size?: number;
}

/** A tab's glyph: filled while the tab is open. */
const TabIcon = ({ focused, baseName, size = 28 }: TabIconProps) => (
  <Icon
    name={`${baseName}-${focused ? 'filled' : 'outlined'}`}
    color={focused ? 'brandPrimary' : 'textHomeGrey'}
    size={size}
  />
);

export default TabIcon;
