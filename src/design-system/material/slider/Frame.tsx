/*
 * Wraps a slider in a padded box that does not grow along its parent's main axis and stretches its
 * content sideways.
 */
import type { ReactElement, ReactNode } from 'react';
import { View } from 'react-native';
import { kitTokens } from '../theme';

export function Frame({ children }: { children: ReactNode }): ReactElement {
  return (
    <View
      style={{
        flexGrow: 0,
        alignItems: 'stretch',
        justifyContent: 'center',
        padding: kitTokens.spacing.small,
      }}
    >
      {children}
    </View>
  );
}
