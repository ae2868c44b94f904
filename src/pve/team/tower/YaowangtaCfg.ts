import { GlobalUtil } from '../../../common/GlobalUtil';
import { single } from '../../../platform/single';
import { SWEEP_COND_GUANQIA_COUNT } from '../ladderSweep';
import { TeamLadderCfg } from '../TeamLadderCfg';

const STAGES = 'yaowangta_guanqia';

/** The towers of the demon kings, one above the other. */
export class YaowangtaCfg extends TeamLadderCfg {
  static ins = single(() => new YaowangtaCfg());
  /** The easy towers; the difficult ones follow. */
  static readonly EASY_GUANQIA_COUNT = 9;
  static readonly SWEEP_COND_GUANQIA_COUNT = SWEEP_COND_GUANQIA_COUNT;
  protected readonly stages = STAGES;
  protected readonly chapters = 'yaowangta_daguanqia';

  getCnfName(_id: number): string {
    return STAGES;
  }
  getGuanqiaDesc(id: number): string {
    return this.col(STAGES, id, 'guanqia_desc', '');
  }
  /** Advice on how the stage can be won. */
  getPassDesc(id: number): string {
    return this.col(STAGES, id, 'pass_desc', '');
  }
  /** The last stage of the easy towers. */
  getMaxEasyGuanqiaId(): number {
    return GlobalUtil.ins().getValue('yaowangta_max_easy_guanqia_id');
  }
}
