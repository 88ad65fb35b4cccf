/*
 * Shows the description of a class and how to prepare for it, with links in both texts. The hook
 * supplies the texts and takes care of failures, so the screen only chooses between shimmer and
 * content. The measured height of the description goes through state into `ShowHide`, next to the
 * collapsed height. For screen readers, focus moves to the header once there are details to read.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { A11y, type A11yHandle } from '@/components/accessibility';
import { PageShimmer } from '@/components/animations';
import { ShowHide } from '@/components/expandable-text';
import { NavigationHeader } from '@/components/headers';
import { useOnMount, useScreenReader } from '@/components/hooks';
import { createLinkFinder, HyperLink } from '@/components/links';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { fieldsOf } from '@/shell/helpers';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { bookingCheckinDataTracker } from './tracking';
import { useClassDetails } from './use-class-details';

/**
 * In density-independent pixels, the unit in which `onLayout` reports the full height.
 */
const COLLAPSED_HEIGHT = 192;

/**
 * Builds a translation object from the middle part of its key: `control('read_more')` points to
 * `class_slot_details.section.read_more.action.label`.
 */
const control = (name: string) => ({
  __typename: 'Translation',
  namespace: 'booking',
  key: `class_slot_details.section.${name}.action.label`,
});

const findAnyLink = createLinkFinder();
/**
 * Matches whose own text begins with two slashes are dropped and stay plain text. A match with a
 * scheme in front of the slashes is kept.
 */
const findLinks = (text: string) => findAnyLink(text).filter((link) => !link.text.startsWith('//'));

function ClassDetails(props: ScreenProps<'ClassDetails'>) {
  const { trackerData, origin } = props.route.params;
  const { t } = useTranslation(['class_page', 'booking']);
  const { details, loading } = useClassDetails(props);
  // Undefined until the description has been laid out for the first time.
  const [height, setHeight] = useState<number>();
  const header = useRef<A11yHandle>(null);
  // The hook stands on the left of `&&` so that it runs on every render, as React requires.
  const isReadOut = useScreenReader() && Boolean(details);

  // The fixed check-in fields are spread last, so they win over fields of the same name from the
  // route.
  useOnMount(() =>
    trackEvent('PV_class_slots_details', {
      ...fieldsOf(trackerData),
      label: origin,
      ...bookingCheckinDataTracker,
    }),
  );
  // Depends on the flag alone, so a new height or another render doesn't pull the focus back to
  // the header.
  useEffect(() => {
    if (isReadOut) header.current?.focus();
  }, [isReadOut]);

  // The header stays in place while loading and on failure. `flexShrink={0}` keeps the description
  // at its full height inside the collapsed wrapper, so that the measurement isn't the clipped
  // height. An empty or missing preparation text also removes its heading.
  return (
    <SafeAreaView insets={{ bottom: true }}>
      <A11y.Index index={1} ref={header}>
        <NavigationHeader background="white" title={t('class_details.title')} />
      </A11y.Index>
      {loading && (
        <Box width="90%" alignSelf="center" mt="xlarge">
          <PageShimmer />
        </Box>
      )}
      {details && (
        <ScrollView>
          <Box mh="medium" mv="xlarge">
            <ShowHide
              maxHeight={COLLAPSED_HEIGHT}
              currentlyHeight={height}
              seeMoreMessageKey={control('read_more')}
              seeLessMessageKey={control('show_less')}
            >
              <HyperLink
                linkify={findLinks}
                mb="xsmall"
                flexShrink={0}
                onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
              >
                {details.description}
              </HyperLink>
            </ShowHide>
            {details.preparation ? (
              <>
                <Text.Body1 bold accessibilityRole="header" mt="xlarge" mb="small">
                  {details.preparationTitle}
                </Text.Body1>
                <HyperLink linkify={findLinks}>{details.preparation}</HyperLink>
              </>
            ) : null}
          </Box>
        </ScrollView>
      )}
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(ClassDetails);
