/*
 * Wraps a component in a suspense boundary, a navigation container and the sheet host, so that it
 * can render alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { type ComponentType, Suspense } from 'react';
import { BottomSheetHost } from '@/components/sheets';

export function onStage(Section: ComponentType): ComponentType {
  return () => (
    <Suspense>
      <NavigationContainer>
        <BottomSheetHost>
          <Section />
        </BottomSheetHost>
      </NavigationContainer>
    </Suspense>
  );
}
