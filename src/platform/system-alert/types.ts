export interface SystemAlertButton {
  text: string;
  onPress?: () => void;
  /** Browsers only: makes it a link, which opens its page whatever the browser forbids the app. */
  href?: string;
  style?: 'default' | 'cancel';
}

/** Shows the system's own dialog. A touch beside it doesn't close it. */
export type ShowSystemAlert = (
  title: string,
  message: string,
  buttons: readonly SystemAlertButton[],
) => void;
