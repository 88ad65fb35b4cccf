/*
 * Renders the bodies of the recommendation sheet: a skeleton while loading, a picture with a
 * sentence when there is nothing to recommend, and otherwise the tag, texts, cards and action
 * button. The components keep no state of their own. Presses go up through callbacks, and what
 * they lead to is decided by the parent.
 */
import { FlatList, ScrollView, StyleSheet } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { LatePicture } from '@/components/pictures';
import { keyedWordsOf, TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Button, Skeleton, Tag, Text, waiting } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { CardImage } from '../card-image';
import type { WhatsNextRecommendationFieldsFragment } from './documents.generated';
import { itemCardKeyExtractor, type RecommendationItem } from './use-whats-next-navigation';

const NAMESPACE = 'stickiness_experiments';
/**
 * Used both for the first render of the row and for each later batch, so cards beyond the third
 * are rendered after the first ones.
 */
const CARDS_AT_ONCE = 3;

// biome-ignore format: a table
const SKELETONS = [[120, 30], [200, 26], [160, 26], [70, 12], [100, 90], [200, 40]] as const;

/**
 * The keys are built from both measures, so a pair in SKELETONS must not occur twice. 200x26 and
 * 200x40 share a width but still have different keys.
 */
export function RecommendationLoading() {
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="medium" {...waiting()}>
      {SKELETONS.map(([width, height]) => (
        <Skeleton key={`${width}x${height}`} width={width} height={height} />
      ))}
    </Box>
  );
}

export function NoRecommendation() {
  const { t } = useTranslation(NAMESPACE);
  return (
    <Box flex={1} alignItems="center" justifyContent="center" gap="large" p="xlarge">
      <InaccessibleContainer style={styles.picture}>
        <LatePicture name="CoffeeBreak" width={180} height={180} />
      </InaccessibleContainer>
      <Text.Body1 color="text.secondary" textAlign="center">
        {t('whats_next.recommendation.none')}
      </Text.Body1>
    </Box>
  );
}

interface ContentProps {
  recommendation: WhatsNextRecommendationFieldsFragment;
  /**
   * The position is the index in items, counted from 0. Items without an image render nothing but
   * still count: if only items 0 and 2 have one, the second visible card reports 2.
   */
  onCardPress: (item: RecommendationItem, position: number) => void;
  /**
   * Passes no item, because the button belongs to the recommendation as a whole; the parent has to
   * choose the item to open.
   */
  onActionPressed: () => void;
}

export function RecommendationContent({
  recommendation,
  onCardPress,
  onActionPressed,
}: ContentProps) {
  const { t } = useTranslation(NAMESPACE);
  const { items, title, message, infoTag, action } = recommendation;
  // The name comes from the parameters of the tag and is needed only for the button's
  // accessibility hint. Without a tag or a name it is an empty string.
  const name = String(fieldsOf(infoTag?.params).name ?? '');

  // The button stands outside the ScrollView, so it stays in view while long texts scroll. The
  // list of cards may be nested in the ScrollView because the two scroll in different directions.
  return (
    <>
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <Box alignItems="center" ph="xlarge">
          {infoTag && (
            <Tag.Informative
              accessible
              variant="success"
              icon={icons.ShineFilled}
              alignSelf="center"
              mb="medium"
            >
              {keyedWordsOf(t, infoTag)}
            </Tag.Informative>
          )}
          <TranslationText
            as={Text.H5}
            namespace={NAMESPACE}
            label={title}
            bold
            textAlign="center"
            numberOfLines={2}
            accessibilityRole="header"
          />
          <TranslationText
            as={Text.Body2}
            namespace={NAMESPACE}
            label={message}
            color="text.secondary"
            textAlign="center"
            mt="xxsmall"
            numberOfLines={4}
          />
        </Box>
        <FlatList
          horizontal
          data={items}
          keyExtractor={itemCardKeyExtractor}
          bounces={false}
          showsHorizontalScrollIndicator={false}
          removeClippedSubviews
          initialNumToRender={CARDS_AT_ONCE}
          maxToRenderPerBatch={CARDS_AT_ONCE}
          style={styles.row}
          contentContainerStyle={styles.cards}
          renderItem={({ item, index }) =>
            item.imageUrl ? (
              <CardImage
                imageUrl={item.imageUrl}
                name={item.name}
                onCardPress={() => onCardPress(item, index)}
              />
            ) : null
          }
        />
      </ScrollView>
      {action && (
        <Box ph="medium" mb="xlarge">
          <TranslationText
            as={Button}
            namespace={NAMESPACE}
            label={action.label}
            full
            accessibilityHint={t(
              'accessibility.whats_next.recommendation.single.app.learn_more_hint',
              { name },
            )}
            onPress={onActionPressed}
          />
        </Box>
      )}
    </>
  );
}

/**
 * The picture's height equals the 180 given to LatePicture, so the text below keeps its place
 * whether or not the picture is there. In page and cards, flexGrow lets the content fill the free
 * space, so that a short page or a few cards are centred while longer content still scrolls. The
 * row itself must not grow, or it would take up the height that centres the page.
 */
const styles = StyleSheet.create({
  picture: { height: 180 },
  page: { flexGrow: 1, justifyContent: 'center', paddingVertical: 12 },
  row: { flexGrow: 0 },
  cards: { flexGrow: 1, justifyContent: 'center', gap: 12, padding: 20 },
});
