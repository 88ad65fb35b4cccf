import { ScrollView, StatusBar, StyleSheet } from 'react-native';
import { PicturePanel } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { icons } from '@/design-system/assets';
import { Box, Button, Icon, Text, ThemeProvider, v3theme } from '@/design-system/kit';
import { ERROR_CAUSES, type ErrorCause, useErrorCopy } from './error-copies';

interface AlertProps {
  errorCause: ErrorCause;
  onRefresh: () => void;
}

function Alert({ errorCause, onRefresh }: AlertProps) {
  const { title, description, buttonTitle } = useErrorCopy(errorCause);
  return (
    <SafeAreaView insets={{ bottom: true }} testID={`error_screen_${errorCause}`}>
      <Box flex={1} bg="white" justifyContent="flex-end">
        <PicturePanel name="Shoe" ground="attention" />
        <Box ml="small" mb="large" bg="white" borderRadius="circle" style={styles.icon}>
          <Icon
            as={icons.Attention}
            accessibilityRole="image"
            testID="FeedbackAlert_Icon_attention"
            fill="verve"
            size="huge"
          />
        </Box>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          style={styles.texts}
          contentContainerStyle={styles.content}
        >
          <Text.H4 bold accessibilityRole="header" textAlign="left">
            {title}
          </Text.H4>
          <Text.Body1 color="text.secondary" textAlign="left" mt="small">
            {description}
          </Text.Body1>
        </ScrollView>
        <Box mt="xxxlarge" mh="medium" pb="xxlarge">
          <Button full onPress={onRefresh}>
            {buttonTitle}
          </Button>
        </Box>
      </Box>
    </SafeAreaView>
  );
}

/** Fills the screen when what it should show could not be had, and offers to try again. */
export function NetworkOrUnknownErrorAlert(props: AlertProps) {
  return (
    <ThemeProvider theme={v3theme}>
      <StatusBar translucent backgroundColor="transparent" barStyle="dark-content" />
      <Alert {...props} />
    </ThemeProvider>
  );
}

export interface FallbackProps {
  resetError: () => void;
}

export const ErrorBoundaryFallback = ({ resetError }: FallbackProps) => (
  <NetworkOrUnknownErrorAlert errorCause={ERROR_CAUSES.UNKNOWN_ERROR} onRefresh={resetError} />
);

const styles = StyleSheet.create({
  icon: { alignSelf: 'flex-start', marginTop: -36 },
  texts: { flexGrow: 0, flexShrink: 1 },
  content: { marginTop: 16, marginHorizontal: 20 },
});
