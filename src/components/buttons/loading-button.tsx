import type { ComponentPropsWithRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { withNivraRebrand } from '@/components/wrappers';
import { LoadingAnimation } from '@/design-system/assets';
import { type ButtonProps, useNivra, useSaidWaiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

/** Takes a pressed button's place while its action runs, with its height so that nothing moves. */
export function FakeButton({ style, ...others }: ComponentPropsWithRef<typeof View>) {
  const { colors, components, radii } = useNivra();
  useSaidWaiting();
  const shape = {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: components.button.height.default,
    borderRadius: 3 * radii.small,
    backgroundColor: colors.clear,
  } as const;
  return <View {...others} style={[shape, style]} />;
}

export const Loading = (props: ViewProps) => <LoadingAnimation size={48} {...props} />;

/**
 * Shows in place of a button while its action runs. It accepts the button's properties so that the
 * two can be swapped, but ignores them.
 */
export const LoadingButton = withNivraRebrand(function LoadingButton(_given: ButtonProps) {
  const { t } = useTranslation('booking');
  return (
    <FakeButton
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={t('accessibility.button.loading')}
    >
      <Loading testID="loading" />
    </FakeButton>
  );
});
