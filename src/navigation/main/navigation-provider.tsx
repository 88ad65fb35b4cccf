import { useApolloClient } from '@apollo/client/react';
import { type ComponentType, type ReactNode, useReducer } from 'react';
import { useWhen } from '@/components/hooks';
import { MirelNavigationContext } from '@/components/stack';
import { fetchAccountStatus, renewMember } from '@/session/membership';
import { isUserLogged } from '@/session/user';
import { loadDateLocale } from '@/shell/dates';
import { useAppSelector } from '@/store';
import { initialStackState, navigationStackReducer } from './navigation-stack-reducer';

export function MirelNavigationProvider({ children }: { children: ReactNode }) {
  const client = useApolloClient();
  const isLogged = useAppSelector(isUserLogged);
  const [state, dispatch] = useReducer(navigationStackReducer, initialStackState);
  const { needsFetchUserInfo, fetchingForRemount, ...rest } = state;

  useWhen(needsFetchUserInfo, () => {
    if (!isLogged) return;
    const status = fetchAccountStatus(client, { pastCache: fetchingForRemount });
    const profile = fetchingForRemount && renewMember(client);
    // The date locale is loaded before the first screen, so that dates can be written at once.
    Promise.all([status, loadDateLocale(), profile]).then(
      ([userInfo]) => dispatch({ type: 'MOUNT_WITH_DATA', userInfo }),
      (error) => dispatch({ type: 'SET_ERROR', error }),
    );
  });

  if (!isLogged) return null;
  return (
    <MirelNavigationContext
      value={{
        ...rest,
        needsFetchUserInfo,
        remountStack: ({ using }) => dispatch({ type: 'REMOUNT', initialRoute: using }),
      }}
    >
      {children}
    </MirelNavigationContext>
  );
}

export function withNavigationProvider<Props extends object>(Component: ComponentType<Props>) {
  return function WithNavigationProvider(props: Props) {
    return (
      <MirelNavigationProvider>
        <Component {...props} />
      </MirelNavigationProvider>
    );
  };
}
