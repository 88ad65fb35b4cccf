import {
  fmNewEntryPointAvailable,
  markFamilyMemberDotSeen,
  useFamilyMemberDot,
} from '@/features/plans';
import { useAppSelector } from '@/store';
import { useUsageStatement } from '../usage-statement/use-usage-statement';

interface OptionNews {
  isOffered: boolean;
  /** The member has not opened it yet. */
  isNew: boolean;
  acknowledge: () => void;
}

const nothingNew: OptionNews = { isOffered: true, isNew: false, acknowledge: () => {} };

function useFamilyMemberNews(): OptionNews {
  const isOffered = useAppSelector(fmNewEntryPointAvailable);
  const isNew = useFamilyMemberDot('section');
  return { isOffered, isNew, acknowledge: () => markFamilyMemberDotSeen('section') };
}

/** What is new about a settings row of this type, and whether the member is offered it at all. */
export function useOptionNews(type: string): OptionNews {
  const familyMember = useFamilyMemberNews();
  const { showIndicator, acknowledge } = useUsageStatement();
  if (type === 'FAMILY_MEMBER') return familyMember;
  if (type === 'USAGE_STATEMENT') return { isOffered: true, isNew: showIndicator, acknowledge };
  return nothingNew;
}
