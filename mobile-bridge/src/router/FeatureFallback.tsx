import { useRoute } from '@react-navigation/native';
import { type ChunkFallbackProps, WuiButton, WuiText } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../analytics';
import { HeaderDefault, RootView, TitleContainer, withScrollAnimation } from '../chrome';
import type { Features } from '../contract';
import { ErrorScreen, ListLoading } from '../panels';
import { recordSkeletons } from './recordSkeletons';

const Loading = () => {
  const Skeleton = recordSkeletons[useRoute().name as Features];
  if (!Skeleton) return <ListLoading />;
  return (
    <>
      {/* As high as the title, so that nothing moves when the screen takes over. */}
      <TitleContainer>
        <WuiText text={'\u00a0'} textVariant="font-heading-2" />
      </TitleContainer>
      <Skeleton />
    </>
  );
};

/** Rendered while a feature's chunk is loading or has failed to load, with a back button. */
export const FeatureFallback = withScrollAnimation(({ retry }: ChunkFallbackProps) => {
  const { t } = useTranslation('errorScreen');
  return (
    <RootView>
      <HeaderDefault title="" />
      {retry ? (
        <>
          <ErrorScreen error="The feature failed to load" source={AnalyticSegmentSource.N_A} />
          <View style={styles.retry}>
            <WuiButton text={t('tryAgain')} onPress={retry} />
          </View>
        </>
      ) : (
        <Loading />
      )}
    </RootView>
  );
});

const styles = StyleSheet.create({ retry: { padding: 20 } });
