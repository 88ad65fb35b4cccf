/*
 * Shows why a product's limit stops a booking, with texts and an optional button taken from the
 * route's params. The press handler comes in those params too, so the screen that opened this one
 * decides where the button leads. Showing and closing the screen are both reported with the origin
 * and type.
 */
import { useEffect } from 'react';
import { PageTitle } from '@/components/texts';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { errorReports } from '@/platform/error-reports';
import { Planning } from '@/resources/illustrations';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { NoticePage } from '../notice-page';
import { wordsOf } from '../server-records';
import { ServerButton, SpokenText } from '../spoken-text';

function ProductRestrictionsFeedback({
  route,
  navigation,
}: ScreenProps<'ProductRestrictionsFeedback'>) {
  // Without an `onPrimaryActionPress` the button still shows, but a press does nothing.
  const { origin, type, title, message, primaryAction, onPrimaryActionPress } = route.params;
  const { t } = useTranslation(['code_cross', 'booking', 'walkin', 'attendance']);

  // Runs once on opening, and again if the origin or type changes while the screen stays open.
  useEffect(() => {
    errorReports.addBreadcrumb({
      level: 'info',
      category: 'product_restrictions_feedback',
      message: 'Screen rendered',
      data: { origin, type },
    });
    trackEvent('PV_product_restrictions_feedback', { origin, type });
  }, [origin, type]);

  function close() {
    trackEvent('restrictions_feedback_close_pressed', { origin, type });
    navigation.goBack();
  }

  // Serves as the announcement and also as the heading when no title was sent.
  const screenTitle = t('accessibility.product_restrictions_feedback.screen_title');
  // The button's label is translated here and wrapped again as `value.value`, the shape that the
  // fallback title has. The button is disabled if `enabled` is exactly false, so a missing flag
  // leaves it usable.
  return (
    <NoticePage
      picture={Planning}
      onClose={close}
      closeLabel={t('accessibility.button_primary_label.close_window')}
      announcement={screenTitle}
      footer={
        primaryAction && (
          <ServerButton
            text={{
              ...primaryAction.label,
              value: { value: wordsOf(t, primaryAction.label.value) },
            }}
            disabled={primaryAction.enabled === false}
            onPress={() => onPrimaryActionPress?.(primaryAction)}
          />
        )
      }
    >
      <SpokenText
        as={PageTitle}
        namespace={undefined}
        text={title ?? { value: { value: screenTitle } }}
      />
      <SpokenText namespace={undefined} text={message} color="text.secondary" mt="small" />
    </NoticePage>
  );
}

export default withNivraRebrandV3Theme(ProductRestrictionsFeedback);
