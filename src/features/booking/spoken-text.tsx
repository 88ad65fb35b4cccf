import type { ComponentProps } from 'react';
import { type ServerText, TranslationAccessibleText } from '@/components/texts';
import { Button, type ButtonProps } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { ownWordsOf, wordsOf } from './server-records';

export interface ServerLabel {
  value: ServerText;
  accessibilityLabel?: ServerText | null;
  accessibilityHint?: ServerText | null;
}

type Labelled = { text: ServerLabel | null | undefined };

/** A text of the server, with its label for screen readers. */
export function SpokenText({
  text,
  ...others
}: Labelled & ComponentProps<typeof TranslationAccessibleText>) {
  if (!text) return null;
  return (
    <TranslationAccessibleText
      namespace="booking"
      label={text.value}
      accessibilityLabel={text.accessibilityLabel}
      accessibilityHint={text.accessibilityHint}
      {...others}
    />
  );
}

/**
 * A button with a text of the server; with `quiet` it has no background. `ownText` is the key of the
 * words that it gets when the server sends none.
 */
export function ServerButton({
  text,
  quiet,
  ownText,
  ...others
}: Labelled & ButtonProps & { quiet?: boolean; ownText?: string }) {
  const { t } = useTranslation('booking');
  const Kind = quiet ? Button.Text : Button;
  return (
    <Kind
      full
      secondary={quiet}
      accessibilityLabel={wordsOf(t, text?.accessibilityLabel)}
      accessibilityHint={wordsOf(t, text?.accessibilityHint)}
      {...others}
    >
      {ownWordsOf(t, text?.value) ?? (ownText && t(ownText))}
    </Kind>
  );
}
