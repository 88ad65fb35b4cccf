const ROW_HEIGHT = 72;
const DIVIDER_HEIGHT = 1;
export const OWN_PLAN_TAG_HEIGHT = 26;
export const SECTION_TITLE_HEIGHT = 32;
export const HEADER_HEIGHT = ROW_HEIGHT + SECTION_TITLE_HEIGHT;

/** The position of a plan's row, so that the list can scroll there without measuring. */
export function getPlanRowLayout(
  plans: readonly { id: string }[],
  index: number,
  { userPlanId, top }: { userPlanId?: string; top: number },
) {
  const heights = plans.map(
    ({ id }, place) =>
      ROW_HEIGHT +
      (place < plans.length - 1 ? DIVIDER_HEIGHT : 0) +
      (id === userPlanId ? OWN_PLAN_TAG_HEIGHT : 0),
  );
  const offset = heights.slice(0, index).reduce((sum, height) => sum + height, top);
  return { index, offset, length: heights[index] ?? ROW_HEIGHT };
}
