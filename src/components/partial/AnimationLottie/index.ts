export { AnimationLottie } from './AnimationLottie';
