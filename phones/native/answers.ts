// biome-ignore lint/suspicious/noExplicitAny: whatever native code takes and gives
export type Own = Record<string, any>;
type Done = (error: unknown, value?: unknown) => void;
type Ended = (news: { finished: boolean; value?: number }) => void;

declare const askServer: typeof fetch;

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

const texts = new Map<string, string>();
const secrets = new Map<string, string>();
const files = new Map<string, Uint8Array>();

const PHOTO = { uri: 'file:///cache/photo.heic', width: 1200, height: 1600 };
/** The parts of photos that the app has cut out. */
export const cutOut: object[] = [];

const drags = new Set<number>();
/** The views that a finger can draw, each with the gesture that waits for it. */
export const drawable = new Map<number, number>();

/** Nothing is seen to move, but it takes its time. */
const moving = new Map<number, Ended>();
const animations = {
  startAnimatingNode(id: number, _node: number, { frames, iterations, toValue }: Own, tell: Ended) {
    moving.set(id, tell);
    const end = () => moving.delete(id) && tell({ finished: true, value: toValue });
    if (iterations !== -1) setTimeout(end, (frames?.length ?? 30) * 16);
  },
  stopAnimation(id: number) {
    const tell = moving.get(id);
    moving.delete(id);
    tell?.({ finished: false });
  },
};

const { queueMicrotask } = globalThis;

/** What the functions of native modules answer, where the app needs it. */
export const answers: Record<string, Own> = {
  NativeMicrotasksCxx: { queueMicrotask },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work: (time: object) => void) =>
      setTimeout(() => work({ didTimeout: false, timeRemaining: () => 10 })),
  },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,

  PlatformConstants: {
    getConstants: () => ({
      Version: 36,
      osVersion: '26.0',
      interfaceIdiom: 'phone',
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
    }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top }) },
  AppState: { getConstants: () => ({ initialAppState: 'active' }) },
  RNCSafeAreaContext: {
    getConstants: () => ({ initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...screen } } }),
  },
  RNCNetInfo: {
    getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }),
  },

  RNCAsyncStorage: {
    multiGet: (keys: string[], done: Done) =>
      done(
        null,
        keys.map((key) => [key, texts.get(key) ?? null]),
      ),
    multiSet: (pairs: [string, string][], done: Done) => {
      for (const [key, text] of pairs) texts.set(key, text);
      done(null);
    },
    multiRemove: (keys: string[], done: Done) => {
      for (const key of keys) texts.delete(key);
      done(null);
    },
    getAllKeys: (done: Done) => done(null, [...texts.keys()]),
  },

  RNGestureHandlerModule: {
    createGestureHandler: (kind: string, gesture: number) =>
      kind === 'PanGestureHandler' && drags.add(gesture),
    attachGestureHandler: (gesture: number, view: number) =>
      drags.has(gesture) && drawable.set(view, gesture),
  },
};

/** The same of Expo's modules. */
export const expoAnswers: Record<string, Own> = {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoCrypto: { digestStringAsync: async (_algorithm: string, text: string) => btoa(text) },
  FileSystem: { documentDirectory: 'file:///documents/', cacheDirectory: 'file:///cache/' },
  ExponentImagePicker: {
    launchImageLibraryAsync: async () => ({ canceled: false, assets: [PHOTO] }),
  },
  ExpoImageManipulator: {
    manipulate: () => new globalThis.expo.modules.ExpoImageManipulator.Context(),
  },
};

/** The same of the objects that Expo's modules make; `made` is called with each new one. */
export const expoObjects: Record<string, Record<string, Own & ThisType<Own>>> = {
  ExpoFetchModule: {
    NativeRequest: {
      made(response: Own) {
        this.response = response;
      },
      async start(address: string, request: object, body: BodyInit | null) {
        this.response.answer = await askServer(address, { ...request, body });
      },
    },
    NativeResponse: {
      get _rawHeaders() {
        return [...this.answer.headers];
      },
      get status() {
        return this.answer.status;
      },
      get url() {
        return this.answer.url;
      },
      text() {
        return this.answer.text();
      },
      arrayBuffer() {
        return this.answer.arrayBuffer();
      },
    },
  },
  FileSystem: {
    FileSystemFile: {
      made(uri: string) {
        this.uri = uri;
      },
      get exists() {
        return files.has(this.uri);
      },
      async bytes() {
        return files.get(this.uri);
      },
    },
  },
  ExpoImageManipulator: {
    Context: {
      crop: (area: object) => void cutOut.push(area),
      renderAsync: async () => new globalThis.expo.modules.ExpoImageManipulator.Image(),
    },
    Image: {
      async saveAsync() {
        const uri = 'file:///cache/photo.jpg';
        files.set(uri, new Uint8Array([0xff, 0xd8, 0xff]));
        return { uri, width: 1200, height: 1200 };
      },
    },
  },
};
