import { textFromHtml } from '@wren/mobile-ui';
import { StyleSheet } from 'react-native';
import { Flex } from '#/components/base';
import { ServerHtml } from '#/components/partial/ServerHtml';
import { defaultTheme } from '#/components/theme';
import { DecisionSupportElement } from './DecisionSupportElement';
import type { FieldProps } from './types';

/** One question of a questionnaire, with the input for its answer. */
export const DecisionSupportField = (field: FieldProps) => {
  const { questionText, messageText } = field;

  return (
    <>
      <Flex gap={1}>
        {questionText ? <ServerHtml html={questionText} style={styles.question} /> : null}
        {messageText ? <ServerHtml html={messageText} /> : null}
      </Flex>
      <Flex marginVertical="expanded">
        <DecisionSupportElement
          {...field}
          accessibilityLabel={questionText ? textFromHtml(questionText) : undefined}
        />
      </Flex>
    </>
  );
};

const { colors, fontFamilies, fontSizes, lineHeights } = defaultTheme;

const styles = StyleSheet.create({
  question: {
    color: colors.textPrimary,
    fontFamily: fontFamilies.body1,
    fontWeight: '500',
    fontSize: fontSizes.title3,
    lineHeight: lineHeights.title3,
  },
});
