import { useNavigation } from '@react-navigation/native';
import { BackButton } from '@/components/modal-header';
import { icons } from '@/design-system/assets';
import { Icon } from '@/design-system/kit';

/**
 * Whether the screen needs a back button: members without a plan have no tab bar, and open Explore
 * over another screen.
 */
export function useNeedsLeaveButton() {
  const navigation = useNavigation();
  return navigation.getParent()?.getState().type === 'stack' && navigation.canGoBack();
}

export function LeaveButton() {
  const navigation = useNavigation();
  return (
    <BackButton testID="explore-leave" onPress={() => navigation.goBack()} style={target}>
      <Icon as={icons.ArrowLeft} size="large" fill="secondary" />
    </BackButton>
  );
}

const target = { padding: 2, marginLeft: -2, borderRadius: 22 };
