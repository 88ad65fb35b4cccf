/*
 * Loads the settings and draws them as titled cards, with a placeholder while there is nothing to
 * show and a message with a retry when loading fails. Sections owns the query and picks one of the
 * three; Options draws a card and leaves each row to SectionOption. The settings trace ends once
 * the wait is over.
 */
import { useEffect } from 'react';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { copyFor } from '@/components/feedback';
import { useAutoRefresh, useWhileOffline } from '@/components/hooks';
import { TranslationText } from '@/components/texts';
import { Box, Button, Skeleton, Text } from '@/design-system/kit';
import { useQuery } from '@/session/graphql';
import { isNetworkErrorOrTimeout } from '@/session/network';
import { PerformanceTraces } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { SettingsDocument } from './documents.generated';
import { type Section, SectionOption } from './section-option';
import { SettingsTraces } from './traces';

const card = { bg: 'white', bRadius: 'regular', ph: 'small' } as const;

function Placeholder() {
  // Two cards, with three rows and two. The counts are also the React keys, so they must differ.
  const sections = [3, 2];
  return sections.map((rows) => (
    <Box key={rows} aria-hidden>
      <Skeleton type="text" variant="overline" width={112} mb="xsmall" color="secondary" />
      <Box {...card} pv="xsmall" gap="xlarge">
        {Array.from({ length: rows }, (_, row) => String(row)).map((row) => (
          <Skeleton key={row} type="text" variant="body1" />
        ))}
      </Box>
    </Box>
  ));
}

interface FailureProps {
  error: unknown;
  onRetry: () => void;
  refresh: () => unknown;
}

function Failure({ error, onRetry, refresh }: FailureProps) {
  const { t } = useTranslation('code_cross');
  // The hook runs on every render, as hooks must; the flag tells it whether this error comes from
  // the network.
  useWhileOffline(isNetworkErrorOrTimeout(error), { refresh });
  const copy = copyFor(error);
  return (
    <Box {...card} pv="medium" gap="xsmall" alignItems="flex-start" accessibilityRole="alert">
      <Text.H5 bold color="secondary">
        {t(copy.title)}
      </Text.H5>
      <Text.Body1 color="deep">{t(copy.description)}</Text.Body1>
      <Button small testID="settings-retry" onPress={onRetry}>
        {t(copy.buttonLabel)}
      </Button>
    </Box>
  );
}

/**
 * The lines show only because each row brings its own white background over the coloured box. A
 * row that draws nothing adds no gap.
 */
function Options({ title, options }: Section) {
  return (
    <Box>
      <TranslationText
        as={Text.SectionTitle}
        label={title}
        namespace="settings"
        accessibilityRole="header"
        color="deep"
        mb="xsmall"
      />
      <Box {...card}>
        {/* The lines are the gaps, so that there is one between any two that show. */}
        <Box gap={1} bg="elements.lineAndBorders">
          <WhatCanBeDrawn data={options}>
            {options.map((option) => (
              <SectionOption key={option.id} option={option} />
            ))}
          </WhatCanBeDrawn>
        </Box>
      </Box>
    </Box>
  );
}

/** The settings that the server chooses for this member. */
export function Sections() {
  // Cached settings show at once while a request brings newer ones. Because status changes are
  // notified, a retry sets loading again and the placeholder replaces the failure.
  const settings = useQuery(SettingsDocument, {
    fetchPolicy: 'cache-and-network',
    notifyOnNetworkStatusChange: true,
  });
  useAutoRefresh(settings);
  const { data, loading, error, refetch, refresh } = settings;
  const sections = data?.settings?.sections;
  // Cached sections count as done even while loading, and so does a failure, so the trace doesn't
  // stay open after an error.
  const isDone = Boolean(sections) || !loading;

  useEffect(() => {
    if (isDone) PerformanceTraces.stopTracing(SettingsTraces.SETTINGS);
  }, [isDone]);

  if (!sections && loading) return <Placeholder />;
  // Also reached when settings is null without an error. The arrow keeps a press event from
  // reaching refetch, which takes its first argument as query variables.
  if (!sections) return <Failure error={error} onRetry={() => refetch()} refresh={refresh} />;
  return (
    <WhatCanBeDrawn data={sections}>
      {sections.map((section) => (
        <Options key={section.id} {...section} />
      ))}
    </WhatCanBeDrawn>
  );
}
