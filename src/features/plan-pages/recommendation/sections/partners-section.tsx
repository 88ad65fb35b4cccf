/*
 * Lists what a plan offers in partners: facilities nearby, partners already explored and wellness
 * apps. The three items share SectionItem for their icon, heading and subtitle, and the caller
 * decides which of them to place in the section. Counts are passed to the translations as values.
 */
import type { ReactNode } from 'react';
import { type IconDrawing, icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';

/**
 * The children appear below the subtitle in the text column; of the items here, only the explored
 * one uses them.
 */
interface SectionItemProps {
  testID?: string;
  icon: IconDrawing;
  title: string;
  subtitle: string;
  children?: ReactNode;
}

/**
 * The icon is hidden from screen readers because the title next to it carries the meaning. The
 * text column takes the width left beside the 40 point circle, so long texts wrap there.
 */
function SectionItem({ testID, icon, title, subtitle, children }: SectionItemProps) {
  return (
    <Box testID={testID} flexDirection="row" gap="small">
      <Box
        aria-hidden
        width={40}
        height={40}
        borderRadius="circle"
        bg="clearNew"
        alignItems="center"
        justifyContent="center"
      >
        <Icon as={icon} size="large" fill="deepNew" />
      </Box>
      <Box flex={1}>
        <Text.Body2 bold accessibilityRole="header">
          {title}
        </Text.Body2>
        <Text.Caption color="text.secondary">{subtitle}</Text.Caption>
        {children}
      </Box>
    </Box>
  );
}

function NearYouSectionItem({ totalFacilities }: { totalFacilities: number }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <SectionItem
      testID="near-you-section-item"
      icon={icons.Checkin}
      title={t('recommendation_screen.facilities.title', { totalFacilities })}
      subtitle={t('recommendation_screen.facilities.subtitle')}
    />
  );
}

/**
 * The label is 64 wide in a column of 48, so it reaches 8 beyond each side while staying centred
 * under the avatar. The gap between list entries has to leave room for that. The avatar is hidden
 * from screen readers, which read the name instead.
 */
function Image({ src, label }: { src: string | null; label: string }) {
  return (
    <Box role="listitem" width={48} alignItems="center" gap="xxxsmall">
      <Box aria-hidden>
        <Avatar src={src} />
      </Box>
      <Text.SmallestException textAlign="center" numberOfLines={2} width={64}>
        {label}
      </Text.SmallestException>
    </Box>
  );
}

interface ExploredProps {
  facilities: readonly { id: string; name: string; logoURL: string | null }[];
}

/**
 * All given facilities go into a single row that neither wraps nor scrolls, so the caller has to
 * keep their number small. The ids serve as keys and must be unique.
 */
function ExploredSectionItem({ facilities }: ExploredProps) {
  const { t } = useTranslation('plan_management_app');
  return (
    <SectionItem
      testID="explored-section-item"
      icon={icons.Star}
      title={t('recommendation_screen.explored.title')}
      subtitle={t('recommendation_screen.explored.subtitle')}
    >
      <Box role="list" flexDirection="row" gap="large" mt="xsmall">
        {facilities.map(({ id, name, logoURL }) => (
          <Image key={id} src={logoURL} label={name} />
        ))}
      </Box>
    </SectionItem>
  );
}

function WellnessAppsSectionItem({ totalApps }: { totalApps: number }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <SectionItem
      icon={icons.Smartphone}
      title={t('recommendation_screen.apps.title', { totalApps })}
      subtitle={t('recommendation_screen.apps.subtitle')}
    />
  );
}

function Section({ children }: { children: ReactNode }) {
  return (
    <Box bg="white" ph="medium" pt="small" pb="xlarge" gap="large">
      {children}
    </Box>
  );
}

/**
 * Attaches the items to the container, so callers import one name and write
 * PartnersSection.NearYou inside PartnersSection.
 */
export const PartnersSection = Object.assign(Section, {
  NearYou: NearYouSectionItem,
  Explored: ExploredSectionItem,
  WellnessApps: WellnessAppsSectionItem,
});
