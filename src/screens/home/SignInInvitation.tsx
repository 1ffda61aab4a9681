import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { RootView } from '#/components/base';
import { SignUpSignInButton } from '#/components/partial/SignUpSignInButton';

/** What a guest sees on a patient-only tab. */
export const SignInInvitation = (props: ComponentProps<typeof SignUpSignInButton>) => (
  <RootView>
    <View style={styles.centre}>
      <SignUpSignInButton imageFullWidth {...props} />
    </View>
  </RootView>
);

const styles = StyleSheet.create({ centre: { flexGrow: 1, justifyContent: 'center' } });
