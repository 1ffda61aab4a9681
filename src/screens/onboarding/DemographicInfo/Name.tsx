import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { NameValues } from '#/components/forms/NameFields';
import { NameForm } from '#/components/forms/NameForm';
import { useDemographicInfoFormProvider } from './DemographicInfoFormProvider';

export const Name = () => {
  const { t } = useTranslation('screen-DemographicInfo-Name');
  const navigation = useNavigation();
  const { firstName, lastName, setName } = useDemographicInfoFormProvider();

  const updateName = (name: NameValues) => {
    setName(name);
    navigation.navigate('Sex');
  };

  return (
    <NameForm
      heading={t('heading')}
      description={t('description')}
      submitText={t('submitText')}
      initialValues={{ firstName, lastName }}
      handleSubmit={updateName}
    />
  );
};
