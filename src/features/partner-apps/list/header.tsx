/*
 * Draws the top of the apps list: a navigation bar with a way out and a settings icon, then the
 * title and tag, then the heading of the rows. While the list loads, skeletons replace the texts,
 * so the placeholder keys passed as title and tag are never translated here. Both press handlers
 * send their event before they act.
 */
import { useNavigation } from '@react-navigation/native';
import type { Animated } from 'react-native';
import { GradientHeader, NavigationHeader } from '@/components/headers';
import { type ServerText, TranslationText } from '@/components/texts';
import { icons } from '@/design-system/assets';
import { Box, Skeleton, Tag, Text, waiting } from '@/design-system/kit';
import { exitApp } from '@/platform/back-button';
import { useTranslation } from '@/shell/i18n';
import { ListTitle } from './rows';
import { type CommonTrackParams, trackNaviteBackButtonPress, trackSettingsPress } from './tracking';

interface HeaderProps {
  commonTrackParams: CommonTrackParams;
  /**
   * False when there are no rows, because the heading would then have nothing below it.
   */
  isListTitleVisible: boolean;
  isLoading: boolean;
  origin: string;
  /**
   * Written by the screen's onScroll and handed to GradientHeader, so it must be the same object
   * on each render.
   */
  scrollY: Animated.Value;
  title: ServerText;
  tag: ServerText;
  listTitle: ServerText;
}

export function Header({
  commonTrackParams,
  isListTitleVisible,
  isLoading,
  origin,
  scrollY,
  title,
  tag,
  listTitle,
}: HeaderProps) {
  const { t } = useTranslation('partner_apps');
  const navigation = useNavigation();

  // The bar's back press closes the app instead of going back in the stack. The event goes first,
  // as nothing should depend on code that runs after exitApp.
  function leaveApp() {
    trackNaviteBackButtonPress(commonTrackParams);
    exitApp();
  }

  // The origin is used twice: as a parameter of the event and as a route parameter for the
  // settings screen.
  function openSettings() {
    trackSettingsPress(commonTrackParams, { origin });
    navigation.navigate('Settings', { origin });
  }

  const settings = {
    id: 'AppsList_Header_SettingsIcon',
    icon: icons.Settings,
    accessibilityLabel: t('accessibility.settings'),
    onPress: openSettings,
  };
  // The skeletons stand for two title lines and a tag, 28, 28 and 20 high. Once loaded, the tag is
  // left out if the server sends none, while the title is drawn in any case.
  return (
    <>
      <GradientHeader
        scrollY={scrollY}
        headerComponent={
          <NavigationHeader
            background="transparent"
            titleVariant="stamina"
            kestovaIcon={{ visible: true, size: 'xlarge' }}
            rightIcons={[settings]}
            onPress={leaveApp}
          />
        }
      />
      {isLoading ? (
        <Box alignItems="center" gap="xxsmall" mt="large" mb="xlarge" {...waiting()}>
          <Skeleton width={256} height={28} />
          <Skeleton width={200} height={28} />
          <Skeleton width={96} height={20} mt="small" />
        </Box>
      ) : (
        <Box alignItems="center" gap="small" mt="large" mb="xlarge" mh="xxlarge">
          <TranslationText
            as={Text.Display4}
            namespace="apps_list"
            label={title}
            bold
            textAlign="center"
            accessibilityRole="header"
          />
          {tag && (
            <TranslationText
              as={Tag}
              namespace="apps_list"
              label={tag}
              large
              variant="success"
              bg="success"
              borderWidth={0}
              alignSelf="center"
            />
          )}
        </Box>
      )}
      {isListTitleVisible && <ListTitle isLoading={isLoading} label={listTitle} />}
    </>
  );
}
