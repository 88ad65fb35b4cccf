/*
 * Shows the actions of a header as icons and, once the page has scrolled far enough, a single
 * overflow button that opens a sheet with all of them. The scroll offset becomes a progress, from
 * which the styles of the icons and of the button are worked out. The same progress sets the state
 * `collapsed`, which decides whether the icons or the button count as faded. Both stay mounted
 * throughout, so the change is one of style and not of structure.
 */
import { useRef, useState } from 'react';
import type { AccessibilityProps } from 'react-native';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { icons as glyphs } from '@/design-system/assets';
import type { Color } from '@/design-system/kit';
import { type LiveValue, LiveView, useLiveReaction } from '@/platform/live-values';
import { CollapsibleAction } from './collapsible-action';
import { HeaderIcon } from './header-icon';
import { actionStyle, collapseProgress, isCollapsed, overflowStyle } from './scroll-styles';
import type { HeaderIconConfig } from './types';

interface CollapsibleActionsProps {
  /**
   * The order matters: the last action gets no margin and is styled apart from the others.
   */
  icons?: readonly HeaderIconConfig[];
  variant?: Color;
  collapsible?: boolean;
  iconBgColorSharedValue?: LiveValue<string>;
  scrollYSharedValue?: LiveValue<number>;
  /** The scroll offset from which only the overflow button shows. */
  animationEndY: number;
  /**
   * Meant for the overflow button alone; the icons use only their own value.
   */
  accessible?: boolean;
  /**
   * Names the overflow button in place of the joined names. Icons without a label of their own get
   * it too, ahead of their title.
   */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityProps['accessibilityRole'];
}

/** The overflow button is named after its actions, as in "Share, Add to favourites". */
const namesOf = (icons: readonly HeaderIconConfig[]) =>
  icons.flatMap(({ title, accessibilityLabel }) => title ?? accessibilityLabel ?? []).join(', ');

export function CollapsibleActions({
  icons = [],
  variant,
  collapsible = false,
  iconBgColorSharedValue,
  scrollYSharedValue,
  animationEndY,
  accessible,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
}: CollapsibleActionsProps) {
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);
  // 0 until the overflow button has been laid out; the render that follows gives the icons' styles
  // the real width.
  const [overflowWidth, setOverflowWidth] = useState(0);
  const [collapsed, setCollapsed] = useState(false);

  // A single action stays an icon even if `collapsible` is set, and there is neither an overflow
  // button nor a sheet.
  const canCollapse = collapsible && icons.length > 1;
  // Undefined if nothing can collapse, so that the styles and the reaction below have no offset to
  // follow. `hasScroll` looks at the value itself: one action on a scrolling page has no offset
  // here, but `hasScroll` is true.
  const offset = canCollapse ? scrollYSharedValue : undefined;
  const hasScroll = scrollYSharedValue !== undefined;

  // Uses the same progress and the same end as the styles, so that `isFaded` changes in step with
  // what is drawn. A changed `animationEndY` must reach all three places.
  useLiveReaction(
    offset,
    (now) => {
      'worklet';
      return isCollapsed(collapseProgress(now, animationEndY));
    },
    (now) => setCollapsed(now),
  );

  return (
    <>
      {icons.map((icon, index) => {
        // With three actions, the first two get the margin "large" and the third none.
        const isLast = index === icons.length - 1;
        return (
          <LiveView
            key={icon.id ?? index}
            follows={offset}
            styleAt={(now) => {
              'worklet';
              const progress = collapseProgress(now, animationEndY);
              return actionStyle(progress, { isLast, overflowWidth, hasScroll });
            }}
          >
            <HeaderIcon
              icon={icon}
              variant={variant}
              mr={isLast ? undefined : 'large'}
              iconBgColorSharedValue={iconBgColorSharedValue}
              testID={icon.id}
              notificationBadge={icon.notificationBadge}
              accessible={icon.accessible}
              accessibilityLabel={icon.accessibilityLabel ?? accessibilityLabel ?? icon.title}
              accessibilityRole={icon.accessibilityRole ?? accessibilityRole}
              accessibilityHint={icon.accessibilityHint ?? accessibilityHint}
              importantForAccessibility={icon.importantForAccessibility}
              isFaded={collapsed}
            />
          </LiveView>
        );
      })}
      {canCollapse && (
        <>
          <LiveView
            follows={offset}
            styleAt={(now) => {
              'worklet';
              // Worked out from the same offset as the icons, so that the button and the icons
              // can't drift apart.
              return overflowStyle(collapseProgress(now, animationEndY));
            }}
            style={{ right: 0 }}
          >
            <HeaderIcon
              icon={{ icon: glyphs.MenuMore, onPress: () => sheet.current?.presentModal() }}
              variant={variant}
              iconBgColorSharedValue={iconBgColorSharedValue}
              onLayout={({ nativeEvent }) => setOverflowWidth(nativeEvent.layout.width)}
              accessible={accessible}
              accessibilityLabel={accessibilityLabel ?? namesOf(icons)}
              accessibilityRole={accessibilityRole}
              accessibilityHint={accessibilityHint}
              isFaded={!collapsed}
              testID="collapse-header-icon"
            />
          </LiveView>
          <DynamicBottomSheetModal ref={sheet}>
            {icons.map((icon, index) => (
              <CollapsibleAction key={icon.id ?? index} icon={icon} variant={variant} />
            ))}
          </DynamicBottomSheetModal>
        </>
      )}
    </>
  );
}
