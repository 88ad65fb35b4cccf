import { join } from 'node:path';
import type { Result } from '../../scripts/checks';
import { findChromium } from '../../scripts/chromium';
import { BUILD, bundle } from '../../scripts/lib';
import { playAll } from '../run';
import device from './device-journeys';
import services from './service-journeys';
import webView from './web-view-journeys';

const WEB_ROOT = join(BUILD, 'seams');

/** Drives what the device gives to the app, in a browser and against the local back end. */
export async function checkSeams(only?: string): Promise<Result> {
  await bundle('web', WEB_ROOT, 'e2e/seams/index.ts');
  const chromium = await findChromium(console.log);
  return playAll([...device, ...services, ...webView], WEB_ROOT, { chromium, only });
}
