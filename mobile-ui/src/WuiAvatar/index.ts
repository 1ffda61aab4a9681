export { avatarSizesMap, WuiAvatar as default, type WuiAvatarProps } from './WuiAvatar';
