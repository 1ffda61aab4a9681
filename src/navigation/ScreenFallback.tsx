import { HeaderShownContext } from '@react-navigation/elements';
import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { StackHeaderProps } from '@react-navigation/stack';
import type { ChunkFallbackProps } from '@wren/mobile-ui';
import { use } from 'react';
import { ScreenSpinner } from '#/components/base/ScreenSpinner';
import { BackButtonHeader } from '#/components/partial/BackButtonHeader';
import { ErrorMessage } from '#/components/partial/ErrorMessage';

/** Unlike `canGoBack`, this is false on a tab's first screen, where the tab bar is the way out. */
const liesOnAnotherScreen = (navigation?: NavigationProp<ParamListBase>): boolean => {
  if (!navigation) return false;
  const { type, index } = navigation.getState();
  return (type === 'stack' && index > 0) || liesOnAnotherScreen(navigation.getParent());
};

const back = { title: undefined, href: undefined };

/** Rendered while a screen's chunk is loading or has failed to load. It always offers a way back. */
export const ScreenFallback = ({ retry }: ChunkFallbackProps) => {
  const navigation = useNavigation<StackHeaderProps['navigation']>();
  const hasHeader = use(HeaderShownContext);

  return (
    <>
      {!hasHeader && liesOnAnotherScreen(navigation) && (
        <BackButtonHeader navigation={navigation} back={back} />
      )}
      {retry ? <ErrorMessage onPress={retry} /> : <ScreenSpinner />}
    </>
  );
};
