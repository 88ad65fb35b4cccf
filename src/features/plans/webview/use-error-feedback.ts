import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { hasConnection } from '@/session/network';
import { useTranslation } from '@/shell/i18n';

export function useErrorFeedback() {
  const navigation = useNavigation();
  const route = useRoute();
  const { t } = useTranslation('code_cross');

  async function navigate(onButtonPress: () => void) {
    const kind = (await hasConnection()) ? 'generic_error' : 'network_error';
    const isFirstScreen = navigation.getState()?.routes[0]?.key === route.key;
    navigation.navigate('Feedback', {
      type: 'attention',
      title: t(`feedback.${kind}.title`),
      description: t(`feedback.${kind}.message`),
      buttonLabel: t('feedback.generic_error.try_again'),
      onButtonPress,
      onClose: isFirstScreen ? undefined : () => navigation.dispatch(StackActions.pop(2)),
    });
  }

  return { navigate };
}
