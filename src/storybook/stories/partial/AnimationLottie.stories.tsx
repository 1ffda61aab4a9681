/*
 * Plays a small Lottie animation written out as an object, so no animation file is loaded. Its 120
 * frames at 60 a second last two seconds, in which the circle grows from 40% to 120% and settles
 * at 90%. At its largest the 120 unit circle measures 144, which still fits the 200 unit canvas.
 */
import { StyleSheet, View } from 'react-native';
import { AnimationLottie } from '#/components/partial';
import { action, storiesOf } from '#/storybook/runtime';

/**
 * Wraps a value as a Lottie property that does not move: with a set to 0, k is the value itself
 * and not a list of keyframes.
 */
const still = (value: number | number[]) => ({ a: 0, k: value });

/** A circle that pulses once in two seconds. */
const pulse = {
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: 120,
  w: 200,
  h: 200,
  layers: [
    {
      ty: 4,
      ip: 0,
      op: 120,
      st: 0,
      ks: {
        o: still(100),
        r: still(0),
        p: still([100, 100, 0]),
        a: still([0, 0, 0]),
        s: {
          a: 1,
          k: [
            { t: 0, s: [40, 40, 100], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } },
            { t: 60, s: [120, 120, 100], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } },
            { t: 119, s: [90, 90, 100] },
          ],
        },
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'el', p: still([0, 0]), s: still([120, 120]) },
            { ty: 'fl', c: still([0.137, 0.333, 0.925, 1]), o: still(100) },
            {
              ty: 'tr',
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
  ],
};

const onAnimationFinish = action('onAnimationFinish');

storiesOf('Partial').add('AnimationLottie', () => (
  <View style={styles.stage}>
    <AnimationLottie source={pulse} onAnimationFinish={onAnimationFinish} />
  </View>
));

/**
 * The same size as the animation's w and h, so one unit of the drawing is one unit of layout.
 */
const styles = StyleSheet.create({ stage: { width: 200, height: 200 } });
