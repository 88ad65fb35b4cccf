/*
 * Lays out a full page with a close button at the top, a picture and the caller's content in a
 * scrolling middle, and an optional footer. When the page opens with a screen reader on, the focus
 * goes to the header, and the announcement is handed on to be read. The caller decides what
 * closing does.
 */
import { type ComponentType, type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { A11y, type A11yHandle } from '@/components/accessibility';
import { NavigationHeader } from '@/components/headers';
import { useAnnouncement, useScreenReader } from '@/components/hooks';
import { PictureStage } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import type { IllustrationProps } from '@/resources/illustrations';

interface NoticePageProps {
  /**
   * The component itself and not an element, because `PictureStage` draws it.
   */
  picture: ComponentType<IllustrationProps>;
  onClose: () => void;
  closeLabel: string;
  closeHint?: string;
  /** Read out by screen readers when the page opens. */
  announcement?: string;
  children: ReactNode;
  /** Stays at the lower edge while the rest scrolls. */
  footer?: ReactNode;
}

/** A page with a drawing, a message and buttons. */
export function NoticePage({
  picture,
  onClose,
  closeLabel,
  closeHint,
  announcement,
  children,
  footer,
}: NoticePageProps) {
  const hasScreenReader = useScreenReader();
  const header = useRef<A11yHandle>(null);

  // Runs again when a screen reader is turned on while the page is open, so the focus moves to the
  // header then too. Without a screen reader the focus stays where it is.
  useEffect(() => {
    if (hasScreenReader) header.current?.focus();
  }, [hasScreenReader]);
  useAnnouncement(announcement);

  // `as const` keeps `'button'` as a literal type; otherwise it would widen to `string`, which is
  // too wide for a role.
  const close = {
    id: 'close',
    icon: icons.Close,
    onPress: onClose,
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: closeLabel,
    accessibilityHint: closeHint,
  } as const;

  return (
    <SafeAreaView insets={{ bottom: true }} backgroundColor="sand">
      <A11y.Index index={1} ref={header}>
        <NavigationHeader background="sand" leftIcons={[]} rightIcons={[close]} />
      </A11y.Index>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.filling}
      >
        <Box flexGrow={1} ph="medium" pb="medium">
          <PictureStage picture={picture} />
          {children}
        </Box>
      </ScrollView>
      {footer && (
        <Box ph="medium" pt="xsmall" pb="large" gap="xxsmall">
          {footer}
        </Box>
      )}
    </SafeAreaView>
  );
}

/**
 * Lets short content fill the height of the scroll view, so that the box inside can stretch over
 * it. Longer content still grows past that height and scrolls.
 */
const styles = StyleSheet.create({ filling: { flexGrow: 1 } });
