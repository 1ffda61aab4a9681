import { useScrollToTop } from '@react-navigation/native';
import { lazyChunk } from '@wren/mobile-ui';
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet } from 'react-native';
import { RootView, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import { actions } from '#/core/store/address';
import { useThunkDispatch } from '#/core/store/useThunkDispatch';
import { AuthDebugger } from '#/dev/panels';
import { AddressChip } from './AddressChip';
import { BiometricSetupPrompt } from './BiometricSetupPrompt';
import { CareCards } from './CareCards';
import { OutageBanner } from './OutageBanner';

const lateParts = lazyChunk(() => import('./lateParts'));
const PushPrompt = lateParts.block('PushPrompt');
const VisitsArea = lateParts.block('VisitsArea');

/** The home tab: ways to get care, and upcoming visits. */
export const Dashboard = () => {
  const { t } = useTranslation('screen-Dashboard');
  const dispatch = useThunkDispatch();
  const scroller = useRef<ScrollView>(null);
  useScrollToTop(scroller);

  useEffect(() => {
    void dispatch(actions.addressLoad());
  }, [dispatch]);

  return (
    <RootView ref={scroller}>
      <BiometricSetupPrompt />
      <OutageBanner />
      <AddressChip />
      <Text variant="title1" role="heading" style={styles.title}>
        {t('bookVisit')}
      </Text>
      <CareCards />
      <VisitsArea />
      <PushPrompt />
      {AuthDebugger && <AuthDebugger />}
    </RootView>
  );
};

const styles = StyleSheet.create({ title: { marginTop: spacing.gutter } });
