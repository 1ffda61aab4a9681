import { WuiButton } from '@wren/mobile-ui';
import { AnalyticSegmentSource } from '../../../analytics';
import { callNumber } from '../../../callNumber';
import { AppContextType, useApp } from '../../../contract';
import { type DrawingComponent, SvgAssets } from '../../../pictures';
import { AFTERCARE_SUPPORT_PHONE_NUMBER, AFTERCARE_SUPPORT_PHONE_NUMBER_OTHER } from '../constants';
import { useMessagingEvent } from '../useMessagingEvent';

interface CallButtonProps {
  number: string;
  /** The number as the button shows it. */
  label?: string;
  /** Replaces the brand's phone icon. */
  icon?: DrawingComponent;
  buttonSize?: 'medium' | 'large';
  onCall?: () => void;
  testID?: string;
}

export const CallButton = ({
  number,
  label = number,
  icon,
  buttonSize = 'medium',
  onCall,
  testID,
}: CallButtonProps) => {
  const brandIcon =
    useApp().appContext === AppContextType.wren ? SvgAssets.PhoneWren : SvgAssets.PhoneKestrel;
  const call = () => {
    onCall?.();
    callNumber(number);
  };
  return (
    <WuiButton
      text={label}
      buttonVariant="secondary"
      buttonSize={buttonSize}
      leftIconProps={{ src: icon ?? brandIcon, iconSize: 'size-24' }}
      pressableProps={{ testID }}
      onPress={call}
    />
  );
};

/** Calls the line that urgent-care patients use instead of messages. */
export const AftercareButton = ({ number, ...props }: Partial<CallButtonProps>) => {
  const recordEvent = useMessagingEvent();
  return (
    <CallButton
      number={number ?? AFTERCARE_SUPPORT_PHONE_NUMBER}
      label={number ?? AFTERCARE_SUPPORT_PHONE_NUMBER_OTHER}
      onCall={() =>
        recordEvent('clickCallOriole', { initiatedSource: AnalyticSegmentSource.messagingUnavailableOriole })
      }
      {...props}
    />
  );
};
