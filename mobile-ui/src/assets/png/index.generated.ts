// Written by "npm run pictures" from the drawings in pictures/kit.
import type { ImageSourcePropType } from 'react-native';

export const AlertCircleOutline: ImageSourcePropType = require('./AlertCircleOutline.png');
export const AvatarPlaceholderKestrel: ImageSourcePropType = require('./AvatarPlaceholderKestrel.png');
export const AvatarPlaceholderWren: ImageSourcePropType = require('./AvatarPlaceholderWren.png');
export const ChevronDown: ImageSourcePropType = require('./ChevronDown.png');
export const ChevronUp: ImageSourcePropType = require('./ChevronUp.png');
export const Close: ImageSourcePropType = require('./Close.png');
export const EmptyListKestrel: ImageSourcePropType = require('./EmptyListKestrel.png');
export const IcCheckmark: ImageSourcePropType = require('./IcCheckmark.png');
export const InfoClose: ImageSourcePropType = require('./InfoClose.png');
export const KestrelError: ImageSourcePropType = require('./KestrelError.png');
export const Refresh: ImageSourcePropType = require('./Refresh.png');
export const SearchIcon: ImageSourcePropType = require('./SearchIcon.png');
export const ValidationError: ImageSourcePropType = require('./ValidationError.png');
export const WrenError: ImageSourcePropType = require('./WrenError.png');
