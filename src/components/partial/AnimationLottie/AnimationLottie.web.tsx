import { lazyChunk } from '@wren/mobile-ui';

/** Plays an animation once, as soon as it is there. The player is large, so it loads only where one is played. */
export const AnimationLottie = lazyChunk(() => import('./LottiePlayer.web')).block('default');
