import type { ScreenEntry } from '@/navigation/main/registry';

export const screens = [] satisfies ScreenEntry[];
