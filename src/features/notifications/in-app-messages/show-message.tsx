import { StyleSheet, View } from 'react-native';
import { openExternal } from '@/components/links';
import { GlobalOverlayManager } from '@/components/overlay';
import { isServicePage } from '@/components/web-view';
import { WebView, type WebViewMessage } from '@/platform/web-view';
import { t } from '@/shell/i18n';
import { logger } from '@/shell/reporting';
import { type InAppMessage, sendMessageEvent } from './requests';

type Event = Parameters<typeof sendMessageEvent>[0];

function tell(event: Event, message: InAppMessage, data?: Record<string, unknown>) {
  sendMessageEvent(event, message, data).catch((error) =>
    logger.warning('In-app message event', event, error),
  );
}

interface PageWish {
  type?: unknown;
  data?: { url?: unknown };
}

function readWish({ data, url }: WebViewMessage): PageWish {
  if (!isServicePage(url)) return {};
  try {
    return JSON.parse(data) ?? {};
  } catch {
    return {};
  }
}

function close(message: InAppMessage) {
  tell('closed', message);
  GlobalOverlayManager.close();
}

function MessagePage({ message }: { message: InAppMessage }) {
  function follow(posted: WebViewMessage) {
    const { type, data } = readWish(posted);
    if (type === 'close') {
      close(message);
    } else if (type === 'redirect' && typeof data?.url === 'string') {
      const { url } = data;
      tell('clicked', message, { url });
      GlobalOverlayManager.close();
      openExternal(url);
    }
  }

  return (
    <View style={styles.page}>
      <WebView
        testID="in-app-message"
        source={{ uri: message.url }}
        onMessage={follow}
        onLoadEnd={() => tell('viewed', message)}
        onError={() => GlobalOverlayManager.close()}
      />
    </View>
  );
}

const Backdrop = () => <View style={styles.backdrop} />;

export interface ShownMessage {
  isBlocking: boolean;
  isOpen(): boolean;
  /** Takes it away without an answer, so that the back end sends it again. */
  putOff(): void;
}

/** Shows a message above whatever the member is doing; its page decides when it is over. */
export function showMessage(message: InAppMessage): ShownMessage | undefined {
  if (!isServicePage(message.url)) return undefined;
  const isBlocking = message.type.includes('blocking');
  const window = {
    content: <MessagePage message={message} />,
    'aria-label': t('accessibility.message_from_service'),
    onRequestClose: isBlocking ? undefined : () => close(message),
  };
  if (message.type.startsWith('modal')) {
    GlobalOverlayManager.showModal(window);
  } else {
    GlobalOverlayManager.showBottomSheet({
      ...window,
      bottomSheetProps: { height: '60%', enablePanDownToClose: false, backdropComponent: Backdrop },
    });
  }
  return {
    isBlocking,
    isOpen() {
      const { content, isVisible = false } = GlobalOverlayManager.ref.current?.params ?? {};
      return isVisible && content === window.content;
    },
    putOff: GlobalOverlayManager.close,
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.75)' },
});
