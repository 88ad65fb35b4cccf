/*
 * Chooses between the modular and the legacy partner page by the `enableModularPartnerPage` config
 * and exports the choice wrapped in the V3 theme. Both branches get the same route props.
 * `prepare` is separate from rendering and loads the translation namespaces that the legacy page
 * lists.
 */
import { withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { loadNamespaces } from '@/shell/i18n';
import { useConfig } from '@/store';
import { NAMESPACES, PartnerPageLegacy } from './partner-page-legacy';

function ModularPartnerPage({ route: { params } }: ScreenProps<'PartnerPage'>) {
  return (
    <Box>
      <Text>
        Modular Partner Page {params.partnerId}
        {params.slug}
      </Text>
    </Box>
  );
}

function PartnerPage(props: ScreenProps<'PartnerPage'>) {
  const isModular = useConfig('enableModularPartnerPage');
  const { partnerId, slug } = props.route.params;
  // This return comes after the hooks, so the order of hooks stays the same when the config
  // changes.
  if (isModular) return <ModularPartnerPage {...props} />;
  // The key resets the page when a link opens another partner on it.
  return <PartnerPageLegacy key={partnerId ?? slug} {...props} />;
}

export const prepare = () => loadNamespaces(NAMESPACES);

export default withNivraRebrandV3Theme(PartnerPage);
