import type { ErrorLike } from '@apollo/client';
import { WuiIcon, WuiText } from '@wren/mobile-ui';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { AnalyticEventName, type AnalyticSegmentSource, useAnalytics } from '../analytics';
import { AppContextType, useApp, useAppActions } from '../contract';
import { SvgAssets } from '../pictures';
import { getErrorCode } from '../queries';

interface ErrorScreenProps {
  title?: string;
  description?: string;
  /** The error, or a message. */
  error?: ErrorLike | string;
  source: AnalyticSegmentSource;
}

const unknownError = new Error('Unknown error');

/** Replaces content that failed to load, and reports the failure. */
export const ErrorScreen = ({ title, description, error = unknownError, source }: ErrorScreenProps) => {
  const { t } = useTranslation('errorScreen');
  const { appContext } = useApp();
  const { nonFatalReporting } = useAppActions();
  const recordEvent = useAnalytics();

  useEffect(() => {
    nonFatalReporting(
      `Something went wrong - ${typeof error === 'string' ? error : `${error.name}: ${error.message}`}`,
    );
  }, [error, nonFatalReporting]);

  useEffect(() => {
    const isText = typeof error === 'string';
    recordEvent(AnalyticEventName.viewError, {
      source,
      errorDescription: isText ? error : error.message || 'no description available',
      errorCode: isText ? 'unknown' : getErrorCode(error),
    });
  }, [error, source, recordEvent]);

  return (
    <View testID="error_screen" role="alert" style={styles.panel}>
      <WuiIcon.Simple
        testID="error_icon"
        size={32}
        src={appContext === AppContextType.wren ? SvgAssets.ErrorWren : SvgAssets.ErrorKestrel}
      />
      <WuiText
        role="heading"
        textVariant="font-heading-3"
        text={title || t('somethingWentWrong')}
        style={[styles.text, styles.title]}
      />
      <WuiText
        textVariant="font-body-1"
        text={description || t('weAreWorkingToFixTheProblem')}
        style={styles.text}
      />
      <WuiText text={t('pleaseTryAgainLater')} style={styles.text} />
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { flex: 1, alignItems: 'center', paddingTop: 128, paddingHorizontal: 20 },
  title: { marginTop: 16, marginBottom: 8 },
  text: { textAlign: 'center' },
});
