/*
 * Draws the older suggestion list below the search bar. Each item is sorted by its kind into one
 * of three rows: a plain suggestion, a live result such as a facility, or a recent search.
 * Suggestions and recent searches go back to the parent as a new search, while a live result
 * closes the list and opens its own page. The row's index and the ID of the answer travel along,
 * so that tracking can connect a choice with the list it came from.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity, WidgetImage } from '@/components/result-item';
import { icons } from '@/design-system/assets';
import { Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { getBestAvailableLanguage } from '@/shell/legacy-texts';
import { navigateToEntity } from '../../results/navigate-to-entity';
import { Attempt } from '../../state/constants';
import { useExploreSelectedPlan } from '../../state/hooks';
import { setSimilarPartnerStorage } from '../../state/similar-partner-memory';
import { TRACK_EVENT } from '../../tracking/events';
import { type Attributes, useTrackEvent } from '../../tracking/use-track-event';
import { RecentItem, RecentTitle } from '../recent-item';
import { SearchList } from '../search-list';
import { prefetch } from '../service/autocomplete';
import type { Completion } from '../service/completions';
import { formatDistance, type LiveKind, rowKindOf } from './list-items';

/**
 * The record type demands a label for each live kind, so adding a kind without a text fails the
 * type check.
 */
const KIND_LABELS: Record<LiveKind, string> = {
  facility_entity: 'autocomplete.facility',
  pt_entity: 'autocomplete.pt',
  app_entity: 'autocomplete.app',
};

type Select = (content: string, eventParams: Attributes) => void;

interface RowProps {
  item: Completion;
  index: number;
  autocompleteId: string;
}

/**
 * Builds the event that both the suggestions and the live results send. The position counts from
 * 0, and the row's own arguments come last, so they would win over a shared one of the same name.
 */
const selectedEvent = ({ index, autocompleteId }: RowProps, args: Attributes) => ({
  name: TRACK_EVENT.AUTOCOMPLETE_ITEM_SELECTED,
  args: { item_position: index, autocomplete_id: autocompleteId, ...args },
  removeDefaultArgs: ['explore_filters_version_id', 'explore_widgets_version_id'],
});

/**
 * The frame that suggestions and live results share. The remaining props go to the pressable part,
 * so the test ID sits on the element that takes the press.
 */
function Row({
  children,
  ...press
}: {
  testID?: string;
  onPress: () => void;
  children: ReactNode;
}) {
  return (
    <View role="listitem">
      <PressableOpacity style={styles.row} {...press}>
        <Icon as={icons.Search} size="small" fill="stamina" />
        {children}
      </PressableOpacity>
    </View>
  );
}

function ActivityItem({ onPress, ...row }: RowProps & { onPress: Select }) {
  const { trackEvent } = useTrackEvent();
  const { content } = row.item;

  // Sends the selection first and then starts the search. The answer's ID and the position are
  // passed twice on purpose: once in this event and once as attributes for the events of the
  // search.
  function choose() {
    trackEvent(selectedEvent(row, { item_selected: 'suggestion', suggestion_term: content }));
    onPress(content, {
      autocomplete_id: row.autocompleteId,
      autocomplete_language: getBestAvailableLanguage(),
      autocomplete_position: row.index,
      autocomplete: true,
    });
  }

  return (
    <Row testID={`activity-item-${content}`} onPress={choose}>
      <Text.Small flex={1}>{content}</Text.Small>
    </Row>
  );
}

function LiveResultItem({
  type,
  onClose,
  ...row
}: RowProps & { type: LiveKind; onClose: () => void }) {
  const { t } = useTranslation('explore_ux');
  const { trackEvent } = useTrackEvent();
  const { selectedPlan } = useExploreSelectedPlan();
  // The item's own type gets another name here, because the type prop already holds the kind that
  // was worked out for the row.
  const { id, content, distance, image_url, app_slug, type: kinds } = row.item;

  // The list is closed before the navigation, so that it is not still open when the member comes
  // back.
  function open() {
    trackEvent(
      selectedEvent(row, { item_selected: 'live_item', partner_id: id, entity_type: type }),
    );
    onClose();
    navigateToEntity({
      plan: selectedPlan,
      selectedPlanId: selectedPlan?.id,
      entityType: type,
      id,
      slug: app_slug,
      entryPoint: TRACK_EVENT.AUTOCOMPLETE_ITEM_SELECTED,
      attempt: Attempt.AUTOCOMPLETE,
    });
    // Remembers the partner with the first of its kinds. The first search of Explore later sends
    // this partner along until it expires. An item whose type is not a list leaves the memory as
    // it was.
    if (Array.isArray(kinds)) setSimilarPartnerStorage({ partnerId: id, widgetId: kinds[0] });
  }

  return (
    <Row onPress={open}>
      <Box flex={1}>
        <Text.Small>{content}</Text.Small>
        <Text.Tiny variant="deep">
          {t(KIND_LABELS[type])}
          {distance && ` • ${formatDistance(distance)}`}
        </Text.Tiny>
      </Box>
      <WidgetImage
        size={40}
        variant={type === 'pt_entity' ? 'circle' : 'square'}
        source={{ uri: image_url }}
      />
    </Row>
  );
}

interface AutoCompleteProps {
  items: readonly Completion[];
  inputText: string;
  autocompleteId?: string;
  onSelect: Select;
  onRemoveRecent: (index: number) => void;
  onClose: () => void;
}

export function AutoComplete(props: AutoCompleteProps) {
  const { items, inputText, autocompleteId = '', onSelect, onRemoveRecent, onClose } = props;
  // Runs once when the list appears. The void discards the return value, because React would take
  // anything else than undefined for a clean-up function.
  useEffect(() => void prefetch(), []);

  function renderRow(item: Completion, index: number) {
    // The order of the checks matters. Items without a kind, such as the typed text, become plain
    // suggestions, and once recent searches are ruled out, the type system knows that the rest are
    // live kinds.
    const kind = rowKindOf(item);
    const row = { item, index, autocompleteId };
    // The last row is the typed text, which may be equal to a suggestion, so it has another key.
    const key = item.type ? (item.id ?? item.content) : `typed-${index}`;
    if (!kind) return <ActivityItem key={key} {...row} onPress={onSelect} />;
    if (kind !== 'recent')
      return <LiveResultItem key={key} {...row} type={kind} onClose={onClose} />;
    return (
      <RecentItem
        key={key}
        place="bar"
        content={item.content}
        index={index}
        onPress={onSelect}
        onRemoveRecent={onRemoveRecent}
      />
    );
  }

  // Text made of spaces counts as empty, so the title of the recent searches stays visible until a
  // real character is typed. The title is also told when there is nothing to list.
  return (
    <>
      {!inputText.trim() && <RecentTitle isEmpty={items.length === 0} />}
      <SearchList gap="xxsmall">{items.map(renderRow)}</SearchList>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 44,
    paddingHorizontal: 20,
  },
});
