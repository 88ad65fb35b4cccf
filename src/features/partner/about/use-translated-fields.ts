/*
 * Chooses which description and important information the about page shows. With the config switch
 * on, they come from the partner's record, in translation or in the original; with it off, from
 * the loaded page. One state covers both fields, so they switch together.
 */
import { useState } from 'react';
import type { Translation } from '@/components/texts';
import { useConfig } from '@/store';
import type { PartnerTranslatedFieldFragmentFragment as Field } from '../page/documents.generated';
import type { AboutPartnerQuery } from './documents.generated';

export type AboutPage = Extract<
  AboutPartnerQuery['aboutPartner'],
  { __typename: 'AboutPartnerPage' }
>;

/** What the partner page has loaded already. */
export interface DescribedPartner {
  name?: string;
  description?: Field | null;
  importantInformation?: Field | null;
}

/**
 * Gives one of the app's own keys the shape of a server text, so the same components can render
 * both.
 */
export const ownText = (key: string): Translation => ({ __typename: 'Translation', key });

/**
 * The partner's texts. With translations switched on they are read from the partner's record, and
 * show translated.
 */
export function useTranslatedFields(page: AboutPage | undefined, partner: DescribedPartner = {}) {
  const isEnabled = useConfig('enableTranslatedPartnerAbout');
  const { description, importantInformation } = partner;
  // A source language on either field is enough to use the translations of both.
  const isSourceKnown = Boolean(
    description?.original?.languageCode || importantInformation?.original?.languageCode,
  );
  // Only the first translation is considered, whatever its language.
  const translationOf = (field: Field | null | undefined) =>
    isEnabled && isSourceKnown ? field?.translations?.[0] : undefined;
  const ofDescription = translationOf(description);
  const ofInformation = translationOf(importantInformation);

  // The initial value is read at the first render only; later changes to the partner don't alter
  // the choice.
  const [displayTranslated, setDisplayTranslated] = useState(
    Boolean(ofDescription ?? ofInformation),
  );
  // Falls back field by field: if only the description has a translation, the important
  // information shows its original beside it.
  const shown = (field: Field | null | undefined) =>
    ((displayTranslated && translationOf(field)) || field?.original)?.value;
  // False or empty here makes the result below use the page's own information, if it has any.
  const content = isEnabled && shown(importantInformation);

  return {
    description: isEnabled ? shown(description) : page?.description,
    importantInformation: content
      ? { label: ownText('about_page.important_information'), content }
      : page?.importantInformation,
    hasTranslatedDescription: Boolean(ofDescription),
    hasTranslatedImportantInformation: Boolean(ofInformation),
    translationLanguageCode: ofDescription?.languageCode ?? ofInformation?.languageCode,
    displayTranslated,
    toggleIsOriginal: () => setDisplayTranslated(!displayTranslated),
  };
}
