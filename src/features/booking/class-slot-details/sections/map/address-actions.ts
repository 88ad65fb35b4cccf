/*
 * Turns the server's address items into the actions that a device can offer: opening a map app or
 * copying the address. The items are first sorted by type, with fallbacks for those that are
 * absent, and then the device is asked once which links it can open. That single promise feeds
 * both the list of actions and `hasApps`, so the two can't disagree.
 */
import { useEffect, useState } from 'react';
import { useOpenExternalUrl } from '@/components/links';
import { clipboard } from '@/platform/clipboard';
import { errorReports } from '@/platform/error-reports';
import { links } from '@/platform/links';
import { os } from '@/platform/os';
import { loadNamespaces, t } from '@/shell/i18n';
import { customAlert, useAppDispatch } from '@/store';
import type { ServerLabel } from '../../../spoken-text';
import type { MapSectionFieldsFragment } from '../documents.generated';

type Items = NonNullable<MapSectionFieldsFragment['bottomSheetParams']>['items'];

/**
 * This is also the order in which the actions are listed, because the apps found are a filtered
 * copy of it.
 */
const MAP_APPS = ['waze', 'appleMaps', 'googleMaps'] as const;

export interface AddressAction {
  key: string;
  label: ServerLabel;
  icon?: string | null;
  onPress: () => void;
}

export function getAddress(items: Items) {
  // The last item of a type wins if there are several. Without one, the label falls back to a
  // translation and the link is empty, which later rules the app out. The fallback icon is for an
  // absent item only: an item whose icon is null keeps null.
  function entry(type: string, key: string, params?: object, icon?: string) {
    const item = items.filter((each) => each.type === type).at(-1);
    return {
      link: item?.link ?? '',
      label: item?.label ?? { value: { __typename: 'Translation', key, params } },
      icon: item ? item.icon : icon,
      value: item?.fullAddress ?? '',
    };
  }
  return {
    waze: entry('waze', 'contact.open_in', { appName: 'Waze' }),
    googleMaps: entry('googleMaps', 'contact.open_in', { appName: 'Google Maps' }),
    appleMaps: entry('appleMaps', 'contact.open_in', { appName: 'Maps' }),
    copy: entry('copy', 'contact.actions.address.copy', undefined, 'Copy'),
  };
}

type Address = ReturnType<typeof getAddress>;

async function appsThatOpen(address: Address) {
  const answers = await Promise.all(
    MAP_APPS.map((app) => {
      // Apple Maps is asked about on iOS only. A failed check counts as a no, so it can't reject
      // the answers for the other apps.
      const { link } = address[app];
      return (
        link && (app !== 'appleMaps' || os === 'ios') && links.canOpen(link).catch(() => false)
      );
    }),
  );
  // The answers keep the order of the apps: true, false, true leaves Waze and Google Maps.
  return MAP_APPS.filter((_, index) => answers[index]);
}

/** The actions that this device offers for an address. */
export function useAddressActionHandler(options: { address: Address; onCopyPress: () => void }) {
  // Keeps the address of the first render, so the caller may build a new object each time, but a
  // later change of address has no effect.
  const [address] = useState(options.address);
  const dispatch = useAppDispatch();
  const [findingApps] = useState(() => appsThatOpen(address));
  const [apps, setApps] = useState<(typeof MAP_APPS)[number][]>([]);
  const open = useOpenExternalUrl({
    sentryEnabledToggleConfig: 'enableClassSlotDetailsOpenExternalUrlLogToSentry',
  });

  useEffect(() => {
    findingApps.then(setApps);
  }, [findingApps]);

  // Without a map app a press copies the address at once, so a message must tell that.
  async function confirmCopy() {
    // The title comes from a namespace that may not be loaded yet, so it is loaded before the
    // translation.
    await loadNamespaces('partner_page');
    const title = t('contact.actions.address.copied', { ns: 'partner_page' });
    dispatch(customAlert.showAlert({ title }));
  }

  // The callback runs at once, without waiting for the clipboard, and also when there is nothing
  // to copy.
  function copy() {
    // An empty address must not replace what the member has copied before.
    if (address.copy.value)
      clipboard
        .setString(address.copy.value)
        .then(confirmCopy)
        .catch((error) => errorReports.captureException(error));
    options.onCopyPress();
  }

  const enabledActions: AddressAction[] = [
    ...apps.map((key) => ({ ...address[key], key, onPress: () => void open(address[key].link) })),
    { ...address.copy, key: 'copyAddress', onPress: copy },
  ];
  /** Waits for the device's answer, since a press may come before it. */
  const hasApps = async () => (await findingApps).length > 0;
  return { enabledActions, hasApps, copy };
}
