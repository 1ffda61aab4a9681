import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { SexForm } from '#/components/forms/SexForm';
import { useDemographicInfoFormProvider } from './DemographicInfoFormProvider';

export const Sex = () => {
  const { t } = useTranslation('screen-DemographicInfo-Sex');
  const navigation = useNavigation();
  const { gender, setGender } = useDemographicInfoFormProvider();

  const updateSex = ({ sex }: { sex: string }) => {
    setGender(sex);
    navigation.navigate('HomeAddress');
  };

  return (
    <SexForm
      heading={t('heading')}
      description={t('description')}
      submitText={t('submitText')}
      initialValues={{ sex: gender }}
      handleSubmit={updateSex}
    />
  );
};
