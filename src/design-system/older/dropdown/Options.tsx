/*
 * Lists options as pressable rows and marks the chosen one by background, weight and colour. The
 * choice belongs to the caller: a press hands the whole option to `onSelect`, and the mark moves
 * once a new `selectedOption` comes in.
 */
import type { ReactElement } from 'react';
import { Pressable } from '@/platform/press-guard';
import { List } from '../../kit/controls/List';
import { Text } from '../../kit/core';
import { useOlderTheme } from '../theme';

export type Option = { label: string; value: string | number; selected?: boolean };

type OptionsProps = {
  options: readonly Option[];
  selectedOption?: Option;
  onSelect?: (option: Option) => void;
};

/**
 * One shared function stands in for a missing `onSelect`, so rows can call it without a check.
 */
const noop = () => {};

export function Options({ options, selectedOption, onSelect = noop }: OptionsProps): ReactElement {
  const { baseFont, components } = useOlderTheme();
  const { backdrop, hover, option: look, selected } = components.dropdown;
  const { padding } = backdrop.content.option;

  // The options are read-only, so the list gets a copy. Keys are positions, which keeps them
  // distinct even if two options share a value. The selection is not part of the data, so it is
  // passed as `extraData` to let rows follow a change of it.
  return (
    <List
      data={[...options]}
      keyExtractor={(_option, index) => String(index)}
      extraData={selectedOption}
      style={{ width: '100%', height: 216 }}
      renderItem={({ item }) => {
        // Options are compared by value, not by identity, so an equal option from a new array
        // still matches. The comparison is strict: 1 and '1' differ. Without a selection no row is
        // chosen, and options with the same value are marked together.
        const isChosen = item.value === selectedOption?.value;
        return (
          <Pressable aria-selected={isChosen} onPress={() => onSelect(item)}>
            <List.Item
              divided={false}
              style={{
                paddingTop: padding.top,
                paddingRight: padding.right,
                paddingBottom: padding.bottom,
                paddingLeft: padding.left,
                borderBottomWidth: look.border.width,
                borderColor: look.border.color,
                backgroundColor: isChosen ? hover.option.backgroundColor : 'transparent',
              }}
            >
              <Text
                style={{
                  fontFamily: baseFont.family,
                  fontSize: look.font.size,
                  lineHeight: look.font.lineHeight,
                  ...(isChosen
                    ? { fontWeight: selected.option.font.weight, color: selected.option.font.color }
                    : { fontWeight: look.font.weight, color: look.font.color }),
                }}
              >
                {item.label}
              </Text>
            </List.Item>
          </Pressable>
        );
      }}
    />
  );
}
