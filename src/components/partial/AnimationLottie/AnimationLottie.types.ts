export interface AnimationLottieProps {
  /** A drawing in the Lottie format, as its JSON reads. */
  source: { w: number; h: number; layers: object[] };
  /** Called once, when the animation has played to its end. */
  onAnimationFinish?: () => void;
}
