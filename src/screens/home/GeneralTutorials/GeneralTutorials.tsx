import { StackActions, useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { medicalInfo, telehealth, wellness } from '#/asset/img/index.generated';
import { Button, Flex } from '#/components/base';
import { testIdProps } from '#/components/partial/testIdProps';
import { colors, spacing } from '#/components/theme';
import { actions } from '#/core/store/appConfig';
import { useHeaderHeight } from '#/core/useHeaderHeight';
import { GeneralTutorialsPage } from './GeneralTutorialsPage';
import { mousePaging } from './mousePaging';
import { Pager, type PagerHandle } from './Pager';

const PAGES = [
  { number: 1, image: wellness },
  { number: 2, image: medicalInfo },
  { number: 3, image: telehealth },
] as const;
const LAST = PAGES.length - 1;

/** The tutorial shown on first launch. */
export const GeneralTutorials = () => {
  const { t } = useTranslation('screen-GeneralTutorials');
  const navigation = useNavigation();
  const insets = useSafeAreaInsets();
  const paddingTop = Math.max(useHeaderHeight(), insets.top);
  const pager = useRef<PagerHandle>(null);
  const [current, setCurrent] = useState(0);
  const isLast = current === LAST;

  const onSkipPress = () => pager.current?.setPage(LAST);

  const navigateToDashboard = () => {
    actions.setAppLaunchedStorage(true);
    navigation.getParent()?.dispatch(StackActions.replace('ModalStack', { screen: 'BottomTabs' }));
  };

  return (
    <View style={[styles.screen, { paddingTop, paddingBottom: Math.max(insets.bottom, spacing.standard) }]}>
      <View style={styles.pages} {...mousePaging(pages => pager.current?.setPage(current + pages))}>
        <Pager ref={pager} onPageSelected={page => setCurrent(Math.min(page, LAST))}>
          {PAGES.map(({ number, image }) => (
            <GeneralTutorialsPage
              key={number}
              title={t(`titlePage${number}`)}
              description={t(`descriptionPage${number}`)}
              image={image}
              titleTestId={`generalTutorialsTitlePage${number}`}
              descriptionTestId={`generalTutorialsDescriptionPage${number}`}
            />
          ))}
        </Pager>
      </View>
      <Flex flexDirection="row" justifyContent="center" style={[styles.dots, isLast && styles.unseen]}>
        {PAGES.map(({ number }, page) => (
          <View key={number} style={[styles.dot, page === current && styles.currentDot]} />
        ))}
      </Flex>
      <View style={styles.buttons}>
        {isLast ? (
          <Button
            {...testIdProps({ id: 'generalTutorialsGetStartedBtn' })}
            title={t('getStartedBtn')}
            animatedStyle={styles.start}
            onPress={navigateToDashboard}
          />
        ) : (
          <Button
            {...testIdProps({ id: 'generalTutorialsSkipBtn' })}
            title={t('skipBtn')}
            style={styles.skip}
            onPress={onSkipPress}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.backgroundPrimary },
  pages: { flex: 1, marginBottom: spacing.condensed + spacing.expanded },
  dots: { marginBottom: spacing.standard },
  unseen: { opacity: 0 },
  dot: { width: 6, height: 6, borderRadius: 6, marginHorizontal: 5, backgroundColor: colors.objectSubtle },
  currentDot: { backgroundColor: colors.brandPrimary },
  buttons: { height: 50, marginHorizontal: spacing.gutter },
  skip: { alignSelf: 'flex-end' },
  start: { borderWidth: 1, borderColor: colors.backgroundInverse },
});
