/** On a phone what was dragged is not pressed as well. */
export const swallowPress = () => {};
