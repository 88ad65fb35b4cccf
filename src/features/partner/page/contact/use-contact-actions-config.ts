/*
 * Builds the contact links and sets those to null whose app the phone can't open. The checks are
 * asynchronous, so the first drawing uses starting answers and a later one has the real ones.
 * While the feature is off, nothing is checked.
 */
import { useEffect, useState } from 'react';
import { links } from '@/platform/links';
import { os } from '@/platform/os';
import { useConfig } from '@/store';
import { buildContactLinks, type ContactLinks, type ContactTargets } from './contact-links';

/** Tells whether the app is installed. The chat's own link can't, because any browser opens it. */
const WHATSAPP_APP = 'whatsapp://send';

/**
 * Null is answered without asking the platform. A failed check counts as false, so one failure
 * can't discard the other answers in Promise.all.
 */
const canOpen = async (url: string | null) => url !== null && links.canOpen(url).catch(() => false);

/** Links for the apps that this phone has. */
export function useContactActionsConfig(targets: ContactTargets): { links: ContactLinks } {
  const isEnabled = useConfig('enablePartnerContactActions');
  const { waze, appleMaps, googleMaps, whatsapp } = buildContactLinks(targets, {
    os,
    wazeByPosition: useConfig('enableWazeLatitudeAndLongitude'),
    wazeOnTheWeb: useConfig('enableWazeHttpsDeeplink'),
  });
  // The order must match the array of urls in the effect, since answers are assigned by position.
  const [[hasWaze, hasAppleMaps, hasGoogleMaps, hasWhatsapp], setAnswers] = useState<boolean[]>([
    false,
    false,
    true,
    false,
  ]);

  useEffect(() => {
    if (!isEnabled) return;
    // Links may change while checks are running. The cleanup clears this flag, so answers for old
    // links are ignored.
    let isLatest = true;
    void Promise.all([waze, appleMaps, googleMaps, whatsapp && WHATSAPP_APP].map(canOpen)).then(
      (answers) => isLatest && setAnswers(answers),
    );
    return () => {
      isLatest = false;
    };
  }, [isEnabled, waze, appleMaps, googleMaps, whatsapp]);

  return {
    links: {
      waze: hasWaze ? waze : null,
      appleMaps: hasAppleMaps ? appleMaps : null,
      googleMaps: hasGoogleMaps ? googleMaps : null,
      whatsapp: hasWhatsapp ? whatsapp : null,
    },
  };
}
