import type { RewardList } from '../../../common/item/records';
import { single } from '../../../platform/single';
import { SWEEP_COND_GUANQIA_COUNT } from '../ladderSweep';
import { TeamFubenBaseCfg } from '../TeamFubenBaseCfg';
import { TeamLadderCfg } from '../TeamLadderCfg';

const CHAPTERS = 'liudaolunhui_daguanqia';
const CHESTS = 'liudaolunhui_display_chest';

/** The cycle of the six paths: big stages of a few small ones, in an easy and a hard mode that each end with a boss. */
export class LiudaolunhuiCfg extends TeamLadderCfg {
  static ins = single(() => new LiudaolunhuiCfg());
  static readonly BOSS_BIG_GUANQIA_ID = 7;
  static readonly BOSS_BIG_GUANQIA_ID_HARD = 14;
  static readonly SWEEP_COND_GUANQIA_COUNT = SWEEP_COND_GUANQIA_COUNT;
  protected readonly stages = 'liudaolunhui_guanqia';
  protected readonly chapters = CHAPTERS;

  static isBoss(bigId: number): boolean {
    return bigId === LiudaolunhuiCfg.BOSS_BIG_GUANQIA_ID || bigId === LiudaolunhuiCfg.BOSS_BIG_GUANQIA_ID_HARD;
  }
  /** The chapters of a mode without the bosses. */
  getBigGuanqiaIdsByMode(hard: boolean): number[] {
    const { BOSS_BIG_GUANQIA_ID: boss, BOSS_BIG_GUANQIA_ID_HARD: hardBoss } = LiudaolunhuiCfg;
    return this.getBigGuanqiaIds().filter((id) => (hard ? id > boss && id < hardBoss : id < boss));
  }
  getBigGuanqiaNameImgUrl(bigId: number): string {
    return this.lettering(CHAPTERS, bigId, 'name_img');
  }
  getBigGuanqiaTitleImgUrl(bigId: number): string {
    const name = this.col<string>(CHAPTERS, bigId, 'title_img', '');
    return name && `resource/ui/title/${name}.png`;
  }
  /** What a stage's chest may hold. */
  getDisplayChestRewards(): RewardList {
    return this.ids(CHESTS).map((id) => this.col<readonly number[]>(CHESTS, id, 'reward', []));
  }
}

/** The same stages as dungeons for teams. */
export class LDLHTeamFubenCfg extends TeamFubenBaseCfg {
  protected override readonly firstPass = 'reward';
}
