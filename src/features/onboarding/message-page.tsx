import type { ComponentType, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { SafeAreaView } from '@/components/wrappers';
import { type IconDrawing, icons, type PaletteName } from '@/design-system/assets';
import { Button, Icon, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { IllustrationProps } from '@/resources/illustrations';

interface MessagePageProps {
  picture: ComponentType<IllustrationProps>;
  icon?: { drawing: IconDrawing; color: PaletteName };
  title: string;
  description?: string;
  /** Read out when the screen opens. */
  screenLabel?: string;
  /** Without it the page cannot be closed. */
  close?: { label: string; onPress: () => void };
  /** Under the description. */
  children?: ReactNode;
  /** Always in sight, at the foot of the page. */
  actions: ReactNode;
}

/** One thing to tell a member, with what can be done about it. */
export function MessagePage(props: MessagePageProps) {
  const {
    picture: Picture,
    icon,
    title,
    description,
    screenLabel,
    close,
    children,
    actions,
  } = props;

  return (
    <SafeAreaView insets={{ top: true, bottom: true }} backgroundColor="sand">
      <ScrollView contentContainerStyle={styles.content} accessibilityLabel={screenLabel}>
        <InaccessibleContainer style={styles.picture}>
          <ArrivingView>
            <Picture width={248} height={248} />
          </ArrivingView>
        </InaccessibleContainer>
        <ArrivingView>
          {icon && <Icon as={icon.drawing} size="xlarge" fill={icon.color} mb="xsmall" />}
          <Text.Display2 accessibilityRole="header" color="secondary">
            {title}
          </Text.Display2>
          {description ? (
            <Text.Body1 color="deep" mt="small">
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

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 24, paddingBottom: 16 },
  picture: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 24 },
  actions: { gap: 8, paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24 },
  close: { position: 'absolute', top: 16, right: 16 },
});
