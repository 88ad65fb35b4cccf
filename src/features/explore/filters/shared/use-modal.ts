import { useState } from 'react';

/** Whether a pill's sheet is open. */
export function useModal(isOpenAtFirst = false) {
  const [isModalVisible, setVisible] = useState(isOpenAtFirst);
  return {
    isModalVisible,
    openModal: () => setVisible(true),
    closeModal: () => setVisible(false),
    toggleModal: () => setVisible((isVisible) => !isVisible),
  };
}

/**
 * The selection in a sheet that is not applied yet. Each time the sheet opens it starts from
 * `applied`.
 */
export function useDraft<Draft>(isVisible: boolean, applied: Draft) {
  const [draft, setDraft] = useState(applied);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setDraft(applied);
  }
  return [draft, setDraft] as const;
}
