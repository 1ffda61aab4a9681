import type { ErrorLike } from '@apollo/client';
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { getSpaceFromToken, themedStyles, useTheme, WuiListItem, WuiTabs } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../../../analytics';
import { AppContextType, useApp } from '../../../contract';
import { dateFormats, formatDate } from '../../../formats';
import { ErrorScreen, LargeTitle, ListEmpty, MissingPartNotice, RecordList } from '../../../panels';
import { getChevronRightIcon, SvgAssets } from '../../../pictures';
import { MedicationType } from '../../../schema/enumerations';
import { PharmacyBox } from '../../pharmacy/components';
import type { PreferredPharmacy } from '../../pharmacy/records/Pharmacy';
import { getListIcon } from '../listIcons';
import { type MedicationsRouteParams, MedicationsStackRoutes } from '../routes';
import type { Medication } from '../useMedications';

interface MedicationsListViewProps {
  /** The selected tab's medications. */
  medications: Medication[];
  /** Why they, or their newest version, failed to load. */
  error?: ErrorLike;
  /** Whether either tab's medications failed to load. */
  isIncomplete: boolean;
  pharmacy: { data?: PreferredPharmacy | null; error?: ErrorLike };
  hasTabs: boolean;
  tab: MedicationType;
  onSelectTab: (tab: MedicationType) => void;
}

const MedicationRow = ({ medication }: { medication: Medication }) => {
  const { t } = useTranslation('medications');
  const { appContext } = useApp();
  const { colors } = useTheme().theme;
  const navigation = useNavigation<NavigationProp<MedicationsRouteParams>>();
  const date = medication.datePrescribed && formatDate(medication.datePrescribed, dateFormats.fullDate);
  return (
    <WuiListItem
      title={medication.medicationName ?? ''}
      subtitle={date ? t('addedOn', { date }) : undefined}
      leftIconProps={{ src: getListIcon(appContext), size: 48 }}
      rightIconProps={{
        src: getChevronRightIcon(),
        iconSize: 'size-16',
        color: colors['color-icon-tertiary-default'],
      }}
      onPress={() => navigation.navigate(MedicationsStackRoutes.MedicationDetails, { medication })}
    />
  );
};

export const MedicationsListView = ({
  medications,
  error,
  isIncomplete,
  pharmacy,
  hasTabs,
  tab,
  onSelectTab,
}: MedicationsListViewProps) => {
  const { t } = useTranslation('medications');
  const isWren = useApp().appContext === AppContextType.wren;
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const hasFailed = error && medications.length === 0;

  return (
    <RecordList
      data={medications}
      renderItem={({ item }) => <MedicationRow medication={item} />}
      ListHeaderComponent={
        <>
          <LargeTitle />
          {pharmacy.error && !pharmacy.data ? (
            <MissingPartNotice text={t('pharmacyNotLoaded')} />
          ) : (
            <PharmacyBox preferredPharmacy={pharmacy.data} />
          )}
          {hasTabs && (
            <View style={styles.tabs}>
              <WuiTabs
                leftTabTitle={t('active')}
                rightTabTitle={t('inactive')}
                initialTab={tab === MedicationType.HISTORICAL ? 'right' : 'left'}
                leftTabOnClickCallback={() => onSelectTab(MedicationType.ACTIVE)}
                rightTabOnClickCallback={() => onSelectTab(MedicationType.HISTORICAL)}
              />
            </View>
          )}
          {isIncomplete && !hasFailed && <MissingPartNotice text={t('medicationsNotLoaded')} />}
        </>
      }
      ListEmptyComponent={
        hasFailed ? (
          <ErrorScreen error={error} source={AnalyticSegmentSource.viewMedications} />
        ) : (
          <ListEmpty
            title={t('noMedications')}
            content={t('noMedicationsDescription')}
            iconWren={<SvgAssets.NoMedicationsWren />}
            topMargin={isWren ? theme.spacing['space-200'] : 0}
          />
        )
      }
    />
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ tabs: { marginBottom: getSpaceFromToken(spacing['space-80']) } }),
);
