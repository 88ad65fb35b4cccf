/*
 * Draws a wrapping row of chips, one for each tag in the list, and holds no state itself. The
 * caller answers which tags are selected and what a press does, so a chip changes when the caller
 * renders again with new answers.
 */
import { Box, type BoxProps, Chips } from '@/design-system/kit';
import { useTranslation } from '@/shell/i18n';
import { type ActivityTag, keyOf, nameOf, type TagDomain } from './tags';

interface TagListProps<Tag> {
  availableTags: readonly Tag[];
  isTagSelected: (tag: Tag) => boolean;
  onTagPress: (tag: Tag) => void;
  disableUnselectedTags?: boolean;
  domain: TagDomain;
  justifyContent?: BoxProps['justifyContent'];
}

export function TagList<Tag extends ActivityTag>({
  availableTags,
  isTagSelected,
  onTagPress,
  disableUnselectedTags = false,
  domain,
  justifyContent = 'center',
}: TagListProps<Tag>) {
  const { t } = useTranslation(domain);
  return (
    <Box
      testID="TagList"
      flexDirection="row"
      flexWrap="wrap"
      rowGap="xsmall"
      columnGap="xxsmall"
      justifyContent={justifyContent}
    >
      {availableTags.map((tag) => {
        const selected = isTagSelected(tag);
        // At the limit a selected tag still takes presses, so that the member can deselect it and
        // free a place. The press handler checks `disabled` again before it calls `onTagPress`.
        const disabled = disableUnselectedTags && !selected;
        return (
          <Chips
            key={keyOf(tag)}
            mr="zero"
            selected={selected}
            disabled={disabled}
            accessibilityState={{ disabled }}
            onPress={() => disabled || onTagPress(tag)}
          >
            {nameOf(tag, domain, t)}
          </Chips>
        );
      })}
    </Box>
  );
}
