export interface TextFormat {
  isBold?: boolean;
  isItalic?: boolean;
  isUnderlined?: boolean;
  isStruck?: boolean;
  shift?: 'raised' | 'lowered';
  /** The link target: only a web, mailto or tel URL. */
  address?: string;
}

/** A run of text in one style. */
export interface Span extends TextFormat {
  text: string;
}

export interface Cell {
  blocks: Block[];
  columnSpan: number;
  isHeader: boolean;
}

export type TextKind = 'paragraph' | 'heading' | 'preformatted';

export type Content =
  { kind: TextKind; spans: Span[] } | { kind: 'table'; rows: Cell[][] } | { kind: 'rule' };

export type Block = Content & {
  /** The bullet or number of a list item. */
  marker?: string;
  listDepth: number;
  isQuoted: boolean;
};
