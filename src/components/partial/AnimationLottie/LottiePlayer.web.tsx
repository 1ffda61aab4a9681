import { type DotLottie, DotLottieReact, setWasmUrl } from '@lottiefiles/dotlottie-react';
import { useCallback } from 'react';
import type { AnimationLottieProps } from './AnimationLottie.types';

// Bundled with the app: by default the player would fetch its WebAssembly from a CDN.
setWasmUrl(require('../../../../node_modules/@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm'));

export default ({ source, onAnimationFinish }: AnimationLottieProps) => {
  const listen = useCallback(
    (player: DotLottie | null) => {
      player?.addEventListener('complete', () => onAnimationFinish?.());
    },
    [onAnimationFinish],
  );

  return (
    <DotLottieReact
      autoplay
      data={JSON.stringify(source)}
      dotLottieRefCallback={listen}
      style={{ width: '100%', height: '100%' }}
    />
  );
};
