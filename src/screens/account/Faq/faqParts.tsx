import { StyleSheet } from 'react-native';
import { AccordionView, Text } from '#/components/base';
import { spacing } from '#/components/theme';
import type { FaqEntry } from './faq.host';

export const SubHeading = ({ children }: { children: string }) => (
  <Text
    variant="body1Bold"
    fontSize="body2"
    color="textSecondary"
    role="heading"
    aria-level={2}
    style={styles.subHeading}
  >
    {children}
  </Text>
);

export const Questions = ({ entries }: { entries: FaqEntry[] }) => (
  <AccordionView
    accordionSections={entries.map(({ question, body }) => ({ title: question ?? '', content: body ?? '' }))}
  />
);

const styles = StyleSheet.create({
  subHeading: { marginTop: spacing.gutter, marginBottom: spacing.condensed },
});
