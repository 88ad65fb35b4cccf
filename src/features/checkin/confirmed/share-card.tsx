/*
 * Draws the picture that members share after a check-in, with the wordmark, the time of
 * validation, a message and the partner's logo and name. The whole card sits left of the visible
 * screen, inside a container hidden from assistive technology. The parent's ref reaches
 * `PictureArea`, whose handle turns the card into Base64. Partner data comes from the check-in
 * context, and only the time is passed in.
 */
import type { Ref } from 'react';
import { useWindowDimensions } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { DashedDivisor } from '@/components/ticket';
import { icons } from '@/design-system/assets';
import { Avatar, Box, Icon, Text } from '@/design-system/kit';
import { PictureArea, type PictureAreaHandle } from '@/platform/view-picture';
import { useTranslation } from '@/shell/i18n';
import { useStepsParams, useTicketNames } from '../state/context';
import { Wordmark } from './wordmark';

/** The card's largest width, because a browser's window can be much wider than a phone. */
const WIDEST = 430;

interface ShareCardProps {
  /**
   * Handed to `PictureArea` and not to the outer container, so the picture holds the card without
   * its offset.
   */
  ref: Ref<PictureAreaHandle>;
  /**
   * With null the time's badge still shows, with the clock icon alone.
   */
  validatedAt: string | null;
}

/** The card for an Instagram story. It is drawn off the screen, and a picture is taken of it. */
export function ShareCard({ ref, validatedAt }: ShareCardProps) {
  const { t } = useTranslation('walkin');
  const { partner } = useStepsParams();
  const { partnerName } = useTicketNames();
  // Sets both the offset and the card's width. In a window 390 wide the card starts at -430 and
  // ends at -40; at 1200 it is 430 wide, starts at -1240 and ends at -810. Its right edge thus
  // stays at least 40 outside the screen.
  const { width } = useWindowDimensions();

  // The large circle starts at -70 and -50 with a size of 170, so the box's hidden overflow leaves
  // a corner piece 120 wide and 100 high.
  return (
    <InaccessibleContainer
      style={{ position: 'absolute', bottom: 0, left: -width - 40, pointerEvents: 'none' }}
    >
      <PictureArea ref={ref} style={{ width: Math.min(width, WIDEST) }}>
        <Box bg="primary" bRadius="rounded" overflow="hidden" ph="large" pt="large">
          <Box
            position="absolute"
            top={-70}
            left={-50}
            width={170}
            height={170}
            bRadius="circle"
            bg="relaxNew"
          />
          <Box
            position="absolute"
            top={44}
            left={92}
            width={28}
            height={28}
            bRadius="circle"
            bg="neon"
          />
          <Box alignSelf="flex-end" mb="huge">
            <Wordmark />
          </Box>
          <Box
            flexDirection="row"
            alignItems="center"
            alignSelf="flex-start"
            gap="xxxsmall"
            bg="white"
            bRadius="circle"
            ph="xsmall"
            pv="xxxsmall"
          >
            <Icon as={icons.Time} size="small" fill="primary" />
            <Text.Body2 bold color="primary" numberOfLines={1}>
              {validatedAt}
            </Text.Body2>
          </Box>
          <Text.Display2 color="white" mt="small">
            {t('checkin_validation.confirmed.header')}
          </Text.Display2>
          <Text.Body1 color="elements.lineAndBorders" mt="xxsmall" mb="xlarge">
            {t('checkin_validation.confirmed.share.message')}
          </Text.Body1>
          <DashedDivisor strokeColor="white" />
        </Box>
        <Box
          flexDirection="row"
          alignItems="center"
          gap="small"
          bg="primary"
          bRadius="rounded"
          p="large"
        >
          <Avatar src={partner?.logo} size="xlarge" b="medium" bc="white" elevation="small" />
          <Text.H5 color="white" numberOfLines={2} flex={1}>
            {partnerName}
          </Text.H5>
        </Box>
      </PictureArea>
    </InaccessibleContainer>
  );
}
