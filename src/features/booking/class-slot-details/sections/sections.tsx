/*
 * Turns the server's list of sections into the body of the class page, in the order of the list.
 * The type name of each item picks the component that draws it, and a local function hands that
 * component just the shared values it needs, such as the facts of the slot or the tracking data.
 * Nothing is kept here between renders, and a list that is null or undefined gives no sections.
 */
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { Box } from '@/design-system/kit';
import type { SlotDetails, SlotFacts, Tracked } from '../model';
import { ClassSlotDetailsActionSectionComponent } from './action-section';
import { ClassSlotDetailsBannerSectionComponent } from './banner-section';
import { ClassSlotDetailsCollapsableSectionComponent } from './collapsable-section';
import { ClassSlotDetailsHighlightSectionComponent } from './highlight-section';
import { ClassSlotDetailsMapSectionComponent } from './map/map-section';
import { ClassSlotDetailsProductRestrictionsSectionComponent } from './product-restrictions-section';

/**
 * The inner `NonNullable` removes null from `sections` and the outer one from `items`, so that the
 * index can take the type of one element.
 */
type Section = NonNullable<NonNullable<SlotDetails['sections']>['items']>[number];

interface SectionsProps extends Tracked {
  sections?: readonly Section[] | null;
  facts: SlotFacts;
  onMapsBottomSheetDismiss: (isOpen: boolean) => void;
}

export function ClassSlotDetailsSections({
  sections,
  facts,
  defaultTrackData,
  onMapsBottomSheetDismiss,
}: SectionsProps) {
  function draw(section: Section, position: number) {
    // With the type name as key, a section keeps its state when it moves to another place in the
    // list. React needs keys that differ among siblings, so this suits types that occur once; the
    // collapsable section builds its own key from its position.
    const key = section.__typename;
    // The switch reads the property itself and not `key`, because that narrows `section` to the
    // type that each component expects.
    switch (section.__typename) {
      case 'ClassSlotDetailsCollapsableSection':
        return (
          <ClassSlotDetailsCollapsableSectionComponent
            // The title is part of the key, so that a new text is measured again.
            key={`${position} ${JSON.stringify(section.title)}`}
            id={`classSlotDetails.collapsableSection.${position}`}
            section={section}
            defaultTrackData={defaultTrackData}
          />
        );
      case 'ClassSlotDetailsHighlightSection':
        return (
          <ClassSlotDetailsHighlightSectionComponent
            key={key}
            section={section}
            facts={facts}
            defaultTrackData={defaultTrackData}
          />
        );
      case 'ClassSlotDetailsMapSection':
        return (
          <ClassSlotDetailsMapSectionComponent
            key={key}
            section={section}
            defaultTrackData={defaultTrackData}
            onMapsBottomSheetDismiss={onMapsBottomSheetDismiss}
          />
        );
      case 'ClassSlotDetailsActionSection':
        return <ClassSlotDetailsActionSectionComponent key={key} section={section} facts={facts} />;
      case 'ClassSlotDetailsBannerSection':
        return (
          <ClassSlotDetailsBannerSectionComponent
            key={key}
            banners={section.banners}
            facts={facts}
          />
        );
      case 'ClassSlotDetailsProductRestrictionsSection':
        return (
          <ClassSlotDetailsProductRestrictionsSectionComponent
            key={key}
            id={position}
            section={section}
          />
        );
      // A type without a case above draws nothing, and the sections around it still appear.
      default:
        return null;
    }
  }

  return (
    <Box>
      <WhatCanBeDrawn data={sections}>{sections?.map(draw)}</WhatCanBeDrawn>
    </Box>
  );
}
