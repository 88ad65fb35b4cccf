/** Started by the screen that leads to the settings, stopped by the settings themselves. */
export const SettingsTraces = { SETTINGS: 'settings_screen' } as const;
