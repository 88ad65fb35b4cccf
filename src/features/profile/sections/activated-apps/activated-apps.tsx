/*
 * Draws the activated apps as a strip of cards, or an empty state with the given description if
 * there are none. Labels and click events come with the section data, so the code here mostly
 * connects them to actions. A press on a card opens the page of that app, and the action below
 * leads to explore; both then pass on the event they were given. The page view and the trace are
 * handled for the filled and the empty section alike.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { RemoteImage } from '@/components/media';
import { PressableOpacity } from '@/components/result-item';
import { TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Button, Text } from '@/design-system/kit';
import { fieldsOf } from '@/shell/helpers';
import { trackEvent, trackGiven } from '@/shell/reporting';
import { EmptyState } from '../../shared/empty-state';
import type { SectionProps } from '../../shared/section';
import { SectionHeaderTitle } from '../../shared/section-header';
import { Strip } from '../../shared/strip';
import { useOpenExplore } from '../../shared/use-open-explore';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { usePageView } from '../../tracking';
import type { ActivatedAppsFragmentFragment as Fragment } from './documents.generated';

const LOGO_SIZE = 64;

/**
 * The item type is derived from the fragment. The list can be null, which NonNullable removes
 * before the element type is taken.
 */
type App = NonNullable<SectionProps<Fragment>['sectionData']['activatedAppsItems']>[number];

function ActivatedAppCard({ name, slug, logoUrl, mainCategory, events }: App) {
  const navigation = useNavigation();

  // The navigation is requested first and the event follows. An app without events passes
  // undefined to trackGiven.
  function onPress() {
    navigation.navigate('AppPage', { slug });
    trackGiven(events?.clickstream);
  }

  return (
    <PressableOpacity testID="profile-activated-app" onPress={onPress} style={styles.card}>
      <Avatar width={LOGO_SIZE} height={LOGO_SIZE} icon={null}>
        <RemoteImage uri={logoUrl} priority="high" style={styles.logo} />
      </Avatar>
      <Box flex={1} ml="xsmall">
        <Text.Body2 bold numberOfLines={2}>
          {name}
        </Text.Body2>
        <Text.Caption color="text.secondary" numberOfLines={1}>
          {mainCategory}
        </Text.Caption>
      </Box>
    </PressableOpacity>
  );
}

export function ActivatedApps({ sectionData, position }: SectionProps<Fragment>) {
  // The title used here is the label with key and params from sectionData, not the translated
  // title that ProfileSections also passes.
  const { title, description, activatedAppsItems, action, activatedAppsEvents } = sectionData;
  const pageview = activatedAppsEvents?.pageview;
  const openExplore = useOpenExplore('app');
  usePageView(pageview);
  useProfileTrace({ trace: ProfileSectionTraces.ACTIVATED_APPS });

  // Reachable only when there is an action, since the button isn't drawn without one.
  function goToExplore() {
    openExplore();
    trackGiven(action?.events?.clickstream);
  }

  function onScrollBeginDrag() {
    // Takes app_id out and keeps the rest: { app_id: '7', origin: 'profile' } leaves { origin:
    // 'profile' }. This runs before pageview is checked, so fieldsOf has to return an object for
    // undefined too, or the destructuring would throw.
    const { app_id: _, ...params } = fieldsOf(pageview?.params);
    // The scroll event borrows its params from the page view, so without a page view no scroll is
    // reported.
    if (pageview) trackEvent('app_partner_scrolled', params);
  }

  // A null list and an empty one both lead to the empty state. The description and the action are
  // optional on their own, so the action can appear under either form.
  return (
    <Box pb="medium">
      <SectionHeaderTitle title={title} position={position} />
      {activatedAppsItems?.length ? (
        <Strip
          bounces={false}
          removeClippedSubviews
          contentContainerStyle={styles.strip}
          data={activatedAppsItems}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <ActivatedAppCard {...item} />}
          onScrollBeginDrag={onScrollBeginDrag}
        />
      ) : (
        <EmptyState icon={icons.Smartphone}>
          {description && (
            <TranslationText
              namespace="profile"
              label={description}
              color="text.secondary"
              textAlign="center"
            />
          )}
        </EmptyState>
      )}
      {action && (
        <TranslationText
          as={Button.Text}
          namespace="profile"
          label={action.label}
          secondary
          alignSelf="center"
          mt="xxsmall"
          onPress={goToExplore}
        />
      )}
    </Box>
  );
}

/**
 * The scale of 1.04 enlarges the logo without changing the layout: at 64 wide it is drawn 66.56
 * wide, 1.28 past its box on each side.
 */
const styles = StyleSheet.create({
  strip: { paddingTop: 4, paddingBottom: 8 },
  card: { width: 208, flexDirection: 'row', alignItems: 'center' },
  logo: { width: '100%', height: '100%', transform: [{ scale: 1.04 }] },
});
