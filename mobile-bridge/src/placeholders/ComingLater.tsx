/*
 * Shows a plain screen whose header and title are both the current route's name, so one component
 * can stand in for many features without any props.
 */
import { useRoute } from '@react-navigation/native';
import { WuiText } from '@wren/mobile-ui';
import { HeaderDefault, RootView, Title, TitleContainer, withScrollAnimation } from '../chrome';

/** What a feature shows while its own screens aren't built. */
export const ComingLater = withScrollAnimation(() => {
  const { name } = useRoute();
  return (
    <RootView>
      <HeaderDefault title={name} />
      <TitleContainer>
        <Title text={name} />
        <WuiText text="This part of the app is still to come." />
      </TitleContainer>
    </RootView>
  );
});
