/*
 * Lays out a full page with a picture, a title and optional text that scroll, above actions that
 * stay in place. The caller supplies all content and behaviour; the page keeps no state.
 * ClaimTerms uses it both for its agreement, with the subtitle as children, and for its error
 * page.
 */
import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PictureStage } from '@/components/pictures';
import { PageTitle } from '@/components/texts';
import { SafeAreaView } from '@/components/wrappers';
import { type IconDrawing, icons, type PaletteName } from '@/design-system/assets';
import { Button, Icon, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { IllustrationProps } from '@/resources/illustrations';

/**
 * Only the picture, the title and the actions are required; each optional part leaves no element
 * behind when it is missing.
 */
interface MessagePageProps {
  picture: ComponentType<IllustrationProps>;
  icon?: { drawing: IconDrawing; color: PaletteName };
  title: string;
  description?: string;
  /** Read by screen readers when the page opens. */
  screenLabel?: string;
  /** Without it the page can't be closed. */
  close?: { label: string; onPress: () => void };
  /** Shown below the description. */
  children?: ReactNode;
  /** Shown at the lower edge while the rest scrolls. */
  actions: ReactNode;
}

/** A page with a picture, a message and buttons. */
export function MessagePage(props: MessagePageProps) {
  const { picture, icon, title, description, screenLabel, close, children, actions } = props;

  // The actions stand outside the ScrollView, so a long message can't push them out of reach. An
  // empty description becomes null, because React Native doesn't allow a bare string outside a
  // Text. The close button comes last, so it is drawn over the scrolling content.
  return (
    <SafeAreaView insets={{ top: true, bottom: true }} backgroundColor="sand">
      <ScrollView contentContainerStyle={styles.content} accessibilityLabel={screenLabel}>
        <PictureStage picture={picture} />
        <ArrivingView>
          {icon && <Icon as={icon.drawing} size="xlarge" fill={icon.color} ml={-3} mb="xsmall" />}
          <PageTitle>{title}</PageTitle>
          {description ? (
            <Text.Body1 color="deep" mt="xsmall">
              {description}
            </Text.Body1>
          ) : null}
          {children}
        </ArrivingView>
      </ScrollView>
      <View style={styles.actions}>{actions}</View>
      {close && (
        <View style={styles.close}>
          <Button.Icon
            icon={icons.Close}
            accessibilityLabel={close.label}
            testID="message-close"
            onPress={close.onPress}
          />
        </View>
      )}
    </SafeAreaView>
  );
}

/**
 * With flexGrow the content fills the height when it is short and can still grow past it and
 * scroll. The absolute position keeps the close button from taking up room in the layout.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 12 },
  actions: { gap: 8, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 20 },
  close: { position: 'absolute', top: 12, right: 20 },
});
