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

/** Where a member without a claim goes. */
export function stepWithoutClaim({ isMirelUser, osName, osVersion, minOSVersion }: Facts): Step {
  // A system that doesn't tell its version is not older than any.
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
 * Signs a member whose account has moved in to the current platform; that login opens its own road
 * into the app. Answers whether it did.
 */
export async function followMigration(
  { claim_flow_type }: ClaimData,
  isMirelUser: () => boolean,
): Promise<boolean> {
  if (claim_flow_type !== 'migration' || !(await validateMigration())) return false;
  await autoLoginFromOldCoreToMirel();
  return isMirelUser();
}
