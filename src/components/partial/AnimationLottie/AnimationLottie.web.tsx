import { lazyChunk } from '@wren/mobile-ui';

/** Plays an animation once, on mount. The player is large, so it is lazy-loaded. */
export const AnimationLottie = lazyChunk(() => import('./LottiePlayer.web')).block('default');
