/*
 * Gives a component a function that opens an address with the options of its last render. Whether
 * failures are reported comes from the store, so a changed setting applies from the next render.
 */
import { useAppSelector } from '@/store';
import { type ExternalUrl, openExternalUrl } from './open-external-url';

interface Options {
  /** Alias of the remote setting that turns the reporting of failures on. */
  sentryEnabledToggleConfig?: string;
  shouldThrow?: boolean;
  shouldStopIfNotSupported?: boolean;
}

export function useOpenExternalUrl({
  sentryEnabledToggleConfig = 'enableLogOpenExternalUrlToSentry',
  shouldThrow,
  shouldStopIfNotSupported,
}: Options = {}): (url: ExternalUrl) => Promise<void> {
  const setting: unknown = useAppSelector(({ config }) =>
    Reflect.get(config, sentryEnabledToggleConfig),
  );
  // Only `true` itself turns reporting on; a missing setting, 1 or "true" leaves it off.
  const shouldLogToSentry = setting === true;
  return (url) =>
    openExternalUrl(url, { shouldLogToSentry, shouldThrow, shouldStopIfNotSupported });
}
