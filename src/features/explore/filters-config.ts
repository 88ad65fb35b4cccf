import { useConfig } from '@/store';

const withExclusivePartners = { includeFilters: ['contractual'] };
const withoutExclusivePartners = { includeFilters: [] };

/** Which optional filters explore asks for. The answer stays the same object until it changes. */
export function useExploreFiltersConfigOld(): { includeFilters: string[] } {
  return useConfig('enableExclusivePartners') ? withExclusivePartners : withoutExclusivePartners;
}
