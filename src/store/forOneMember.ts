import type { Middleware } from '@reduxjs/toolkit';
import type { ApiResult } from '@/services/api/ApiClient';
import { tokenStore } from '@/services/api/tokenStore';

/**
 * An asynchronous action works for the member who was there when it began. After she has left, what
 * it dispatches changes nothing, and an action that it starts fails like a call.
 */
export const forOneMember: Middleware =
  ({ dispatch, getState }) =>
  (next) =>
  (action) => {
    if (typeof action !== 'function') return next(action);
    const { session } = tokenStore;
    const dispatchForHer = (hers: unknown) => {
      if (session === tokenStore.session) return dispatch(hers as never);
      const failure: ApiResult = [new Error('The member has signed out'), null];
      return typeof hers === 'function' ? Promise.resolve(failure) : hers;
    };
    return action(dispatchForHer, getState);
  };
