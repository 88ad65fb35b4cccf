import { useNavigation } from '@react-navigation/native';
import { hasConnection } from '@/session/network';
import { useTranslation } from '@/shell/i18n';

export function useErrorFeedback() {
  const navigation = useNavigation();
  const { t } = useTranslation('code_cross');

  async function navigate(onButtonPress: () => void) {
    const kind = (await hasConnection()) ? 'generic_error' : 'network_error';
    navigation.navigate('Feedback', {
      type: 'attention',
      title: t(`feedback.${kind}.title`),
      description: t(`feedback.${kind}.message`),
      buttonLabel: t('feedback.generic_error.try_again'),
      onButtonPress,
    });
  }

  return { navigate };
}
