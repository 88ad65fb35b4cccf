/*
 * Shows the controls for choosing: chips, checkboxes, switches, radios, dropdowns, a slider and a
 * list. Most examples are frozen in one state by their props and ignore presses. The live ones
 * keep their value in `useState` of the surrounding component and get it back as props, so a
 * choice shows only after a render.
 */
import { useState } from 'react';
import { icons } from '@/design-system/assets';
import {
  Box,
  Checkbox,
  Chips,
  Dropdown,
  List,
  RadioGroup,
  Slider,
  Text,
} from '@/design-system/kit';
import { noop, Row } from './shared';

/**
 * An entry without `children` needs an `accessibilityLabel`, which then serves as its key as well;
 * the two filter entries therefore have different labels.
 */
const chips = [
  { children: 'Yoga' },
  { children: 'Pilates', selected: true },
  { children: 'Plans', selected: true, counter: 3 },
  { children: 'Gyms', selected: true, counter: 1500, icons: [icons.ChevronDown] },
  { children: 'Near me', icons: [icons.ChevronDown, icons.MapPin] },
  { children: 'Full', disabled: true },
  { children: 'Taken', disabled: true, selected: true },
  { icons: [icons.Settings], accessibilityLabel: 'Filters' },
  { icons: [icons.Settings], accessibilityLabel: 'All filters', selected: true },
  { children: 'A very long name of an activity that cannot fit' },
];

export function FilterChips() {
  return (
    <Box flexDirection="row" flexWrap="wrap" rowGap={12}>
      {chips.map((chip) => (
        <Chips key={chip.children ?? chip.accessibilityLabel} onToggle={noop} {...chip} />
      ))}
    </Box>
  );
}

const boxes = [{}, { checked: true }, { disabled: true }, { checked: true, disabled: true }];

/**
 * Only the switch named News can be turned; the others keep the props from `boxes`.
 */
function Toggles() {
  const [on, setOn] = useState(true);
  // Builds the label from the keys that are present, not from their values: `{ checked: true,
  // disabled: true }` becomes "Reminders checked disabled". This keeps keys and labels unique
  // within a row.
  const name = (box: object) => `Reminders ${Object.keys(box).join(' ')}`;
  return (
    <>
      <Row gap="large">
        {boxes.map((box) => (
          <Checkbox key={name(box)} accessibilityLabel={name(box)} onPress={noop} {...box} />
        ))}
      </Row>
      <Row gap="large">
        <Checkbox.Switch accessibilityLabel="News" checked={on} onChange={() => setOn(!on)} />
        {boxes.map((box) => (
          <Checkbox.Switch key={name(box)} accessibilityLabel={name(box)} {...box} />
        ))}
      </Row>
    </>
  );
}

const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];

/**
 * One `day` is shared by the radios and the open dropdowns, so a choice in one shows in the
 * others. The radios offer the first three days only; after choosing Friday in a dropdown, none of
 * them is selected.
 */
export function Choices() {
  const [day, setDay] = useState('Tuesday');
  const [hours, setHours] = useState([6, 18]);
  // Rebuilt on each render so that `selected` follows `day`. Label and value are the same string,
  // which is why the dropdowns can store the label.
  const options = days.map((label) => ({ label, value: label, selected: label === day }));
  return (
    <>
      <Toggles />
      <RadioGroup
        accessibilityLabel="Days"
        options={options.slice(0, 3)}
        value={day}
        onChange={setDay}
      />
      <Dropdown
        accessibilityLabel="Day"
        options={options}
        onChange={({ label }) => setDay(label)}
      />
      <Dropdown accessibilityLabel="Closed" disabled options={options} onChange={noop} />
      <Dropdown
        accessibilityLabel="Day of the week"
        options={options}
        onChange={({ label }) => setDay(label)}
        b={0}
        pl="zero"
        bg="transparent"
        alignSelf="flex-start"
      />
      <Text.Body2 bold>{hours.join(' – ')}</Text.Body2>
      <Box ph="small">
        <Slider min={0} max={24} values={hours} sliderLength={310} onValuesChange={setHours} />
      </Box>
    </>
  );
}

const rows = ['Pinheiros', 'Vila Madalena', 'Jardins'];

/**
 * The second row is fixed as the chosen one, both in bold and in its accessibility state. Dividers
 * stand below every row but the last: with three rows, at index 0 and 1.
 */
export function Lists() {
  return (
    <List
      accessibilityRole="list"
      scrollEnabled={false}
      data={rows}
      keyExtractor={(row) => row}
      renderItem={({ item, index }) => (
        <List.Item
          divided={index < rows.length - 1}
          accessibilityRole="radio"
          accessibilityState={{ selected: index === 1 }}
          onPress={noop}
        >
          <Text.Body1 bold={index === 1}>{item}</Text.Body1>
        </List.Item>
      )}
    />
  );
}
