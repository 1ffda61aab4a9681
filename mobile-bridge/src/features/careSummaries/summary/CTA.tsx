import { getSpaceFromToken, useTheme } from '@wren/mobile-ui';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { SvgAssets } from '../../../pictures';
import { Section, SectionButton } from './Section';

interface CTAProps {
  isPDFSupported: boolean;
  goToMessages: () => void;
  onSharePress: () => void;
}

/** The buttons at the end of a care summary. */
export const CTA = ({ isPDFSupported, goToMessages, onSharePress }: CTAProps) => {
  const { t } = useTranslation('careSummaries');
  const { spacing } = useTheme().theme;
  return (
    <Section>
      <View style={{ gap: getSpaceFromToken(spacing['space-80']) }}>
        <SectionButton text={t('sendMessageToMyProvider')} icon={SvgAssets.Email} onPress={goToMessages} />
        {isPDFSupported && <SectionButton text={t('share')} icon={SvgAssets.Share} onPress={onSharePress} />}
      </View>
    </Section>
  );
};
