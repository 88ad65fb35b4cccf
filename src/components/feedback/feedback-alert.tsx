/*
 * Lays out a message as an optional picture, an icon, a title, a description and then the caller's
 * children. `type` goes to `lookOf`, which gives the icon and its colour, while the other props
 * adjust alignment, sizes, margins and background. For a claim that can wait, a close button comes
 * before all this, and it needs a stack navigator with a `Claim` route.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, type TextStyle } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, type Spacing, Text, useNivra } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { lookOf } from './look';

interface FeedbackAlertProps {
  /** "success", "attention" or "informative". */
  type?: string;
  title?: string;
  description?: string;
  children?: ReactNode;
  align?: TextStyle['textAlign'];
  size?: 'regular' | 'small';
  /**
   * Clears both the fill behind the content and the circle behind the icon.
   */
  transparentBg?: boolean;
  /** Adds a button to skip a claim that can wait. */
  isNonBlockingClaim?: boolean;
  /**
   * Removes the space above the title inside the scrolled part. The gap right under the icon
   * stays, as `iconMarginBottom` sets that one.
   */
  noMarginTop?: boolean;
  iconMarginBottom?: Spacing;
  /** Shown above the icon. */
  picture?: ReactNode;
}

/**
 * A component of its own, so that `useNavigation` runs only when the button is drawn. That hook
 * throws outside a navigator, and an alert without the button can be shown there.
 */
function ClaimClose() {
  const navigation = useNavigation();
  const { t } = useTranslation('attendance');

  function skipClaim() {
    trackEvent('clicked_on_claim_feedback_close_button');
    // `replace` takes this screen off the stack, so going back from the claim doesn't return to
    // the error. `skipFeedback` travels as a route parameter.
    navigation.dispatch(StackActions.replace('Claim', { skipFeedback: true }));
  }

  return (
    <Box bg="white" alignItems="flex-end" ph="small" pt="large">
      <Button.Icon
        icon={icons.Close}
        secondary
        accessibilityRole="imagebutton"
        accessibilityLabel={t('accessibility.checkin_error.close_button')}
        mt="xxlarge"
        onPress={skipClaim}
      />
    </Box>
  );
}

function Alert({
  type,
  title,
  description,
  children,
  align = 'left',
  size = 'regular',
  transparentBg = false,
  isNonBlockingClaim = false,
  noMarginTop = false,
  iconMarginBottom = 'large',
  picture,
}: FeedbackAlertProps) {
  const { colors, radii, spacing } = useNivra();
  const { icon, strong } = lookOf(type);
  const isCentred = align === 'center';
  const isSmall = size === 'small';

  // With a picture, the icon's negative top margin of half its height lets it straddle the
  // picture's lower edge; without one it is 0. Content that isn't centred is pushed to the bottom,
  // and an empty description leaves no gap, since its text isn't drawn at all.
  return (
    <>
      {isNonBlockingClaim && <ClaimClose />}
      <Box
        flex={1}
        bg={transparentBg ? 'transparent' : 'white'}
        alignItems={isCentred ? 'center' : undefined}
        justifyContent={isCentred ? 'center' : 'flex-end'}
      >
        {picture}
        <InaccessibleContainer
          testID="FeedbackAlert_Icon"
          style={[
            styles.icon,
            {
              width: spacing.huge,
              height: spacing.huge,
              borderRadius: radii.circle,
              backgroundColor: transparentBg ? undefined : colors.white,
              marginLeft: isCentred ? 0 : spacing.small,
              marginTop: picture ? -spacing.huge / 2 : 0,
            },
          ]}
        >
          <Icon as={icon} fill={strong} size="huge" testID={`FeedbackAlert_Icon_${type}`} />
        </InaccessibleContainer>
        <Box height={iconMarginBottom} />
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.texts}
          contentContainerStyle={{
            marginTop: noMarginTop ? 0 : spacing.small,
            marginHorizontal: spacing.medium,
          }}
        >
          <Text.H4
            bold
            accessible
            accessibilityRole="header"
            textAlign={align}
            {...(isSmall && { fontSize: 'medium', lineHeight: 'medium' })}
          >
            {title}
          </Text.H4>
          {description ? (
            <Text.Body1
              accessible
              accessibilityRole="header"
              color="text.secondary"
              textAlign={align}
              mt={isSmall ? 'xxsmall' : 'small'}
              {...(isSmall && { fontSize: 'small', lineHeight: 'small' })}
            >
              {description}
            </Text.Body1>
          ) : null}
        </ScrollView>
        {children}
      </Box>
    </>
  );
}

/** Says what happened, under an icon of its kind; what to do next comes as children. */
export const FeedbackAlert = withNivraRebrandV3Theme(Alert);

/**
 * The texts take no more height than they need, and shrink and scroll when there is too little, so
 * that long ones don't push the children out of view.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center', justifyContent: 'center' },
  texts: { flexGrow: 0, flexShrink: 1 },
});
