import type { ElementType } from 'react';
import { BackButton } from '@/components/modal-header';
import { icons } from '@/design-system/assets';
import { Box, type BoxProps, Divider, Icon, Text, type TextProps } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';

interface HeaderProps extends BoxProps {
  title?: string;
  onPressLeftIcon?: () => void;
  rightIcon?: ElementType;
  onPressRightIcon?: () => void;
  swipeBehavior?: BoxProps;
  titleStyle?: TextProps;
  titleContainerStyle?: BoxProps;
}

export function Header({
  title,
  onPressLeftIcon,
  rightIcon = icons.Trash,
  onPressRightIcon,
  swipeBehavior,
  titleStyle,
  titleContainerStyle,
  ...others
}: HeaderProps) {
  const { t } = useTranslation('explore_ux');

  return (
    <>
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        ph="medium"
        mb="small"
        minHeight="large"
        {...others}
      >
        <Box width="xxlarge">
          {onPressLeftIcon && (
            <BackButton onPress={onPressLeftIcon} hitSlop="xxsmall">
              <Icon as={icons.ArrowLeft} width="large" height="large" fill="secondary" />
            </BackButton>
          )}
        </Box>
        <Box
          flex={1}
          alignItems="center"
          justifyContent="center"
          accessible
          accessibilityRole="header"
          {...swipeBehavior}
          {...titleContainerStyle}
        >
          <Text.Body2 bold accessible={false} {...titleStyle}>
            {title}
          </Text.Body2>
        </Box>
        <Box width="xxlarge" height="xxlarge" alignItems="center" justifyContent="center">
          {onPressRightIcon && (
            <Box
              as={Pressable}
              p="xxsmall"
              hitSlop={4}
              accessibilityRole="button"
              accessibilityLabel={t('accessibility.membership.remove_button')}
              accessibilityHint={t('accessibility.membership.remove_button_hint')}
              onPress={onPressRightIcon}
            >
              <Icon as={rightIcon} width="large" height="large" fill="secondary" />
            </Box>
          )}
        </Box>
      </Box>
      <Divider />
    </>
  );
}
