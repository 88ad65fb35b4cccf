export {
  AsyncStorageKeys,
  AsyncStorageKeysDictionary,
  type AsyncStorageValues,
} from './async-storage-keys';
export { accessibilityKinds, useAccessibility } from './use-accessibility';
export { useAnnouncement, useScreenReader } from './use-announcement';
export { ERRORED, LOADING, READY, useAsyncStorage } from './use-async-storage';
export { useBackPress } from './use-back-press';
export { useCustomSafeAreaInsets } from './use-custom-safe-area-insets';
export { useDeviceOrientation } from './use-device-orientation';
export { stopLoadingTrace, useLoadingTrace } from './use-loading-trace';
export { useOnFocus, useOnRefocus } from './use-on-focus';
export { useOnForeground } from './use-on-foreground';
export { usePermission } from './use-permission';
export { stopTraceOn, useScreenTrace } from './use-screen-trace';
export { useOnMount, useWhen } from './use-when';
