/*
 * Lays out a header that closes the screen, a scrolling area, and the buttons below it. The
 * picture's box takes the spare height and so pushes the sign, title and description down towards
 * the buttons. When the content is too tall it scrolls, while the buttons stay in place.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { NavigationModalHeader } from '@/components/modal-header';
import { SafeAreaView } from '@/components/wrappers';
import { Box, type Color, Text } from '@/design-system/kit';

const SHORT_SCREEN = 700;

interface Props {
  /** Shown in the middle of the space above the texts. */
  picture?: ReactNode;
  /** Shown right above the title. */
  sign?: ReactNode;
  title: string;
  /**
   * A string gets the secondary body style; another node is drawn as it is and must bring its own
   * style.
   */
  description: ReactNode;
  background?: Color;
  testID: string;
  onLayout: () => void;
  onClose: () => void;
  /** The buttons. */
  children?: ReactNode;
}

/** A modal screen with a message. The texts and buttons are at its lower edge, near the thumb. */
export function PictureAndWords({
  picture,
  sign,
  title,
  description,
  background = 'white',
  testID,
  onLayout,
  onClose,
  children,
}: Props) {
  // A window 699 points high gets `Display3`, one of 700 gets `Display2`. The hook draws again
  // when the window's size changes, so a rotation can swap them.
  const Title = useWindowDimensions().height < SHORT_SCREEN ? Text.Display3 : Text.Display2;
  return (
    <SafeAreaView insets={{ bottom: true }} backgroundColor={background}>
      <NavigationModalHeader background={background} onPress={onClose} />
      <Box flex={1} testID={testID} onLayout={onLayout}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <Box flexGrow={1} alignItems="center" justifyContent="center" pv="small">
            {picture}
          </Box>
          {sign}
          <Title accessibilityRole="header">{title}</Title>
          {typeof description === 'string' ? (
            <Text.Body1 color="text.secondary">{description}</Text.Body1>
          ) : (
            description
          )}
        </ScrollView>
        <Box p="medium" pt="large" gap="xxsmall">
          {children}
        </Box>
      </Box>
    </SafeAreaView>
  );
}

/**
 * Without `flexGrow` short content would not fill the scroll view, and the picture's box would
 * have no spare height to take.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1, paddingHorizontal: 20, gap: 12 } });
