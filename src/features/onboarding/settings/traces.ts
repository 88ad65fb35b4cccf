/** Started where the settings are opened from, and stopped by them. */
export const SettingsTraces = { SETTINGS: 'settings_screen' } as const;
