import type { Theme } from './theme';

/** Memoises a style builder per brand. */
export const themedStyles = <Styles>(build: (theme: Theme) => Styles) => {
  const built = new Map<Theme, Styles>();

  return (theme: Theme): Styles => {
    const known = built.get(theme);
    if (known) return known;
    const styles = build(theme);
    built.set(theme, styles);
    return styles;
  };
};
