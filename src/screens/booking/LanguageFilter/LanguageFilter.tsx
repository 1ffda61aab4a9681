/*
 * Lets the user search for a language and pick one for a filter. The route's config supplies the
 * current selection, the kind of filter and the screen to go to afterwards. Search text and choice
 * are local state: the text narrows the sections on each render, and apply writes the choice to
 * the availability search before it navigates.
 */
import { KeyboardAvoider } from '@wren/mobile-ui';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, type TextInput as PlatformTextInput, SectionList, StyleSheet } from 'react-native';
import { Flex, IconButton, Text, TextInput } from '#/components/base';
import { BottomButtons } from '#/components/partial';
import { LanguageRow } from '#/components/partial/LanguageRow';
import { NotFoundCta } from '#/components/partial/NotFoundCta';
import { colors, spacing } from '#/components/theme';
import { displayName, isProviderConfig, languageSections } from '#/core/languages/languageConfig';
import { jump, useRouteParams } from '#/core/routing';
import type { Language } from '#/core/schema/enumerations';
import { useAvailabilitySearch } from '#/hooks';

/** All languages of a filter, with a search. Nothing changes until "Apply". */
export const LanguageFilter = () => {
  const { t } = useTranslation('screen-LanguageFilter');
  const { languageConfig } = useRouteParams<'LanguageFilter'>();
  const { setLanguage, setTelehealthLanguage } = useAvailabilitySearch();
  const field = useRef<PlatformTextInput>(null);
  const [searchText, setSearchText] = useState('');
  // The config's selection is read on the first render alone. The choice is independent of the
  // search, so it survives when the text hides its row, and applying then still uses it.
  const [choice, setChoice] = useState(languageConfig.selectedLanguage ?? null);
  const sections = languageSections(languageConfig, searchText);

  const apply = () => {
    // No choice is stored as null for a provider filter but as an empty string for telehealth. The
    // check narrows the config's type, not that of the choice, hence the cast.
    if (isProviderConfig(languageConfig)) setLanguage(choice as Language | null);
    else setTelehealthLanguage(choice ?? '');
    jump(languageConfig.navigateScreenName);
  };

  // The list is already filtered while typing, so the search button has nothing to start and just
  // hides the keyboard.
  const fieldButtons = (
    <Flex flexDirection="row" style={styles.fieldButtons}>
      {searchText !== '' && (
        <IconButton
          icon="x"
          size="small"
          variant="secondary"
          aria-label={t('accessibility.clear')}
          onPress={() => {
            // Clearing the text removes this button, so focus is handed to the field, where typing
            // can go on.
            setSearchText('');
            field.current?.focus();
          }}
        />
      )}
      <IconButton
        icon="search"
        size="small"
        aria-label={t('accessibility.search')}
        onPress={Keyboard.dismiss}
      />
    </Flex>
  );

  // Without a match, "Apply" goes away together with the list, so a choice can't be applied from
  // an empty result. The "handled" setting lets a tap on a row select it while the keyboard is
  // open; by default, the first tap would just close the keyboard.
  return (
    <KeyboardAvoider>
      <Flex paddingHorizontal="gutter">
        <TextInput
          ref={field}
          value={searchText}
          onChangeText={setSearchText}
          placeholder={t('searchPlaceHolder')}
          aria-label={t('searchPlaceHolder')}
          autoCorrect={false}
          returnKeyType="search"
          after={fieldButtons}
        />
      </Flex>
      {sections.length === 0 ? (
        <NotFoundCta title={t('warning.title')} subtitle={t('warning.description')} />
      ) : (
        <>
          <SectionList
            sections={sections}
            keyExtractor={entry => entry}
            renderSectionHeader={({ section }) => (
              <Text variant="body2Bold" color="textSecondary" role="heading" style={styles.initial}>
                {section.title}
              </Text>
            )}
            renderItem={({ item }) => (
              <LanguageRow
                name={displayName(languageConfig, item)}
                checked={item === choice}
                onPress={() => setChoice(item)}
              />
            )}
            keyboardDismissMode="on-drag"
            keyboardShouldPersistTaps="handled"
            style={styles.list}
            contentContainerStyle={styles.content}
          />
          <BottomButtons primary={{ title: t('apply'), onPress: apply }} />
        </>
      )}
    </KeyboardAvoider>
  );
};

/**
 * Section headers stick to the top on iOS by default, so they need a background, or the rows
 * scrolling beneath would show through.
 */
const styles = StyleSheet.create({
  // The touch targets are taller than the field's text.
  fieldButtons: { marginVertical: -spacing.condensed },
  list: { flex: 1 },
  content: { paddingHorizontal: spacing.gutter, paddingBottom: spacing.standard },
  initial: { paddingTop: spacing.standard, backgroundColor: colors.backgroundPrimary },
});
