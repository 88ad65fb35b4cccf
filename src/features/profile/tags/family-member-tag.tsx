/*
 * Shows how many of three family member slots are in use and opens the family member page on a
 * press. The query's result is handed to the experiment as an attribute, the experiment decides
 * whether the tag may appear, and the result is checked once more before drawing. An effect
 * reports the variation, and the press handler reports the click and the conversion.
 */
import { useEffect } from 'react';
import { useOnForeground, useOnRefocus } from '@/components/hooks';
import { icons } from '@/design-system/assets';
import { Tag } from '@/design-system/kit';
import { useQuery } from '@/session/graphql';
import { keycloak } from '@/session/identity';
import { ELIGIBILITY_TYPES, useUser } from '@/session/user-provider';
import { useDecision, useExperimentTracker } from '@/shell/experiments';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { defaultTrackerData } from '../tracking';
import { FamilyMemberAvailableDocument } from './documents.generated';
import { TagPress } from './tag-press';

const TOTAL_OF_FAMILY_MEMBER_SLOTS = 3;
const EXPERIMENT = 'enduser__mex__fm_tag_profile';

/**
 * Returned while nothing has loaded, after an error and when the query is skipped, so the tag can
 * read both fields without a check.
 */
const defaultState = { hasAvailable: false, inUse: null };

/** Whether the member can add a family member. A failure counts as no. */
function useFamilyMemberAvailable() {
  const { user } = useUser();
  // The type is undefined until the user is known, so the query waits for that too.
  const skip = user?.planInformation?.eligibilityType !== ELIGIBILITY_TYPES.ASSOCIATE;
  const { data, error, refetch } = useQuery(FamilyMemberAvailableDocument, {
    fetchPolicy: 'cache-and-network',
    skip,
  });
  // Loaded again on return, because members invite their family on a web page.
  const update = () => !skip && refetch();
  // Apollo's refetch sends a query even if it is skipped, which is why update checks skip itself.
  useOnRefocus(update);
  useOnForeground(update);
  const answer = data?.familyMemberAvailable;
  return !error && answer?.__typename === 'FamilyMemberAvailableResponse' ? answer : defaultState;
}

function trackExperiment(wildcard: string, variationKey: string | null) {
  trackEvent('mex_experiment_event', {
    ...defaultTrackerData,
    event_wildcard: wildcard,
    experiment_name: EXPERIMENT,
    experiment_variant: variationKey,
  });
}

/** German nouns keep their capital inside a sentence. */
const inMidSentence = (noun: string, language: string) =>
  language.startsWith('de') ? noun : noun.toLowerCase();

export function FamilyMemberTag() {
  const { t, i18n } = useTranslation('family_member');
  const { user } = useUser();
  const { hasAvailable, inUse } = useFamilyMemberAvailable();
  const trackConversion = useExperimentTracker();
  // hasAvailable starts as false and may change when the answer arrives, so the decision can
  // change after the first render.
  const overrideAttributes = {
    eligibility_type: user?.membership?.eligibility?.eligibilityType ?? null,
    family_member_sku: hasAvailable,
  };
  const { enabled, variationKey } = useDecision(
    EXPERIMENT,
    { autoUpdate: true },
    { overrideAttributes },
  );

  // Sent again only when the decision changes, not on each render. The baseline is reported too,
  // although it sees no tag, so that the variations can be compared.
  useEffect(() => {
    if (enabled) trackExperiment('PVProfile', variationKey);
  }, [enabled, variationKey]);

  // Has to stay below the effect: hooks must run on each render, and a return above it would leave
  // the baseline unreported.
  if (!enabled || variationKey === 'baseline' || !hasAvailable) return null;

  function handlePress() {
    trackEvent('fm_profile_tag_clicked', defaultTrackerData);
    trackExperiment('fm_profile_tag_clicked', variationKey);
    trackConversion?.('mex__fm_profile_tag_clicked');
    keycloak.openUrl({ url_id: 'family_member_home', source: 'fm_count_tag', source_type: 'app' });
  }

  const words = inMidSentence(t('manage_page.family_members'), i18n.language);
  // With inUse 2 the label starts with 2/3. A null count is shown as 0/3.
  const label = `${inUse ?? 0}/${TOTAL_OF_FAMILY_MEMBER_SLOTS} ${words}`;
  return (
    <TagPress onPress={handlePress}>
      <Tag.Informative icon={icons.FamilyMember} testID="family_member_tag">
        {label}
      </Tag.Informative>
    </TagPress>
  );
}
