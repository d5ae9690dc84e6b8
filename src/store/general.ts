import { createReducer } from '@reduxjs/toolkit';
import type { ContentData } from '@/helpers/contentData';
import type { ContentCard } from '@/platform/contentCard';
import {
  APP_CONNECTIVITY_CHANGE,
  DISMISS_CONTENT_CARD,
  GET_CONTENT_DATA,
  LOADING_STATUS,
  NAV_COLOR_THEME,
  SAVE_CONTENT_CARD_DATA,
  SET_ACTIVE_TAB,
  SET_APP_STATE,
  STORE_BRANCH_LINK_DATA,
} from './actionTypes';
import type { AppDispatch } from './store';

/** Facts of the running app. */
export type General = {
  /** The colour that the header takes from the workout on show; null for the usual one. */
  navColorTheme: string | null;
  /** As the device reports it; null while it does not know. */
  isConnected: boolean | null;
  contentData: ContentData;
  /** What a link to the Workouts or the Nutrition tab carried, for that tab to act on. */
  branchLinkData: Record<string, unknown>;
  activeTab: string | null;
  /** "active", "background" or "inactive". */
  appState: string | null;
  dismissedContentCards: string[];
  contentCardData: ContentCard[] | null;
};

/** Says whether something loads. The store does not keep it: each screen shows what it waits for itself. */
export const loadingStatus = (bool: boolean) => ({ type: LOADING_STATUS, bool }) as const;
export const onAppConnectivityChange = (isConnected: boolean | null) =>
  ({ type: APP_CONNECTIVITY_CHANGE, payload: isConnected }) as const;
export const setNavColorTheme = (colour: string | null) =>
  ({ type: NAV_COLOR_THEME, payload: colour }) as const;
export const storeContentData = (data: ContentData) =>
  ({ type: GET_CONTENT_DATA, payload: { data } }) as const;
export const storeBranchLinkData = (data: Record<string, unknown>) =>
  ({ type: STORE_BRANCH_LINK_DATA, payload: { data } }) as const;
export const setActiveTab = (tab: string) => ({ type: SET_ACTIVE_TAB, payload: { tab } }) as const;
const setAppState = (state: string) => ({ type: SET_APP_STATE, payload: { state } }) as const;
export const updateAppState = (state: string, dispatch: AppDispatch) =>
  dispatch(setAppState(state));
export const dismissContentCard = (id: string) =>
  ({ type: DISMISS_CONTENT_CARD, payload: { id } }) as const;
export const saveContentCardData = (cards: ContentCard[]) =>
  ({ type: SAVE_CONTENT_CARD_DATA, payload: cards }) as const;

const initialState: General = {
  navColorTheme: null,
  isConnected: null,
  contentData: {},
  branchLinkData: {},
  activeTab: null,
  appState: null,
  dismissedContentCards: [],
  contentCardData: null,
};

export const generalReducer = createReducer(initialState, (builder) => {
  builder
    .addCase(
      APP_CONNECTIVITY_CHANGE,
      (general, { payload }: ReturnType<typeof onAppConnectivityChange>) => {
        general.isConnected = payload;
      },
    )
    .addCase(NAV_COLOR_THEME, (general, { payload }: ReturnType<typeof setNavColorTheme>) => {
      general.navColorTheme = payload;
    })
    .addCase(GET_CONTENT_DATA, (general, { payload }: ReturnType<typeof storeContentData>) => {
      general.contentData = payload.data;
    })
    .addCase(
      STORE_BRANCH_LINK_DATA,
      (general, { payload }: ReturnType<typeof storeBranchLinkData>) => {
        general.branchLinkData = payload.data;
      },
    )
    .addCase(SET_ACTIVE_TAB, (general, { payload }: ReturnType<typeof setActiveTab>) => {
      general.activeTab = payload.tab;
    })
    .addCase(SET_APP_STATE, (general, { payload }: ReturnType<typeof setAppState>) => {
      general.appState = payload.state;
    })
    .addCase(
      DISMISS_CONTENT_CARD,
      (general, { payload }: ReturnType<typeof dismissContentCard>) => {
        general.dismissedContentCards.push(payload.id);
      },
    )
    .addCase(
      SAVE_CONTENT_CARD_DATA,
      (general, { payload }: ReturnType<typeof saveContentCardData>) => {
        general.contentCardData = payload;
      },
    );
});
