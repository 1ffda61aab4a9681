import type { Theme } from './theme';

/** A style builder that works once for each brand and then answers with the same styles. */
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
