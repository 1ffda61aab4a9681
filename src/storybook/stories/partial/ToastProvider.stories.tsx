/*
 * Shows toasts on demand: each press of the button passes a numbered text and a randomly picked
 * supported icon to showToast.
 */
import { useState } from 'react';
import { Button } from '#/components/base';
import { supportedIcons } from '#/components/base/Icon';
import { ToastProvider } from '#/components/partial';
import { useToasts } from '#/core/toasts';
import { storiesOf } from '#/storybook/runtime';

const ToastDemo = () => {
  const [count, setCount] = useState(0);
  const { showToast } = useToasts();

  const show = () => {
    showToast({
      content: `Now Showing Toast ${count}`,
      icon: supportedIcons[Math.floor(Math.random() * supportedIcons.length)],
    });
    // Runs after the toast is built from this render's count, so the first toast reads 0 and the
    // next 1.
    setCount(count + 1);
  };

  return (
    <ToastProvider>
      <Button title="Show Toast" onPress={show} />
    </ToastProvider>
  );
};

storiesOf('Partial').add('ToastProvider', () => <ToastDemo />);
