import { Clock } from '../../platform/Clock';
import { outside } from '../../platform/outside';
import { single } from '../../platform/single';

const VIEW_DELAY_MS = 300;
const loadingView = single(() => ({ isClosed: false }));

/** A message to the app around the page, as JSON text. */
export const callNative = (json: string): void => outside.page.callNative?.(json);

/** Page, app and host have loading views of their own, which cover the client until it has something to show. */
export function closeLoadingView(): void {
  if (loadingView().isClosed) return;
  loadingView().isClosed = true;
  const steps = [
    () => outside.page.closeLoadingView?.(),
    () => callNative(JSON.stringify({ type: 'closeNativeLoadingView' })),
    () => outside.page.closeLoadPage?.(),
  ];
  for (const step of steps) Clock.ins().after(VIEW_DELAY_MS, step);
}
