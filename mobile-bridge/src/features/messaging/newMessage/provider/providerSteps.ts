import { MessageType } from '../../../../schema/enumerations';
import { MessageCategory } from '../../MessageCategory';
import type { SuggestedProvider } from '../../records/lookUps';
import { type ProviderStep, useMessagingNavigation } from '../../routes';
import type { CardItem } from '../page/ButtonCardList';

export const generalQuestion = {
  source: MessageCategory.MessageProvider,
  messageType: MessageType.PATIENTCASE_CLINICALQUESTION,
};

export const recipientOf = ({ providerId, displayName, imageUrl }: SuggestedProvider) => ({
  providerId,
  displayName: displayName ?? '',
  imageUrl: imageUrl ?? '',
});

export const providerCard = ({
  providerId,
  displayName,
  specialty,
  imageUrl,
}: SuggestedProvider): CardItem => ({
  id: String(providerId),
  title: displayName ?? '',
  subtitle: specialty ?? '',
  avatarIconProps: { source: imageUrl ?? '', size: 'm' },
});

/** Opens the step after choosing a provider, with one of their clinics if given. */
export const useOpenStep = () => {
  const { navigate } = useMessagingNavigation();
  return ({ name, params }: ProviderStep, departmentId?: number) => {
    if (name === 'NewMessageScreen') navigate(name, { ...params, to: { ...params.to, departmentId } });
    else navigate(name, { ...params, departmentId });
  };
};
