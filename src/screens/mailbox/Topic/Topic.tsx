import { useNavigation } from '@react-navigation/native';
import { AmwellMessagingModule, type AWSDKTopic } from '@wren/device';
import { SECURE_MESSAGING_DISABLED_TOPIC_NAMES } from '#/core/constants';
import { useAmwellMessaging } from '#/core/telehealth/amwellMessaging';
import { ChoiceList } from '#/screens/mailbox/ChoiceList';

const getTopics = async () =>
  (await AmwellMessagingModule.getTopics()).filter(
    ({ name }) => !SECURE_MESSAGING_DISABLED_TOPIC_NAMES.includes(name),
  );

/** The composer's second step: choosing the topic. */
export const Topic = () => {
  const navigation = useNavigation();
  const { setTopicHash } = useAmwellMessaging();

  const handlePressTopic = ({ hash }: AWSDKTopic) => {
    setTopicHash(hash);
    navigation.navigate('Editor');
  };

  return <ChoiceList load={getTopics} namespace="screen-SecureMessagingTopic" onChoose={handlePressTopic} />;
};
