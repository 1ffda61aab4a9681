/** Otherwise one long line would shrink the whole page, or overflow it. */
export const WRAP_LONG_LINES = 'body{overflow-wrap:break-word}pre{white-space:pre-wrap}';

/** A phone's printer shrinks a wide page only so far and cuts off the rest, and we can't measure the page there. */
export const NARROW_TO_PAGE =
  'body,body *{max-width:100%}td *{max-width:7in}img{object-fit:contain}' +
  'table{table-layout:auto!important}td,th{white-space:normal!important}';
