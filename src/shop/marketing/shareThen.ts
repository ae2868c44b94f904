import { PlatformUtil } from '../../boot/PlatformUtil';
import { Clock } from '../../platform/Clock';
import { forThisLogin } from '../../platform/single';

/** Milliseconds that a player takes to share; the host does not say when it is done. */
const SHARED_AFTER = 5000;

/** Opens the host's share dialog and reports the share, also if the panel has closed by then. Where nothing can be shared it is reported at once. */
export function shareThen(report: () => void): void {
  if (!PlatformUtil.hasWXSDK() && !PlatformUtil.canShareApp()) return report();
  PlatformUtil.shareApp();
  Clock.ins().after(SHARED_AFTER, forThisLogin(report));
}
