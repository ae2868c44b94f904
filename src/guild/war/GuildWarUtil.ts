/*
 * Holds what several guild war panels share: reward lookups by ranking type, picture names for
 * monsters and stages, and the drawing of the stage bar. The static lookups read GuildWarCfg,
 * while the bar follows the open flag and status in GuildWarMgr at the moment it is drawn.
 */
import type { RewardList } from '../../common/item/records';
import { lettering } from '../../common/picture';
import { single } from '../../platform/single';
import type { Image, ProgressBar } from '../../platform/ui/controls';
import { GuildWarCfg } from './GuildWarCfg';
import { GuildWarMgr } from './GuildWarMgr';

/** The rankings of the war, by what they count. */
export const Reward_GuildRank = 1;
export const Reward_PersonalRank = 2;
export const Reward_GuildHurt = 3;

interface RewardKind {
  ids: () => number[];
  desc: (id: number) => string;
  reward: (id: number) => RewardList;
}
const cfg = (): GuildWarCfg => GuildWarCfg.ins();
/**
 * Each type bundles its ids, text and rewards, so a new ranking needs only one more entry. The
 * config is fetched inside the functions, not while this module loads.
 */
const kinds: Readonly<Record<number, RewardKind>> = {
  [Reward_GuildRank]: {
    ids: () => cfg().getGuildRankRewardIds(),
    desc: (id) => cfg().getGuildRankRewardDesc(id),
    reward: (id) => cfg().getGuildRankReward(id),
  },
  [Reward_PersonalRank]: {
    ids: () => cfg().getPersonalRankRewardIds(),
    desc: (id) => cfg().getPersonalRankRewardDesc(id),
    reward: (id) => cfg().getPersonalRankReward(id),
  },
  [Reward_GuildHurt]: {
    ids: () => cfg().getGuildHurtRewardIds(),
    desc: (id) => cfg().getGuildHurtRewardDesc(id),
    reward: (id) => cfg().getGuildHurtReward(id),
  },
};
const difficulties = ['146jiandan', '146putong', '146kunnan', '146diyu'];

/** The four stages of the war on a bar. */
export interface StageBar {
  activityBar: ProgressBar;
  progressImg1: Image;
  progressImg2: Image;
  progressImg3: Image;
  progressImg4: Image;
  guanqiaImg1: Image;
  guanqiaImg2: Image;
  guanqiaImg3: Image;
  guanqiaImg4: Image;
}
/**
 * The literal types let the compiler check names such as progressImg1 that are built from a stage.
 */
const STAGES = [1, 2, 3, 4] as const;
const stageNames: Readonly<Record<number, string>> = { 1: 'shenshan', 2: 'tianmen', 3: 'baodian', 4: 'shending' };

export class GuildWarUtil {
  static ins = single(() => new GuildWarUtil());
  static readonly BAR_VALUE0 = 0;
  static readonly BAR_VALUE1 = 33;
  static readonly BAR_VALUE2 = 66;
  static readonly BAR_VALUE3 = 100;

  static getRewardIds(type: number): number[] {
    return kinds[type]?.ids() ?? [];
  }
  static getRewardDesc(type: number, id: number): string {
    return kinds[type]?.desc(id) ?? '';
  }
  /**
   * An unknown type gives undefined here, but an empty list or text in the two methods above.
   */
  static getRewards(type: number, id: number): RewardList | undefined {
    return kinds[type]?.reward(id);
  }

  /** How hard a monster of the first map is, by its number. */
  static getMonsterTypeImgStr(monster: number): string {
    // Monsters count from 1: number 1 takes the first picture, and 0 or 5 gives an empty string.
    return difficulties[monster - 1] ?? '';
  }

  /** The lettering of a stage, which is golden once the war has reached it. */
  static getStageImgUrl(stage: number, isReached = false): string {
    const name = stageNames[stage];
    // The suffix is 1 for reached and 2 for not reached, so stage 2 gives tianmen1 or tianmen2. An
    // unknown stage gives an empty string.
    return name ? lettering(`${name}${isReached ? 1 : 2}`) : '';
  }
  initActivityBarComp(comp: StageBar): void {
    // Dots and lettering share one comparison and cannot disagree: with 2 lit, stages 1 and 2 are
    // on, 3 and 4 off.
    const [lit, value] = this.reached();
    for (const stage of STAGES) {
      comp[`progressImg${stage}`].source = stage <= lit ? '146dianyi' : '146dianer';
      comp[`guanqiaImg${stage}`].source = GuildWarUtil.getStageImgUrl(stage, stage <= lit);
    }
    comp.activityBar.value = value;
  }
  /** How many stages are lit, and how far the bar goes: in status 4 it is ahead of them. */
  private reached(): [lit: number, value: number] {
    // A closed war shows nothing lit, whatever status was last stored.
    if (!GuildWarMgr.ins().isOpen()) return [0, GuildWarUtil.BAR_VALUE0];
    const steps: Readonly<Record<number, [number, number]>> = {
      1: [1, GuildWarUtil.BAR_VALUE0],
      4: [2, GuildWarUtil.BAR_VALUE2],
      5: [3, GuildWarUtil.BAR_VALUE2],
      6: [3, GuildWarUtil.BAR_VALUE2],
      7: [4, GuildWarUtil.BAR_VALUE3],
    };
    // Statuses 2 and 3 have no entry and come here, with two stages lit and the bar at 33; so
    // would any status outside the table.
    return steps[GuildWarMgr.ins().getGuildWarStatus()] ?? [2, GuildWarUtil.BAR_VALUE1];
  }
}
