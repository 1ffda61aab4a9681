import type { HtmlElement } from './parseHtml';

type Style = HtmlElement['style'];

/** `.note td.old` has the names "td" and ".old", and needs an element with ".note" around it. */
interface Rule {
  names: string[];
  around: string[][];
  weight: number;
  style: Style;
}

/** The properties that can change what a text says. */
const MEANINGFUL =
  /^(display|list-style-type|text-decoration(-line)?|vertical-align|visibility|white-space)$/;

/** Each element is compared with every rule, so a flood of them would freeze the app. */
const MAX_RULES = 200;

const parseStyle = (style: string): Style =>
  new Map(
    style.split(';').map(declaration => {
      const [property, value = ''] = declaration.toLowerCase().split(/[:!]/);
      return [property.trim(), value.trim()];
    }),
  );

const withoutComments = (css: string) => {
  const [start, ...comments] = css.replace(/<!--|-->/g, ' ').split('/*');
  return [start, ...comments.map(comment => comment.split('*/')[1])].join(' ');
};

const weightOf = (name: string) => (name.startsWith('#') ? 10_000 : name.startsWith('.') ? 100 : 1);

const readRule = (selectors: string, declarations: string): Rule[] => {
  const style = new Map([...parseStyle(declarations)].filter(([property]) => MEANINGFUL.test(property)));
  if (!style.size) return [];
  return selectors.split(',').flatMap(selector => {
    const steps = selector.trim().split(/\s+/);
    // Other selectors depend on an element's state or its siblings.
    if (!steps.every(step => /^([a-z][\w-]*|\*)?([.#][\w-]+)*$/i.test(step))) return [];
    const path = steps.map(
      step => step.replace(/^[a-z]+/i, tag => tag.toLowerCase()).match(/[.#]?[\w-]+/g) ?? [],
    );
    const weight = path.flat().reduce((sum, name) => sum + weightOf(name), 0);
    return { names: path.at(-1)!, around: path.slice(0, -1), weight, style };
  });
};

/** Rules inside others are left out: they are for a printer or another window size. */
const readRules = (css: string) => {
  const rules: Rule[] = [];
  let depth = 0;
  let selectors = '';
  for (const part of css.split(/(?<=[{}])/)) {
    const text = part.slice(0, -1);
    if (part.endsWith('{')) {
      if (depth === 0) selectors = text.slice(text.lastIndexOf(';') + 1);
      depth++;
    } else {
      if (depth === 1) rules.push(...readRule(selectors, text));
      depth = Math.max(0, depth - 1);
    }
    if (rules.length > MAX_RULES) break;
  }
  return rules.slice(0, MAX_RULES).sort((one, other) => one.weight - other.weight);
};

const namesOf = ({ name, attributes }: HtmlElement) => [
  name,
  `#${attributes.id}`,
  ...(attributes.class ?? '').split(/\s+/).map(className => `.${className}`),
];

/** Returns a function that gives an element's declarations, from the document's style sheets and its own. */
export const styleSheetOf = (css: string) => {
  const rules = readRules(withoutComments(css));
  /** For each rule, how many of the elements that it needs around a match have been found. */
  const progress = new WeakMap<HtmlElement, number[]>();

  const fromRules = (element: HtmlElement) => {
    const own = namesOf(element);
    const hasAll = (names?: string[]) => names?.every(name => own.includes(name)) ?? false;
    const found = (element.parent && progress.get(element.parent)) ?? rules.map(() => 0);
    const next = rules.map(({ around }, index) => found[index] + Number(hasAll(around[found[index]])));
    progress.set(element, next.some((count, index) => count > found[index]) ? next : found);
    return rules
      .filter(({ names, around }, index) => found[index] === around.length && hasAll(names))
      .map(({ style }) => style);
  };

  return (element: HtmlElement): Style => {
    const styles = rules.length ? fromRules(element) : [];
    const { style } = element.attributes;
    return new Map(
      [...styles, ...(style ? [parseStyle(style)] : [])].flatMap(declarations => [...declarations]),
    );
  };
};
