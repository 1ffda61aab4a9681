import { Flex, IconRoundRect, Text } from '#/components/base';
import type { GlyphName } from '#/components/base/Icon';

export const IconRow = ({ icon, title, subtitle }: { icon: GlyphName; title: string; subtitle?: string }) => (
  <Flex flexDirection="row" alignItems="center" gap={4}>
    <IconRoundRect size={48} iconName={icon} iconColor="textNavyBlue" backgroundColor="backgroundSecondary" />
    <Flex flex={1}>
      <Text variant="body1Bold" color="textNavyBlue">
        {title}
      </Text>
      {subtitle && (
        <Text variant="body2" color="textSecondary">
          {subtitle}
        </Text>
      )}
    </Flex>
  </Flex>
);
