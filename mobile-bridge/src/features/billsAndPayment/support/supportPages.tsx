import {
  Banner,
  getSpaceFromToken,
  SafeHtml,
  themedStyles,
  useTheme,
  WuiAccordionItem,
  WuiButton,
  WuiList,
  WuiListItem,
  WuiText,
} from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callNumber } from '../../../callNumber';
import { Divider } from '../../../chrome/Divider';
import { HeaderCloseButton } from '../../../chrome/HeaderCloseButton';
import { HeaderControl } from '../../../chrome/HeaderControl';
import { AppContextType, useApp } from '../../../contract';
import { formatToReadablePhone } from '../../../formats';
import { ListLoading } from '../../../panels/ListLoading';
import { getBackIcon, ImagesAssets, SvgAssets } from '../../../pictures';
import { settings } from '../../../settings';
import { chevron } from '../rowParts';
import type { useFaqQuery } from './useFaqQuery';

export const SupportPage = ({ onOpenFaq, onClose }: { onOpenFaq: () => void; onClose: () => void }) => {
  const { t } = useTranslation('billsAndPayment');
  const { appContext } = useApp();
  const { theme } = useTheme();
  const styles = getStylesWithTheme(theme);
  const isWren = appContext === AppContextType.wren;
  const phone = settings.billing.phone[appContext];
  const backgroundColor = isWren
    ? theme.colors['color-background-brand']
    : theme.primitives['--color-kestrel-blue-10'];

  return (
    <ScrollView>
      <View style={[styles.bar, styles.atEnd]}>
        <HeaderCloseButton onPress={onClose} />
      </View>
      <WuiText
        role="heading"
        text={t('supportModal.support')}
        textVariant="font-heading-2"
        style={styles.centred}
      />
      <WuiText
        text={t('supportModal.supportDescription')}
        style={[styles.centred, styles.secondary, styles.description]}
      />
      <WuiListItem
        title={t('supportModal.faq')}
        subtitle={t('supportModal.faqDescription')}
        subtitleProps={{ style: styles.secondary }}
        leftIconProps={{
          src: isWren ? ImagesAssets.squareListWren : ImagesAssets.squareListKestrel,
          iconSize: 'size-24',
        }}
        rightIconProps={chevron}
        onPress={onOpenFaq}
      />
      <Divider />
      <Banner flexDirection="column" containerStyle={[styles.banner, { backgroundColor }]}>
        <WuiText
          role="heading"
          text={t('supportModal.questionAboutBill')}
          textVariant="font-heading-4"
          style={styles.centred}
        />
        <WuiText
          text={t(isWren ? 'supportModal.billDescriptionWren' : 'supportModal.billDescriptionKestrel')}
          textVariant="font-subheading-2"
          style={[styles.centred, styles.secondary]}
        />
        <WuiButton
          text={formatToReadablePhone(phone)}
          buttonSize="small"
          buttonVariant="secondary"
          leftIconProps={{ src: isWren ? SvgAssets.PhoneWren : SvgAssets.PhoneKestrel, iconSize: 'size-24' }}
          onPress={() => callNumber(phone)}
        />
      </Banner>
    </ScrollView>
  );
};

interface FaqPageProps extends ReturnType<typeof useFaqQuery> {
  onBack: () => void;
  onClose: () => void;
}

export const FaqPage = ({ faqs, loading, error, refetch, onBack, onClose }: FaqPageProps) => {
  const { t: tError } = useTranslation('errorScreen');
  const { t } = useTranslation('billsAndPayment');
  const styles = getStylesWithTheme(useTheme().theme);
  const failure = error && (
    <View role="alert" style={styles.failure}>
      <WuiText text={tError('somethingWentWrong')} style={styles.centred} />
      <WuiButton text={tError('tryAgain')} buttonVariant="secondary" buttonSize="medium" onPress={refetch} />
    </View>
  );

  return (
    <>
      <View style={styles.bar}>
        <HeaderControl name="Back" icon={getBackIcon(useApp().appContext)} size={24} onPress={onBack} />
        <WuiText role="heading" text={t('supportModal.faq')} textVariant="font-subheading-1" />
        <HeaderCloseButton onPress={onClose} />
      </View>
      <WuiList
        data={faqs}
        ListEmptyComponent={loading ? <ListLoading /> : failure}
        dividerStyle="dividerOnlyleftMargin"
        renderItem={({ item: { question, answer } }) => (
          <WuiAccordionItem
            title={question ?? ''}
            content={<SafeHtml html={answer ?? ''} style={styles.secondary} maxFontSizeMultiplier={1.33} />}
          />
        )}
      />
    </>
  );
};

const getStylesWithTheme = themedStyles(({ colors, spacing }) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      padding: getSpaceFromToken(spacing['space-40']),
    },
    atEnd: { justifyContent: 'flex-end' },
    centred: { textAlign: 'center' },
    secondary: { color: colors['color-text-secondary'] },
    description: { margin: getSpaceFromToken(spacing['space-100']) },
    failure: {
      gap: getSpaceFromToken(spacing['space-80']),
      padding: getSpaceFromToken(spacing['space-100']),
    },
    banner: {
      margin: getSpaceFromToken(spacing['space-100']),
      paddingVertical: getSpaceFromToken(spacing['space-120']),
    },
  }),
);
