import { WuiBottomSheet, WuiButton, WuiText } from '@wren/mobile-ui';
import { useState } from 'react';
import { kitStory, State } from './kitStory';
import { LONG_TEXT } from './samples';

const Sheet = ({ lines, showCloseIcon }: { lines: number; showCloseIcon?: boolean }) => {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <WuiButton text="Open" buttonVariant="secondary" buttonSize="medium" onPress={() => setIsOpen(true)} />
      <WuiBottomSheet isOpen={isOpen} handleClose={close} showCloseIcon={showCloseIcon}>
        <WuiText text="Medication remaining" textVariant="font-heading-3" style={{ marginBottom: 8 }} />
        <WuiText text={`${LONG_TEXT}. `.repeat(lines)} style={{ marginBottom: 24 }} />
        <WuiButton text="I understand" buttonSize="medium" onPress={close} />
      </WuiBottomSheet>
    </>
  );
};

kitStory('WuiBottomSheet', () => (
  <>
    <State name="Plain">
      <Sheet lines={1} />
    </State>
    <State name="Close icon">
      <Sheet lines={1} showCloseIcon />
    </State>
    <State name="Taller than the screen">
      <Sheet lines={14} showCloseIcon />
    </State>
  </>
));
