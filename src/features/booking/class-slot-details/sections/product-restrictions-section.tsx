/*
 * Draws one block of the class page: a usage tag in a pill with a highlight text below it, both
 * from the server, under a title. A setting decides whether the block appears; without it nothing
 * is drawn, not even the title.
 */
import { icons } from '@/design-system/assets';
import { Icon, Text } from '@/design-system/kit';
import { useConfig } from '@/store';
import { SpokenText } from '../../spoken-text';
import { OutlinedPill } from '../header/tag';
import type { ProductRestrictionsSectionFragment } from './documents.generated';
import { TitledSection } from './titled-section';

export function ClassSlotDetailsProductRestrictionsSectionComponent({
  id,
  section,
}: {
  id: number;
  section: ProductRestrictionsSectionFragment;
}) {
  if (!useConfig('enableNewProductRestrictionsFeatures')) return null;
  // An `id` of 3 gives `class-slot-details.product-restrictions-section-3`, to which title, tag
  // and highlight add `.title`, `.tag` and `.highlight`.
  const testID = `class-slot-details.product-restrictions-section-${id}`;
  return (
    <TitledSection title={section.title} titleTestID={`${testID}.title`}>
      <OutlinedPill alignSelf="flex-start">
        <Icon as={icons.CheckinFilled} size="small" fill="primary" />
        <SpokenText as={Text.Overline} bold testID={`${testID}.tag`} text={section.usageTag} />
      </OutlinedPill>
      <SpokenText
        color="text.secondary"
        testID={`${testID}.highlight`}
        text={section.productRestrictionsSectionHighlight}
      />
    </TitledSection>
  );
}
