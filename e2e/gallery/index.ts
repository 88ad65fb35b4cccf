/*
 * Registers the gallery as the root component of its page.
 */
import { registerRootComponent } from '@/platform/root';
import { Gallery } from './Gallery';

registerRootComponent(Gallery);
