import { withNivraRebrand } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { NavigationService } from '@/shell/navigation-service';
import { Feedback } from './feedback';

function FeedbackScreen({ route }: Pick<ScreenProps<'FeedbackModal'>, 'route'>) {
  const { feedback, ...handlers } = route.params ?? {};
  // A notification or the server can open this screen, but can't pass a handler for its button.
  return (
    <Feedback
      type="neutral"
      title=""
      description=""
      onButtonPress={() => NavigationService.goBack()}
      {...feedback}
      {...handlers}
    />
  );
}

export default withNivraRebrand(FeedbackScreen);
