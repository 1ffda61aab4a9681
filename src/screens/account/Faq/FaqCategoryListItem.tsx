import { StyleSheet, View } from 'react-native';
import { IconRoundRect, ListItem, Text } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { spacing } from '#/components/theme';
import { jump } from '#/core/routing';
import type { FaqCategoryRecord } from './faq.host';

export const FaqCategoryListItem = ({ category }: { category: FaqCategoryRecord }) => {
  const { id, title, description, icon } = category;
  // The content may name an icon that this version of the app doesn't have.
  const glyph = supportedIcons.find(name => name === icon) ?? 'help-faq';

  const open = () => {
    if (id != null) jump('FaqCategory', { id });
  };

  return (
    <ListItem aria-label={title ?? ''} accessibilityHint={description ?? ''} onPress={open}>
      <IconRoundRect iconName={glyph} backgroundColor="brandSecondaryLight" />
      <View style={styles.texts}>
        <Text variant="title3">{title}</Text>
        <Text color="textSecondary">{description}</Text>
      </View>
    </ListItem>
  );
};

const styles = StyleSheet.create({ texts: { flex: 1, marginLeft: spacing.standard } });
