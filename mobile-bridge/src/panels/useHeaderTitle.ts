import { useRoute } from '@react-navigation/native';

/** The title that a feature's stack gave the screen as its first parameter. */
export const useHeaderTitle = () => {
  const params = useRoute().params as { headerTitle?: unknown } | undefined;
  return typeof params?.headerTitle === 'string' ? params.headerTitle : '';
};
