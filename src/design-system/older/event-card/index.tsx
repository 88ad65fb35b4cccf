/*
 * Lays out an event as a row inside a card: a narrow coloured strip with the date on the left, and
 * the name, place and time on the right. Paddings, radii and text details come from the event part
 * of the theme's card look, while the widths are fixed here.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { icons } from '../../assets';
import { Card, type CardProps } from '../card';
import { Text } from '../text';
import { useOlderTheme } from '../theme';
import { toneOf, type Variant } from '../tone';

/**
 * The card's own variant is taken out of the props and declared again, because here it colours the
 * date strip and is not passed on to the card.
 */
type EventCardProps = Omit<CardProps, 'variant'> & {
  event: { name: string; place: string; time: string };
  /** Texts in the member's own format. */
  date: { day: string; dayOfWeek: string; month: string };
  variant?: Variant;
};

/**
 * The const assertion keeps the literal types; widened to string, the two values would not fit a
 * view's style.
 */
const center = { alignItems: 'center', justifyContent: 'center' } as const;

export function EventCard({
  event,
  date,
  variant = 'secondary',
  style,
  ...others
}: EventCardProps): ReactElement {
  const theme = useOlderTheme();
  const look = theme.components.card.event;
  const { padding, name, place } = look.info;

  // Order matters in the card's style: the zero sides take away its padding so that the strip can
  // reach the edge, and the caller's style comes last, so it can still override the width and the
  // sides.
  return (
    <Card {...others} style={[{ flexDirection: 'row', width: 280 }, noSides, style]}>
      <View
        style={{
          ...center,
          width: 56,
          borderTopLeftRadius: look.date.radius,
          borderBottomLeftRadius: look.date.radius,
          backgroundColor: toneOf(theme, variant, 2),
        }}
      >
        <Text.Small inverted style={look.date.dayOfWeek}>
          {date.dayOfWeek}
        </Text.Small>
        <Text.H3 inverted>{date.day}</Text.H3>
        <Text.Small inverted style={look.date.month}>
          {date.month}
        </Text.Small>
      </View>
      <View
        style={{
          flex: 1,
          paddingTop: padding.top,
          paddingRight: padding.right,
          paddingBottom: padding.bottom,
          paddingLeft: padding.left,
        }}
      >
        <Text.H4
          numberOfLines={1}
          style={{ fontWeight: name.fontWeight, marginBottom: name.marginBottom }}
        >
          {event.name}
        </Text.H4>
        <Text.Small
          numberOfLines={1}
          style={{ width: 180, color: place.color, marginBottom: place.marginBottom }}
        >
          {event.place}
        </Text.Small>
        <View style={{ flexDirection: 'row', alignItems: 'center' }}>
          <icons.Time fill={look.icon.fill} width={16} height={16} style={{ marginRight: 5 }} />
          <Text.Tiny>{event.time}</Text.Tiny>
        </View>
      </View>
    </Card>
  );
}

/** The card states its four sides one by one, which wins over a plain padding. */
const noSides = { paddingTop: 0, paddingRight: 0, paddingBottom: 0, paddingLeft: 0 };

EventCard.displayName = 'EventCard';

export default EventCard;
