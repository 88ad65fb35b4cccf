import { type ExploreRouteOptions, getExploreRoute } from '@/shell/tables';
import { navigate } from './navigator';

export function openExplore(options: ExploreRouteOptions): void {
  navigate(getExploreRoute(options));
}
