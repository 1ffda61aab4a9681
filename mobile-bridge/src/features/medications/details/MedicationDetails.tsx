/*
 * Shows one medication with its quantity, instructions, provider note, pharmacy and refill
 * information. The medication comes complete from the route params, and sections whose field is
 * empty are skipped. In the `wren` context a button below the scrolling part starts a renewal
 * request, which leaves through the app's own navigation action rather than this stack.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiLozenge, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticEventName, AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import {
  HeaderDefault,
  RootView,
  Title,
  TitleContainer,
  useScrollAnimationHandler,
  withScrollAnimation,
} from '../../../chrome';
import { AppContextType, NavigationMap, useApp, useAppActions } from '../../../contract';
import { MedicationType } from '../../../schema/enumerations';
import type { MedicationsRouteParams } from '../routes';
import { formatQuantity } from './formatQuantity';
import { PharmacyFacility } from './PharmacyFacility';
import { Instructions, ProviderNote, Refills, TransferHint } from './sections';

const source = AnalyticSegmentSource.myHealth;

export const MedicationDetails = withScrollAnimation(() => {
  // Throws if the route was opened without params, as there is no fallback medication.
  const { medication } = useRoute<RouteProp<MedicationsRouteParams, 'MedicationDetails'>>().params;
  const { t } = useTranslation('medications');
  const isWren = useApp().appContext === AppContextType.wren;
  const { navigate } = useAppActions();
  const styles = getStylesWithTheme(useTheme().theme);
  const recordEvent = useAnalytics();
  const onScroll = useScrollAnimationHandler();
  const { quantity, quantityUnit, medicationType, unstructuredSig, patientNote, pharmacyFacility } =
    medication;
  // An empty string stands for a missing name, so the code below can split and test it without
  // null checks.
  const medicationName = medication.medicationName ?? '';

  // A medication without a name is not recorded. A change of name on a mounted screen records a
  // second event.
  useEffect(() => {
    if (medicationName) recordEvent(AnalyticEventName.viewIndividualMedication, { source, medicationName });
  }, [medicationName, recordEvent]);

  // Records the start of the request before navigating away. The target and its params are packed
  // into JSON by `NavigationMap`, with the name included so that it reaches the prescription flow;
  // for a nameless medication it is an empty string.
  const requestRenewal = () => {
    recordEvent(AnalyticEventName.composeInitiate, { source, initiatedSource: 'medication' });
    const params = new Map(Object.entries({ parentSource: source, medicationName }));
    navigate(new NavigationMap('prescription', params).toJson());
  };

  // The header takes the first word of the name: "Amoxicillin 500 mg" gives "Amoxicillin", and an
  // empty name gives an empty title. Ternaries with null are used for text and quantity because
  // `&&` would hand an empty string or 0 to a `View`, and React Native can't render those outside
  // a text component. The instructions are tinted just when no provider note follows them.
  return (
    <RootView edges={['top', 'right', 'left']}>
      <HeaderDefault title={medicationName.split(' ')[0]} />
      <View style={styles.page}>
        <ScrollView onScroll={onScroll} scrollEventThrottle={5} contentContainerStyle={styles.content}>
          <View>
            {medicationName ? (
              <TitleContainer horizontalSpacing={false}>
                <Title text={medicationName} />
              </TitleContainer>
            ) : null}
            {quantity ? (
              <WuiText text={formatQuantity(quantity, quantityUnit)} style={styles.quantity} />
            ) : null}
            {medicationType === MedicationType.HISTORICAL && (
              <View style={styles.lozenge}>
                <WuiLozenge label="Inactive" variant="neutral" />
              </View>
            )}
          </View>
          {unstructuredSig ? <Instructions text={unstructuredSig} isTinted={!patientNote} /> : null}
          {patientNote ? <ProviderNote providerNote={patientNote} /> : null}
          {pharmacyFacility && (
            <View>
              <PharmacyFacility pharmacyFacility={pharmacyFacility} />
              <TransferHint />
            </View>
          )}
          <Refills />
        </ScrollView>
        {isWren && (
          <View style={styles.renewal}>
            <WuiButton text={t('requestPrescriptionRenewal')} onPress={requestRenewal} />
          </View>
        )}
      </View>
    </RootView>
  );
});

/**
 * `RootView` is given no bottom edge, so `page` brings its own space below the content and the
 * renewal button. `alignSelf` keeps the lozenge as wide as its label instead of stretching it
 * across the column.
 */
const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({
    page: { flex: 1, paddingBottom: getSpaceFromToken(spacing['space-200']) },
    content: {
      paddingHorizontal: getSpaceFromToken(spacing['space-100']),
      gap: getSpaceFromToken(spacing['space-120']),
    },
    quantity: { color: '#565D68' },
    lozenge: { alignSelf: 'flex-start', marginTop: getSpaceFromToken(spacing['space-60']) },
    renewal: { padding: getSpaceFromToken(spacing['space-80']) },
  }),
);
