/*
 * Shows the activated apps as a horizontally scrolling strip below the rows of the apps list. It
 * holds no state: the screen passes in the apps, real or placeholder, and receives the slug of a
 * pressed one through onAppPress.
 */
import { FlatList, StyleSheet } from 'react-native';
import type { ServerText } from '@/components/texts';
import { Box } from '@/design-system/kit';
import type { ListedAppFragment } from './documents.generated';
import { AppInformation, ListTitle } from './rows';
import { type CommonTrackParams, trackActivatedAppsScroll } from './tracking';

interface FooterProps {
  activatedAppsData: readonly ListedAppFragment[] | null;
  commonTrackParams: CommonTrackParams;
  isLoading: boolean;
  isSectionDividerVisible: boolean;
  listTitle: ServerText;
  onAppPress(slug: string): void;
}

export function Footer({
  activatedAppsData,
  commonTrackParams,
  isLoading,
  isSectionDividerVisible,
  listTitle,
  onAppPress,
}: FooterProps) {
  // Null and an empty list both remove the whole section, title included, so no heading stands
  // over nothing.
  if (!activatedAppsData?.length) return null;
  return (
    <>
      {isSectionDividerVisible && <Box bg="clear" mt="large" mb="small" pt="xsmall" />}
      <ListTitle isLoading={isLoading} label={listTitle} />
      <FlatList
        horizontal
        testID="activated-apps"
        data={activatedAppsData}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <AppInformation
            isActivated
            app={item}
            loading={isLoading}
            onItemPress={() => onAppPress(item.slug)}
          />
        )}
        bounces={false}
        removeClippedSubviews
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.content}
        onScrollEndDrag={() => trackActivatedAppsScroll(commonTrackParams)}
      />
    </>
  );
}

/**
 * The gap adds to the fixed tile width of 180: the first tile starts at 20 and the second at 20 +
 * 180 + 20 = 220.
 */
const styles = StyleSheet.create({
  content: { gap: 20, paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
});
