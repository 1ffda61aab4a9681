import type { ReactElement } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { Flex, IconRoundRect, ListItem, type ListItemProps, Text, Tooltip } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';
import { defaultTheme } from '#/components/theme';

export const tooltipWidth = 235;

interface DashboardCardProps extends Omit<ListItemProps, 'children' | 'style'> {
  icon?: GlyphName;
  title: string;
  subTitle?: string;
  /** A tooltip that explains why the tile is disabled. */
  popoverContent?: ReactElement;
}

const { screenSize, spacing } = defaultTheme;

/** A tile of the home tab. */
export const DashboardCard = ({
  disabled,
  icon,
  title,
  subTitle,
  popoverContent,
  ...rest
}: DashboardCardProps) => {
  const { width } = useWindowDimensions();
  const marginHorizontal = width <= screenSize.smallScreen ? spacing.condensed : spacing.standard;

  const texts = { 'aria-label': title, accessibilityHint: subTitle };
  const content = (
    <>
      {icon && (
        <IconRoundRect
          size={54}
          iconName={icon}
          backgroundColor={disabled ? 'backgroundSecondary' : 'brandSecondaryLight'}
          iconColor={disabled ? 'objectSecondary' : 'brandSecondary'}
        />
      )}
      <Flex flex={1} gap={1} style={{ marginHorizontal }}>
        <Text variant="title3">{title}</Text>
        <Text variant="body2" color="textSecondary">
          {subTitle}
        </Text>
      </Flex>
    </>
  );

  if (!disabled || !popoverContent) {
    return (
      <ListItem {...texts} {...rest} disabled={disabled} style={[styles.tile, disabled && styles.disabled]}>
        {content}
      </ListItem>
    );
  }
  // The tooltip's pressable wraps the tile: a nested button would swallow its presses.
  return (
    <Tooltip variant="primary" width={tooltipWidth} actionType="press" popover={popoverContent}>
      <ListItem
        role="none"
        disabled
        showBorder={rest.showBorder}
        style={[styles.tile, styles.disabled, styles.untouchable]}
      >
        {content}
      </ListItem>
    </Tooltip>
  );
};

const styles = StyleSheet.create({
  tile: { paddingVertical: 20 },
  disabled: { opacity: 0.5 },
  untouchable: { pointerEvents: 'none' },
});
