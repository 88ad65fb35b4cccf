/*
 * Lists the recent activities as rows that open the partner's page, with a rating link below a row
 * where the data has one. WhatCanBeDrawn is used at two levels: around the whole section, where it
 * also gets the owner, and around the rows, so that the heading stands outside the inner one.
 * Without items the section draws nothing at all, but its trace and page-view hooks have run by
 * then.
 */
import { useNavigation } from '@react-navigation/native';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { PressableOpacity } from '@/components/result-item';
import { keyedWordsOf } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Divider, Icon, Result, Text, useNivra } from '@/design-system/kit';
import { RatePartnerType } from '@/features/engagement';
import { useTranslation } from '@/shell/i18n';
import { trackGiven } from '@/shell/reporting';
import { type SectionProps, type Success, stringToLabel } from '../../shared/section';
import { SectionHeaderTitle } from '../../shared/section-header';
import { ProfileSectionTraces, useProfileTrace } from '../../traces';
import { usePageView } from '../../tracking';
import type { RecentActivitiesFragmentFragment as Fragment } from './documents.generated';

type Activity = NonNullable<Success<Fragment>['recentItems']>[number];

/** Below the row and not inside it, because screen readers don't find a button inside a button. */
function RatingLink({ attendanceItem: item }: { attendanceItem: Activity }) {
  const { t } = useTranslation('profile');
  const navigation = useNavigation();
  const { avatar, result } = useNivra().components;
  // Stays below the hooks, which have to run in the same order whether or not an item has a link.
  if (!item.ratingLink) return null;
  const { label, events } = item.ratingLink;

  function rate() {
    trackGiven(events?.clickstream);
    // The rating screen gets the details of the row's own item. The item's title serves as the
    // partner's name, and transactionalId tells which visit is meant.
    navigation.navigate('Ratings', {
      partnerDetails: {
        transactionalId: item.transactionalId,
        partnerId: item.partnerId,
        productId: item.productId,
        isPersonalTrainer: item.isPersonalTrainer,
        partnerType: item.partnerType,
        avatarUrl: item.avatarUrl,
        partnerName: item.title,
        attendanceType: item.type.attendanceType,
      },
      eventParams: { entryType: RatePartnerType.RECENTS },
    });
  }

  // The empty box is as wide as an avatar and the gap is the theme's for results, so the button is
  // indented past the avatar of the row above.
  return (
    <Box flexDirection="row" gap={result.gap} mt="xxxsmall" mb={-8}>
      <Box width={avatar.size} />
      <Result.Button onPress={rate}>{t(label.key)}</Result.Button>
    </Box>
  );
}

function RecentActivitiesItem({ item, isLast }: { item: Activity; isLast: boolean }) {
  const { t } = useTranslation('profile');
  const navigation = useNavigation();
  // ONLINE alone gets the Youtube icon. A value that is not known here falls back to the building.
  const icon = item.type.iconType === 'ONLINE' ? icons.Youtube : icons.BuildingFilled;

  function open() {
    const click = item.events?.clickstream;
    trackGiven(click);
    // The name of the click event doubles as the entry point. Without a click event the spread
    // adds nothing, so the tracking key is left out and not sent as undefined.
    navigation.navigate('PartnerPage', {
      partnerId: item.partnerId,
      ...(click && { tracking: { entryPoint: click.name } }),
    });
  }

  return (
    <Box role="listitem">
      <PressableOpacity testID="profile-recent-activity" onPress={open}>
        <Result
          avatar={<Avatar src={item.avatarUrl} />}
          title={item.title}
          subTitle={item.subtitle}
          attendances={[{ icon, description: keyedWordsOf(t, item.type.description) }]}
        >
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Icon as={icons.TimeFilled} size="xsmall" fill="deep" mh={2} />
            <Text.Body2 color="deep" flexShrink={1}>
              {item.datetime}
            </Text.Body2>
          </Box>
        </Result>
      </PressableOpacity>
      <RatingLink attendanceItem={item} />
      {!isLast && <Divider mt="medium" />}
    </Box>
  );
}

function Section({ sectionData, position, title }: SectionProps<Fragment>) {
  const recent = sectionData.__typename === 'RecentActivitiesSuccess' ? sectionData : undefined;
  useProfileTrace({ trace: ProfileSectionTraces.RECENTS });
  // Called before the return below, as a hook must be. It gets undefined when the answer is not a
  // success.
  usePageView(recent?.recentEvents?.pageview);
  // Covers an answer of another type, a missing list and an empty one. The heading goes too.
  if (!recent?.recentItems?.length) return null;

  // The third argument of map is the array itself, from which length is taken. With 3 items the
  // one at index 2 is the last and has no divider.
  return (
    <Box pb="xlarge">
      <SectionHeaderTitle title={stringToLabel(title)} position={position} />
      <Box accessibilityRole="list" ph="medium" gap="large">
        <WhatCanBeDrawn data={recent}>
          {recent.recentItems.map((item, index, { length }) => (
            <RecentActivitiesItem key={item.id} item={item} isLast={index === length - 1} />
          ))}
        </WhatCanBeDrawn>
      </Box>
    </Box>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const owner = { teamOwner: OWNERS.CheckInBooking, journey: JOURNEYS.ProfileRecentActivities };

/**
 * An error boundary catches what is thrown below it, not beside it. Section's own hooks and its
 * heading are therefore covered only by this outer one.
 */
export const RecentActivities = (props: SectionProps<Fragment>) => (
  <WhatCanBeDrawn data={props.sectionData} owner={owner}>
    <Section {...props} />
  </WhatCanBeDrawn>
);
