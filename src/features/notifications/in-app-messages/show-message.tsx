/*
 * Shows an in-app message as a web page in a modal or bottom sheet, and reports what becomes of
 * it. The page posts JSON wishes, which `MessagePage` turns into closing or opening a link; both
 * end in `answer`, which acts once for each message shown. The caller gets a handle to see whether
 * the message is still open, or to take it away without an answer.
 */
import { StyleSheet, View } from 'react-native';
import { openExternal } from '@/components/links';
import { GlobalOverlayManager } from '@/components/overlay';
import { noteAsked } from '@/components/prompts';
import { isServicePage } from '@/components/web-view';
import { probe, WebView, type WebViewMessage } from '@/platform/web-view';
import { t } from '@/shell/i18n';
import { logger } from '@/shell/reporting';
import { type InAppMessage, sendMessageEvent } from './requests';

type Event = Parameters<typeof sendMessageEvent>[0];

/**
 * Nobody waits for the report, and a failure is only logged, so the window never depends on the
 * back end.
 */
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
  // A post from a page outside the service gives an empty wish, which `follow` ignores.
  if (!isServicePage(url)) return {};
  try {
    // The text "null" parses to null, which couldn't be destructured; hence the fallback.
    return JSON.parse(data) ?? {};
  } catch {
    return {};
  }
}

interface MessagePageProps {
  message: InAppMessage;
  close: () => void;
  /** Closes the message and opens a link of it. */
  open: (url: string) => void;
}

/**
 * A page that fails to load closes the overlay without going through `answer`, so no answer is
 * noted or reported.
 */
function MessagePage({ message, close, open }: MessagePageProps) {
  function follow(posted: WebViewMessage) {
    const { type, data } = readWish(posted);
    if (type === 'close') close();
    else if (type === 'redirect' && typeof data?.url === 'string') open(data.url);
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

/** Whether the message's page is one of the service, and comes. */
export const hasPage = async ({ url }: InAppMessage) => isServicePage(url) && !(await probe(url));

/** Shows a message above whatever the member is doing; its page decides when it is over. */
export function showMessage(message: InAppMessage): ShownMessage {
  const isBlocking = message.type.includes('blocking');
  let isAnswered = false;
  /** A message is answered once, though its window takes a moment to close. */
  const answer = (event: Event, link?: string) => {
    if (isAnswered) return;
    // Set before anything else happens, so that a second tap during the closing neither reports
    // nor opens a link again.
    isAnswered = true;
    noteAsked(message.id, () => tell(event, message, link ? { url: link } : undefined));
    GlobalOverlayManager.close();
    if (link) openExternal(link);
  };
  const close = () => answer('closed');
  // Kept in a constant because `isOpen` compares its `content` by identity. A blocking message
  // gets no `onRequestClose`, so a request to close isn't answered with 'closed'.
  const window = {
    content: <MessagePage message={message} close={close} open={(url) => answer('clicked', url)} />,
    'aria-label': t('accessibility.message_from_service'),
    onRequestClose: isBlocking ? undefined : close,
  };
  // The start of the type picks the window: "modal_gate" opens a modal, and any other, such as
  // "bottom_sheet_gate", a sheet.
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
      // Visibility alone isn't enough, since the overlay may by now hold another window. Without
      // params the message counts as closed.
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
