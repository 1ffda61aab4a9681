import { StackActions, useNavigation } from '@react-navigation/native';
import { Button } from '../../../components/base';
import { actions } from '../../../core/store/appConfig';
import { ComingLater } from '../../ComingLater/ComingLater';

/** Stands in for the tutorial: it opens the app, as that one will. */
export const GeneralTutorials = () => {
  const navigation = useNavigation();

  const start = () => {
    actions.setAppLaunchedStorage(true);
    navigation.getParent()?.dispatch(StackActions.replace('ModalStack'));
  };

  return (
    <>
      <ComingLater />
      <Button title="Get started" onPress={start} />
    </>
  );
};
