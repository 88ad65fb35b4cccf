/*
 * Lays a tag, a title and a button over a picture that fills a rounded card. The card and the
 * button call the same onPress, so a touch anywhere on the card does what the button does.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { DIMENS } from '@/components/style-constants';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text } from '@/design-system/kit';
import { CardPress } from './card-press';

interface Props {
  /**
   * The card inside adds a suffix: 'promo' gives 'promo-pressable'.
   */
  testID: string;
  /**
   * Hidden from screen readers, so anything it tells must also be in the texts.
   */
  background: ReactNode;
  /** For a dark picture. */
  inverted?: boolean;
  /**
   * A share of the card's width, such as '60%', which leaves the other 40% of the picture free of
   * text.
   */
  textWidth: `${number}%`;
  tag: string;
  title: string;
  action: string;
  onPress: () => void;
}

/** A banner for a section that is still empty. */
export function PromoBanner(props: Props) {
  const { testID, background, inverted, textWidth, tag, title, action, onPress } = props;
  const color = inverted ? 'white' : 'staminaNew';
  return (
    <Box ph="medium" testID={testID}>
      <CardPress
        testID={`${testID}-pressable`}
        activeOpacity={DIMENS.activeOpacity}
        onPress={onPress}
        style={styles.card}
      >
        <View style={StyleSheet.absoluteFill} aria-hidden>
          {background}
        </View>
        <Box width={textWidth} ph="medium" pv="xxlarge" gap="xsmall" alignItems="flex-start">
          <Box flexDirection="row" alignItems="center" gap="xxxsmall">
            <Icon as={icons.ShineFilled} size="xsmall" fill={color} />
            <Text.Overline bold color={color} numberOfLines={1}>
              {tag}
            </Text.Overline>
          </Box>
          <Text.Display4 color={color} numberOfLines={3}>
            {title}
          </Text.Display4>
          <Button small secondary inverted={inverted} numberOfLines={1} onPress={onPress}>
            {action}
          </Button>
        </Box>
      </CardPress>
    </Box>
  );
}

/**
 * Without the hidden overflow the picture would stick out of the rounded corners.
 */
const styles = StyleSheet.create({ card: { borderRadius: 20, overflow: 'hidden' } });
