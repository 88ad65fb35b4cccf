/*
 * Draws one ticket from plain props: a body with picture, partner, class and instructor, and a
 * stub with time, tag and button. It decides nothing about the booking itself, as presses go to
 * the callbacks it is given. Much of the code serves screen readers: a list of the parts present
 * is made first, and each part then announces its position in it. The body and the stub are built
 * separately and put together in a `TicketFrame`.
 */
import { useAccessibility } from '@/components/hooks';
import type { ServerText } from '@/components/texts';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Avatar, Box, Button, Icon, Tag, Text } from '@/design-system/kit';
import { os } from '@/platform/os';
import { fieldsOf } from '@/shell/helpers';
import { FakeLoadingButton } from '../cards/fake-loading-button';
import { TicketFrame } from '../cards/ticket-frame';
import { useTabTexts } from '../texts';

/**
 * The icon and colour for a tag's variant. A variant that isn't listed here gets no icon.
 */
const statusLooks = [
  { variant: 'success', icon: icons.CheckedFull, fill: 'hope' },
  { variant: 'attention', icon: icons.AlertTriangle, fill: 'brandingVerve' },
  { variant: 'informative', icon: icons.AlertCircle, fill: 'relax' },
] as const;

interface TicketCardProps {
  partner: { name: string; logo?: string | null; type?: string | null };
  booking: { className: string; instructor?: { name: string; icon: IconDrawing } };
  attendances?: readonly { description?: ServerText | null; icon: IconDrawing }[];
  occurDate?: ServerText | null;
  tag?: { variant: string; label: string } | null;
  button?: { type?: string | null; label: string; onPress: () => void } | null;
  /**
   * A press on the card as a whole. It isn't connected while a screen reader is on.
   */
  onPress?: () => void;
  loading?: boolean;
  /**
   * Replaces the spoken count of the ticket's own parts, for instance with the ticket's place in a
   * carousel.
   */
  totalItemsAccessibilityLabel?: string;
}

export function CheckInTicketComponent({
  partner,
  booking: { className, instructor },
  attendances,
  occurDate,
  tag,
  button,
  onPress,
  loading = false,
  totalItemsAccessibilityLabel,
}: TicketCardProps) {
  const { t, say } = useTabTexts();
  const hasScreenReader = useAccessibility('screenReader');
  // With no tag, or a variant such as 'neutral', this is undefined: the icon is left out and a tag
  // is drawn as 'informative'.
  const look = statusLooks.find(({ variant }) => variant === tag?.variant);
  // These times are only for the spoken label. The visible text is made from `occurDate` as a
  // whole.
  const { startTime, endTime } = fieldsOf(occurDate?.params);
  const Picture = partner?.type === 'PERSONAL_TRAINER' ? Avatar.Circle : Avatar;
  const Action = button?.type === 'text' ? Button.Text : Button;

  // The names must stand in the order in which the parts are drawn, and under the same conditions,
  // because the spoken positions are taken from here. A ticket with a time, a tag and a button but
  // no attendances or instructor gives partner, class, time, tag, button, so its tag is announced
  // as item 4 of 5.
  const parts = [
    attendances && 'attendances',
    'partner',
    'class',
    instructor?.name && 'instructor',
    occurDate && 'time',
    tag && 'tag',
    button && 'button',
  ].filter(Boolean);
  const spoken = (key: string, values: Record<string, unknown>) =>
    t(`accessibility.check_in_ticket.${key}`, values);
  // A name that isn't in `parts` would come out as position 0, as `indexOf` gives -1. Each call
  // therefore sits behind the condition that put its part in the list.
  const placeOf = (part: string) =>
    spoken('item_count', { item_position: parts.indexOf(part) + 1, total_items: parts.length });

  // The attendances form one accessible element, read as their descriptions joined with commas.
  // Each row is keyed by its text, so the texts within one ticket need to differ. The instructor's
  // row depends on a name, not just on the object, to agree with `parts`.
  const body = (
    <>
      <Picture src={partner?.logo} />
      <Box flex={1} gap={2}>
        {attendances && (
          <Box
            accessible
            accessibilityRole="text"
            accessibilityLabel={attendances.map(({ description }) => say(description)).join(', ')}
            accessibilityHint={placeOf('attendances')}
          >
            {attendances.map(({ description, icon }, row) => (
              <Box key={say(description)} flexDirection="row" alignItems="center" gap="xxxsmall">
                <Box testID={`check-in-ticket-attendance-icon-${row}`}>
                  <Icon as={icon} size="small" fill="deep" />
                </Box>
                <Text.Caption color="text.secondary">{say(description)}</Text.Caption>
              </Box>
            ))}
          </Box>
        )}
        <Text.Body1
          bold
          numberOfLines={1}
          accessibilityRole="header"
          accessibilityHint={placeOf('partner')}
        >
          {partner?.name}
        </Text.Body1>
        <Text.Body2 numberOfLines={2} accessibilityHint={placeOf('class')}>
          {className}
        </Text.Body2>
        {instructor?.name ? (
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Icon as={instructor.icon} size="small" fill="text.secondary" />
            <Text.Caption
              color="text.secondary"
              accessibilityLabel={spoken('instructor.accessibility_label.key', {
                instructor_name: instructor.name,
              })}
              accessibilityHint={placeOf('instructor')}
            >
              {instructor.name}
            </Text.Caption>
          </Box>
        ) : null}
      </Box>
      {look && <Icon as={look.icon} fill={look.fill} size="medium" alignSelf="flex-start" />}
    </>
  );

  const stub = (
    <>
      {occurDate && (
        <Text.SectionTitle
          numberOfLines={1}
          textAlign="center"
          accessibilityLabel={spoken('occur_date.accessibility_label.key', {
            start_time: startTime,
            end_time: endTime,
          })}
          accessibilityHint={placeOf('time')}
        >
          {say(occurDate)}
        </Text.SectionTitle>
      )}
      {tag && (
        <Tag.Informative
          small
          full
          variant={look?.variant ?? 'informative'}
          pv="xxxsmall"
          accessible
          accessibilityLabel={`${tag.label}. ${placeOf('tag')}`}
        >
          {tag.label}
        </Tag.Informative>
      )}
      {button && loading && <FakeLoadingButton />}
      {button && !loading && (
        <Action
          small
          full
          secondary={button.type === 'text'}
          testID="check-in-ticket-button"
          accessibilityLabel={`${button.label}. ${placeOf('button')}`}
          onPress={button.onPress}
        >
          {button.label}
        </Action>
      )}
    </>
  );

  // With a screen reader on, the card has no press handler of its own, which leaves the button
  // inside as the way to act. Otherwise a press during loading is swallowed. The label falls back
  // to the count of parts for an empty string too, because of `||`.
  return (
    <Box
      role="group"
      testID="check-in-ticket"
      accessible={os === 'android'}
      accessibilityLabel={
        totalItemsAccessibilityLabel || spoken('total_of_items', { total_items: parts.length })
      }
      onPress={onPress && !hasScreenReader ? () => loading || onPress() : undefined}
    >
      <TicketFrame isRaised body={body} stub={stub} />
    </Box>
  );
}
