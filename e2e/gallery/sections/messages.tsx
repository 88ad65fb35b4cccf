/*
 * Shows the kit's tags, banners, snack bars, results, progress signs and an action requirement,
 * each with constant content. Handlers are noop, so a press changes nothing in these sections. The
 * one part with behaviour of its own is OpenSnackbar, which has to open its bar through a ref once
 * it is mounted.
 */
import { useEffect, useRef } from 'react';
import { icons, LoadingAnimation } from '@/design-system/assets';
import {
  ActionRequirement,
  Avatar,
  Banner,
  Box,
  Checkbox,
  Divider,
  Progress,
  Rating,
  Result,
  Snackbar,
  type SnackbarHandle,
  type SnackbarProps,
  Stepper,
  Tag,
  Text,
} from '@/design-system/kit';
import { noop, Row } from './shared';

/**
 * Texts that stand between tags come from here; those passed as props, such as messages and
 * titles, are written in place.
 */
const copy = {
  small: 'small',
  large: 'large',
  n2DaysLeft: '2 days left',
  full: 'full',
  rateYourVisit: 'Rate your visit',
  iAgree: 'I agree',
  continue: 'Continue',
};

const variants = ['neutral', 'informative', 'success', 'attention'] as const;

/**
 * The first row compares the four variants, the second the sizes and an icon; the full tag stands
 * outside a Row, so it does not share a line with the others.
 */
export function Tags() {
  return (
    <>
      <Row>
        {variants.map((variant) => (
          <Tag.Informative key={variant} variant={variant}>
            {variant}
          </Tag.Informative>
        ))}
      </Row>
      <Row>
        <Tag small>{copy.small}</Tag>
        <Tag large variant="success">
          {copy.large}
        </Tag>
        <Tag.Informative icon={icons.Time} variant="attention">
          {copy.n2DaysLeft}
        </Tag.Informative>
      </Row>
      <Tag full variant="informative">
        {copy.full}
      </Tag>
    </>
  );
}

/**
 * Only the second banner has a button, which makes the layout with an action comparable to those
 * without.
 */
export function Banners() {
  return (
    <>
      <Banner icon={icons.AlertCircle} message="Bring your own mat, and come ten minutes early." />
      <Banner
        icon={icons.Lock}
        message="You have booked all classes of your plan for this month."
        primaryButton={{ label: 'See plans', action: noop }}
      />
      <Banner variant="success" icon={icons.CheckedFull} message="Your plan is now Silver." />
      <Banner variant="attention" icon={icons.AlertTriangle} message="This class is almost full." />
    </>
  );
}

/**
 * A snack bar is opened by a call on its handle rather than by a prop, so this wrapper makes the
 * call and lets a section show an open bar without a press.
 */
function OpenSnackbar(props: SnackbarProps) {
  const bar = useRef<SnackbarHandle>(null);
  // React attaches refs before it runs effects, so the handle is there by now. The empty
  // dependency list limits the call to the mount; later renders do not open the bar again.
  useEffect(() => bar.current?.open(), []);
  // The props come last, so a caller can override the margin and the duration. With 'indefinite'
  // as the default, the bar is not put on a timer here.
  return <Snackbar ref={bar} m="zero" duration="indefinite" {...props} />;
}

export function Snackbars() {
  return (
    <>
      <OpenSnackbar message="Your activities are saved." />
      <OpenSnackbar variant="attention" message="No connection. We will try again soon." />
      <OpenSnackbar
        variant="failure"
        message="Your rating was not sent."
        actionLabel="Try again"
        onAction={noop}
        hideCloseButton
      />
    </>
  );
}

/**
 * The badge is placed absolutely with offsets of -4, so it sticks out past the corner of the Box
 * it shares with the avatar and takes no room in the row. The ratings mix whole values, 0 and 5,
 * with fractions, 2.5 and 4.7, as partly filled signs are the harder case.
 */
export function Results() {
  return (
    <>
      <Result
        divided
        avatar={<Avatar icon={icons.BuildingFilled} size={56} />}
        title="Casa Lume Yoga"
        subTitle="Pinheiros"
        attendances={[{ description: 'Checked in', icon: icons.Checkin }]}
      >
        <Result.Details items={[{ children: 'Today, 07:30', variant: 'deep' }]} />
        <Result.Button onPress={noop}>{copy.rateYourVisit}</Result.Button>
      </Result>
      <Row>
        <Box>
          <Avatar.Circle w={56} h={56} bgColor="clearNew" icon={icons.UserFilledStar} />
          <Result.Badge
            icon={icons.KestovaIcon}
            bg="neon"
            fill="text.primary"
            position="absolute"
            top={-4}
            right={-4}
          />
        </Box>
        <Avatar width={56} height={56} />
        <Avatar.Circle w={40} h={40} icon={icons.DumbbellFilled} />
      </Row>
      <Row>
        {[0, 2.5, 4.7, 5].map((value) => (
          <Rating key={value} value={value} />
        ))}
      </Row>
      <Rating value={3.4} icon={{ size: 32 }} />
    </>
  );
}

/**
 * Covers a part, 3 of 10, a full bar, 10 of 10, and 0 of 0, where dividing value by max would give
 * NaN. The flag of the two steppers is turned into a string since a boolean is not a valid type
 * for a React key.
 */
export function Steps() {
  return (
    <>
      <Box as={Progress} value={3} max={10} variant="secondary" height="xxsmall" />
      <Progress value={10} max={10} variant="hope" />
      <Progress value={0} max={0} />
      <Divider />
      {[false, true].map((secondary) => (
        <Stepper key={String(secondary)} activeStep={1} secondary={secondary}>
          <Stepper.Step label="Get there" />
          <Stepper.Step label="Check in" />
          <Stepper.Step label="Show your phone" />
        </Stepper>
      ))}
    </>
  );
}

/**
 * The checkbox gets a constant checked and a noop, so it is given the same state after a press.
 */
export function Requirements() {
  return (
    <ActionRequirement
      titleAsTextDisplay
      illustration={<LoadingAnimation size={96} />}
      title="One last thing"
      description="Please read how we look after your data."
      checkable={
        <Row>
          <Checkbox checked accessibilityLabel="I agree" onPress={noop} />
          <Text.Body2>{copy.iAgree}</Text.Body2>
        </Row>
      }
    >
      <ActionRequirement.PrimaryButton onPress={noop}>
        {copy.continue}
      </ActionRequirement.PrimaryButton>
    </ActionRequirement>
  );
}
