/*
 * Wraps a component in the design system's theme provider; the two exports differ only in the
 * variant they hand to `inTheme`.
 */
import type { ComponentType } from 'react';
import { ThemeProvider, type ThemeVariant, v3theme } from '@/design-system/theme';

/** `ref` is an ordinary property, and reaches the inner component with the others. */
function inTheme<Props extends object>(
  Component: ComponentType<Props>,
  variant?: ThemeVariant,
): ComponentType<Props> {
  // Made once for each call, so wrap at module level: a wrapper made while rendering would be a
  // new type each time and lose the component's state.
  const Themed = (props: Props) => (
    <ThemeProvider theme={variant}>
      <Component {...props} />
    </ThemeProvider>
  );
  Themed.displayName = Component.displayName ?? Component.name;
  return Themed;
}

export function withNivraRebrand<Props extends object>(Component: ComponentType<Props>) {
  return inTheme(Component);
}

export function withNivraRebrandV3Theme<Props extends object>(Component: ComponentType<Props>) {
  return inTheme(Component, v3theme);
}
