/** Sounds that nobody hears. */
export const createAudioPlayer = () => ({ addListener() {}, play() {}, pause() {}, remove() {} });

export const setAudioModeAsync = async () => {};
