/*
 * Lets the patient pick a test result to write about, with a look inside it before deciding.
 * Confirming first searches for a thread about that result: an existing one is opened, otherwise a
 * new message starts with the result attached and its description and id as the subject. The
 * results come from the route params, and the choice is shared between the list and the details
 * sheet, so it can be confirmed from either.
 */
import { getSpaceFromToken, useTheme, WuiButton } from '@wren/mobile-ui';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { withScrollAnimation } from '../../../../chrome';
import { LargeTitle, MissingPartNotice, RecordList } from '../../../../panels';
import { MessageType } from '../../../../schema/enumerations';
import { MISSING_RESULTS } from '../../../testResults/list/TestResultsListView';
import type { TestResultSummary } from '../../../testResults/records/TestResult';
import { MessageCategory } from '../../MessageCategory';
import { type MessagingScreenProps, MessagingStackRoutes } from '../../routes';
import { ChoicePage } from '../page/ChoicePage';
import { TestResultDetailsModal } from './TestResultDetailsModal';
import { TestResultListItem } from './TestResultListItem';
import { documentOf, useTestResultAssociatedMessage } from './useTestResultAssociatedMessage';

export const SelectTestResultScreen = withScrollAnimation(
  ({ navigation, route }: MessagingScreenProps<'SelectTestResultScreen'>) => {
    const { t } = useTranslation('messaging');
    const { spacing } = useTheme().theme;
    const getAssociatedMessage = useTestResultAssociatedMessage();
    // Holds the very object from the route params, because the radio compares by identity. A copy
    // with the same id would not show as checked.
    const [chosen, setChosen] = useState<TestResultSummary>();
    const [isViewing, setIsViewing] = useState(false);
    // True from the press until the look-up settles. It blocks a second look-up and any change of
    // choice, so the message always concerns the result that was confirmed.
    const [isLookingUp, setIsLookingUp] = useState(false);

    const onPressSelectTestResult = async () => {
      // The button also sits in the sheet's footer, so the sheet is closed first and doesn't stay
      // open over the page that follows.
      setIsViewing(false);
      if (!chosen || isLookingUp) return;
      setIsLookingUp(true);
      const message = await getAssociatedMessage(chosen);
      // Always reached, because the look-up turns its failures into undefined instead of
      // rejecting.
      setIsLookingUp(false);
      // The patient may have left during the look-up, and a late answer must not pull them to
      // another page.
      if (!navigation.isFocused()) return;
      if (message) return navigation.navigate(MessagingStackRoutes.MessageThreadScreen, { message });
      navigation.navigate(MessagingStackRoutes.NewMessageScreen, {
        to: {},
        subject: `${chosen.description} ${chosen.id}`,
        messageCategory: MessageCategory.TestResults,
        messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
        associatedDocument: documentOf(chosen),
      });
    };

    // One element rendered in two places, below the list and in the sheet, so both buttons share
    // the same disabled and loading state.
    const button = (
      <View style={{ padding: getSpaceFromToken(spacing['space-100']) }}>
        <WuiButton
          text={t('selectTestResult')}
          buttonSize="large"
          isDisabled={!chosen}
          isOnPressLoadingEnabled={isLookingUp}
          onPress={onPressSelectTestResult}
        />
      </View>
    );

    return (
      <ChoicePage>
        <RecordList
          data={route.params.testResults}
          extraData={[chosen, isLookingUp]}
          ListHeaderComponent={
            <>
              <LargeTitle />
              {route.params.isIncomplete && <MissingPartNotice text={MISSING_RESULTS} />}
            </>
          }
          keyExtractor={({ type, id }) => `${type} ${id}`}
          renderItem={({ item }) => (
            <TestResultListItem
              result={item}
              checked={item === chosen}
              // Another choice would come too late, and an opened result would cover the next page.
              disabled={isLookingUp}
              onPressRadio={() => setChosen(item)}
              onPressView={() => {
                // Viewing also chooses, since the sheet shows the chosen result and its footer
                // button confirms that one. Closing the sheet keeps the choice.
                setChosen(item);
                setIsViewing(true);
              }}
            />
          )}
        />
        {button}
        {chosen && (
          <TestResultDetailsModal
            visible={isViewing}
            testResult={chosen}
            onClose={() => setIsViewing(false)}
            footer={button}
          />
        )}
      </ChoicePage>
    );
  },
);
