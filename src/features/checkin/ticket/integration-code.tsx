/*
 * Draws an integration code as a barcode, a QR code or a large number, with the code written out
 * as text where that is useful. The kind of code selects the drawing, while the length of the text
 * decides its size and whether it is shown at all.
 */
import { StyleSheet } from 'react-native';
import { Box, Text, useNivra } from '@/design-system/kit';
import { BarcodeDrawing, QrDrawing } from '@/platform/codes';
import { useTranslation } from '@/shell/i18n';
import { useConfig } from '@/store/use-config';
import { useTicketNames } from '../state/context';
import { type CodeProps, INTEGRATION_CODE_TYPE, shownCodeOf } from './code-kinds';

/**
 * A barcode or QR code with 24 characters is still written out; one with 25 is not, if the config
 * flag is on. This affects the written text alone: the picture and the spoken code remain.
 */
const LONGEST_WRITTEN = 24;
/** The longest code that is written large: longer ones would not fit a small phone. */
const LONGEST_LARGE = 8;

/** `spokenKey` is the text for screen readers, which spells the code. */
export function IntegrationCodeV2({ spokenKey, ...props }: CodeProps & { spokenKey: string }) {
  const { t } = useTranslation('attendance');
  const { spacing } = useNivra();
  const { partnerName } = useTicketNames();
  const hidesLongCodes = useConfig('enableHidingLongerIntegrationCode');
  const { type } = props.integrationCode;
  const drawn = props.integrationCode.code ?? '';
  const shown = shownCodeOf(props);
  const isNumber = type === INTEGRATION_CODE_TYPE.NUMERIC;
  const isHidden = hidesLongCodes && !isNumber && shown.length > LONGEST_WRITTEN;
  // A number of 8 digits is written large and one of 9 in body text. Numbers are never hidden,
  // since they have no picture to scan instead.
  const Written = isNumber && shown.length <= LONGEST_LARGE ? Text.DisplayNumber : Text.Body1;

  // The spaces make a screen reader say each character: `A12` becomes `A 1 2` and is not read as a
  // word or an amount.
  return (
    <Box
      testID="integration-code"
      accessible
      accessibilityRole="image"
      accessibilityLabel={t(spokenKey, { company: partnerName, code: [...shown].join(' ') })}
      alignItems="center"
      gap="xxsmall"
      pv="small"
      bg={isNumber ? 'clearNew' : 'white'}
      bRadius="small"
    >
      {type === INTEGRATION_CODE_TYPE.BARCODE && (
        <BarcodeDrawing value={drawn} height={spacing.xxxlarge} moduleWidth={1.25} />
      )}
      {type === INTEGRATION_CODE_TYPE.QRCODE && (
        <QrDrawing value={drawn} size={124} quietZone={4} />
      )}
      {!isHidden && (
        <Written textAlign="center" style={[styles.written, isNumber && styles.number]}>
          {shown}
        </Written>
      )}
    </Box>
  );
}

/**
 * `number` comes later in the style array, so its spacing of 4 replaces the 1. Digits of equal
 * width keep the text from shifting when the code changes.
 */
const styles = StyleSheet.create({
  written: { fontVariant: ['tabular-nums'], letterSpacing: 1 },
  number: { letterSpacing: 4 },
});
