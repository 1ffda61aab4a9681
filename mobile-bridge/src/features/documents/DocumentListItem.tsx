import { useTheme, WuiListItem } from '@wren/mobile-ui';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../analytics';
import { useApp } from '../../contract';
import { openLetter } from '../../documents/letters';
import { dateFormats, formatDate } from '../../formats';
import { rowIcons } from '../../panels';
import { getDocumentsListIcon } from '../../pictures';
import type { Letter } from './documents.serviceLayer';

export const DocumentListItem = ({ letter }: { letter: Letter }) => {
  const { paperformName, provider, createdDatetime } = letter;
  const { appContext } = useApp();
  const secondary = { style: { color: useTheme().theme.colors['color-text-secondary'] } };
  const recordEvent = useAnalytics();

  const open = () => {
    recordEvent(AnalyticEventName.viewDocument, { source: AnalyticSegmentSource.myHealth });
    void openLetter(letter);
  };

  return (
    <WuiListItem
      pressableProps={{ testID: 'document-list-item' }}
      title={paperformName || 'Untitled'}
      subtitle={provider?.displayName || `${provider?.firstName ?? ''} ${provider?.lastName ?? ''}`.trim()}
      subtitleProps={secondary}
      body={formatDate(createdDatetime ?? '', dateFormats.fullDate) ?? ''}
      bodyProps={secondary}
      {...rowIcons(getDocumentsListIcon(appContext))}
      onPress={open}
    />
  );
};
