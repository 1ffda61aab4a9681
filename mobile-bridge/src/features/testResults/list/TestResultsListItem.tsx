/*
 * Draws one row of the merged list, with an icon that depends on both the kind of result and the
 * app.
 */
import { WuiListItem } from '@wren/mobile-ui';
import { useApp } from '../../../contract';
import { dateFormats, formatDate } from '../../../formats';
import { rowIcons } from '../../../panels';
import type { TestResultSummary } from '../records/TestResult';
import { TestResultsImageAssets as pictures } from '../TestResultsImageAssets';

/**
 * Looked up by type and then by appContext, so the keys have to equal those values.
 */
const icons = {
  lab: { wren: pictures.LabResultWrenIcon, kestrel: pictures.LabResultKestrelIcon },
  imaging: { wren: pictures.ImagingResultWrenIcon, kestrel: pictures.ImagingResultKestrelIcon },
};

interface TestResultsListItemProps {
  testResult: TestResultSummary;
  onPress: () => void;
}

/**
 * A lab result without a description arrives with an empty string and is shown as "Untitled". A
 * date that formatDate cannot give a text for leaves the subtitle empty.
 */
export const TestResultsListItem = ({
  testResult: { description, date, type },
  onPress,
}: TestResultsListItemProps) => {
  const { appContext } = useApp();
  return (
    <WuiListItem
      title={description || 'Untitled'}
      subtitle={formatDate(date, dateFormats.fullDate) ?? ''}
      {...rowIcons(icons[type][appContext])}
      onPress={onPress}
    />
  );
};
