/*
 * Draws the top of the slot screen in two parts: a navigation header with the way back, the
 * partner's avatar and sharing, and the class title with its subtitle. The screen places the first
 * outside the scrolling content and passes it the scroll position, while the second scrolls with
 * the content. Both read the same heading, but only the navigation header copes without one; the
 * title needs heading.header to be there.
 */
import { useNavigation } from '@react-navigation/native';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { TranslationText } from '@/components/texts';
import { Avatar, Box, Text } from '@/design-system/kit';
import type { LiveValue } from '@/platform/live-values';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { openPartner } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { ownWordsOf, trackParamsOf } from '../../server-records';
import { useSlotShare } from '../actions/use-slot-share';
import type { SlotDetails, SlotFacts, Tracked } from '../model';

const AVATAR_PRESS = 'class_slot_details_partner_avatar_press';

interface NavigationHeaderProps extends Tracked, Pick<SlotDetails, 'heading'> {
  scrollYSharedValue: LiveValue<number>;
  facts: SlotFacts;
}

/** The way back, which has to be there even without a heading. */
export function ClassSlotDetailsNavigationHeader({
  scrollYSharedValue,
  heading,
  facts,
  defaultTrackData,
}: NavigationHeaderProps) {
  // The empty object stands in for an absent heading, so the fields become undefined instead of
  // the destructuring failing.
  const { title, icon, partnerId, shareIcon } = heading?.navigationHeader ?? {};
  const navigation = useNavigation();
  const { t } = useTranslation('booking');
  // The params of the share icon are spread last, so they win over default ones of the same name.
  const share = useSlotShare(facts, { ...defaultTrackData, ...trackParamsOf(shareIcon) });
  const name = ownWordsOf(t, title?.value);

  function goBack() {
    trackEvent('class_slot_details_heading_back_press', defaultTrackData);
    navigation.goBack();
  }

  function pressAvatar() {
    // Only the tracked value falls back to an empty string; openPartner below gets partnerId as it
    // is, even when undefined. A partnerId in defaultTrackData would replace the one given here,
    // because it is spread later.
    trackEvent(AVATAR_PRESS, { partnerId: partnerId ?? '', ...defaultTrackData });
    openPartner(partnerId, { tracking: { entryPoint: AVATAR_PRESS } });
  }

  // The avatar is spoken with the server's label or, without one, with the visible title. Its
  // padding of 2 and margin of -2 cancel out, so the area for presses grows without moving the
  // layout: 40 + 2 + 2 makes 44, and half of that is the radius of 22.
  return (
    <GradientHeader
      scrollYSharedValue={scrollYSharedValue}
      headerComponent={
        <NavigationHeader
          background="transparent"
          title={name}
          numberOfLines={1}
          scrollYSharedValue={scrollYSharedValue}
          onPress={goBack}
          rightIcons={[
            {
              ...share.icon,
              accessible: true,
              accessibilityRole: 'button',
              accessibilityLabel: ownWordsOf(t, shareIcon?.accessibilityLabel),
              accessibilityHint: ownWordsOf(t, shareIcon?.accessibilityHint),
            },
          ]}
          fixedHeaderTitle={
            <Pressable
              testID="class-slot-details-avatar"
              accessibilityRole="button"
              accessibilityLabel={ownWordsOf(t, title?.accessibilityLabel) ?? name}
              onPress={pressAvatar}
              style={{ padding: 2, margin: -2, borderRadius: 22 }}
            >
              <Avatar size={40} src={icon} />
            </Pressable>
          }
        />
      }
    />
  );
}

export function ClassSlotDetailsHeader({ heading }: Pick<SlotDetails, 'heading'>) {
  // The title is always drawn, in up to four lines, whereas the subtitle may be absent and then
  // takes no room.
  const { title, subtitle } = heading.header;
  return (
    <Box ph="medium" pt="xsmall" gap="xxxsmall">
      <TranslationText
        as={Text.Display3}
        namespace="booking"
        label={title.value}
        accessibilityRole="header"
        textAlign="center"
        numberOfLines={4}
      />
      {subtitle && (
        <TranslationText
          as={Text.Body2}
          namespace="booking"
          label={subtitle.value}
          color="text.secondary"
          textAlign="center"
          numberOfLines={2}
        />
      )}
    </Box>
  );
}
