/*
 * Contains the sections of an app's page, each drawn from the page record that the screen hands
 * down. Tracker parameters come from AppTrackerContext instead of props, so the sections that
 * report presses must be rendered inside its provider. The gallery and the description lead on to
 * screens of their own, which receive their data as route parameters and needn't load it again.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { ClickableRow } from '@/components/clickable-row';
import { type Photo, PictureCarousel } from '@/components/media';
import { TranslationText } from '@/components/texts';
import { Box, Tag, Text } from '@/design-system/kit';
import { os } from '@/platform/os';
import { Pressable } from '@/platform/press-guard';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { AppTrackerContext } from '../tracking';
import type { AppPageRecord } from './types';

export function Carousel({ gallery }: { gallery: readonly Photo[] }) {
  const navigation = useNavigation();
  // The value may be undefined when the user isn't known yet; spreading it then simply adds no
  // fields.
  const trackerParams = use(AppTrackerContext);
  return (
    <PictureCarousel
      photos={gallery}
      onScrollEndDrag={() => trackEvent('partner_photos_inspected', trackerParams)}
      onPress={({ index }) => {
        // The position counts from zero, so the first photo is reported as 0. The same index tells
        // the gallery screen where to open.
        trackEvent('partner_photo_selected', { ...trackerParams, photo_position: index });
        navigation.navigate('AppGallery', { photos: gallery, index });
      }}
    />
  );
}

export function AboutRow({ data }: { data: AppPageRecord }) {
  const { t } = useTranslation(['partner_page', 'partner_apps'], { nsMode: 'fallback' });
  const navigation = useNavigation();
  const trackerParams = use(AppTrackerContext);

  function onPress() {
    trackEvent('partner_details_verified', trackerParams);
    // The whole record travels as data; the screen's entry in screens.ts relies on this shape with
    // its error context path 'data.app.id'.
    navigation.navigate('AboutApp', { data });
  }

  // The server sends a translation key with parameters, not finished text, so the title is
  // resolved here before it goes into the row.
  const title = t(data.aboutLabel.key, fieldsOf(data.aboutLabel.params));
  return <ClickableRow options={[{ title, subtitle: data.app.description, onPress }]} />;
}

function ActivitiesTag({ activities }: { activities: readonly string[] }) {
  const { t } = useTranslation('partner_page');
  const trackerParams = use(AppTrackerContext);
  // The index in the key keeps repeated activities apart: two entries 'Yoga' become 'Yoga-0' and
  // 'Yoga-1'. Spoken positions count from one but tracked ones from zero, so the first of three is
  // read with current_item 1 and total_items 3 and reported as activity_position 0.
  return (
    <FlatList
      horizontal
      accessible={os === 'android'}
      role="list"
      data={activities}
      keyExtractor={(activity, index) => `${activity}-${index}`}
      renderItem={({ item: activity, index }) => (
        <Pressable
          role="listitem"
          accessibilityLabel={`${t('accessibility.list.item_count', { current_item: index + 1, total_items: activities.length })}. ${activity}`}
          style={styles.tag}
          onPress={() =>
            trackEvent('partner_activities_selected', {
              activity,
              activity_position: index,
              ...trackerParams,
            })
          }
        >
          <Tag.Informative variant="neutral">{activity}</Tag.Informative>
        </Pressable>
      )}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={6}
      maxToRenderPerBatch={6}
      contentContainerStyle={styles.tags}
    />
  );
}

export function Activities({ page }: { page: AppPageRecord }) {
  const { activities } = page.app;
  // Without activities the heading and the white box disappear too.
  if (activities.length === 0) return null;
  return (
    <Box bg="white" mt="xsmall" pt="large" pb="small">
      <TranslationText
        as={Text.Body2}
        bold
        ph="medium"
        accessibilityRole="header"
        namespace="partner_apps"
        label={page.activitiesLabel}
      />
      <ActivitiesTag activities={activities} />
    </Box>
  );
}

/**
 * Each line of the description is its own React key, so the lines have to differ from one another.
 */
export function HowToActivate({ page }: { page: AppPageRecord }) {
  return (
    <Box bg="white" mt="xsmall" ph="medium" pt="large" gap="xsmall">
      <TranslationText
        as={Text.Body2}
        bold
        accessibilityRole="header"
        namespace="partner_apps"
        label={page.howToActivateLabel}
      />
      {page.activationDescription.map((line) => (
        <Text.Body1 key={line}>{line}</Text.Body1>
      ))}
    </Box>
  );
}

/**
 * The paddings add up: the first tag starts at 16 + 4 = 20 from the edge, and neighbours are 4 + 4
 * = 8 apart.
 */
const styles = StyleSheet.create({
  tags: { paddingHorizontal: 16 },
  tag: { paddingHorizontal: 4, paddingVertical: 12 },
});
