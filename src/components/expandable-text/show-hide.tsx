import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS } from '@/components/style-constants';
import { type ServerText, TranslationText } from '@/components/texts';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Text, type TextProps, useNivra } from '@/design-system/kit';
import { Pressable } from '@/platform/press-guard';
import { toNamespace } from '@/shell/i18n';
import { LegacyI18n } from '@/shell/legacy-texts';

interface ShowHideProps {
  children?: ReactNode;
  maxHeight: number;
  /** The height of the whole content, once the caller has measured it. */
  currentlyHeight?: number | null;
  /** Keys of the flat texts, or texts of the server. */
  seeMoreMessageKey: string | ServerText;
  seeLessMessageKey: string | ServerText;
  /** `wasCollapsed` tells whether the press has opened the text. */
  onShowMore?: (wasCollapsed: boolean) => void;
  hideGradient?: boolean;
  accessible?: boolean;
  testID?: string;
}

/** Without the gradient the text is cut one line earlier, so that the button has room below it. */
const LAST_LINE = 26;

/** Drawn inside, because the box around it cuts off what reaches beyond it. */
const FOCUS_INSIDE = { outlineOffset: -3 };

const Underlined = (props: TextProps) => <Text.Body2 bold style={styles.label} {...props} />;

const toServerText = (label: string | ServerText): ServerText =>
  typeof label === 'string' ? { __typename: 'Label', value: LegacyI18n.t(label) } : label;

function importanceOf(accessible: boolean | undefined) {
  if (accessible === undefined) return 'auto';
  return accessible ? 'yes' : 'no-hide-descendants';
}

function ShowHideText({
  children,
  maxHeight,
  currentlyHeight,
  seeMoreMessageKey,
  seeLessMessageKey,
  onShowMore,
  hideGradient = false,
  accessible,
  testID,
}: ShowHideProps) {
  const { spacing } = useNivra();
  const [isCut, setIsCut] = useState<boolean>();
  const [isCollapsed, setIsCollapsed] = useState(true);

  // Takes the first measurement only, since the expanded content is measured as well.
  if (isCut === undefined && currentlyHeight) setIsCut(Math.ceil(currentlyHeight) >= maxHeight);

  const toggle = () => {
    setIsCollapsed(!isCollapsed);
    onShowMore?.(isCollapsed);
  };

  const limit = hideGradient ? maxHeight - LAST_LINE : maxHeight;
  const frame = {
    undefined: { maxHeight: limit },
    true: isCollapsed && { height: limit },
    false: undefined,
  }[`${isCut}`];
  const more = toServerText(seeMoreMessageKey);
  const namespace = toNamespace(more.namespace);

  return (
    <Box overflow="hidden" mb={hideGradient ? 'xxsmall' : 0} style={frame}>
      {children}
      {isCut && (
        <Box
          justifyContent="center"
          height={hideGradient ? 24 : 66}
          style={isCollapsed ? styles.foot : undefined}
        >
          {!hideGradient && (
            <LinearGradient
              colors={[COLORS.white_rgb_opacity_0, COLORS.overlay, 'white']}
              style={[styles.foot, { height: spacing.xxxlarge }]}
            />
          )}
          <Box bg="white" height={28} style={styles.foot} />
          <Pressable
            accessible={accessible}
            accessibilityElementsHidden={accessible === false}
            importantForAccessibility={importanceOf(accessible)}
            role="button"
            aria-expanded={!isCollapsed}
            onPress={toggle}
            style={[styles.foot, styles.strip, FOCUS_INSIDE]}
          >
            <TranslationText
              as={Underlined}
              accessible={false}
              label={isCollapsed ? more : toServerText(seeLessMessageKey)}
              namespace={namespace}
              testID={testID}
            />
          </Pressable>
        </Box>
      )}
    </Box>
  );
}

/** Shows the beginning of a long text, and the rest of it on demand. */
export const ShowHide = withNivraRebrandV3Theme(ShowHideText);

const styles = StyleSheet.create({
  label: { textDecorationLine: 'underline' },
  foot: { position: 'absolute', bottom: 0, left: 0, right: 0 },
  strip: { minHeight: 44, paddingBottom: 4, justifyContent: 'flex-end' },
});
