import { useNavigation } from '@react-navigation/native';
import { Button } from '../../../components/base';
import { actions } from '../../../core/store/auth';
import { useThunkDispatch } from '../../../core/store/useThunkDispatch';
import { ComingLater } from '../../ComingLater/ComingLater';

/** Stands in for the start of signing in: it signs in, as that one will. */
export const OnboardingSignIn = () => {
  const dispatch = useThunkDispatch();
  const navigation = useNavigation();

  const signIn = () => {
    if (navigation.canGoBack()) navigation.goBack();
    void dispatch(actions.logIn());
  };

  return (
    <>
      <ComingLater />
      <Button title="Sign in" onPress={signIn} />
    </>
  );
};
