import type { WuiButtonCardProps } from '@wren/mobile-ui';
import { withScrollAnimation } from '../../../../chrome';
import { AppContextType, useApp } from '../../../../contract';
import { toTitleCase } from '../../../../formats';
import { RowsLoading } from '../../../../panels';
import { ImagesAssets, SvgAssets } from '../../../../pictures';
import type { MessagingScreenProps } from '../../routes';
import { useMessagingEvent } from '../../useMessagingEvent';
import { useViewEvent } from '../../useViewEvent';
import { ButtonCardList } from '../page/ButtonCardList';
import { ChoicePage } from '../page/ChoicePage';
import { useOpenStep } from './providerSteps';
import { type ProviderLocation, useProviderLocations } from './useProviderLocations';

const addressOf = ({ address, address2, city, state, zip }: ProviderLocation) =>
  `${toTitleCase([address, address2, city].filter(Boolean).join(', '))}, ${state ?? ''} ${zip ?? ''}`;

const getLocationImageProps = (imageurl: string | null | undefined, isWren: boolean): WuiButtonCardProps => {
  if (imageurl) return { rectangleImageSrc: imageurl };
  if (isWren) return { rectangleImageSrc: ImagesAssets.rectangleAvatarWren };
  return { avatarIconProps: { source: SvgAssets.LogoOriole, size: 'm' } };
};

export const SelectProviderLocationScreen = withScrollAnimation(
  ({ route }: MessagingScreenProps<'SelectProviderLocationScreen'>) => {
    const { departmentIds, next } = route.params;
    const isWren = useApp().appContext === AppContextType.wren;
    const recordEvent = useMessagingEvent();
    const openStep = useOpenStep();
    const { locations, loading, error } = useProviderLocations({ departmentIds });

    useViewEvent(!loading, () =>
      recordEvent('viewSuggestedProviderLocations', { noData: String(locations.length === 0) }),
    );

    const items = locations.map(location => ({
      id: location.departmentid,
      title: addressOf(location),
      // The city comes last, and may be all that tells two clinics apart.
      titleProps: { numberOfLines: undefined },
      ...getLocationImageProps(location.imageurl, isWren),
      onPress: () => {
        recordEvent('clickSuggestedProviderLocation');
        openStep(next, Number(location.departmentid));
      },
    }));

    return (
      <ChoicePage
        loadingView={
          loading && (
            <RowsLoading
              testID="messaging-select-provider-location-loading"
              variant="avatar"
              rows={departmentIds.length}
            />
          )
        }
        error={error}
      >
        <ButtonCardList items={items} />
      </ChoicePage>
    );
  },
);
