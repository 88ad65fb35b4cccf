/*
 * Lists a partner's amenities as names that flow over several lines with dots between them, and
 * offers a placeholder of the same layout for the time before the answer. Each name is read aloud
 * with its place in the list, while the dots are hidden from screen readers.
 */
import { useWindowDimensions } from 'react-native';
import { AccessibleContainer } from '@/components/accessibility';
import { keyedWordsOf, TranslationText } from '@/components/texts';
import { SectionBand } from '@/components/wrappers';
import { Box, Skeleton, Text, waiting } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { BULLET } from '../shared/pieces';
import { placeText, SpokenList } from '../shared/spoken-list';
import { type AboutPage, ownText } from './use-translated-fields';

/**
 * Serves both as the width of each dot and as the negative left margin of the list. The two have
 * to stay equal: a name that begins a line then starts exactly at the edge of the clipping box,
 * with its dot 24 to the left of it.
 */
const DOT_WIDTH = 24;

interface AmenitiesProps {
  amenities: NonNullable<AboutPage['amenities']>;
  /**
   * Counts as true when left out. The about screen passes false when no text stands above the
   * amenities, so no band separates them from nothing.
   */
  showDivisor?: boolean;
}

export function Amenities({ amenities, showDivisor = true }: AmenitiesProps) {
  const { t } = useTranslation(['partner_page', 'partners_profile_mfe'], { nsMode: 'fallback' });
  // Null content becomes an empty list, so the heading still shows, without names below it.
  const names = amenities.content ?? [];
  return (
    <>
      {showDivisor && <SectionBand mt="xlarge" />}
      <Box pv="xlarge" ph="medium">
        <TranslationText
          as={Text.Body2}
          bold
          label={amenities.label ?? ownText('about_page.amenities')}
          namespace="partner_page"
          accessibilityRole="header"
        />
      </Box>
      {/* Each name has a dot before it. Where a name begins a line, its dot is outside the box and
          cut off. */}
      <Box mh="medium" overflow="hidden">
        <SpokenList
          items={names}
          keyOf={({ key }) => key}
          flexDirection="row"
          flexWrap="wrap"
          rowGap="xxsmall"
          ml={-DOT_WIDTH}
        >
          {(name, index) => (
            <Box flexDirection="row">
              <Text.Body2 aria-hidden color="deep" width={DOT_WIDTH} textAlign="center">
                {BULLET}
              </Text.Body2>
              <AccessibleContainer
                accessibilityLabel={`${placeText(t, index, names.length)}. ${keyedWordsOf(t, name)}`}
              >
                <TranslationText
                  as={Text.Body2}
                  label={name}
                  namespace="partners_profile_mfe"
                  color="deep"
                />
              </AccessibleContainer>
            </Box>
          )}
        </SpokenList>
      </Box>
    </>
  );
}

/**
 * One grey line of text; width and vertical margin vary by use, the rest is fixed.
 */
const AmenitiesSkeleton = (props: { width: number; mv: 'xlarge' | 'xxsmall' }) => (
  <Skeleton type="text" variant="body2" height={20} mh="medium" {...props} />
);

/**
 * The first bar stands for the heading. The others take the window's width less a fixed amount: at
 * 390 wide they are 350, 320 and 330. These amounts are also the keys, so they have to differ.
 */
export function AmenitiesPlaceholder() {
  const { width } = useWindowDimensions();
  return (
    <Box {...waiting()}>
      <SectionBand mt="xlarge" />
      <AmenitiesSkeleton width={120} mv="xlarge" />
      {[40, 70, 60].map((shorter) => (
        <AmenitiesSkeleton key={shorter} width={width - shorter} mv="xxsmall" />
      ))}
    </Box>
  );
}
