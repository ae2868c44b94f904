import { IntfcProxy } from '../../engine/IntfcProxy';
import { PSCnfMgr } from '../../engine/particle/PSCnfMgr';
import { Clock } from '../../platform/Clock';
import { Resources } from '../../platform/res/Resources';
import { single } from '../../platform/single';
import { BaseParam } from '../BaseParam';
import { PlatformUtil } from '../PlatformUtil';
import { ResUtil } from '../ResUtil';
import { SkelCnfMgr } from '../skel/SkelCnfMgr';
import { finishSteps, runSteps, type Step } from '../steps';
import { LOADING_SHARE } from '../values';

const SKELETONS_A_STEP = 3;

/** Makes the loaded configuration group usable, in steps, so that the bars keep moving. */
export class CnfSetup {
  static ins = single(() => new CnfSetup());
  #steps: Step[] = [];

  /** Sets `LOADED_CNF_GRP` at the end; it goes on when the loading screen is long gone. */
  begin(group: string): void {
    this.#steps = [
      ...Resources.ins()
        .getGroupKeys(group)
        .map((key) => () => ResUtil.regCnfGrp(key)),
      ...steps,
    ];
    const stop = Clock.ins().onFrame((dt) => {
      this.stepInitCnf(dt);
      if (!this.#steps.length) stop();
    });
  }
  private stepInitCnf(dt: number): void {
    runSteps(this.#steps, LOADING_SHARE, dt);
  }
  /** All at once, where nothing moves meanwhile. */
  finish(): void {
    finishSteps(this.#steps);
  }
}

const steps: readonly Step[] = [
  () => IntfcProxy.getCnfMgr().init(),
  () => PSCnfMgr.ins().init(),
  () => (PlatformUtil.isCnfZip() ? IntfcProxy.getRESHash().initZip() : IntfcProxy.getRESHash().initJson()),
  initGame,
  () => {
    SkelCnfMgr.ins().stepinit(SKELETONS_A_STEP);
    return SkelCnfMgr.ins().isInitComplate();
  },
  () => void (BaseParam.LOADED_CNF_GRP = true),
];

/** What the tables feed. The texts of the game have time until its main module starts. */
function initGame(): void {
  SkelCnfMgr.ins().miniinit();
}
