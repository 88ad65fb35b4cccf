/*
 * Draws the entry to the assistant: a tag, a heading and a button beside an animation. The section
 * data decides only whether it is available; the texts come from the profile namespace, so the
 * title in the props isn't used. If it is unavailable, neither the section nor its page view
 * appears. A press on the button reports the event and then opens a URL by its id.
 */
import { Box, Button, Text } from '@/design-system/kit';
import { Tag } from '@/design-system/material';
import { keycloak } from '@/session/identity';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import type { SectionProps } from '../../shared/section';
import { Divisor } from '../../shared/section-header';
import { usePageView } from '../../tracking';
import { ChatAnimation } from './chat-animation';
import type { KestovaAiEntrypointFragmentFragment as Fragment } from './documents.generated';

const KESTOVA_AI_ACTIVATION_FLOW_URL_ID = 'kestova_ai_activation_flow';

/** Not translated. */
const BETA = 'Beta';

const KestovaAiEntrypointEventNames = {
  PAGE_VIEW: 'PV_kestova_ai_entrypoint',
  START_CHAT_PRESSED: 'kestova_ai_entrypoint_start_chat_pressed',
};
const params = { origin: 'profile', channel: 'whatsapp' };
/**
 * Built once outside the component, so usePageView gets the same object on each render. The press
 * event shares its params.
 */
const pageview = { name: KestovaAiEntrypointEventNames.PAGE_VIEW, params };

function startChat() {
  // Reported before the URL is opened, so that an opening that throws doesn't lose the event.
  trackEvent(KestovaAiEntrypointEventNames.START_CHAT_PRESSED, params);
  keycloak.openUrlID(KESTOVA_AI_ACTIVATION_FLOW_URL_ID);
}

export function KestovaAiEntrypoint({ position, sectionData }: SectionProps<Fragment>) {
  const { t } = useTranslation('profile');
  // The hook has to run on each render and so stands above the early return. It gets undefined
  // when there is nothing to view.
  usePageView(sectionData.isAvailable ? pageview : undefined);
  if (!sectionData.isAvailable) return null;

  return (
    <>
      <Divisor position={position} />
      <Box
        flexDirection="row"
        alignItems="center"
        justifyContent="space-between"
        ph="medium"
        pt="xlarge"
        pb="xxsmall"
      >
        <Box width={174} alignItems="flex-start" gap="xsmall">
          <Tag small variant="neutral">
            {BETA}
          </Tag>
          <Text.Display4 accessibilityRole="header">
            {t('section.kestova_ai.entrypoint.title')}
          </Text.Display4>
          <Button small onPress={startChat}>
            {t('section.kestova_ai.entrypoint.whatsapp.start_chat')}
          </Button>
        </Box>
        <ChatAnimation />
      </Box>
    </>
  );
}
