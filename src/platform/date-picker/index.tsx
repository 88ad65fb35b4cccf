import SystemPicker from '@react-native-community/datetimepicker';
import { useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';
import { Modal } from '../modal';
import { confirm } from './confirm';
import type { DatePickerComponent, DatePickerProps } from './types';

export type * from './types';

const accent = '#5b34d6';

/** A dialog around the iPhone's calendar view. Android's is in `index.android.tsx`. */
function Dialog(props: DatePickerProps) {
  const { date, minimumDate, maximumDate, title, confirmText, cancelText, onCancel } = props;
  const [day, setDay] = useState(date);
  return (
    <Modal transparent animationType="fade" aria-label={title} onRequestClose={onCancel}>
      <View style={styles.backdrop}>
        <View style={styles.card} accessibilityViewIsModal onAccessibilityEscape={onCancel}>
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <SystemPicker
            mode="date"
            display="inline"
            themeVariant="light"
            accentColor={accent}
            value={day}
            minimumDate={minimumDate}
            maximumDate={maximumDate}
            onValueChange={(_event, chosen) => setDay(chosen)}
          />
          <View style={styles.answers}>
            <Button title={cancelText} color={accent} onPress={() => onCancel()} />
            <Button title={confirmText} color={accent} onPress={() => confirm(props, day)} />
          </View>
        </View>
      </View>
    </Modal>
  );
}

export const DatePicker: DatePickerComponent = (props) =>
  props.open ? <Dialog {...props} /> : null;

const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(28, 25, 23, 0.48)',
  },
  card: { padding: 12, borderRadius: 20, backgroundColor: '#ffffff' },
  title: { margin: 8, fontSize: 20, fontWeight: '600' },
  answers: { minHeight: 44, flexDirection: 'row', justifyContent: 'flex-end', gap: 16 },
});
