import { createDynamicMiddleware } from '@reduxjs/toolkit';
import type { AppDispatch, RootState } from './types';

export const sessionMiddlewares = createDynamicMiddleware<RootState, AppDispatch>();

/**
 * Adds the middlewares of signing in and out. They need the store themselves, so the entry adds
 * them once it exists.
 */
export const addSessionMiddlewares = sessionMiddlewares.addMiddleware;
