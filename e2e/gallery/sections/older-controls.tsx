/*
 * Shows the controls of the older design system: plan, event and gym cards, inputs, dropdowns,
 * steppers and sliders. Each section wraps its content in the older theme's Provider, while the
 * spacing around the controls comes from the kit's Box. Variants are mapped from short arrays, and
 * only the first slider holds state.
 */
import { type ComponentProps, useState } from 'react';
import { Box } from '@/design-system/kit';
import { Button } from '@/design-system/older/button';
import { Dropdown } from '@/design-system/older/dropdown';
import { EventCard } from '@/design-system/older/event-card';
import { CheckIn } from '@/design-system/older/gym-card';
import { Input } from '@/design-system/older/input';
import { PlanCard } from '@/design-system/older/plan-card';
import { Slider } from '@/design-system/older/slider';
import { Step, Stepper } from '@/design-system/older/stepper';
import { Text } from '@/design-system/older/text';
import { Provider } from '@/design-system/older/theme';
import { noop, Row } from './shared';

const words = { choose: 'Choose', compare: 'Compare', content: 'Content of the step' };

/**
 * Both cards share their content, with a title long enough to test wrapping. The primary card has
 * a single action; the other adds an outline button.
 */
export function OlderPlans() {
  return (
    <Provider>
      <Box gap="small">
        {(['', 'primary'] as const).map((variant) => (
          <PlanCard key={variant} variant={variant} ribbon={{ text: 'Most chosen' }}>
            <PlanCard.Content
              title="Gold, with every gym of the town and its pools"
              price="€ 39.90"
              period="per month"
            />
            <PlanCard.Actions>
              <Button onPress={noop}>{words.choose}</Button>
              {variant === '' && <Button.Outline onPress={noop}>{words.compare}</Button.Outline>}
            </PlanCard.Actions>
          </PlanCard>
        ))}
      </Box>
    </Provider>
  );
}

/**
 * Common props of the two gym cards; the second spreads them first and then overrides the name.
 */
const gym = { name: 'River Park Studio', address: '12 Quay Street', distance: '1.2 km', rating: 4 };

/**
 * The second gym has a longer name and no avatar. With flex-start each card keeps its own height,
 * instead of the shorter one being stretched to the taller.
 */
export function OlderEventsAndGyms() {
  return (
    <Provider>
      <Box gap="small">
        <EventCard
          event={{ name: 'Sunrise yoga', place: 'By the river, next to the bridge', time: '7:30' }}
          date={{ day: '12', dayOfWeek: 'Fri', month: 'Jun' }}
        />
        <Row alignItems="flex-start">
          <CheckIn {...gym} avatar={{ uri: '/icon.svg' }} />
          <CheckIn {...gym} name="A gym with a very long name that takes two lines" />
        </Row>
      </Box>
    </Provider>
  );
}

/**
 * Labels double as React keys in OlderInputs, so they must differ even where the values are the
 * same.
 */
const fields: ComponentProps<typeof Input>[] = [
  { label: 'First name' },
  { label: 'Filled', value: 'Marta', helper: 'As on your card' },
  { label: 'Wrong', value: 'Marta', error: 'This name is taken', maxLength: 20 },
  { label: 'Disabled', value: 'Marta', disabled: true },
];

/**
 * full stands before the spread, so an entry could switch it off. The password field is a
 * component of its own and is therefore written out, not listed in the array.
 */
export function OlderInputs() {
  return (
    <Provider>
      <Box gap="small">
        {fields.map((field) => (
          <Input key={field.label} full {...field} />
        ))}
        <Input.Password full label="Password" value="secret" />
      </Box>
    </Provider>
  );
}

/**
 * The label is its own value: 'Lisbon' becomes { label: 'Lisbon', value: 'Lisbon' }.
 */
const options = ['Barcelona', 'Lisbon', 'Porto', 'Madrid'].map((label) => ({
  label,
  value: label,
}));

/**
 * Three dropdowns over the same cities: without a choice, with one, and disabled. For the second,
 * map builds new objects with selected true for Lisbon and false for the other three, so the
 * shared options stay as they are for its neighbours.
 */
export function OlderDropdowns() {
  return (
    <Provider>
      <Box gap="small">
        <Dropdown full label="City" options={options} />
        <Dropdown
          full
          label="City"
          options={options.map((option) => ({ ...option, selected: option.value === 'Lisbon' }))}
        />
        <Dropdown full label="City" disabled options={options} />
      </Box>
    </Provider>
  );
}

/**
 * The two steppers have the same four steps, each with content, and differ only in activeStep, 0
 * and 2.
 */
export function OlderSteps() {
  return (
    <Provider>
      <Box gap="large">
        {[0, 2].map((active) => (
          <Stepper key={active} activeStep={active}>
            {['Plan', 'Details', 'Pay', 'Done'].map((label) => (
              <Step key={label} label={label}>
                <Text.Small>{words.content}</Text.Small>
              </Step>
            ))}
          </Stepper>
        ))}
      </Box>
    </Provider>
  );
}

/**
 * The first slider is controlled: the array it reports goes straight into state and comes back as
 * values. The second gets a constant array with a single number and no handler, so it covers the
 * form with one value.
 */
export function OlderSliders() {
  const [values, setValues] = useState<readonly number[]>([2, 6]);
  return (
    <Provider>
      <Box gap="large" pt="huge">
        <Slider
          snapped
          accessibilityLabel="Distance"
          values={values}
          onValuesChange={setValues}
          tooltip={[{ visible: true, ribbon: 'Near', title: 'Distance', description: 'in km' }]}
          minLabel="0 km"
          maxLabel="10 km"
        />
        <Slider accessibilityLabel="Price" values={[4]} />
      </Box>
    </Provider>
  );
}
