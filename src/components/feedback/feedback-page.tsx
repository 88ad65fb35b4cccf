import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NavigationModalHeader } from '@/components/modal-header';
import { PicturePanel } from '@/components/pictures';
import { SafeAreaView } from '@/components/wrappers';
import { FeedbackAlert } from './feedback-alert';
import { lookOf } from './look';

interface FeedbackPageProps {
  /** "success", "attention" or "informative". */
  type: string;
  title?: string;
  description?: string;
  /** Adds a button that closes the page. */
  onClose?: () => void;
  children: ReactNode;
}

/** A whole page that tells the member something, with a drawing above it. */
export function FeedbackPage({ type, onClose, ...content }: FeedbackPageProps) {
  const { picture, soft } = lookOf(type);
  return (
    <>
      {onClose && (
        <View style={styles.header}>
          <NavigationModalHeader background="transparent" onPress={onClose} />
        </View>
      )}
      <SafeAreaView insets={{ bottom: true }}>
        <FeedbackAlert
          type={type}
          picture={<PicturePanel name={picture} ground={soft} />}
          {...content}
        />
      </SafeAreaView>
    </>
  );
}

const styles = StyleSheet.create({
  // Lies over the picture's background, which so keeps its height.
  header: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
});
