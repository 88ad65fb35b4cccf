import {
  fmNewEntryPointAvailable,
  fmShowFamilyMemberDot,
  setVariables,
  useAppDispatch,
  useAppSelector,
} from '@/navigation/store';
import { set } from '@/shell/storage';
import { StorageKeysDictionary } from '@/shell/tables';
import { useUsageStatement } from '../usage-statement/use-usage-statement';

interface OptionNews {
  isOffered: boolean;
  /** The member has not opened it yet. */
  isNew: boolean;
  acknowledge: () => void;
}

const nothingNew: OptionNews = { isOffered: true, isNew: false, acknowledge: () => {} };

function useFamilyMemberNews(): OptionNews {
  const dispatch = useAppDispatch();
  const isOffered = useAppSelector(fmNewEntryPointAvailable);
  const dots = useAppSelector(fmShowFamilyMemberDot);
  return {
    isOffered,
    isNew: isOffered && dots.section,
    acknowledge() {
      if (!isOffered) return;
      dispatch(setVariables({ familyMemberDotNotification: { ...dots, section: false } }));
      set(StorageKeysDictionary.FM_DOT_NOTIFICATION_SECTION, 'true');
    },
  };
}

/** What is new about a settings row of this type, and whether the member is offered it at all. */
export function useOptionNews(type: string): OptionNews {
  const familyMember = useFamilyMemberNews();
  const { showIndicator, acknowledge } = useUsageStatement();
  if (type === 'FAMILY_MEMBER') return familyMember;
  if (type === 'USAGE_STATEMENT') return { isOffered: true, isNew: showIndicator, acknowledge };
  return nothingNew;
}
