import { BottomInset, useLoadState } from '@wren/mobile-ui';
import type { ReactElement, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, StyleSheet, View } from 'react-native';
import { ListItem, Text } from '#/components/base';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { ErrorMessage } from '#/components/partial/ErrorMessage';
import { spacing } from '#/components/theme';
import { useVendorRead } from '#/screens/telehealth/steps/useVendorRead';

interface Choice {
  hash: string;
  name: string;
}

interface ChoiceListProps {
  /** Must be referentially stable. */
  load: () => Promise<Choice[]>;
  /** The namespace of the error texts. */
  namespace: 'screen-SecureMessagingComposer-Provider' | 'screen-SecureMessagingTopic';
  onChoose: (choice: Choice) => void;
  renderAvatar?: (choice: Choice) => ReactNode;
  renderFooter?: (isEmpty: boolean) => ReactElement;
}

/** A step of the composer: loads the vendor's choices when it mounts, and again on "Try again". */
export const ChoiceList = ({ load, namespace, onChoose, renderAvatar, renderFooter }: ChoiceListProps) => {
  const { t } = useTranslation(namespace);
  const result = useVendorRead(load);
  const { state, retry } = useLoadState(result, result.data);

  if (state === 'loading') return <ScreenSpinner />;
  if (state === 'failed')
    return (
      <ErrorMessage
        title={t('error.title')}
        subtitle={t('error.subtitle')}
        buttonLabel={t('error.cta')}
        onPress={retry}
      />
    );

  return (
    <FlatList
      data={result.data}
      keyExtractor={({ hash }) => hash}
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <ListItem onPress={() => onChoose(item)}>
          {renderAvatar && <View style={styles.avatar}>{renderAvatar(item)}</View>}
          <Text variant="body1Bold" style={styles.name}>
            {item.name}
          </Text>
        </ListItem>
      )}
      ListFooterComponent={
        <>
          {renderFooter?.(state === 'empty')}
          <BottomInset />
        </>
      }
    />
  );
};

const styles = StyleSheet.create({
  list: { paddingHorizontal: spacing.gutter, paddingBottom: spacing.expanded },
  avatar: { marginRight: spacing.standard },
  name: { flex: 1 },
});
