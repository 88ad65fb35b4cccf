/*
 * Draws a labelled icon button whose place and colour come from the shared field look. It holds no
 * state: the surrounding field passes in whether it is disabled or focused, so the icon can follow
 * the field.
 */
import type { ElementType, ReactElement } from 'react';
import { Pressable } from '@/platform/press-guard';
import { useOlderTheme } from '../theme';
import { cornerColor, cornerStyle } from './look';

type CornerButtonProps = {
  /**
   * A component, not an element, because the button renders it with its own size and fill.
   */
  icon: ElementType;
  label: string;
  disabled?: boolean;
  focused?: boolean;
  onPress: () => void;
};

/** Clears a field or shows what it hides. */
export function CornerButton({
  icon: Drawing,
  label,
  disabled = false,
  focused = false,
  onPress,
}: CornerButtonProps): ReactElement {
  const theme = useOlderTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      style={cornerStyle(theme)}
    >
      <Drawing
        width={20}
        height={theme.components.input.height}
        fill={cornerColor(theme, { disabled, focused })}
      />
    </Pressable>
  );
}
