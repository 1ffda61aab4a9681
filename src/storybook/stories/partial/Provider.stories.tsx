/*
 * Registers three views of a provider: the biography, the card and the list item. Names,
 * specialties and some of the biography come from controls, while the schools, certificates and
 * languages are fixed. They are stretched to the full width, the biography by a wrapper and the
 * other two through their style prop.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { ProviderBio, ProviderCard, ProviderListItem } from '#/components/partial';
import { action, number, storiesOf, text } from '#/storybook/runtime';

/**
 * Several sentences long, so that the biography has a greeting of realistic length to lay out.
 */
const GREETING =
  'I grew up in a family of nurses, and I have wanted to care for people for as long as I can remember. In my practice I take the time to listen, so that we decide together what is right for you. When I am not at the clinic, you will find me hiking with my two dogs.';

// The graduating year is passed as text, unlike the years of experience, which are a number.
storiesOf('Partial')
  .add('ProviderBio', () => (
    <View style={styles.wide}>
      <ProviderBio
        provider={{
          greeting: text('Greeting', GREETING),
          schoolName: 'Arizona School of Medicine',
          graduatingYear: text('Graduating year', '1262304000000'),
          boardCertificates: ['Family Medicine', 'Geriatric Medicine'],
          yearsExperience: number('Years of experience', 14),
          spokenLanguages: ['English', 'Spanish'],
        }}
      />
    </View>
  ))
  .add('ProviderCard', () => (
    <ProviderCard
      name={text('Name', 'Alexandra Montgomery-Castellanos, MD')}
      specialty={text('Specialty', 'Family Medicine')}
      subtitle={<Text variant="body2">Accepts new patients</Text>}
      style={styles.wide}
    />
  ))
  .add('ProviderListItem', () => (
    <ProviderListItem
      name={text('Name', 'Alexandra Montgomery-Castellanos, MD')}
      specialty={text('Specialty', 'Family Medicine')}
      onPress={action('onPress')}
      style={styles.wide}
    />
  ));

const styles = StyleSheet.create({ wide: { width: '100%' } });
