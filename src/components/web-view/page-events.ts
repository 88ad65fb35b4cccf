import { openExternal } from '@/components/links';
import type { links } from '@/platform/links';
import { openLoginWebview } from '@/session/identity';
import { changeCountry, logoutUser } from '@/session/user';
import { fieldsOf } from '@/shell/helpers';
import { LegacyI18n } from '@/shell/legacy-texts';
import { NavigationService, toDestination } from '@/shell/navigation-service';
import { trackEvent } from '@/shell/reporting';
import { type AppDispatch, customAlert, saveAssessment, showTagRecommendation } from '@/store';
import parseQueryParams from './deep-link';
import { openSignupWebview } from './open-signup';
import { isWebAddress } from './page-address';

interface PageNavigation {
  canGoBack(): boolean;
  goBack(): void;
  /** Opens a page over this one; closing it returns here. */
  push(name: 'Webview', params: { url: string; transition: string }): void;
}

/** What the handlers of a page's events need from the screen. */
interface Hands {
  navigation: PageNavigation;
  dispatch: AppDispatch;
  positionHandler: () => void;
  deeplinkUrl: string | null | undefined;
  linking: typeof links;
}

interface PageEvent extends Hands {
  event: string;
  params: unknown;
}

type Data = Readonly<Record<string, unknown>>;

/** Calls `act` if the value is a text that isn't empty. */
function withText(value: unknown, act: (text: string) => void) {
  if (typeof value === 'string' && value) act(value);
}

function leave({ navigation }: Hands) {
  if (navigation.canGoBack()) navigation.goBack();
}

/** Shows a text by its key. Pages also name keys that the flat texts lack; then no banner shows. */
function showText({ dispatch }: Hands, key: string) {
  withText(LegacyI18n.t(key), (title) => dispatch(customAlert.showAlert({ title })));
}

const handlers: Readonly<Record<string, (hands: Hands, data: Data, value: unknown) => void>> = {
  recommendationPlan(hands, { productId }) {
    withText(productId, (id) => {
      leave(hands);
      hands.dispatch(showTagRecommendation(id));
      hands.dispatch(saveAssessment());
    });
  },
  openGymDetail(_, { id }) {
    withText(id, (partnerId) =>
      NavigationService.navigate({ name: 'PartnerPage', params: { partnerId } }),
    );
  },
  openInternal({ navigation }, { url }) {
    withText(url, (address) => {
      if (!isWebAddress(address)) return;
      navigation.push('Webview', { url: address, transition: 'modal' });
    });
  },
  openExternal({ linking }, { url }) {
    withText(url, (address) => openExternal(address, linking));
  },
  dismissModal: leave,
  dismissEarlierUnpauseSuccess(hands) {
    trackEvent('early_reactivation_success');
    leave(hands);
    showText(hands, 'pause_plan_success');
  },
  resetPasswordSuccess(hands) {
    trackEvent('reset_password_success');
    showText(hands, 'login_description_recovery_email_sent');
  },
  openTab(_, { tab, url }) {
    withText(tab, (name) => {
      const destination = toDestination(name, { transition: 'static', url });
      if (destination) NavigationService.navigate(destination);
    });
  },
  logout({ dispatch }) {
    trackEvent('post_message_logout');
    dispatch(logoutUser('postMessageEvents.onEvent.logout'));
  },
  successfulPayment({ deeplinkUrl }, payment) {
    if (deeplinkUrl) {
      trackEvent('subscription', { ...parseQueryParams(deeplinkUrl), ...payment });
    }
  },
  getGeolocation: ({ positionHandler }) => positionHandler(),
  changeCountry({ dispatch }, _, country) {
    withText(country, (code) => dispatch(changeCountry({ country: code })));
  },
  showAlert({ dispatch }, { message }) {
    withText(message, (title) => dispatch(customAlert.showAlert({ title })));
  },
  firebaseEvent(_, { event, ...params }) {
    withText(event, (name) => trackEvent(name, params));
  },
  openSignup(hands) {
    leave(hands);
    openSignupWebview();
  },
  openLogin(hands) {
    leave(hands);
    openLoginWebview();
  },
  closeSignUp: leave,
  closeExplore: leave,
};

/** Carries out an event of a page. The caller has checked that the page is one of the service. */
export function onEvent({ event, params, ...hands }: PageEvent) {
  if (Object.hasOwn(handlers, event)) handlers[event]?.(hands, fieldsOf(params), params);
}
