/*
 * Reads the accessibility settings of the device and reports those in use as one event.
 * `trackEvent` takes the answers of `check` and keeps the ones that are on; if reading fails, the
 * error is reported and the caller doesn't see it.
 */
import { accessibility } from '@/platform/accessibility';
import { errorReports } from '@/platform/error-reports';
import { trackEvent } from '@/shell/reporting';

/** What the member has set on the device to read and use it more easily. */
export const accessibilityReport = {
  async check() {
    const [screenReader, invertColors, grayscale, boldText, reduceMotion] = await Promise.all([
      accessibility.isScreenReaderEnabled(),
      accessibility.isInvertColorsEnabled(),
      accessibility.isGrayscaleEnabled(),
      accessibility.isBoldTextEnabled(),
      accessibility.isReduceMotionEnabled(),
    ]);
    // 1 is the normal text size, so 1.3 counts as on and 0.85 as off.
    const fontScale = accessibility.getFontScale() > 1;
    return { screenReader, invertColors, grayscale, boldText, reduceMotion, fontScale };
  },

  async trackEvent() {
    try {
      // Names the object instead of `this`, because start-up hands this method on without its
      // object.
      const settings = Object.entries(await accessibilityReport.check());
      const enabled = settings.filter(([, isOn]) => isOn);
      // With only bold text and larger type the event carries `{ boldText: true, fontScale: true
      // }`; with nothing on, none is sent.
      if (enabled.length > 0) trackEvent('accessibility_enabled', Object.fromEntries(enabled));
    } catch (error) {
      errorReports.captureException(error);
    }
  },
};
