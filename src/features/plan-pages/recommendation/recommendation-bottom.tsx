/*
 * The bar at the foot of the recommendation, with one button that selects the plan and one that
 * leads to the other plans. Both report the same label, and the container keeps them clear of the
 * bottom safe area.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Box, useNivra } from '@/design-system/kit';
import { Button } from '@/design-system/material';
import { DEFAULT_EVENT_PARAMS, selectPlan } from '@/features/plans';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';

const source = { label: 'plan_recommendation', origin: 'recommendation_modal' };

function GetPlanButton({ planId, planName }: { planId: string; planName: string }) {
  const { t } = useTranslation('plan_management_app');
  return (
    <Button size="large" onPress={() => selectPlan(planId, source)}>
      {t('button.get_plan_name', { name: planName })}
    </Button>
  );
}

/**
 * The partner ids travel on to the catalogue, whose query joins them with commas and omits an
 * empty list.
 */
function SeeOtherPlansButton({ partnerIds }: { partnerIds: readonly string[] }) {
  const { t } = useTranslation('plan_management_app');
  const navigation = useNavigation();

  // push adds another FindAPlan screen even if one is already in the stack, so going back returns
  // to this recommendation. hasGoBack reaches the web view as has_go_back=true.
  function seeOtherPlans() {
    trackEvent('see_other_plans_selected', { ...DEFAULT_EVENT_PARAMS, label: source.label });
    navigation.dispatch(
      StackActions.push('FindAPlan', { partnerIds, origin: source.origin, hasGoBack: true }),
    );
  }

  return (
    <Button variant="text" type="secondary" onPress={seeOtherPlans}>
      {t('recommendation_screen.see_other_plans_button')}
    </Button>
  );
}

function Bar({ children }: { children: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const { spacing } = useNivra();
  // The bottom padding is the larger of inset and spacing, not their sum: with a spacing of 24, an
  // inset of 34 gives 34 and an inset of 0 gives 24.
  return (
    <Box
      bg="white"
      ph="medium"
      pt="small"
      pb={Math.max(bottom, spacing.large)}
      gap="xxxsmall"
      borderColor="lightest"
      style={[
        { borderTopWidth: 1 },
        os === 'ios' && { boxShadow: '0px -2px 8px 0px rgba(28, 20, 67, 0.06)' },
      ]}
    >
      {children}
    </Box>
  );
}

export const RecommendationBottom = Object.assign(Bar, { GetPlanButton, SeeOtherPlansButton });
