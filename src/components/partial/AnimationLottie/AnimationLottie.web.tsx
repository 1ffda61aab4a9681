import { lazy, Suspense } from 'react';
import type { AnimationLottieProps } from './AnimationLottie.types';

/** The player is large: it comes only where something is played. */
const LottiePlayer = lazy(() => import('./LottiePlayer.web'));

/** Plays an animation once, as soon as it is there. */
export const AnimationLottie = (props: AnimationLottieProps) => (
  <Suspense>
    <LottiePlayer {...props} />
  </Suspense>
);
