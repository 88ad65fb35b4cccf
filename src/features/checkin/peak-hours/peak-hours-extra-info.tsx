/*
 * Draws the peak-hours text of the service as a caption whose links can open a bottom sheet. Each
 * address found in the text is looked up in `linkTexts`, which gives both the words shown for it
 * and the action of a press. The sheet is opened and closed through a ref and exists only if the
 * service sent its content.
 */
import { useRef } from 'react';
import { createLinkFinder, HyperLink } from '@/components/links';
import { DynamicBottomSheetModal, type DynamicBottomSheetModalHandle } from '@/components/sheets';
import { getTranslationsNamespace, handleAccessibility, type ServerText } from '@/components/texts';
import { Text } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { useStepsParams } from '../state/context';
import type { CheckInWalkInPeakHoursFragment } from './documents.generated';
import { PeakHoursBottomSheet } from './peak-hours-sheet';

const linkify = createLinkFinder({ schemes: ['app'], protocolRelative: false, bare: false });

/** Tells that the plan is valid only outside peak hours, with a link to these hours. */
export function PeakHoursExtraInfo({ peakHours }: { peakHours: CheckInWalkInPeakHoursFragment }) {
  const { extraInfo, bottomSheet } = peakHours;
  const links = extraInfo.linkTexts ?? [];
  // The texts name their own translation namespaces, so these are gathered from the label and from
  // each link before the translations are requested.
  const namespaces = getTranslationsNamespace([
    extraInfo.label,
    ...links.map(({ label }) => label.value),
  ]);
  const { t } = useTranslation([...namespaces, 'walkin'], { nsMode: 'fallback' });
  const { partner } = useStepsParams();
  const sheet = useRef<DynamicBottomSheetModalHandle>(null);

  const say = (text?: ServerText) => handleAccessibility({ accessibilityTranslation: text, t });
  // The address must equal the `url` of an entry exactly. Without such an entry there is neither a
  // text nor an action.
  const linkAt = (address: string) => links.find(({ url }) => url === address);

  function follow(url: string) {
    // Links with another action do nothing. Without a `bottomSheet` the ref stays null, and the
    // press has no effect either.
    if (linkAt(url)?.action === 'OPEN_BOTTOM_SHEET') sheet.current?.presentModal();
  }

  return (
    <>
      <HyperLink
        as={Text.Caption}
        color="text.secondary"
        linkify={linkify}
        linkText={(url) => say(linkAt(url)?.label.value)}
        onPress={follow}
      >
        {say(extraInfo.label)}
      </HyperLink>
      {bottomSheet && (
        <DynamicBottomSheetModal ref={sheet} testID="peak-hours-sheet">
          <PeakHoursBottomSheet
            data={bottomSheet}
            partnerId={partner?.id}
            onClose={() => sheet.current?.dismissModal()}
          />
        </DynamicBottomSheetModal>
      )}
    </>
  );
}
