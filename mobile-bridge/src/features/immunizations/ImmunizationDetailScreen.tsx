/*
 * Shows one vaccine as a list of label and value rows under its name. The vaccine arrives whole in
 * the route params, so nothing is fetched here; a hook turns it into rows and the list renders
 * them. The `source` param names where the patient came from and is passed on to the view event.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { getSpaceFromToken, themedStyles, useTheme, WuiListItem, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticEventName, useAnalytics } from '../../analytics';
import { HeaderDefault, RootView, Title, TitleContainer, withScrollAnimation } from '../../chrome';
import { formatDate } from '../../formats';
import { RecordList } from '../../panels';
import type { Vaccine } from './immunizations.serviceLayer';
import type { ImmunizationRouteParams } from './routes';

/**
 * Null and empty text pass through as they are. Text for which `formatDate` gives null or
 * undefined is shown as received rather than lost. With this pattern, 5 March 2024 reads "Mar 05,
 * 2024".
 */
const asDate = (text: string | null) => text && (formatDate(text, 'MMM dd, yyyy') ?? text);

/**
 * The order here is the order on screen. Rows without a value stay in the list, so the labels are
 * the same for all vaccines.
 */
const useImmunizationDetailData = (vaccine: Vaccine) => {
  const { t } = useTranslation('immunizations');
  return [
    { label: t('administrationDate'), value: asDate(vaccine.administeredDate) },
    { label: t('manufacturer'), value: vaccine.manufacturer },
    { label: t('lotNumber'), value: vaccine.lotNumber },
    { label: t('expiration'), value: asDate(vaccine.expirationDate) },
    { label: t('quantity'), value: vaccine.quantity },
    { label: t('quantityUnits'), value: vaccine.units },
    { label: t('route'), value: vaccine.route },
  ];
};

export const ImmunizationDetailScreen = withScrollAnimation(
  ({ route }: StackScreenProps<ImmunizationRouteParams, 'DetailScreen'>) => {
    const { vaccine, source } = route.params;
    const styles = getStylesWithTheme(useTheme().theme);
    const recordEvent = useAnalytics();

    useEffect(() => {
      recordEvent(AnalyticEventName.viewImmunizationDetail, { source });
    }, [recordEvent, source]);

    // The rows hook is called inside the JSX, so an early return above this point would change the
    // hook order between renders. `value ?? ''` blanks null and undefined but keeps a quantity of
    // 0, which shows as "0".
    return (
      <RootView>
        <HeaderDefault title={vaccine.name ?? ''} />
        <RecordList
          data={useImmunizationDetailData(vaccine)}
          dividerStyle="dividerLeftRightMargin"
          contentContainerStyle={styles.list}
          ListHeaderComponent={
            <TitleContainer>
              <Title text={vaccine.name ?? ''} />
            </TitleContainer>
          }
          renderItem={({ item: { label, value } }) => (
            <WuiListItem>
              <View style={styles.row}>
                <WuiText text={label} style={styles.label} />
                <WuiText text={String(value ?? '')} textVariant="font-subheading-2" style={styles.value} />
              </View>
            </WuiListItem>
          )}
        />
      </RootView>
    );
  },
);

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    list: { paddingVertical: getSpaceFromToken(spacing['space-40']) },
    row: { flexDirection: 'row', alignItems: 'center', gap: getSpaceFromToken(spacing['space-80']) },
    label: { color: colors['color-text-secondary'] },
    value: { flex: 1, textAlign: 'right' },
  }),
);
