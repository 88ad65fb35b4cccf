/*
 * Draws the container of a list and attaches its item, accordion and section as List.Item,
 * List.Accordion and List.Section.
 */
import type { ComponentPropsWithRef, ReactElement } from 'react';
import type { View } from 'react-native';
import { Box } from '../../kit/core';
import { kitTokens } from '../theme';
import { ListAccordion } from './ListAccordion';
import { ListItem } from './ListItem';
import { ListSection } from './ListSection';

type ListProps = ComponentPropsWithRef<typeof View>;

/**
 * A caller's style is ignored and the top margin is fixed, while the role can be replaced.
 */
function ListView({ style: _style, testID = 'list', ...others }: ListProps): ReactElement {
  return (
    <Box
      accessibilityRole="list"
      {...others}
      testID={testID}
      style={{ marginTop: kitTokens.spacing.medium }}
    />
  );
}

export const List = Object.assign(ListView, {
  displayName: 'List',
  Item: ListItem,
  Accordion: ListAccordion,
  Section: ListSection,
});
