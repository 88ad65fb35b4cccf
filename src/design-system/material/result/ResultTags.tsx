/*
 * Draws a result's tags in a row that scrolls sideways. The label, hint and role are set on each
 * tag and not on the scroll view, so all tags of one row share them, while accessible and ref go
 * to the scroll view.
 */
import type { ReactElement, ReactNode, Ref } from 'react';
import { type AccessibilityRole, ScrollView } from 'react-native';
import { Tag, type TagVariant } from '../Tag';

type ResultTagsProps = {
  items?: readonly { id: string | number; variant?: TagVariant; children: ReactNode }[];
  /**
   * Stops only scrolling by touch; the view can still be scrolled through its ref.
   */
  disableScroll?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
  ref?: Ref<ScrollView>;
};

export function ResultTags({
  items = [],
  disableScroll = false,
  accessible = false,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'text',
  ref,
}: ResultTagsProps): ReactElement {
  return (
    <ScrollView
      ref={ref}
      testID="result-tags"
      accessible={accessible}
      horizontal
      scrollEnabled={!disableScroll}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={{ gap: 4, marginVertical: 8 }}
    >
      {items.map(({ id, variant, children }) => (
        <Tag
          key={id}
          small
          variant={variant}
          accessibilityLabel={accessibilityLabel}
          accessibilityHint={accessibilityHint}
          accessibilityRole={accessibilityRole}
        >
          {children}
        </Tag>
      ))}
    </ScrollView>
  );
}

ResultTags.displayName = 'Result.Tags';
