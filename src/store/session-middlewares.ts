import { createDynamicMiddleware } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './types';

export const sessionMiddlewares = createDynamicMiddleware<RootState, AppDispatch>();

/** Signing in and out needs the store to stand first, so its middlewares are put in by the entry. */
export const addSessionMiddlewares = sessionMiddlewares.addMiddleware;
