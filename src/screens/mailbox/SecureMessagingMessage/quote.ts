import type { AWSDKSentMessageDetails } from '@wren/device';
import { htmlFromText } from '@wren/mobile-ui';
import DateUtil from '#/core/dates/DateUtil';

export const sentTextOf = (sentAt: string) => DateUtil.formatDate(sentAt, "MMM d, yyyy 'at' h:mm a") ?? '';

/** The quoted HTML that a reply starts with. */
export const quoteOf = ({ senderName, sentAt, subject, messageBody }: AWSDKSentMessageDetails) => {
  const pieces = [
    '<br><br><br>',
    `<b>From:</b> ${htmlFromText(senderName)}<br>`,
    `<b>Sent:</b> ${sentTextOf(sentAt)}<br>`,
    `<b>Subject:</b> ${htmlFromText(subject ?? '')}<br>`,
    '<br>',
    messageBody ?? '',
  ];
  return `${pieces.map(piece => `\n      ${piece}`).join('')}\n    `;
};
