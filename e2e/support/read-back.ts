import { readFile } from 'node:fs/promises';
import type { Download, Locator } from '@playwright/test';

/**
 * Reads the codes in an element as a scanner would. Thin bars need `test.use({ deviceScaleFactor: 2
 * })`.
 */
export async function scanCode(area: Locator): Promise<string[]> {
  const { prepareZXingModule, readBarcodes } = await import('zxing-wasm/reader');
  const wasm = await readFile('node_modules/zxing-wasm/dist/reader/zxing_reader.wasm');
  prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(wasm).buffer } });
  const codes = await readBarcodes(new Uint8Array(await area.screenshot()));
  return codes.map(({ text }) => text);
}

/** Reads a downloaded calendar file as a calendar would. */
export async function readCalendarFile(download: Download) {
  const { default: ICAL } = await import('ical.js');
  const file = ICAL.Component.fromString(await readFile(await download.path(), 'utf8'));
  const event = new ICAL.Event(file.getFirstSubcomponent('vevent') ?? undefined);
  return {
    uid: event.uid,
    title: event.summary,
    startDate: event.startDate.toJSDate().toISOString(),
    endDate: event.endDate.toJSDate().toISOString(),
    location: event.location,
    notes: event.description,
    url: event.component.getFirstPropertyValue('url'),
  };
}
