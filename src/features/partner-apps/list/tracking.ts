/*
 * Builds the tracking functions of the apps list, which differ only in the event name they send.
 */
import { trackEvent } from '@/shell/reporting';

export interface CommonTrackParams {
  clientType: string;
  mainCategory?: string;
}

/**
 * Fixes the name first and returns the function that sends it. The common fields are spread last
 * and so win over params: slug 'a' with category 'Sleep' sends slug, client_type and
 * main_category, the last undefined if the list has no rows.
 */
const event =
  (name: string) =>
  (
    { clientType, mainCategory }: CommonTrackParams,
    params?: { slug: string } | { origin: string },
  ) =>
    trackEvent(name, { ...params, client_type: clientType, main_category: mainCategory });

export const trackView = event('apps_list_view');
export const trackListScroll = event('apps_list_scroll');
export const trackListItemPress = event('apps_list_item_press');
export const trackListItemButtonPress = event('apps_list_item_button_press');
export const trackActivatedAppPress = event('apps_list_activated_app_press');
export const trackActivatedAppsScroll = event('apps_list_activated_apps_scroll');
export const trackSettingsPress = event('apps_list_settings_press');
export const trackNaviteBackButtonPress = event('apps_list_native_back_button_press');
export const trackError = event('apps_list_error');
