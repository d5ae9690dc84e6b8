import { tokenStore } from '@/services/api/tokenStore';
import { SESSION_TOKEN_KEYS, saveCognitoToken } from '@/services/api/tokens';
import type { UserProfile } from '@/services/profile/UserProfile';
import { makeRoomFor } from '@/services/session/makeRoomFor';
import { logoutUser } from '@/shell/session/logoutUser';
import { replayOfflineWork } from '@/shell/session/replayOfflineWork';
import { onAppConnectivityChange, updateAppState } from '@/store/general';
import { storeProfileData } from '@/store/offlineData/profileData';
import { createStore, persistConfig } from '@/store/store';
import { inTurn } from '../inTurn';
import { forgetTimers, pass } from './clock';
import type { Server } from './Server';

export type Person = { id: number; email: string; token: string };

/** A phone with the real store in it, which is saved in a memory that outlives the app. */
export class Phone {
  private app!: ReturnType<typeof createStore>;
  private readonly memory = new Map<string, string>();
  /** Without it, what the app saves is lost. */
  private power = { isOn: true };

  constructor(private readonly server: Server) {}

  get store() {
    return this.app.store;
  }

  async start() {
    const power = { isOn: true };
    const { memory } = this;
    this.power = power;
    this.app = createStore({
      ...persistConfig,
      storage: {
        getItem: async (key) => memory.get(key) ?? null,
        setItem: async (key, text) => void (power.isOn && memory.set(key, text)),
        multiRemove: async (keys) => {
          for (const key of keys) if (power.isOn) memory.delete(key);
        },
      },
    });
    await this.app.persistor.restored;
    updateAppState('active', this.store.dispatch);
    this.setConnection(this.server.isReachable);
  }

  /** Phones send an app to the background before they end it. */
  async end() {
    updateAppState('background', this.store.dispatch);
    await this.app.persistor.flush();
    await this.crash();
  }

  /** Without a warning. Whatever the app was doing then leads to nothing. */
  async crash() {
    this.power.isOn = false;
    const { isReachable } = this.server;
    this.server.isReachable = false;
    this.server.hangUp();
    jest.runOnlyPendingTimers();
    await inTurn(this.store, async () => {});
    await this.server.settle();
    forgetTimers();
    this.server.isReachable = isReachable;
  }

  async restart() {
    await this.end();
    await this.start();
  }

  async comeToFront() {
    updateAppState('background', this.store.dispatch);
    await pass(1000);
    updateAppState('active', this.store.dispatch);
    this.sync();
  }

  /** What the app does when the connection is there again, and when the member comes back to it. */
  sync() {
    replayOfflineWork();
  }

  setConnection(isReachable: boolean) {
    this.server.isReachable = isReachable;
    this.store.dispatch(onAppConnectivityChange(isReachable));
    if (isReachable) this.sync();
  }

  /** The app learns who has signed in only after her tokens are there, and may sync in between. */
  async signIn({ id, email, token }: Person) {
    await tokenStore.endSession(SESSION_TOKEN_KEYS);
    await saveCognitoToken(token);
    this.sync();
    await this.server.settle();
    await makeRoomFor(id);
    this.store.dispatch(storeProfileData({ id, email } as UserProfile));
    this.sync();
  }

  async signOut() {
    let isLeaving = true;
    logoutUser(true).finally(() => {
      isLeaving = false;
    });
    while (isLeaving) {
      await this.server.settle();
      await pass(1000);
    }
  }
}
