import { accessibility, bootSplash } from '@wren/device';
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import logoIntro from '#/asset/animation/logoIntro.json';
import { AnimationLottie } from '#/components/partial/AnimationLottie';
import { colors } from '#/components/theme';

/** A timeout, in case the animation never reports that it finished. */
const LONGEST_INTRO = 5000;

/** Plays the logo animation once per launch, unless reduced motion is on. */
export const LogoIntro = ({ children }: PropsWithChildren) => {
  const [stage, setStage] = useState<'unknown' | 'playing' | 'over'>(
    accessibility.wantsLessMotion ? 'over' : 'unknown',
  );
  const end = useCallback(() => setStage('over'), []);

  useEffect(() => {
    accessibility.isReduceMotionOn().then(isOn => setStage(isOn ? 'over' : 'playing'), end);
    const timer = setTimeout(end, LONGEST_INTRO);
    return () => clearTimeout(timer);
  }, [end]);

  useEffect(() => {
    if (stage !== 'unknown') void bootSplash.hide();
  }, [stage]);

  if (stage === 'over') return children;
  return (
    <View style={styles.screen}>
      {stage === 'playing' && <AnimationLottie source={logoIntro} onAnimationFinish={end} />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: colors.backgroundPrimary },
});
