import { getButtonStyles } from '../WuiButton';
import { kestrel } from './kestrel';
import type { ColorToken, Theme } from './Theme.types';
import { wren } from './wren';

const luminance = (color: string) => {
  const [red, green, blue] = [1, 3, 5].map(at => {
    const share = Number.parseInt(color.slice(at, at + 2), 16) / 255;
    return share <= 0.04045 ? share / 12.92 : ((share + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};

const contrast = (one: string, other: string) => {
  const [darker, lighter] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (lighter + 0.05) / (darker + 0.05);
};

const page: ColorToken[] = [
  'color-background-default',
  'color-background-surface-default',
  'color-background-surface-active',
  'color-background-surface-secondary-default',
  'color-background-surface-info-default',
  'color-background-surface-info-secondary-default',
  'color-background-fill-tertiary-default',
  'color-background-brand',
];

/** Text colours and the backgrounds they are used on. */
const writing: [ColorToken[], ColorToken[]][] = [
  [
    ['color-text-default', 'color-text-secondary', 'color-text-link-default', 'color-text-brand-default'],
    page,
  ],
  [['color-text-hint'], ['color-background-surface-default']],
  [['color-tab-text-active', 'color-text-link-active', 'color-icon-hover'], ['color-background-default']],
  [['color-text-default', 'color-text-critical-default'], ['color-background-surface-critical-default']],
  [['color-text-info-default'], ['color-background-fill-info-default']],
  [['color-text-attention-default'], ['color-background-fill-attention-default']],
  [['color-text-critical-default'], ['color-background-fill-critical-tertiary-default', ...page.slice(0, 2)]],
  [['color-text-success-default'], ['color-background-fill-success-default', ...page.slice(0, 2)]],
  [['color-text-secondary', 'color-text-disabled'], ['color-background-fill-disabled']],
  [['color-text-inverse-default'], ['color-background-fill-critical-default']],
];

const buttonVariants = [
  'primary',
  'secondary',
  'tertiary',
  'link',
  'inversed',
  'transparent',
  'critical',
] as const;

const buttonPairs = (theme: Theme) =>
  buttonVariants.flatMap(variant => {
    const rest = getButtonStyles(theme, 'default', variant);
    const off = getButtonStyles(theme, 'disabled', variant);
    const pressed = getButtonStyles(theme, 'pressed', variant);
    return [
      [`${variant} button`, rest.textColor, rest.backgroundColor],
      [`${variant} button, disabled`, off.textColor, off.backgroundColor],
      [`${variant} button, pressed`, rest.textColor, pressed.backgroundColor],
    ];
  });

test.each<[string, Theme]>([
  ['Kestrel', kestrel],
  ['Wren', wren],
])('every text colour of %s has enough contrast with its background', (_, theme) => {
  const { colors } = theme;
  const pairs = [
    ...writing.flatMap(([texts, grounds]) =>
      texts.flatMap(text => grounds.map(ground => [`${text} on ${ground}`, colors[text], colors[ground]])),
    ),
    ...buttonPairs(theme),
    ['toast', colors['color-text-inverse-default'], theme.themeToken['--color-background-surface-inverse']],
  ];
  const faint = pairs.filter(
    ([, text, ground]) =>
      contrast(text, ground === 'transparent' ? colors['color-background-default'] : ground) < 4.5,
  );

  expect(faint).toEqual([]);
});
