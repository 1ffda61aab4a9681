import { useRoute } from '@react-navigation/native';

/** The title from the screen's initial params. */
export const useHeaderTitle = () => {
  const params = useRoute().params as { headerTitle?: unknown } | undefined;
  return typeof params?.headerTitle === 'string' ? params.headerTitle : '';
};
