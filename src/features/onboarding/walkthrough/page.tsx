/*
 * Lays out a scrollable page with a picture, an optional badge, a title and a description. It
 * keeps no state, and its callers use it for both the stories and the permissions.
 */
import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PictureStage } from '@/components/pictures';
import { PageTitle } from '@/components/texts';
import { Box, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { IllustrationProps } from '@/resources/illustrations';

interface PageProps {
  picture: ComponentType<IllustrationProps>;
  /**
   * Without it no badge is drawn, as on the permission pages.
   */
  notice?: string;
  title: string;
  description: string;
  /** Drawn over the page. */
  children?: ReactNode;
}

/** A page with a picture and a large text below. */
export function Page({ picture, notice, title, description, children }: PageProps) {
  // The children come last inside the scroll view, so absolutely positioned ones, such as the
  // carousel's press areas, lie above the picture and the text and scroll along with them.
  return (
    <ScrollView contentContainerStyle={styles.page} alwaysBounceVertical={false}>
      <PictureStage picture={picture} />
      <ArrivingView>
        {notice && (
          <Box bg="secondary" alignSelf="flex-start" bRadius="circle" ph="xsmall" pv="xxxsmall">
            <Text.Body2 bold color="neon">
              {notice}
            </Text.Body2>
          </Box>
        )}
        <PageTitle mt="xsmall">{title}</PageTitle>
        <Text.Body1 color="secondary" mt="xsmall">
          {description}
        </Text.Body1>
      </ArrivingView>
      {children}
    </ScrollView>
  );
}

/**
 * Lets the content fill the height of the screen, and with it children that stretch from top to
 * bottom.
 */
const styles = StyleSheet.create({ page: { flexGrow: 1 } });
