import type { ReactElement } from 'react';
import { useTranslation } from '@/shell/i18n';
import { icons } from '../../assets';
import { Button, type Color } from '../core';

type CrossButtonProps = { does: 'clear' | 'close'; color?: Color; onPress: () => void };

/** The button at the end of a field or message that clears or closes it. */
export function CrossButton({ does, ...props }: CrossButtonProps): ReactElement {
  const { t } = useTranslation('code_cross');
  return (
    <Button.Icon
      small
      inverted
      icon={icons.Close}
      accessibilityLabel={t(`accessibility.control.${does}`)}
      {...props}
    />
  );
}
