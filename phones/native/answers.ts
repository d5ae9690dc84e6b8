// biome-ignore lint/suspicious/noExplicitAny: whatever native code takes and gives
export type Own = Record<string, any>;
type Done = (error: unknown, value?: unknown) => void;
type Ended = (news: { finished: boolean; value?: number }) => void;

declare const askServer: typeof fetch;

const screen = { width: 390, height: 844, scale: 3, fontScale: 1 };
const insets = { top: 47, right: 0, bottom: 34, left: 0 };

/** Warnings and errors on the console, and all alerts: she should meet none. */
export const complaints: string[] = [];
const alert = ({ title, message }: Own) => complaints.push(`${title}: ${message}`);

const texts = new Map<string, string>();
const secrets = new Map<string, string>();
const files = new Map<string, Uint8Array>();

const PHOTO = { uri: 'file:///cache/photo.heic', width: 1200, height: 1600 };
/** The parts of photos that the app has cut out. */
export const cutOut: object[] = [];

const drags = new Set<number>();
/** The views that a finger can drag, each with the gesture that waits for it. */
export const draggable = new Map<number, number>();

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

// React Native puts its own in their place.
const { performance, queueMicrotask } = globalThis;

/** What the functions of native modules answer, where the app needs it. */
export const answers: Record<string, Own> = {
  NativeMicrotasksCxx: { queueMicrotask },
  NativePerformanceCxx: { now: () => performance.now() },
  NativeAnimatedModule: animations,
  NativeAnimatedTurboModule: animations,

  PlatformConstants: {
    getConstants: () => ({ Version: 36, osVersion: '26.0', interfaceIdiom: 'phone' }),
  },
  DeviceInfo: { getConstants: () => ({ Dimensions: { window: screen, screen } }) },
  StatusBarManager: { getConstants: () => ({ HEIGHT: insets.top }) },
  DialogManagerAndroid: { showAlert: alert },
  AlertManager: { alertWithArgs: alert },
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
  },

  RNGestureHandlerModule: {
    createGestureHandler: (kind: string, gesture: number) =>
      kind === 'PanGestureHandler' && drags.add(gesture),
    attachGestureHandler: (gesture: number, view: number) =>
      drags.has(gesture) && draggable.set(view, gesture),
  },
};

/** The same of Expo's modules. */
export const expoAnswers: Record<string, Own> = {
  ExpoSecureStore: {
    getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
    setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
    deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  },
  ExpoNotificationPermissionsModule: { getPermissionsAsync: async () => ({ granted: false }) },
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
      text() {
        return this.answer.text();
      },
    },
  },
  FileSystem: {
    FileSystemFile: {
      made(uri: string) {
        this.uri = uri;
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
