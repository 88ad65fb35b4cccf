import { StyleSheet, View } from 'react-native';
import { IconButton, Text } from '@/components/legacy';
import { COLORS, MARGINS } from '@/components/style-constants';
import { olderTokens } from '@/design-system/older/theme';
import { os } from '@/platform/os';
import { useTranslation } from '@/shell/i18n';

const drawing = (path: string) =>
  `<svg viewBox="0 0 24 24" xmlns="http://www.w3.org/2000/svg"><path d="${path}"/></svg>`;

const cross = drawing(
  'M18.7 6.7 17.3 5.3 12 10.6 6.7 5.3 5.3 6.7 10.6 12 5.3 17.3 6.7 18.7 12 13.4 17.3 18.7 18.7 17.3 13.4 12Z',
);
const chevron = drawing('M15.7 5.7 14.3 4.3 6.6 12 14.3 19.7 15.7 18.3 9.4 12Z');

interface Props {
  title?: string;
  onBack?: () => void;
  onClose: () => void;
}

const fillColor = olderTokens.colors.madrid[3];

export function ModalHeader({ title, onBack, onClose }: Props) {
  const { t } = useTranslation('code_cross');
  return (
    <View style={styles.row}>
      {onBack && (
        <IconButton
          testID="WebviewButtonGoBack"
          accessibilityLabel={t('accessibility.back_to_previous_screen_label.key')}
          asset={chevron}
          fillColor={fillColor}
          hitSlop={{ left: MARGINS.xx_large, right: os === 'android' ? MARGINS.xx_large : 0 }}
          style={styles.button}
          onPress={onBack}
        />
      )}
      <View style={styles.title}>
        {title && (
          <Text fontWeight="bold" numberOfLines={1} accessibilityRole="header" style={styles.text}>
            {title}
          </Text>
        )}
      </View>
      <IconButton
        testID="WebviewButtonClose"
        accessibilityLabel={t('accessibility.button_primary_label.close_window')}
        asset={cross}
        fillColor={fillColor}
        style={styles.button}
        onPress={onClose}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 52,
    paddingHorizontal: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: COLORS.alto,
  },
  button: { width: 44, height: 44, alignItems: 'center' },
  title: { flex: 1, paddingHorizontal: 8 },
  text: { color: COLORS.dove_gray, textAlign: 'left' },
});
