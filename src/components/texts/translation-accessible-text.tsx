import type { ComponentProps, ElementType } from 'react';
import { View, type ViewProps } from 'react-native';
import { toNamespace, useTranslation } from '@/shell/i18n';
import {
  getTranslationsNamespace,
  handleAccessibility,
  isTranslation,
  type ServerText,
} from './server-text';
import { TranslationText } from './translation-text';

type TextProps = ComponentProps<typeof TranslationText>;

type AccessibleTextProps = Omit<TextProps, 'accessibilityLabel' | 'accessibilityHint'> &
  Pick<ViewProps, 'accessible' | 'accessibilityRole' | 'accessibilityState'> & {
    as?: ElementType;
    label?: ServerText | null;
    accessibilityLabel?: ServerText | null;
    accessibilityHint?: ServerText | null;
    /** Whatever else the component takes that draws the text. */
    [given: string]: unknown;
  };

/** A text of the server, with the server's own label for screen readers. */
export function TranslationAccessibleText({
  accessible = true,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
  accessibilityState,
  label,
  namespace,
  ...others
}: AccessibleTextProps) {
  const spoken = [accessibilityLabel, accessibilityHint, label];
  const named = getTranslationsNamespace(spoken);
  const namespaces = namespace ? [...named, namespace] : named;
  const needsAll =
    !namespace && spoken.some((text) => isTranslation(text) && !toNamespace(text.namespace));
  const { t } = useTranslation(needsAll ? undefined : namespaces, { nsMode: 'fallback' });
  const say = (text: ServerText | null | undefined) =>
    handleAccessibility({ accessibilityTranslation: text, t });

  const spokenAs = {
    accessibilityLabel: say(accessibilityLabel) ?? say(label),
    accessibilityHint: say(accessibilityHint),
    accessibilityRole,
    accessibilityState,
  };

  // The component of `as` draws a button itself. Around it stands a plain view, since another
  // accessible element would take the focus but not the press.
  if (accessible && accessibilityRole === 'button' && others.as) {
    return (
      <View>
        <TranslationText {...others} {...spokenAs} label={label} namespace={namespace} />
      </View>
    );
  }
  return (
    <View
      accessible={accessible}
      importantForAccessibility={accessible ? 'yes' : 'no'}
      {...spokenAs}
    >
      <TranslationText
        {...others}
        accessible={false}
        importantForAccessibility="no"
        label={label}
        namespace={namespace}
      />
    </View>
  );
}
