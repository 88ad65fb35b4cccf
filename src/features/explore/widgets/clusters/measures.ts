const CARD_MIN_WIDTH = 280;
const CARD_MAX_WIDTH = 390;

export const CARD_HEIGHT = 200;
export const CARD_HORIZONTAL_MARGIN = 20;
export const CARD_GAP = 16;

export const getCardItemWidth = (screenWidth: number) =>
  Math.max(CARD_MIN_WIDTH, Math.min(CARD_MAX_WIDTH, screenWidth - 2 * CARD_HORIZONTAL_MARGIN));

export const getCardMaxItems = (cardWidth: number, slot = 48) =>
  Math.floor((cardWidth - 2 * CARD_HORIZONTAL_MARGIN) / slot);

/** The picture gets smaller on a narrow card, so that the texts keep their width. */
export const getPictureWidth = (cardWidth: number) => Math.min(160, cardWidth - 184);
