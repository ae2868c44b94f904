import type { Image, ProgressBar } from '../../platform/ui/controls';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr } from './KuafuMarryMgr';
import { KuafuMarryUtil } from './KuafuMarryUtil';

/** How grand the wedding has become on its way to the hall, and what it lacks to the next grade. */
export function showProcession({ stateImg, expBar }: { stateImg: Image; expBar: ProgressBar }): void {
  const mgr = KuafuMarryMgr.ins();
  const state = Math.max(mgr.getWelcomeState(), mgr.getMarryRoleInfo().grade, 1);
  stateImg.source = KuafuMarryUtil.getStateImgStr(state) ?? '';
  expBar.maximum = KuafuMarryCfg.ins().getWelcomeScore(state);
  expBar.value = mgr.getWelcomeExp();
}
