import { autoLoginFromOldCoreToMirel, type ClaimData, validateMigration } from '@/session/identity';

type ClaimStep = { name: 'ClaimTerms' | 'ClaimFeedback'; params: { claimData: ClaimData } };

export type Step =
  | ClaimStep
  | {
      name: 'DeprecateOSVersion';
      params: { minOSVersion: number; osName: string; isMirelUser: boolean };
    }
  | { name: 'Mirel'; params: Record<string, never> }
  | { name: 'OlderPlatform' };

export interface Facts {
  isMirelUser: boolean;
  osName: string;
  osVersion: string;
  minOSVersion: number;
}

/** The first screen for a member without a claim. */
export function stepWithoutClaim({ isMirelUser, osName, osVersion, minOSVersion }: Facts): Step {
  // An unknown version isn't smaller than any number, so it counts as supported.
  if (Number.parseFloat(osVersion) < minOSVersion) {
    return { name: 'DeprecateOSVersion', params: { minOSVersion, osName, isMirelUser } };
  }
  return isMirelUser ? { name: 'Mirel', params: {} } : { name: 'OlderPlatform' };
}

export function stepForClaim(claimData: ClaimData): ClaimStep {
  const name = claimData.claim_flow_type === 'accept_legal_docs' ? 'ClaimTerms' : 'ClaimFeedback';
  return { name, params: { claimData } };
}

/**
 * Signs the member in to the current platform if their account has moved there. That login opens
 * the next screen itself. Resolves to whether it did.
 */
export async function followMigration(
  { claim_flow_type }: ClaimData,
  isMirelUser: () => boolean,
): Promise<boolean> {
  if (claim_flow_type !== 'migration' || !(await validateMigration())) return false;
  await autoLoginFromOldCoreToMirel();
  return isMirelUser();
}
