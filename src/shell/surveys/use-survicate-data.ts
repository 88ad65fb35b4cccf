/*
 * Queries the survey data while enabled, except in E2E runs, and hands the answer to
 * `surveyService`.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useEffectEvent } from 'react';
import { ENVS } from '@/shell/config';
import { surveyService } from '@/shell/reporting';
import { SurvicateUserDataDocument } from './documents.generated';

export const getEnv = () => ENVS;

/** Registers the member with the survey service once per opening of the signed-in area. */
export function useSurvicateData(isEnabled: boolean) {
  const { data } = useQuery(SurvicateUserDataDocument, {
    skip: !isEnabled || Boolean(getEnv().E2E),
  });
  // The effect depends on this boolean and not on `data`, so a refreshed answer doesn't register
  // the member again. The effect event still reads the latest `data`.
  const hasAnswer = Boolean(data);
  const register = useEffectEvent(() => {
    if (data) surveyService.register({ ...data.user, statistics: data.statistics });
  });
  useEffect(() => {
    if (hasAnswer) register();
  }, [hasAnswer]);
}
