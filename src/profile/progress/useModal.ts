import { useState } from 'react';

/** Whether something over the screen is open. */
export function useModal() {
  const [isModalVisible, setVisible] = useState(false);
  return {
    isModalVisible,
    showModal: () => setVisible(true),
    hideModal: () => setVisible(false),
  };
}
