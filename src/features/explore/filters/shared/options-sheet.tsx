/*
 * Shows a filter's options in a bottom sheet as rows of which one can be chosen. It keeps no
 * state: a press passes the option to the caller, who stores it and closes the sheet.
 */
import { ScrollView, View } from 'react-native';
import { ModalBottomSheet } from '@/components/sheets';
import { useTranslation } from '@/shell/i18n';
import type { FilterOption } from '../../state/filter-model/types';
import { ChoiceRow, type RowAccessibility, SheetBody } from './sheet-parts';

interface ListModalProps {
  isVisible: boolean;
  /** The title's key. */
  headerTitle?: string | null;
  options: readonly FilterOption[];
  /**
   * Matched by key, so it needn't be the same object as the one in `options`. Without it no row is
   * marked.
   */
  selectedOption?: FilterOption;
  onItemPress: (option: FilterOption) => void;
  onClose: () => void;
  /** Texts for screen readers, which only the older filters have. */
  spoken?: { handle: string; row: (title: string, index: number) => RowAccessibility };
}

export function ListModal(props: ListModalProps) {
  // Without `spoken`, the list roles stay undefined and the rows use their titles as labels.
  const { isVisible, headerTitle, options, selectedOption, onItemPress, onClose, spoken } = props;
  const { t } = useTranslation('explore_ux');
  return (
    <ModalBottomSheet
      isVisible={isVisible}
      headerTitle={t(headerTitle ?? '')}
      accessibilityLabel={spoken?.handle}
      onClose={onClose}
    >
      <SheetBody>
        <ScrollView accessibilityRole={spoken && 'list'}>
          {options.map((option, index) => {
            // Translated once for both the visible row and its label. The texts from `spoken` are
            // spread after that label and replace it, but come before `onPress`, which they can't
            // override.
            const title = t(option.title ?? '');
            return (
              <View key={option.key} role={spoken && 'listitem'}>
                <ChoiceRow
                  title={title}
                  isSelected={option.key === selectedOption?.key}
                  divided={index < options.length - 1}
                  accessibilityRole="radio"
                  accessibilityLabel={title}
                  {...spoken?.row(title, index)}
                  onPress={() => onItemPress(option)}
                />
              </View>
            );
          })}
        </ScrollView>
      </SheetBody>
    </ModalBottomSheet>
  );
}
