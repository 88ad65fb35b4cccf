import { NavigationService } from '@/shell/navigation-service';

const RETRY_MS = 500;

/** Reports the screen that is shown, now and whenever it changes. Returns the way to stop. */
export function followScreens(onScreen: (name: string) => void): () => void {
  let shown: string | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let stop = () => {};

  function report() {
    const name = NavigationService.getCurrentRoute()?.name;
    if (!name || name === shown) return;
    shown = name;
    onScreen(name);
  }

  function start() {
    const navigator = NavigationService.getRef();
    if (!navigator) {
      timer = setTimeout(start, RETRY_MS);
      return;
    }
    stop = navigator.addListener('state', report);
    report();
  }

  start();
  return () => {
    clearTimeout(timer);
    stop();
  };
}
