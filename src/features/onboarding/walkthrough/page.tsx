import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InaccessibleContainer } from '@/components/accessibility';
import { Box, Text } from '@/design-system/kit';
import { ArrivingView } from '@/platform/motion';
import type { IllustrationProps } from '@/resources/illustrations';

interface PageProps {
  picture: ComponentType<IllustrationProps>;
  notice?: string;
  title: string;
  description: string;
  children?: ReactNode;
}

/** A picture in the free space, and what it says in large letters below. */
export function Page({ picture: Picture, notice, title, description, children }: PageProps) {
  return (
    <View style={styles.page}>
      <View style={styles.stage}>
        <InaccessibleContainer style={styles.picture}>
          <ArrivingView style={styles.fill}>
            <Picture width="100%" height="100%" />
          </ArrivingView>
        </InaccessibleContainer>
      </View>
      <ArrivingView style={styles.texts}>
        {notice && (
          <Box bg="secondary" alignSelf="flex-start" bRadius="circle" ph="xsmall" pv="xxxsmall">
            <Text.Body2 bold color="neon">
              {notice}
            </Text.Body2>
          </Box>
        )}
        <Text.Display2 accessibilityRole="header" color="secondary" mt="xsmall">
          {title}
        </Text.Display2>
        <Text.Body1 color="secondary" mt="xsmall">
          {description}
        </Text.Body1>
      </ArrivingView>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  stage: { flex: 1, minHeight: 0, alignItems: 'center', justifyContent: 'center' },
  picture: { flexShrink: 1, width: 312, height: 312, maxWidth: '100%' },
  fill: { flex: 1 },
  texts: { paddingTop: 16 },
});
