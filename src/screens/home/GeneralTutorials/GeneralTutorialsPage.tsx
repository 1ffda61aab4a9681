import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '#/components/base';
import { testIdProps } from '#/components/partial/testIdProps';
import { spacing } from '#/components/theme';

interface GeneralTutorialsPageProps {
  title: string;
  description: string;
  image?: ImageSourcePropType;
  titleTestId: string;
  descriptionTestId: string;
}

export const GeneralTutorialsPage = ({
  title,
  description,
  image,
  titleTestId,
  descriptionTestId,
}: GeneralTutorialsPageProps) => (
  <View style={styles.page}>
    <View style={styles.words}>
      <Text
        {...testIdProps({ id: titleTestId })}
        variant="title1"
        color="textNavyBlue"
        role="heading"
        textAlign="center"
        style={styles.title}
      >
        {title}
      </Text>
    </View>
    {image && <Image alt="" source={image} resizeMode="contain" style={styles.picture} />}
    <View style={styles.words}>
      <Text
        {...testIdProps({ id: descriptionTestId })}
        color="textSecondary"
        textAlign="center"
        style={styles.description}
      >
        {description}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center' },
  words: { flexGrow: 1, justifyContent: 'center', marginHorizontal: spacing.gutter },
  title: { marginTop: spacing.expanded },
  // On a small phone the image shrinks to leave room for the text.
  picture: { width: '100%', height: 330, flexShrink: 1, minHeight: 0 },
  description: { marginTop: spacing.condensed },
});
