import { PanelRow } from '../../app/PanelRow';
import { MonsterCfg } from '../../battle/MonsterCfg';
import type { RewardList } from '../../common/item/records';
import { rewardStrip } from '../../common/item/rewardStrip';
import { showcase } from '../../common/model/showcase';
import { DEF_FRAME_RATE } from '../../common/model/values';
import type { Group, Image, Label, Scroller } from '../../platform/ui/controls';

/** A stage in the strip of its panel. */
export interface FubenEntry {
  id: number;
  fight_type: number;
  sel: boolean;
}
interface BossLook {
  name: string;
  monsterId: number;
  rewards?: RewardList;
  /** The words above the rewards. */
  caption?: string;
  /** What opens the stage; empty when it is open. */
  condition?: string;
  /** The stage has nothing more to win today. */
  done?: boolean;
}
/** The models are made for the battlefield. */
const BOSS_SCALE = 0.55;
/** Rewards that have room below the boss. */
const REWARDS = 2;

/** The boss of a stage, with what he brings. */
export abstract class TeamBossItem_IR extends PanelRow<FubenEntry> {
  declare focusImg: Image;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare rewardDesLabel: Label;
  /** Some panels tell the rewards elsewhere. */
  declare rewardScroller?: Scroller;
  declare condLabel: Label;
  declare condImg: Image;
  declare passImg: Image;
  private monsterId = 0;

  protected abstract look(id: number): BossLook;

  override dataChanged(): void {
    const { name, monsterId, rewards = [], caption = '', condition = '', done = false } = this.look(this.data.id);
    this.focusImg.visible = this.data.sel;
    this.nameLabel.text = name;
    this.passImg.visible = done;
    this.rewardDesLabel.text = caption;
    this.condLabel.text = condition;
    this.condImg.visible = !!condition;
    if (this.rewardScroller) rewardStrip(this.rewardScroller, rewards.slice(0, REWARDS), { irsn: 'reward_item05', gap: 6, centre: [REWARDS, 84, 6] });
    if (monsterId !== this.monsterId)
      showcase(this.mcGrp, { model: MonsterCfg.ins().getResKey(monsterId) }, { frameRate: DEF_FRAME_RATE, scale: BOSS_SCALE });
    this.monsterId = monsterId;
  }
}
