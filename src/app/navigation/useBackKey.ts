/** On a phone the navigators themselves listen to the back button. */
export const useBackKey = () => {};
