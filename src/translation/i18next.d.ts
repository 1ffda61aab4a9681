import type { packageTexts } from '@wren/mobile-bridge';
import type { DefaultNamespace, Namespace } from 'i18next';
import type hostTexts from './resources/index.generated';

type Texts = (typeof hostTexts)['en'] & (typeof packageTexts)['en'];

/** "title" or "dialog.title": the path from a namespace's root to a text or a list of texts. */
type KeyOf<Tree, Leaf = string> = {
  [Name in keyof Tree & string]: Tree[Name] extends Leaf
    ? Name
    : Tree[Name] extends string | readonly unknown[]
      ? never
      : `${Name}.${KeyOf<Tree[Name], Leaf>}`;
}[keyof Tree & string];

// The English files define the namespaces and keys; any other is a type error.
declare module 'i18next' {
  interface CustomTypeOptions {
    strictKeyChecks: true;
    resources: Texts;
  }

  /** An overload for the common call; the library's own take the type checker ten times as long. */
  type TFunction<Ns extends Namespace = DefaultNamespace, KPrefix = undefined> = {
    (
      key: KPrefix extends undefined ? (Ns extends keyof Texts ? KeyOf<Texts[Ns]> : never) : never,
      options?: Record<string, unknown>,
    ): string;
    (
      key: Ns extends keyof Texts ? KeyOf<Texts[Ns], readonly string[]> : never,
      options: { returnObjects: true },
    ): readonly string[];
  };
}
