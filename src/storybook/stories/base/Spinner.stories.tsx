/*
 * Shows a spinner whose size starts at 24.
 */
import { Spinner } from '#/components/base';
import { number, storiesOf } from '#/storybook/runtime';

storiesOf('Base').add('Spinner', () => <Spinner size={number('size', 24)} />);
