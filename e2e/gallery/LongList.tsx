/*
 * Shows a thousand partner rows, either built from the kit in a FlashList or as plain elements in
 * a scroll view. Both lists get the same data and the same test id, so one measurement can scroll
 * either of them. The rows are computed once, when the module loads, and without chance, so they
 * are the same in every run.
 */
import { Text as BareText, ScrollView, StyleSheet, View } from 'react-native';
import { icons } from '@/design-system/assets';
import { palette } from '@/design-system/assets/tokens';
import { Avatar, Box, Card, Icon, List, Rating, Tag, Text } from '@/design-system/kit';
import { FlashList } from '@/platform/flash-list';
import { noop } from './sections/shared';

const partners = [
  { name: 'Casa Lume Yoga', place: 'Pinheiros', kind: 'Yoga', color: palette.vibin },
  { name: 'Northside Boulder Hall', place: 'Old Town', kind: 'Climbing', color: palette.energy },
  { name: 'Peak Strength', place: 'Harbour Street', kind: 'Strength', color: palette.relax },
  { name: 'Aqua Nova', place: 'Riverside', kind: 'Swimming', color: palette.uplift },
  { name: 'Studio Ritmo', place: 'Vila Madalena', kind: 'Dance', color: palette.verve },
];

/**
 * The picture is contained in its own address, so showing it needs no request. It has to be
 * encoded, because a character such as the # of a hex colour would otherwise cut the address
 * short.
 */
const pictureOf = (color: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8"><path fill="${color}" d="M0 0h8v8H0z"/><circle cx="4" cy="4" r="2" fill="white"/></svg>`,
  )}`;

/**
 * 200 branches of 5 partners make 1000 rows. Branch 10 with index 2 gets the id "10-2", the name
 * "Peak Strength 11", a distance of 0.4 + 2 + 0.08, shown as 2.5 km, and a score of 3 + (24 % 20)
 * / 10 = 3.4. Scores stay between 3 and 4.9, and ids are unique, as the list's keys must be.
 */
const rows = Array.from({ length: 200 }, (_, branch) =>
  partners.map(({ name, place, kind, color }, index) => ({
    id: `${branch}-${index}`,
    name: `${name} ${branch + 1}`,
    place: `${place}, ${(0.4 + branch / 5 + index / 25).toFixed(1)} km away`,
    kind,
    score: 3 + ((branch + index * 7) % 20) / 10,
    picture: pictureOf(color),
  })),
).flat();

type Partner = (typeof rows)[number];

function PartnerRow({ name, place, kind, score, picture }: Partner) {
  return (
    <List.Item divided={false} ph="medium" pv="xsmall" accessibilityLabel={name} onPress={noop}>
      <Card flexDirection="row" alignItems="center" gap="small">
        <Avatar src={picture} size={56} />
        <Box flex={1} gap="xxxsmall">
          <Text.Body1 bold numberOfLines={1}>
            {name}
          </Text.Body1>
          <Text.Body2 color="text.secondary" numberOfLines={1}>
            {place}
          </Text.Body2>
          <Box flexDirection="row" alignItems="center" gap="xsmall">
            <Tag small>{kind}</Tag>
            <Rating value={score} />
          </Box>
        </Box>
        <Icon as={icons.ChevronRight} />
      </Card>
    </List.Item>
  );
}

/**
 * With its fixed height the plain list is 1000 times 133 pixels long, whatever its texts are.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  bareRow: { height: 133, padding: 16, backgroundColor: palette.white },
});

/**
 * The same rows in a plain scroll view, which renders nothing while it scrolls, to compare with.
 */
function BareRows() {
  // All thousand rows are mounted with the first render, whereas FlashList mounts those near the
  // visible part and reuses them.
  return (
    <ScrollView testID="rows">
      {rows.map(({ id, name }) => (
        <View key={id} style={styles.bareRow}>
          <BareText>{name}</BareText>
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Shown for `?rows=kit`: a list of a thousand partners as a screen would have it. `?rows=bare`
 * shows plain elements, to compare with.
 */
export function LongList({ bare }: { bare: boolean }) {
  // One of the two lists is mounted at a time, so the shared test id stays unambiguous.
  return (
    <View style={styles.screen}>
      {bare ? (
        <BareRows />
      ) : (
        <FlashList
          testID="rows"
          data={rows}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <PartnerRow {...item} />}
        />
      )}
    </View>
  );
}
