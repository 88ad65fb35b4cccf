/*
 * Holds what the badge views have in common: the shape of a badge, its picture and title, and the
 * way to its details. Opening a badge needs no hook, so plain functions outside a component can
 * call it.
 */
import { RemoteImage } from '@/components/media';
import { icons } from '@/design-system/assets';
import { Icon, Text } from '@/design-system/kit';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { NavigationService } from '@/shell/navigation-service';
import { BADGE_DETAILS_TRACES } from '../traces';

export interface Badge {
  id: string;
  title: string;
  imageUrl: string;
}

export function openBadge({ id }: Badge): void {
  // The trace starts before the navigation, so that the opening of the screen is part of what it
  // measures.
  PerformanceTraces.startTracing(BADGE_DETAILS_TRACES.BADGE_DETAILS_SCREEN);
  NavigationService.navigate({ name: 'BadgeDetails', params: { badgeId: id } });
}

export function BadgePicture({ uri, size }: { uri: string; size: number }) {
  return (
    <RemoteImage
      uri={uri}
      width={size}
      height={size}
      resizeMode="contain"
      priority="high"
      fallback={<Icon as={icons.ShineFilled} size="xlarge" fill="light" />}
    />
  );
}

export function BadgeTitle({ title }: { title: string }) {
  // The title of a badge is a translation key in this namespace, not text ready to be shown.
  const { t } = useTranslation('badge_info');
  return (
    <Text.Overline bold textAlign="center" numberOfLines={3}>
      {t(title)}
    </Text.Overline>
  );
}
