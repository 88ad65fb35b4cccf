/*
 * Shows an app's photos under a navigation header, opening at the photo whose index the route
 * carries and at the first one when it carries none.
 */
import { NavigationHeader } from '@/components/headers';
import { Gallery } from '@/components/media';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import type { ScreenProps } from '@/navigation/routes';

function AppGallery({ route: { params } }: ScreenProps<'AppGallery'>) {
  return (
    <>
      <NavigationHeader background="staminaNew" />
      <SafeAreaView insets={{ bottom: true }} backgroundColor="staminaNew">
        <Gallery index={params.index ?? 0} photos={params.photos} />
      </SafeAreaView>
    </>
  );
}

export default withNivraRebrandV3Theme(AppGallery);
