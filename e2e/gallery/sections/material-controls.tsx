/*
 * Renders the material chips, lists, result, steppers and sliders as sections that take no props.
 * Most of the content comes from constant arrays, mapped to elements whose keys are their own
 * texts or numbers. State is kept only where a press or a drag has to show: the open accordion and
 * the pair of the ranged slider. Detail is not exported, as an exported component would become a
 * section of its own.
 */
import { type ComponentProps, useState } from 'react';
import { icons } from '@/design-system/assets';
import { Box } from '@/design-system/kit';
import { Avatar, Icon, Text } from '@/design-system/material';
import { Chip, List, Result, Slider, Stepper } from '@/design-system/material/rarely-used';
import { noop, Row } from './shared';

const LONG = 'Vinyasa flow, meditation and a long breath of fresh air by the river';

/**
 * The text of a chip is also its React key, so two entries must not share the same children.
 */
const chips: ComponentProps<typeof Chip>[] = [
  { children: 'Today' },
  { children: 'Selected', selected: true, leftIcon: icons.Check },
  { children: 'Disabled', disabled: true },
  { children: 'Both', leftIcon: icons.Spa, rightIcon: icons.Close },
  { children: LONG },
];

/**
 * The props are spread after onPress, so an entry that brings its own handler would replace noop.
 */
export function MaterialChips() {
  return (
    <Row>
      {chips.map((props) => (
        <Chip key={String(props.children)} onPress={noop} {...props} />
      ))}
    </Row>
  );
}

/**
 * The first accordion starts open and flips at each press; the second gets neither children nor a
 * handler.
 */
export function MaterialList() {
  const [open, setOpen] = useState(true);
  return (
    <>
      <List.Section title="Account">
        <List.Item title="Membership" description="Gold, with two guests" left={icons.Crown} />
        <List.Item title="Settings" left={icons.Settings} showRightArrow onPress={noop} />
        <List.Item title="Bold row" variant="section" />
      </List.Section>
      <List>
        <List.Accordion accessibilityLabel="Gyms" expanded={open} onPress={() => setOpen(!open)}>
          <List.Item title="River Park" />
        </List.Accordion>
        <List.Accordion accessibilityLabel="Pools" />
      </List>
    </>
  );
}

/**
 * Passed to Result.Details as renderItem; it reads nothing but children, so the id of an item has
 * no effect on the text.
 */
function Detail({ children }: ComponentProps<typeof Text>) {
  return (
    <Text variant="body2" color="deep">
      {children}
    </Text>
  );
}

/**
 * 'Yoga' becomes { id: 'Yoga', children: 'Yoga' }. There are five items on purpose of the limit of
 * 2 below: the list is longer than the limit.
 */
const details = ['Yoga', 'Pilates', 'Boxing', 'Swimming', 'Climbing'].map((children) => ({
  id: children,
  children,
}));

export function MaterialResults() {
  return (
    <Result
      divided
      avatar={<Avatar src="/icon.svg" size={48} />}
      partnerName="River Park Studio"
      badgeIcon={<Icon as={icons.ShineFilled} size="small" fill="primary" />}
      attendances={[{ icon: <Icon as={icons.Time} size="small" />, description: '8 visits' }]}
      entrances={[{ icon: <Icon as={icons.Location} size="small" />, description: '1.2 km' }]}
      rowDetail={<Text variant="caption">Open</Text>}
    >
      <Result.Details items={details} renderItem={Detail} limit={2} dots />
      <Result.Tags
        items={[
          { id: 1, variant: 'success', children: 'In your plan' },
          { id: 2, variant: 'informative', children: 'Booking needed' },
        ]}
      />
    </Result>
  );
}

const steps = ['Plan', 'Details', 'Done'].map((text) => ({ id: text, text }));

/**
 * Draws the same three steps with activeIndex 0, 1 and 2, one stepper for each index of the array.
 */
export function MaterialSteppers() {
  return (
    <Box gap="large">
      {[0, 1, 2].map((active) => (
        <Stepper key={active} items={steps} activeIndex={active} />
      ))}
    </Box>
  );
}

export function MaterialSliders() {
  // The state is a strict pair while the slider's callback is destructured with defaults, so the
  // setter gets two numbers whatever arrives: [3, 8] is stored as [3, 8], and an empty array as
  // [0, 0].
  const [pair, setPair] = useState<readonly [number, number]>([2, 7]);
  return (
    <Box gap="small" pt="xxxlarge">
      <Slider.Ranged
        value={pair}
        onValueChange={([low = 0, high = 0]) => setPair([low, high])}
        tooltipProps={{ showRibbon: true }}
      />
      <Slider.Container caption="Level" sliderValue={3} trackMarks={[0, 5, 10]}>
        <Slider accessibilityLabel="Level" />
      </Slider.Container>
      <Slider.Container caption="Price" sliderValue={6}>
        <Slider.Simple accessibilityLabel="Price" />
      </Slider.Container>
    </Box>
  );
}
