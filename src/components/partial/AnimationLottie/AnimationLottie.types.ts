export interface AnimationLottieProps {
  /** The Lottie JSON. */
  source: { w: number; h: number; layers: object[] };
  /** Called once, when the animation has played to its end. */
  onAnimationFinish?: () => void;
}
