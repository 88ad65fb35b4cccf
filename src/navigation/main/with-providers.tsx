import type { ComponentType } from 'react';
import { StoreReviewProvider } from '@/features/engagement';
import { UserProvider } from '@/session/user-provider';

/** Wraps a component in the contexts of the signed-in app. */
export function WithProviders<Props extends object>(Component: ComponentType<Props>) {
  return function WithProviders(props: Props) {
    return (
      <UserProvider>
        <StoreReviewProvider>
          <Component {...props} />
        </StoreReviewProvider>
      </UserProvider>
    );
  };
}
