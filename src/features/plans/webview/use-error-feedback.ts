import { useNavigation, useRoute } from '@react-navigation/native';
import { useFailureScreen } from '@/components/feedback';
import { hasConnection } from '@/session/network';
import { useTranslation } from '@/shell/i18n';

export function useErrorFeedback() {
  const navigation = useNavigation();
  const route = useRoute();
  const showFailure = useFailureScreen();
  const { t } = useTranslation('code_cross');

  async function navigate(tryAgain: () => void) {
    const kind = (await hasConnection()) ? 'generic_error' : 'network_error';
    const isFirstScreen = navigation.getState()?.routes[0]?.key === route.key;
    showFailure(({ close, leave }) => ({
      type: 'attention',
      title: t(`feedback.${kind}.title`),
      description: t(`feedback.${kind}.message`),
      buttonLabel: t('feedback.generic_error.try_again'),
      onButtonPress: () => close(tryAgain),
      onClose: isFirstScreen ? undefined : () => leave(),
    }));
  }

  return { navigate };
}
