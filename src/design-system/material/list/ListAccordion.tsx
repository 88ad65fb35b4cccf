import type { ReactElement, ReactNode } from 'react';
import { icons } from '../../assets';
import { Box } from '../../kit/core';
import { Icon } from '../Icon';
import { Row, type RowProps } from './Row';

type ListAccordionProps = Omit<RowProps, 'after' | 'before' | 'bold' | 'title'> & {
  /** The caller opens and closes the row in its press handler. */
  expanded?: boolean;
  children?: ReactNode;
};

/**
 * A row that opens and closes. The row itself is the control and tells screen readers its state, so
 * the arrow is hidden from them.
 */
export function ListAccordion({
  expanded = false,
  accessibilityLabel,
  testID = 'list-accordion',
  children,
  ...others
}: ListAccordionProps): ReactElement {
  return (
    <Box role="listitem">
      <Row
        {...others}
        testID={testID}
        title={accessibilityLabel}
        bold
        ph="medium"
        accessibilityLabel={accessibilityLabel ?? (expanded ? 'Close accordion' : 'Open accordion')}
        accessibilityHint="Toggle accordion"
        accessibilityState={{ expanded }}
        before={<Icon as={icons.Home} fill="secondary" size="large" />}
        after={
          <Icon
            as={expanded ? icons.ArrowDropUp : icons.ArrowDropDown}
            fill={expanded ? 'primary' : 'secondary'}
            size="xlarge"
            testID={`${testID}-toggle`}
            aria-hidden
          />
        }
      />
      {expanded && <Box role="list">{children}</Box>}
    </Box>
  );
}

ListAccordion.displayName = 'List.Accordion';
