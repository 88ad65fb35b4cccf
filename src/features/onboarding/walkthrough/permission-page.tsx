/*
 * Shows one permission with its picture and texts, a button that requests it and another that
 * moves on without asking. The name selects both the type for the request and the texts. The
 * parent decides in onDone what comes next, and may show this component again with another name.
 */
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/wrappers';
import { Button } from '@/design-system/kit';
import { Exploration, SmartWatch } from '@/resources/illustrations';
import {
  getPermission,
  PERMISSION_TYPE_LOCATION,
  PERMISSION_TYPE_NOTIFICATION,
} from '@/session/permissions';
import { useTranslation } from '@/shell/i18n';
import { useAppDispatch } from '@/store';
import { Page } from './page';

/**
 * The keys are also the first part of the text keys, so a new entry needs a title, a description
 * and an allow text in the walkthrough translations.
 */
const pages = {
  location: { type: PERMISSION_TYPE_LOCATION, picture: Exploration },
  notification: { type: PERMISSION_TYPE_NOTIFICATION, picture: SmartWatch },
};

export type PermissionName = keyof typeof pages;

interface PermissionPageProps {
  name: PermissionName;
  onDone: () => void;
}

/** Explains a permission before the system asks for it, which it does only once. */
export function PermissionPage({ name, onDone }: PermissionPageProps) {
  const { t } = useTranslation('walkthrough');
  const dispatch = useAppDispatch();
  const { type, picture } = pages[name];

  async function ask() {
    const tracking = { origin: 'walkthrough' };
    // Any answer other than undefined moves on, whatever it says; a permission is not required to
    // continue.
    const answer = await dispatch(getPermission({ permissionType: type, tracking }));
    // Undefined while an alert is open that leads to the system settings.
    if (answer !== undefined) onDone();
  }

  // The key makes React mount a new Page when the name changes from location to notification.
  // Otherwise the scroll position and the state of the arriving texts would carry over.
  return (
    <SafeAreaView insets={{ top: true, bottom: true }} backgroundColor="sand">
      <View style={styles.screen}>
        <Page
          key={name}
          picture={picture}
          title={t(`${name}.title`)}
          description={t(`${name}.description`)}
        />
        <View style={styles.actions}>
          <Button full testID="walkthrough-allow" onPress={ask}>
            {t(`${name}.allow`)}
          </Button>
          <Button.Text full secondary testID="walkthrough-next" onPress={onDone}>
            {t('not_now')}
          </Button.Text>
        </View>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 12 },
  actions: { gap: 8, marginTop: 24 },
});
