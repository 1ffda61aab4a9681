import { Icon } from '#/components/base/Icon';

interface TabIconProps {
  focused: boolean;
  baseName: 'home' | 'shield' | 'user' | 'mail';
  size?: number;
}

/** A tab's icon, filled while the tab is focused. */
const TabIcon = ({ focused, baseName, size = 28 }: TabIconProps) => (
  <Icon
    name={`${baseName}-${focused ? 'filled' : 'outlined'}`}
    color={focused ? 'brandPrimary' : 'textHomeGrey'}
    size={size}
  />
);

export default TabIcon;
