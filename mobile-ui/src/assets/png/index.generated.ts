// Written by "npm run pictures" from the drawings in pictures/kit.
import { picture } from '@wren/device';

export const AlertCircleOutline = picture(require('./AlertCircleOutline.png'));
export const AvatarPlaceholderKestrel = picture(require('./AvatarPlaceholderKestrel.png'));
export const AvatarPlaceholderWren = picture(require('./AvatarPlaceholderWren.png'));
export const ChevronDown = picture(require('./ChevronDown.png'));
export const ChevronUp = picture(require('./ChevronUp.png'));
export const Close = picture(require('./Close.png'));
export const EmptyListKestrel = picture(require('./EmptyListKestrel.png'));
export const IcCheckmark = picture(require('./IcCheckmark.png'));
export const InfoClose = picture(require('./InfoClose.png'));
export const KestrelError = picture(require('./KestrelError.png'));
export const Refresh = picture(require('./Refresh.png'));
export const SearchIcon = picture(require('./SearchIcon.png'));
export const ValidationError = picture(require('./ValidationError.png'));
export const WrenError = picture(require('./WrenError.png'));
