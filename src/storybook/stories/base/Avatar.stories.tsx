/*
 * Shows one avatar whose size, image source and fallback come from the panel.
 */
import { Avatar } from '#/components/base';
import { choice, storiesOf, text } from '#/storybook/runtime';

/** An inline image, so that the gallery needs no network. */
const SAMPLE =
  "data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' width='128' height='128'%3E%3Cpath fill='%23b9cdfa' d='M0 0h128v128H0z'/%3E%3Cpath fill='%230f1e89' d='M64 24a24 24 0 1 1 0 48 24 24 0 0 1 0-48zM16 128a48 44 0 0 1 96 0z'/%3E%3C/svg%3E";

// The control labelled "Title" feeds the fallback, and "Source" starts with the inline image,
// which any other address can replace.
storiesOf('Base').add('Avatar', () => (
  <Avatar
    size={choice('Size', ['large', 'medium', 'small'], 'medium')}
    source={text('Source', SAMPLE)}
    fallback={text('Title', 'MD')}
  />
));
