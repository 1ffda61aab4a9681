import type { Block, Content, Span, TextFormat, TextKind } from './blocks';
import { shiftedText } from './shiftedText';
import { isSameFormat } from './textFormat';

type Place = Pick<Block, 'listDepth' | 'isQuoted'>;

/** Collects text into spans and spans into blocks. */
export const blockWriter = () => {
  const blocks: Block[] = [];
  let spans: Span[] = [];
  let isAfterSpace = true;
  /** The marker of a list item whose first block is still to come. */
  let item: (Place & { marker: string }) | undefined;

  const addBlock = (content: Content, { listDepth, isQuoted }: Place) => {
    blocks.push({ ...content, marker: item?.marker, listDepth, isQuoted });
    item = undefined;
  };

  const addVerbatim = (text: string, format: TextFormat) => {
    if (!text) return;
    const last = spans.at(-1);
    if (last && isSameFormat(last, format)) last.text += text;
    else spans.push({ ...format, text });
    isAfterSpace = text.endsWith(' ') || text.endsWith('\n');
  };

  return {
    blocks,
    addBlock,
    addVerbatim,
    /** Collapses white space as a browser does. */
    addText(text: string, format: TextFormat) {
      const collapsed = text.replace(/[ \t\r\n\f]+/g, ' ');
      addVerbatim(isAfterSpace ? collapsed.replace(/^ /, '') : collapsed, format);
    },
    endText(kind: TextKind, place: Place) {
      if (!spans.length) return;
      const shown = spans.slice(0, spans.findLastIndex(({ text }) => text.trim()) + 1);
      const last = shown.at(-1);
      if (last) {
        last.text = last.text.trimEnd();
        addBlock({ kind, spans: shown.map(span => ({ ...span, text: shiftedText(span) })) }, place);
      }
      spans = [];
      isAfterSpace = true;
    },
    beginItem(marker: string, { listDepth, isQuoted }: Place) {
      // An item that starts with a nested list still shows its number.
      if (item) addBlock({ kind: 'paragraph', spans: [] }, item);
      item = { marker, listDepth, isQuoted };
    },
    endItem() {
      item = undefined;
    },
  };
};
