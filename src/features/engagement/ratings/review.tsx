/*
 * Lets the member add a written review to a rating, on a full-screen page opened from a link. The
 * page edits a draft of its own and hands it back just on saving, so closing leaves the earlier
 * review as it was. The review itself belongs to the parent, which sends it with the rating;
 * nothing is sent to the server from here.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput } from 'react-native';
import { Box, Button, resolveColor, Text, useNivra } from '@/design-system/kit';
import { typography } from '@/design-system/kit/core';
import { useTranslation } from '@/shell/i18n';
import { FullScreenModal } from '../full-screen-modal';
import { type ScoredParams, trackRating, useRatingPageView } from './tracking';

/**
 * Limits the input and appears in the counter, so the two can't disagree.
 */
const MAX_LENGTH = 300;
const REVIEW_PAGE = { screen: 'rate_partner_review', label: 'rate_partner_review' };

interface ReviewProps {
  review: string;
  setReview: (review: string) => void;
  partnerName: string;
  eventParams: ScoredParams;
}

/**
 * Mounted anew each time the link is pressed, which is what resets the draft and the focus flag.
 */
function InputReviewModal({
  review,
  setReview,
  partnerName,
  eventParams,
  close,
}: ReviewProps & { close: () => void }) {
  const { t } = useTranslation('ratings');
  const theme = useNivra();
  const input = useRef<TextInput>(null);
  // Starts from the saved review, so reopening the page continues that text. Later changes stay in
  // `text` until `save` runs.
  const [text, setText] = useState(review);
  const title = t('bottomsheet.review.title');
  // Twelve typed characters show as "12/300". `length` counts UTF-16 units, so an emoji can take
  // two or more.
  const counter = `${text.length}/${MAX_LENGTH}`;
  useRatingPageView('PV_rate_partner_review', { ...eventParams, screen: REVIEW_PAGE.screen });

  // Focused only once the page is shown, because until then the sheet below takes the focus back.
  const [isShown, setIsShown] = useState(false);
  // Runs on mount too, but does nothing until `onShow` has set the flag.
  useEffect(() => {
    if (isShown) input.current?.focus();
  }, [isShown]);

  // An empty text can be saved if there was a review before, which is how a member removes it. The
  // button is disabled just when both are empty, since there would be nothing to change.
  function save() {
    setReview(text);
    close();
    trackRating('rate_partner_review_submited', { ...eventParams, ...REVIEW_PAGE });
  }

  // Drops the draft by unmounting the page; `setReview` isn't called, so the parent keeps the last
  // saved text.
  function discard() {
    close();
    trackRating('close_button', REVIEW_PAGE);
  }

  return (
    <FullScreenModal
      testID="InputReviewModal"
      name={title}
      onClose={discard}
      onShow={() => setIsShown(true)}
    >
      <Box flex={1} gap="small" ph="medium" pb="small">
        <Box flexDirection="row" alignItems="center" justifyContent="space-between" gap="small">
          <Text.H5 bold flexShrink={1} accessibilityRole="header">
            {title}
          </Text.H5>
          <Text.Body2 color="text.secondary">{counter}</Text.Body2>
        </Box>
        <TextInput
          ref={input}
          value={text}
          multiline
          enablesReturnKeyAutomatically
          maxLength={MAX_LENGTH}
          accessibilityRole="search"
          accessibilityLabel={title}
          placeholder={t('bottomsheet.review.placeholder', { name: partnerName })}
          placeholderTextColor={resolveColor(theme, 'text.secondary')}
          style={[typography(theme, 'body1', {}), styles.input]}
          onChangeText={setText}
        />
        <Button full disabled={text === '' && review === ''} onPress={save}>
          {t('bottomsheet.review.cta')}
        </Button>
      </Box>
    </FullScreenModal>
  );
}

/**
 * Shows the saved review on one line beside the link, whose label changes from commenting to
 * editing once there is a text.
 */
export function ReviewLink(props: ReviewProps) {
  const { review, eventParams } = props;
  const { t } = useTranslation('ratings');
  const [isOpen, setIsOpen] = useState(false);

  // `review` holds the saved text here, so the event tells a first comment from the edit of an
  // earlier one.
  function open() {
    setIsOpen(true);
    trackRating('rate_partner_anything_to_add', {
      ...eventParams,
      review_action: review ? 'edit_comment' : 'new_comment',
    });
  }

  // The text may shrink and is cut to one line, while the link keeps its width, so a long review
  // can't push it off the row.
  return (
    <Box flexDirection="row" alignItems="center" justifyContent="center" gap="xxsmall" ph="medium">
      {review !== '' && (
        <Text.Body2 flexShrink={1} numberOfLines={1} color="text.secondary">
          {review}
        </Text.Body2>
      )}
      <Button.Link secondary flexShrink={0} onPress={open}>
        {t(review ? 'bottomsheet.review.action.edit' : 'bottomsheet.review.action.comment')}
      </Button.Link>
      {isOpen && <InputReviewModal {...props} close={() => setIsOpen(false)} />}
    </Box>
  );
}

const styles = StyleSheet.create({
  // The field fills the page, so the cursor is enough to show the focus.
  input: { flex: 1, padding: 0, textAlignVertical: 'top', outlineWidth: 0, outlineStyle: 'solid' },
});
