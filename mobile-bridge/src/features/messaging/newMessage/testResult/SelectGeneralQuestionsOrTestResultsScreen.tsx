/*
 * Asks whether a message is a general question or about a test result, while the results load in
 * the background. The first card works at once; the second appears when loading ends, because its
 * press hands the loaded results to the next screen. A patient who turns out to have no results is
 * forwarded to the provider selection, since only one choice would be left.
 */
import { useEffect, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { withScrollAnimation } from '../../../../chrome';
import { RowsLoading } from '../../../../panels';
import { SvgAssets } from '../../../../pictures';
import { useTestResults } from '../../../testResults/records/useTestResults';
import { MessageCategory } from '../../MessageCategory';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { ButtonCardList, type CardItem } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { OrioleQuestionCTA } from '../page/infoCards';
import { useBrandIcon } from '../page/useBrandIcon';
import { generalQuestion } from '../provider/providerSteps';

export const SelectGeneralQuestionsOrTestResultsScreen = withScrollAnimation(
  ({ navigation }: MessagingScreenProps<'SelectGeneralQuestionsOrTestResultsScreen'>) => {
    const { t } = useTranslation('messaging');
    const recordEvent = useMessagingEvent();
    const icon = useBrandIcon();
    const { data: testResults, loading, error } = useTestResults();
    // Waiting for loading to end matters: the list can be empty before the results arrive, and
    // that must not trigger the forward. A failed load that leaves the list empty counts as none
    // too.
    const hasNone = !loading && testResults.length === 0;
    // Limits the forward to one per mount, so a patient who comes back isn't pushed on again if
    // the effect reruns. A ref does this without causing another render.
    const hasForwarded = useRef(false);

    useEffect(() => {
      // A patient who has gone on while the results were loading stays where they are.
      if (!hasNone || hasForwarded.current || !navigation.isFocused()) return;
      // Set only when the forward really happens; a run that stops because the screen is out of
      // focus leaves it false.
      hasForwarded.current = true;
      navigation.navigate(MessagingStackRoutes.SelectProviderScreen, generalQuestion);
    }, [hasNone, navigation]);

    // The key selects both texts: 'testResults' reads
    // generalQuestionsOrTestResults.testResultsTitle and its Subtitle counterpart. The id doubles
    // as the category in the analytics event.
    const card = (
      id: MessageCategory,
      key: 'generalQuestions' | 'testResults',
      avatarIconProps: CardItem['avatarIconProps'],
      open: () => void,
    ) => ({
      id,
      title: t(`generalQuestionsOrTestResults.${key}Title`),
      subtitle: t(`generalQuestionsOrTestResults.${key}Subtitle`),
      avatarIconProps,
      onPress: () => {
        recordEvent('clickMessageTypeSelection', { messageCategory: id });
        open();
      },
    });

    // The order matters: while loading, only the first card is shown, so the one that depends on
    // the results has to come second.
    const items = [
      card(
        MessageCategory.MessageProvider,
        'generalQuestions',
        icon(SvgAssets.GeneralQuestionsKestrel, SvgAssets.GeneralQuestionsWren),
        () => navigation.navigate(MessagingStackRoutes.SelectProviderScreen, generalQuestion),
      ),
      card(
        MessageCategory.TestResults,
        'testResults',
        icon(SvgAssets.TestResultsKestrel, SvgAssets.TestResultsWren),
        () =>
          navigation.navigate(MessagingStackRoutes.SelectTestResultScreen, {
            testResults,
            isIncomplete: Boolean(error),
          }),
      ),
    ];

    return (
      <ChoicePage error={hasNone && error}>
        <ButtonCardList
          items={loading ? items.slice(0, 1) : items}
          bottomInfoBox={<OrioleQuestionCTA initiatedSource={MessageCategory.TestResults} />}
        >
          {loading && (
            <RowsLoading testID="messaging-select-general-questions-or-tests-results-loading" rows={1} />
          )}
        </ButtonCardList>
      </ChoicePage>
    );
  },
);
