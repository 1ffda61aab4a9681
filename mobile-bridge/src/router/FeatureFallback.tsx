import { type ChunkFallbackProps, WuiButton } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticSegmentSource } from '../analytics';
import { HeaderDefault, RootView, withScrollAnimation } from '../chrome';
import { ErrorScreen, ListLoading } from '../panels';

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
        <ListLoading />
      )}
    </RootView>
  );
});

const styles = StyleSheet.create({ retry: { padding: 20 } });
