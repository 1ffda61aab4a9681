import { type ChunkFallbackProps, WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../chrome';
import { ErrorScreen, ListLoading } from '../panels';

/** Stands in for a feature whose chunk is loading or failed to load, with a way back. */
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
        <ListLoading />
      )}
    </RootView>
  );
});

const styles = StyleSheet.create({ retry: { padding: 20 } });
