/*
 * Supplies the header's heart icon and switches the favourite state when it is pressed. The state
 * comes from the caller and isn't kept here: the mutation's cache update changes the source, and
 * the new value returns through the options. Apollo runs that update first with the optimistic
 * answer and undoes it if the request fails, which gives the immediate change and the return.
 */
import type { ApolloCache, ErrorLike } from '@apollo/client';
import { useId } from 'react';
import type { HeaderIconConfig } from '@/components/headers';
import { icons } from '@/design-system/assets';
import type { Color } from '@/design-system/kit';
import { errorReports } from '@/platform/error-reports';
import { useMutation } from '@/session/graphql';
import { useTranslation } from '@/shell/i18n';
import { FavoriteDocument, UnfavoriteDocument } from '../documents.generated';

export const FavoriteType = { PARTNER: 'PARTNER', CLASS: 'CLASS', APP: 'APP' } as const;

type Action = 'favorite' | 'unfavorite';

export type UpdateCache = (cache: ApolloCache, answer: { data?: object | null }) => void;

interface FavoriteOptions {
  id?: string;
  type: keyof typeof FavoriteType;
  partnerName?: string;
  /** Null means that the partner is no favourite. If it is undefined, there is no icon. */
  favoriteIconState?: boolean | null;
  variantFilled?: Color;
  variantEmpty?: Color;
  trackerFavorite: (action: Action, error?: ErrorLike) => void;
  updateCache?: UpdateCache;
}

/** The query whose answer contains the member's favourites. */
const changes = ['profilePerformance'];

/** The heart icon of a header. It changes at once, and back again if the request fails. */
export function useFavoriteHeader({
  id,
  type,
  partnerName,
  favoriteIconState: isFavorite,
  variantFilled = 'upliftNew',
  variantEmpty = 'staminaNew',
  trackerFavorite,
  updateCache,
}: FavoriteOptions): HeaderIconConfig | undefined {
  const { t } = useTranslation('partner_page');
  const iconId = useId();
  // The optimistic field is null because no user id is known yet. Its presence is enough for the
  // cache update, which looks at the field's name.
  const [favorite, adding] = useMutation(FavoriteDocument, {
    optimisticResponse: { favorite: null },
    changes,
  });
  const [unfavorite, removing] = useMutation(UnfavoriteDocument, {
    optimisticResponse: { unfavorite: null },
    changes,
  });

  // This return must stay below the hooks, because React needs the same hooks in the same order on
  // each render.
  if (isFavorite === undefined) return undefined;

  async function toggle() {
    if (!id) return;
    const action = isFavorite ? 'unfavorite' : 'favorite';
    const options = { variables: { id, type }, update: updateCache };
    // The outcome is read from the error field of the answer. The tracker is called after success
    // and after failure, with the error undefined on success.
    const { error } = await (isFavorite ? unfavorite(options) : favorite(options));
    if (error) errorReports.captureException(error);
    trackerFavorite(action, error);
  }

  const verb = isFavorite ? 'remove' : 'add';
  const spoken = `accessibility.header.${verb}_favorite_button`;
  return {
    id: iconId,
    icon: isFavorite ? icons.FavoriteFilled : icons.Favorite,
    variant: isFavorite ? variantFilled : variantEmpty,
    loading: adding.loading || removing.loading,
    onPress: toggle,
    title: t(`favorites.${verb}`),
    accessible: true,
    accessibilityRole: 'button',
    accessibilityLabel: t(`${spoken}.label`),
    accessibilityHint: partnerName ? t(`${spoken}.hint`, { partner_name: partnerName }) : undefined,
  };
}
