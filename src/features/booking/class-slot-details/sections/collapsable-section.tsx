/*
 * Shows a titled section whose text can be folded. With a highlight, that text stays and the
 * description opens below it; without one, a long description is cut to two lines. The first
 * layout measures the whole description and so settles whether a toggle is needed, and from the
 * first press on the reader's choice replaces the server's initial state. The block is a single
 * pressable, whose spoken label is put together from the text that shows.
 */
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { TranslationText } from '@/components/texts';
import { Text } from '@/design-system/kit';
import { accessibility } from '@/platform/accessibility';
import { Pressable } from '@/platform/press-guard';
import { useTranslation } from '@/shell/i18n';
import { trackEvent } from '@/shell/reporting';
import { trackParamsOf, wordsOf } from '../../server-records';
import type { Tracked } from '../model';
import type { CollapsableSectionFragment } from './documents.generated';
import { LinkWords, TitledSection } from './titled-section';

const COLLAPSED_LINES = 2;
const LINE_HEIGHT = 24;
const FOCUS_AFTER_MS = 200;

interface CollapsableProps extends Tracked {
  id: string;
  section: CollapsableSectionFragment;
}

const testIdOf = (id: string, part: string) =>
  `class-slot-details.collapsable-section-${id}.${part}`;

function ClassSlotDetailsShowHide({ id, section, defaultTrackData }: CollapsableProps) {
  const { highlight, description, readMoreMessageKey, readLessMessageKey } = section;
  const { t } = useTranslation('booking');
  const block = useRef<View>(null);
  // Undefined until the description has been measured, which counts as not long.
  const [isLong, setIsLong] = useState<boolean>();
  // Undefined until the first press; till then `initialExpanded` decides.
  const [chosen, setChosen] = useState<boolean>();
  /**
   * The description's lines, of which a screen reader hears those that show. Browsers don't report
   * them, so there it hears the whole text.
   */
  const [lines, setLines] = useState<string[]>();
  const hasToggle = Boolean(highlight || isLong);
  // The description is shown whole until it is measured, because only a whole text can be.
  const isExpanded = !hasToggle || (chosen ?? Boolean(section.initialExpanded));

  // Moves the focus back to the block after a press, but not when the screen opens, as nothing is
  // chosen then. A new press or an unmount cancels the pending timer.
  useEffect(() => {
    if (chosen === undefined) return;
    const timer = setTimeout(
      () => block.current && accessibility.focus(block.current),
      FOCUS_AFTER_MS,
    );
    return () => clearTimeout(timer);
  }, [chosen]);

  // Takes only the first height above zero, which is that of the whole text. At 72 it exceeds 24 *
  // 2 = 48 and counts as long. Measured again when cut, the same text would be 48 high, count as
  // short and lose its toggle.
  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (isLong === undefined && layout.height > 0)
      setIsLong(layout.height > LINE_HEIGHT * COLLAPSED_LINES);
  }

  function toggle() {
    trackEvent('class_slot_details_read_more_press', {
      ...defaultTrackData,
      ...trackParamsOf(section),
    });
    // Negates what is shown, not `chosen`: if the section starts open, `chosen` is still
    // undefined, and the first press must close it.
    setChosen(!isExpanded);
  }

  const control = isExpanded ? readLessMessageKey : readMoreMessageKey;
  const controlWords = hasToggle ? wordsOf(t, control.value) : '';
  const lead = wordsOf(t, highlight?.value);
  const whole = wordsOf(t, description?.value);
  // Open, both texts are spoken. Folded, it is the highlight, or else the first two known lines,
  // or else the whole description. The lines come from the first report only, when the text was
  // not cut yet.
  const shown = isExpanded
    ? [lead, whole].filter(Boolean).join(' ')
    : (lead ?? lines?.slice(0, COLLAPSED_LINES).join(' ') ?? whole);

  return (
    <Pressable
      ref={block}
      accessibilityLabel={`${shown}\n ${controlWords}`}
      {...(hasToggle
        ? {
            accessibilityRole: 'button',
            accessibilityState: { expanded: isExpanded },
            accessibilityHint: wordsOf(t, control.accessibilityHint),
            onPress: toggle,
          }
        : { tabIndex: -1 })}
      style={{ gap: 12 }}
    >
      {highlight && (
        <TranslationText
          color="text.secondary"
          label={highlight.value}
          testID={testIdOf(id, 'highlight')}
        />
      )}
      {description && (isExpanded || !highlight) && (
        <TranslationText
          as={Text.Body2}
          label={description.value}
          numberOfLines={isExpanded ? undefined : COLLAPSED_LINES}
          onLayout={measure}
          onTextLayout={({ nativeEvent }) =>
            setLines((known) => known ?? nativeEvent.lines.map(({ text }) => text))
          }
          testID={testIdOf(id, 'description')}
        />
      )}
      {hasToggle && <LinkWords>{controlWords}</LinkWords>}
    </Pressable>
  );
}

export function ClassSlotDetailsCollapsableSectionComponent(props: CollapsableProps) {
  const { title, highlight, description } = props.section;
  return (
    <TitledSection title={title} titleTestID={testIdOf(props.id, 'title')}>
      {(highlight || description) && <ClassSlotDetailsShowHide {...props} />}
    </TitledSection>
  );
}
