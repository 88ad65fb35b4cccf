/*
 * Collects a score, tags and a written review for one partner and sends them together. All three
 * live here as state: the stars change the score, which decides the tags that are offered, and the
 * review link appears once there is a score. Pressing the button tracks and sends the rating;
 * success hands the user name to the parent through `onRated`, anything else opens the snackbar
 * with its retry.
 */
import { useRef, useState } from 'react';
import { LoadingButton } from '@/components/buttons';
import { Button, type SnackbarHandle } from '@/design-system/kit';
import { useMutation } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { RatePartnerDocument } from './documents.generated';
import { Header } from './header';
import { ReviewLink } from './review';
import { RatingStars } from './stars';
import { StepLayout } from './step-layout';
import { Tags } from './tags';
import { partnerParamsOf, trackRating, useRatingPageView } from './tracking';
import type { RatedPartnerDetails, RatingsParams } from './types';

interface RatePartnerProps {
  partnerDetails: RatedPartnerDetails;
  eventParams: RatingsParams['eventParams'];
  hasNextStep: boolean;
  onRated: (userName: string) => void;
  setIsFullScreen: (isFullScreen: boolean) => void;
}

export function RatePartner({
  partnerDetails,
  eventParams,
  hasNextStep,
  onRated,
  setIsFullScreen,
}: RatePartnerProps) {
  const { partnerId, productId, transactionalId, isPersonalTrainer } = partnerDetails;
  const name = partnerDetails.partnerName ?? '';
  const { t } = useTranslation('ratings');
  // 0 means that no star was chosen yet: the button is disabled, the review link hidden and no
  // tags are asked for.
  const [score, setScore] = useState(0);
  const [tags, setTags] = useState<string[]>([]);
  const [review, setReview] = useState('');
  const [send, { loading }] = useMutation(RatePartnerDocument);
  const error = useRef<SnackbarHandle>(null);
  // Rebuilt on each render with the current score and shared by the events of the stars, tags and
  // review.
  const scored = { ...partnerParamsOf(partnerDetails), score_value: score };

  useRatingPageView('PV_rate_partner', {
    ...partnerParamsOf(partnerDetails),
    ...(eventParams?.entryType ? { entry_type: eventParams.entryType } : {}),
    ...(eventParams?.isFromBackground ? { is_from_background: true } : {}),
  });

  // Tags belong to the score they were offered for, so a different score clears them, while
  // pressing the same star again keeps them. `scored` still holds the old score at this point:
  // going from 3 to 5 it says 3, so the event overrides it with `next`.
  function choose(next: number) {
    if (next !== score) setTags([]);
    setScore(next);
    trackRating('rate_partner_score_selected', { ...scored, score_value: next });
  }

  async function submit() {
    error.current?.close();
    // Empty optional values are left out of the input altogether, while `tags` is sent even as an
    // empty list.
    const input = {
      partnerId,
      score,
      ...(productId ? { productId } : {}),
      ...(transactionalId ? { transactionalId } : {}),
      ...(review ? { review } : {}),
      tags,
    };
    // Tracked before the request, so a failed try counts too and each retry counts again.
    trackRating('rate_partner_submited', { ...scored, rating_payload: input });
    const { data } = await send({ variables: { input } });
    // A request can succeed and still bring a result of another type. That case and missing data
    // both end in the snackbar, and score, tags and review stay as they were for the retry.
    const result = data?.ratePartner;
    if (result?.__typename === 'RatePartnerSuccess') onRated(result.userName ?? '');
    else error.current?.open();
  }

  // The loading button takes the place of the real one during the request, so a second press can't
  // send the rating twice.
  const button = loading ? (
    <LoadingButton />
  ) : (
    <Button full disabled={score === 0} onPress={submit}>
      {t(hasNextStep ? 'bottomsheet.rating.next' : 'bottomsheet.rating.cta')}
    </Button>
  );
  const kind = isPersonalTrainer ? 'personal_trainer' : 'gym_studio';

  return (
    <StepLayout button={button} errorRef={error} onRetry={submit}>
      <Header partner={partnerDetails} title={t(`bottomsheet.${kind}.title`, { name })} />
      <RatingStars rating={score} onRatingChange={choose} />
      <Tags
        rating={score}
        attendanceType={partnerDetails.attendanceType}
        selectedTags={tags}
        setSelectedTags={setTags}
        setIsFullScreen={setIsFullScreen}
        eventParams={scored}
      />
      {score > 0 && (
        <ReviewLink review={review} setReview={setReview} partnerName={name} eventParams={scored} />
      )}
    </StepLayout>
  );
}
