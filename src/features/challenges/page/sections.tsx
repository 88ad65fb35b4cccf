/*
 * Draws the lower part of the challenge page from the list of sections in the details, in the
 * order in which they arrive. Sections maps the list, and OneSection picks the content by
 * __typename: texts and topics are drawn directly, while the leaderboard and performance parts are
 * passed the challenge id and scroll distance and depend on config switches. The partner card
 * isn't a section of its own but sits inside the about section.
 */
import { useNavigation } from '@react-navigation/native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { useConfig } from '@/store';
import { Leaderboard, type LeaderboardState } from '../leaderboard/leaderboard';
import { Performance } from '../performance/performance';
import { Section, Topics } from '../shared/pieces';
import type { ScrollEnd } from '../shared/use-scrolled-event';
import { type ChallengeDetails, pageEventParams } from './details';

const partnerEventParams = {
  ...pageEventParams,
  step: 'profile',
  label: 'challenges',
  section: 'promoted_by_partner',
};

function PartnerSection({ details }: { details: ChallengeDetails }) {
  const { t } = useTranslation('challenge');
  const navigation = useNavigation();
  const partner = details.fragmentSections?.find(
    (section) => section.__typename === 'PartnerDetailsChallengeSection',
  )?.sectionData;
  // The card needs both a name and an image; with one of them missing it is left out, also when
  // the partner has an id.
  if (!partner?.name || !partner.imageUrl) return null;
  const { id: partnerId, name, imageUrl } = partner;

  function open() {
    trackEvent('partner_avatar_click', partnerEventParams);
    navigation.navigate('PartnerPage', {
      partnerId,
      tracking: { entryPoint: 'partner_section_challenge_page_press' },
    });
  }

  // The avatar alone opens the partner page. A tap elsewhere on the card is just tracked, so the
  // outer box is kept out of the accessibility tree and the tab order, and the avatar is the
  // button that screen readers find.
  return (
    <Box
      accessible={false}
      tabIndex={-1}
      onPress={() => trackEvent('partner_section_click', partnerEventParams)}
      flexDirection="row"
      gap="small"
      p="small"
      b="small"
      bc="lightNew"
      bRadius="small"
    >
      <Avatar
        src={imageUrl}
        width={48}
        height={48}
        accessibilityRole="button"
        accessibilityLabel={name}
        onPress={open}
      />
      <Box flex={1} gap={2}>
        <Text.Caption color="text.secondary">
          {t('challenge_page.partner_section.title')}
        </Text.Caption>
        <Text.Body1 bold>{name}</Text.Body1>
        <Box flexDirection="row" gap="xxxsmall">
          <Icon as={icons.Info} size="small" fill="secondary" />
          <Text.Caption color="text.secondary" flex={1}>
            {t('challenge_page.partner_section.info')}
          </Text.Caption>
        </Box>
      </Box>
    </Box>
  );
}

interface Props {
  challengeId: string;
  details: ChallengeDetails;
  /**
   * Distance left to the end of the page when the last drag ended.
   */
  scrollOffsetY: ScrollEnd;
  leaderboard: LeaderboardState;
}

/**
 * After section, details and leaderboard are taken out, shared holds challengeId and
 * scrollOffsetY. A new field in Props would reach Leaderboard and Performance through it as well.
 */
function OneSection({
  section,
  details,
  leaderboard,
  ...shared
}: Props & { section: NonNullable<ChallengeDetails['sections']>[number] }) {
  // Both switches are read before the switch statement because hooks may not depend on the section
  // type.
  const showsLeaderboard = useConfig('challengeLeaderboard');
  const showsPerformance = useConfig('challengePerformance');

  switch (section.__typename) {
    case 'ChallengeDetailsAboutSection':
      return (
        <Section title={section.title}>
          <TranslationText namespace="challenge_info" label={section.translatableDescription} />
          <PartnerSection details={details} />
        </Section>
      );
    case 'ChallengeDetailsPointsTutorialSection':
      return (
        <Section title={section.title}>
          <TranslationText namespace="challenge" label={section.description} />
          <Topics topics={section.topics ?? []} />
        </Section>
      );
    // With the config switch off the expression is false, which React draws as nothing. The query
    // state comes from the page and isn't created here.
    case 'ChallengeDetailsUserRankingSection':
      return (
        showsLeaderboard && <Leaderboard {...shared} title={section.title} query={leaderboard} />
      );
    case 'ChallengeDetailsUserPerformanceSection':
      return showsPerformance && <Performance {...shared} title={section.title} />;
    // A section type that this code doesn't know is skipped and the remaining ones are still
    // drawn.
    default:
      return null;
  }
}

/**
 * The key combines type and title key, so two sections of the same type need different titles.
 */
export function Sections(props: Props) {
  return (
    <WhatCanBeDrawn data={props.details}>
      {props.details.sections?.map((section) => (
        <OneSection
          key={`${section.__typename}/${section.title?.key}`}
          section={section}
          {...props}
        />
      ))}
    </WhatCanBeDrawn>
  );
}
