/** The names of the characters from 160 on. */
const LATIN =
  'nbsp iexcl cent pound curren yen brvbar sect uml copy ordf laquo not shy reg macr deg plusmn sup2 sup3 acute ' +
  'micro para middot cedil sup1 ordm raquo frac14 frac12 frac34 iquest Agrave Aacute Acirc Atilde Auml Aring ' +
  'AElig Ccedil Egrave Eacute Ecirc Euml Igrave Iacute Icirc Iuml ETH Ntilde Ograve Oacute Ocirc Otilde Ouml ' +
  'times Oslash Ugrave Uacute Ucirc Uuml Yacute THORN szlig agrave aacute acirc atilde auml aring aelig ccedil ' +
  'egrave eacute ecirc euml igrave iacute icirc iuml eth ntilde ograve oacute ocirc otilde ouml divide oslash ' +
  'ugrave uacute ucirc uuml yacute thorn yuml';

const named: Record<string, string> = {
  ...Object.fromEntries(LATIN.split(' ').map((name, at) => [name, String.fromCharCode(160 + at)])),
  ...{ amp: '&', lt: '<', gt: '>', quot: '"', apos: "'" },
  ...{ ndash: '–', mdash: '—', hellip: '…', bull: '•', prime: '′', Prime: '″', dagger: '†', permil: '‰' },
  ...{ lsquo: '‘', rsquo: '’', sbquo: '‚', ldquo: '“', rdquo: '”', bdquo: '„', lsaquo: '‹', rsaquo: '›' },
  ...{ ensp: '\u2002', emsp: '\u2003', thinsp: '\u2009', zwnj: '\u200C', euro: '€', trade: '™' },
  ...{ larr: '←', uarr: '↑', rarr: '→', darr: '↓', minus: '−', ne: '≠', le: '≤', ge: '≥', asymp: '≈' },
  ...{ alpha: 'α', beta: 'β', gamma: 'γ', mu: 'μ', Delta: 'Δ', Omega: 'Ω', infin: '∞', check: '✓' },
};

/** What older word processors mean by the numbers from 128 on. */
const OLD_NUMBERS = '€\u0081‚ƒ„…†‡ˆ‰Š‹Œ\u008DŽ\u008F\u0090‘’“”•–—˜™š›œ\u009Džÿ';

const fromNumber = (code: number) => {
  if (code >= 128 && code < 160) return OLD_NUMBERS[code - 128];
  return code > 0 && code <= 0x10ffff ? String.fromCodePoint(code) : '\uFFFD';
};

/** Puts the characters in place of their HTML references; an unknown one stays as it is written. */
export const decodeReferences = (text: string) =>
  text.replace(/&(?:#x([\da-f]{1,8})|#(\d{1,8})|([a-z][a-z\d]*));/gi, (written, hex, decimal, name) => {
    if (name) return named[name] ?? written;
    return fromNumber(hex ? Number.parseInt(hex, 16) : Number(decimal));
  });
