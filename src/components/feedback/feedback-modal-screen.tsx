import { withNivraRebrand } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';
import { Feedback } from './feedback';

function FeedbackScreen({ route }: Pick<ScreenProps<'FeedbackModal'>, 'route'>) {
  const { feedback, ...handlers } = route.params ?? {};
  return <Feedback type="neutral" title="" description="" {...feedback} {...handlers} />;
}

export default withNivraRebrand(FeedbackScreen);
