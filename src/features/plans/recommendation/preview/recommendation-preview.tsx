import { useNavigation } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { JOURNEYS, OWNERS, WhatCanBeDrawn } from '@/components/error-boundary';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Button, Icon, Text } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { DEFAULT_EVENT_PARAMS, PageViewTracker, selectPlan } from '../tracking';
import { useRecommendationPreviewQuery } from '../use-recommendation';

const LABEL = 'recommendation_preview';

function PurchaseButton({ planId, planName }: { planId: string; planName: string }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <Button full onPress={() => selectPlan(planId, { label: LABEL, origin: LABEL })}>
      {t('button.get_plan_name', { name: planName })}
    </Button>
  );
}

function SeeDetailsButton({ planId, origin }: { planId: string; origin: string }) {
  const { t } = useTranslation('plan_management_app');
  const navigation = useNavigation();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={t('see_details_button_hint', { name: t('recommendation_preview.name') })}
      style={styles.details}
      onPress={() => navigation.navigate('PlanRecommendation', { planId, origin })}
    >
      <Icon as={icons.ChevronRight} size="large" fill="uplift" />
    </Pressable>
  );
}

interface RecommendationPreviewProps {
  /** "explore" or "partner-page". */
  origin: string;
  /** Shown under the purchase button. */
  children?: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
}

function Preview({ origin, children, onLayout }: RecommendationPreviewProps) {
  const { t } = useTranslation('plan_management_app');
  const { data } = useRecommendationPreviewQuery();
  const offset = useSharedValue(300);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  useEffect(() => offset.set(withTiming(0, { duration: 300 })), [offset]);

  const plan = data?.minimumPlan;
  if (!plan) return null;
  return (
    <Animated.View testID="recommendation-preview" style={slide} onLayout={onLayout}>
      <Box bg="white" p="medium" gap="xsmall" elevation="large" style={styles.sheet}>
        <Box flexDirection="row" alignItems="center" gap="xsmall">
          <Text.Body1 bold flex={1} accessibilityRole="header">
            {t('recommendation_preview.title', { planName: plan.name })}
          </Text.Body1>
          <SeeDetailsButton planId={plan.id} origin={origin} />
        </Box>
        <Box flexDirection="row" alignItems="center" gap="xsmall">
          <Text.Caption flex={1} color="text.secondary">
            {t('recommendation_preview.subtitle')}
          </Text.Caption>
          <Box role="list" flexDirection="row" gap="xxxsmall">
            {data.partners?.map(({ id, name, logoURL }) => (
              <View key={id} accessible role="listitem" aria-label={name} testID="partner-logo">
                <Avatar size={40} src={logoURL} />
              </View>
            ))}
          </Box>
        </Box>
        <PurchaseButton planId={plan.id} planName={plan.name} />
        {children}
      </Box>
      <PageViewTracker
        eventName="PV_recommendation_preview"
        params={{ ...DEFAULT_EVENT_PARAMS, screen: LABEL, label: origin, plan_id: plan.id }}
      />
    </Animated.View>
  );
}

const owner = { teamOwner: OWNERS.Activation, journey: JOURNEYS.RecommendationPreview };

/** A panel at the lower edge with the plan that includes what the member has looked at. */
export const RecommendationPreview = (props: RecommendationPreviewProps) => (
  <WhatCanBeDrawn owner={owner}>
    <Preview {...props} />
  </WhatCanBeDrawn>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 28, borderTopRightRadius: 28 },
  details: { padding: 12, margin: -12 },
});
