import {
  fmNewEntryPointAvailable,
  markFamilyMemberDotSeen,
  useFamilyMemberDot,
} from '@/features/plans';
import { useAppSelector } from '@/store';
import { useUsageStatement } from '../usage-statement/use-usage-statement';

interface OptionNews {
  isOffered: boolean;
  /** Whether the member has not opened it yet. */
  isNew: boolean;
  acknowledge: () => void;
}

const nothingNew: OptionNews = { isOffered: true, isNew: false, acknowledge: () => {} };

function useFamilyMemberNews(): OptionNews {
  const isOffered = useAppSelector(fmNewEntryPointAvailable);
  const isNew = useFamilyMemberDot('section');
  return { isOffered, isNew, acknowledge: () => markFamilyMemberDotSeen('section') };
}

/** Whether a settings row of this type is new, and whether the member is offered it. */
export function useOptionNews(type: string): OptionNews {
  const familyMember = useFamilyMemberNews();
  const { showIndicator, acknowledge } = useUsageStatement();
  if (type === 'FAMILY_MEMBER') return familyMember;
  if (type === 'USAGE_STATEMENT') return { isOffered: true, isNew: showIndicator, acknowledge };
  return nothingNew;
}
