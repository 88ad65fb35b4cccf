/*
 * Shows a partner app's description, shortened until the member expands it, and below it a list of
 * further information. All the content arrives in the route's parameters, so nothing is requested
 * here. Viewing, expanding and going back are each reported with parameters made from the app's id
 * and whether the member has a plan. The further information is drawn inside its own boundary,
 * separate from the description.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { WhatCanBeDrawn } from '@/components/error-boundary';
import { ShowHide } from '@/components/expandable-text';
import { NavigationHeader } from '@/components/headers';
import { useAnnouncement } from '@/components/hooks';
import { TranslationText } from '@/components/texts';
import { SafeAreaView, withNivraRebrandV3Theme } from '@/components/wrappers';
import { Box, Text } from '@/design-system/kit';
import type { ScreenProps } from '@/navigation/routes';
import { useUser } from '@/session/user-provider';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import type { AppPageRecord } from '../page/types';
import { trackerParamsOf } from '../tracking';

/**
 * Builds a label in the shape of a translation record, for the texts that come from the app and
 * not from the page's data. The const assertion keeps the literal types of __typename and
 * namespace.
 */
const linkText = (key: string) =>
  ({ __typename: 'Translation', key, namespace: 'partner_page' }) as const;

/**
 * Each title is read out with its position, so the first of three gets the numbers 1 and 3 before
 * its text. The titles are also the React keys and have to differ from each other.
 */
function MoreInformation({
  page: { moreInformation, moreInformationLabel },
}: {
  page: AppPageRecord;
}) {
  const { t } = useTranslation('partner_page');
  // Without entries the heading and the white box are left out too, not just the list.
  if (moreInformation.length === 0) return null;
  return (
    <Box bg="white" mt="xsmall" ph="medium" pv="xlarge" gap="large">
      <TranslationText
        as={Text.Body2}
        bold
        accessibilityRole="header"
        namespace="partner_apps"
        label={moreInformationLabel}
      />
      {moreInformation.map(({ title, content }, index) => (
        <Box key={title} gap={1}>
          <Text.Body1
            accessibilityRole="header"
            accessibilityLabel={`${t('accessibility.list.item_count', { current_item: index + 1, total_items: moreInformation.length })}. ${title}`}
          >
            {title}
          </Text.Body1>
          <TranslationText
            as={Text.Body2}
            color="text.secondary"
            namespace="partner_apps"
            label={content}
          />
        </Box>
      ))}
    </Box>
  );
}

function AboutApp({ navigation, route }: ScreenProps<'AboutApp'>) {
  // In fallback mode a key is looked up in partner_apps first and then in partner_page.
  const { t } = useTranslation(['partner_apps', 'partner_page'], { nsMode: 'fallback' });
  const { data } = route.params;
  const { id, name, description } = data.app;
  const { userHasPlan } = useUser();
  // Undefined until the text has been laid out. onLayout then reports its height, and ShowHide
  // receives it next to the limit of 192. A change in the text's height, for example through a
  // larger font, reports again.
  const [height, setHeight] = useState<number>();
  // Serves the press handlers. The effect below builds its own parameters, so that it can depend
  // on the two plain values they are made from.
  const trackerParams = trackerParamsOf(id, userHasPlan);

  // Reports the view on mounting, and once more if the app or the member's plan changes while the
  // screen is open.
  useEffect(
    () => trackEvent('PV_partner_details', trackerParamsOf(id, userHasPlan)),
    [id, userHasPlan],
  );

  useAnnouncement(t('accessibility.about_app.screen_title', { app_name: name }));

  // Reports before navigating, while the screen is still there.
  function goBack() {
    trackEvent('partner_page_details_back_button', trackerParams);
    navigation.goBack();
  }

  return (
    <SafeAreaView insets={{ bottom: true }}>
      <NavigationHeader
        background="white"
        onPress={goBack}
        fixedHeaderTitle={
          <TranslationText
            as={Text.Body2}
            namespace="partner_apps"
            label={data.aboutScreenTitle}
            bold
            mh="large"
            accessibilityRole="header"
            accessibilityLabel={t('accessibility.about_app.header.title', { app_name: name })}
          />
        }
      />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <Box bg="clear">
          <Box bg="white" ph="medium" pv="xlarge">
            <ShowHide
              maxHeight={192}
              currentlyHeight={height}
              seeMoreMessageKey={linkText('show_more')}
              seeLessMessageKey={linkText('show_less')}
              onShowMore={() => trackEvent('partner_details_inspected', trackerParams)}
            >
              <Text.Body1 onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
                {description}
              </Text.Body1>
            </ShowHide>
          </Box>
          <WhatCanBeDrawn data={data}>
            <MoreInformation page={data} />
          </WhatCanBeDrawn>
        </Box>
      </ScrollView>
    </SafeAreaView>
  );
}

export default withNivraRebrandV3Theme(AboutApp);
