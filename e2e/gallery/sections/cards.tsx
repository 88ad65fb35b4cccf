/*
 * Shows event cards, plain cards, a gym card and a plan card with fixed sample data. One date and
 * one event feed all the event cards, so differences between them come from their props alone.
 * `PlanCard` is put together from its own parts, with the tag beside the content and the list and
 * actions inside it.
 */
import { icons } from '@/design-system/assets';
import { Box, Card, EventCard, GymCard, PlanCard, Text } from '@/design-system/kit';
import { noop, Row } from './shared';

const copy = {
  aCard: 'A card',
  itFloatsA: 'It floats a little above its ground.',
  n12Km: '1.2 km away',
  mostChosen: 'Most chosen',
  chooseSilver: 'Choose Silver',
  comparePlans: 'Compare plans',
};

const date = { day: '14', dayOfWeek: 'Tue', month: 'Oct' };
const event = { name: 'Morning flow with Ana', place: 'Casa Lume Yoga, Pinheiros', time: '07:30' };

/**
 * Covers tiles with and without an event, a press handler and the active state. The key adds
 * `Boolean(onPress)` because JSON drops functions: the third and fourth tiles would both be `{}`,
 * but become `{}true` and `{}false`.
 */
const tiles = [
  { active: true, event, onPress: noop },
  { event, onPress: noop },
  { onPress: noop },
  {},
  { active: true },
];

/**
 * The small tiles take their event from the list, so some have none. The last large card has a
 * link with a handler separate from that of the card.
 */
export function EventCards() {
  return (
    <>
      <Row>
        {tiles.map((tile) => (
          <EventCard
            key={JSON.stringify(tile) + Boolean(tile.onPress)}
            small
            date={date}
            {...tile}
          />
        ))}
      </Row>
      <EventCard date={date} event={event} onPress={noop} />
      <EventCard date={date} event={event} link="See details" onPress={noop} onLinkPress={noop} />
    </>
  );
}

/**
 * The price is passed in pieces, "$", "49", ".90" and " / month", so the spaces around the slash
 * belong to `period`.
 */
export function Cards() {
  return (
    <>
      <Card>
        <Text.H5>{copy.aCard}</Text.H5>
        <Text.Body2 color="text.secondary">{copy.itFloatsA}</Text.Body2>
      </Card>
      <GymCard avatar={<Box width={64} height={64} bg="neutral" />} title="Casa Lume Yoga">
        <Text.Body2 color="text.secondary">{copy.n12Km}</Text.Body2>
      </GymCard>
      <PlanCard>
        <PlanCard.Tag>{copy.mostChosen}</PlanCard.Tag>
        <PlanCard.Content
          subtitle="Plan"
          title="Silver"
          description="More than 2,000 gyms and studios, and every wellness app."
          currency="$"
          price="49"
          suffix=".90"
          period=" / month"
        >
          <PlanCard.List>
            <PlanCard.ListItem text="Unlimited check-ins" icon={icons.CheckFilled} variant="hope" />
            <PlanCard.ListItem text="One visit a day" icon={icons.Check} />
            <PlanCard.ListItem
              text="Wellness apps"
              icon={icons.Smartphone}
              buttonProps={{ onPress: noop, children: 'See the apps' }}
            />
          </PlanCard.List>
          <PlanCard.Actions>
            <PlanCard.Button onPress={noop}>{copy.chooseSilver}</PlanCard.Button>
            <PlanCard.ButtonText onPress={noop}>{copy.comparePlans}</PlanCard.ButtonText>
          </PlanCard.Actions>
        </PlanCard.Content>
      </PlanCard>
    </>
  );
}
