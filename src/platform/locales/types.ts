export interface DeviceLocale {
  /** For example "pt-BR". */
  languageTag: string;
  languageCode: string;
  countryCode: string;
}

export interface Locales {
  /** The member's languages, the preferred first. Never empty. */
  getLocales(): readonly DeviceLocale[];
  /** Upper-case region of the device, for example "BR". */
  getCountry(): string;
  /** For example "America/Sao_Paulo". */
  getTimeZone(): string;
}
