/*
 * Offers a button that hands the user over to the host's message composer with the current result
 * attached. On a press, the details are first reduced to a topic, which supplies both the
 * navigation parameters and the analytics values. The navigation is requested first, then two
 * events are recorded.
 */
import { getSpaceFromToken, themedStyles, useTheme, WuiButton, WuiText } from '@wren/mobile-ui';
import { StyleSheet, View } from 'react-native';
import { AnalyticEventName, type AnalyticSegmentSource, useAnalytics } from '../../../analytics';
import { NavigationMap, useAppActions } from '../../../contract';
import { isLabDetails, type ResultDetails } from '../records/TestResult';

/**
 * Lab and imaging results keep their id under different names and report different events.
 * Everything that depends on the kind is decided here, so that the id, the event and the message
 * type cannot come from different kinds.
 */
const topicOf = (details: ResultDetails) =>
  isLabDetails(details)
    ? {
        type: 'labresult',
        id: details.labResultId,
        event: AnalyticEventName.sendMessageFromLabResult,
        messageType: 'PATIENTCASE_LABS',
      }
    : {
        type: 'imagingresult',
        id: details.imagingResultId,
        event: AnalyticEventName.sendMessageFromImagingResult,
        messageType: 'PATIENTCASE_IMAGING',
      };

interface SendMessageSectionProps {
  details: ResultDetails;
  source: AnalyticSegmentSource;
}

/** Asks the host for a new message about this result. */
export const SendMessageSection = ({ details, source }: SendMessageSectionProps) => {
  const { navigate } = useAppActions();
  const recordEvent = useAnalytics();
  const styles = getStylesWithTheme(useTheme().theme);

  // The parameters all travel as strings: id 42 is sent as "42", and a missing id as an empty
  // string rather than "null" or "undefined".
  const openComposeMessage = () => {
    const { type, id, event, messageType } = topicOf(details);
    const params = {
      source: type,
      testResultType: type,
      testResultId: String(id ?? ''),
      'redirect-to': 'native',
    };
    navigate(new NavigationMap('composeMessage', new Map(Object.entries(params))).toJson());
    // The first event differs by kind of result, while the second is the same for both and tells
    // them apart by messageType.
    recordEvent(event, { source });
    recordEvent(AnalyticEventName.messagingComposeInitiate, { source, messageType });
  };

  return (
    <View style={styles.section}>
      <WuiText text="Have a question?" textVariant="font-subheading-2" />
      <WuiButton
        buttonVariant="secondary"
        buttonSize="small"
        text="Send a message"
        onPress={openComposeMessage}
      />
    </View>
  );
};

const getStylesWithTheme = themedStyles(({ spacing }) =>
  StyleSheet.create({ section: { alignItems: 'flex-start', gap: getSpaceFromToken(spacing['space-40']) } }),
);
