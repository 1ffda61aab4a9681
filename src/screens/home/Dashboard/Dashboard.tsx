import { useScrollToTop } from '@react-navigation/native';
import { Suspense, useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { type ScrollView, StyleSheet } from 'react-native';
import { RootView, Text } from '../../../components/base';
import { spacing } from '../../../components/theme';
import { actions } from '../../../core/store/address';
import { useThunkDispatch } from '../../../core/store/useThunkDispatch';
import { lazyScreen } from '../../lazyScreen';
import { AddressChip } from './AddressChip';
import { CareCards } from './CareCards';
import { OutageBanner } from './OutageBanner';

const BiometricSetupPrompt = lazyScreen('BiometricSetupPrompt', () => import('./BiometricSetupPrompt'));
const PushPrompt = lazyScreen('PushPrompt', () => import('./PushPrompt'));
const VisitsArea = lazyScreen('VisitsArea', () => import('./VisitsArea'));

/** The home tab: where to get care, and the visits ahead. */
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
      <Suspense fallback={null}>
        <BiometricSetupPrompt />
      </Suspense>
      <OutageBanner />
      <AddressChip />
      <Text variant="title1" role="heading" style={styles.title}>
        {t('bookVisit')}
      </Text>
      <CareCards />
      <Suspense fallback={null}>
        <VisitsArea />
        <PushPrompt />
      </Suspense>
    </RootView>
  );
};

const styles = StyleSheet.create({ title: { marginTop: spacing.gutter } });
