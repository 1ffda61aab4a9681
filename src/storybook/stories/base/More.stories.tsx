/*
 * Registers further stories, most of them overviews that draw a component in its variants and
 * states side by side. The grids of avatars, buttons, icon buttons and texts are built from the
 * lists the components export, so an entry added there appears here without a change. The
 * remaining stories show single components that need a special setting.
 */
import { StyleSheet } from 'react-native';
import {
  AccordionView,
  Avatar,
  BlurView,
  Button,
  Flex,
  IconButton,
  ListItem,
  NativePayButton,
  RootView,
  Text,
  TextDivider,
} from '#/components/base';
import { AVATAR_SIZES } from '#/components/base/Avatar';
import { BUTTON_VARIANTS } from '#/components/base/Button/variants';
import { ICON_BUTTON_VARIANTS } from '#/components/base/IconButton';
import { TEXT_VARIANTS } from '#/components/base/Text';
import { action, storiesOf, toggle } from '#/storybook/runtime';

/**
 * The second title is much longer than the others, to show how a heading copes with more words
 * than fit on a narrow line.
 */
const questions = [
  {
    title: 'What should I bring to my first visit?',
    content: 'Your insurance card, a photo ID and a list of the medicines you take.',
  },
  {
    title: 'How do I ask for a refill of a prescription that another practice wrote for me last year?',
    content: 'Write to your care team, or ask the pharmacy to send us the request.',
  },
  { title: 'Where do I park?', content: 'Behind the building.' },
];
/**
 * Used in a default and a text button to show how each handles a label too long for a narrow
 * screen.
 */
const longLabel = 'Send my answers to the whole care team and go on';

// Stories are listed in the order they are added here. Most take no controls; only the accordion
// and the root view ask for a toggle, and the presses of enabled titled buttons and of the pay
// button go to the action log.
storiesOf('Base')
  .add('AccordionView', () => (
    <Flex alignSelf="stretch">
      <AccordionView accordionSections={questions} multipleSelect={toggle('Multiple Select', true)} />
    </Flex>
  ))
  .add('All Avatars', () => (
    <Flex flexDirection="row" flexWrap="wrap" alignItems="center" gap={4}>
      {(Object.keys(AVATAR_SIZES) as (keyof typeof AVATAR_SIZES)[]).map(size => (
        <Avatar key={size} size={size} fallback="mw" />
      ))}
      <Avatar />
    </Flex>
  ))
  .add('All Buttons', () => (
    <Flex alignSelf="stretch" gap={3}>
      {BUTTON_VARIANTS.map(variant => (
        <Flex key={variant} flexDirection="row" flexWrap="wrap" gap={3}>
          <Button variant={variant} title="Continue" onPress={action(variant)} />
          <Button variant={variant} title="Disabled" isDisabled />
          <Button variant={variant} title="Loading" isLoading />
        </Flex>
      ))}
      <Button>{longLabel}</Button>
      <Button variant="text">{longLabel}</Button>
    </Flex>
  ))
  .add('All IconButtons', () => (
    <Flex gap={3}>
      {ICON_BUTTON_VARIANTS.map(variant => (
        <Flex key={variant} flexDirection="row" gap={3}>
          <IconButton variant={variant} icon="x" aria-label="Close" />
          <IconButton variant={variant} icon="x" aria-label="Close" size="small" />
          <IconButton variant={variant} icon="x" aria-label="Close" isDisabled />
          <IconButton variant={variant} icon="x" aria-label="Close" isLoading />
        </Flex>
      ))}
    </Flex>
  ))
  .add('All ListItems', () => (
    <Flex alignSelf="stretch">
      <ListItem>
        <Text>Insurance</Text>
      </ListItem>
      <ListItem disableChevron>
        <Text>Dimmed chevron</Text>
      </ListItem>
      <ListItem disabled>
        <Text>Disabled</Text>
      </ListItem>
      <ListItem>
        <Text style={styles.grow}>
          A row whose words are too long for a single line and go on below it without touching the chevron
        </Text>
      </ListItem>
    </Flex>
  ))
  .add('All Texts', () => (
    <Flex alignSelf="stretch" gap={2}>
      {TEXT_VARIANTS.map(variant => (
        <Text key={variant} variant={variant}>
          {variant}
        </Text>
      ))}
    </Flex>
  ))
  .add('BlurView', () => (
    <Flex>
      <Text variant="headline">Beneath</Text>
      <Flex style={styles.half}>
        <BlurView />
      </Flex>
    </Flex>
  ))
  .add('NativePayButton', () => (
    <Flex alignSelf="stretch">
      <NativePayButton onPress={action('onPress')} />
    </Flex>
  ))
  .add('RootView', () => (
    <Flex style={styles.screen}>
      <RootView scrollable={toggle('Scrollable', true)}>
        <Text variant="title1">Title</Text>
        <TextDivider label="or" />
        <Text>Below a header the content begins where the header ends.</Text>
      </RootView>
    </Flex>
  ));

/**
 * `half` lays the blur over the left half of its parent, so the right half of the word beneath
 * stays clear for comparison. `screen` gives the root view a fixed height of 400, standing in for
 * a whole screen, so that scrolling can be tried inside the gallery.
 */
const styles = StyleSheet.create({
  grow: { flex: 1 },
  half: { position: 'absolute', top: 0, bottom: 0, left: 0, width: '50%' },
  screen: { alignSelf: 'stretch', height: 400 },
});
