import { PanelRow } from '../app/PanelRow';
import { SN } from '../boot/SN';
import { BattleUtil } from '../battle/BattleUtil';
import { MonsterCfg } from '../battle/MonsterCfg';
import type { RewardList } from '../common/item/records';
import { rewardStrip } from '../common/item/rewardStrip';
import { showcase } from '../common/model/showcase';
import type { Button, Group, Image, Label, Scroller } from '../platform/ui/controls';
import { RoleMgr } from '../role/RoleMgr';

export interface FightEntry {
  id: number;
  unlock_lv: number;
  sweep_lv: number;
  /** The fight is done for today. */
  pass: boolean;
}
export interface FightLook {
  name: string;
  rewards: RewardList;
  monsterId?: number;
  /** The name as a picture, in place of the words. */
  title?: string;
}

const BOSS_SCALE = 0.55;

/** A fight that a role has once a day: challenged, or swept from a higher level on. */
export abstract class FightItem_IR<Entry extends FightEntry = FightEntry> extends PanelRow<Entry> {
  declare nameLabel: Label;
  declare titleImg?: Image;
  declare mcGrp?: Group;
  declare rewardScroller: Scroller;
  declare lockLabel: Label;
  /** Shown once it is done for today. */
  declare passLabel: Label;
  declare challengeBtn: Button;
  declare sweepBtn: Button;
  protected abstract readonly fightType: number;

  protected abstract look(id: number): FightLook;

  protected override onUIComplete(): void {
    this.bindTap(this.challengeBtn, () => BattleUtil.challengeByHand(this.fightType, this.data.id));
    this.bindTap(this.sweepBtn, () => BattleUtil.reqDungeonCleanout(this.fightType, this.data.id));
  }
  override dataChanged(): void {
    const { id, unlock_lv, sweep_lv, pass } = this.data;
    const lv = RoleMgr.ins().getLv();
    this.draw(this.look(id));
    this.lockLabel.visible = unlock_lv > lv;
    this.lockLabel.text = SN.GS('func_lv_tip').replace('LV', String(unlock_lv));
    this.passLabel.visible = pass;
    this.challengeBtn.visible = !pass && unlock_lv <= lv;
    this.sweepBtn.visible = this.challengeBtn.visible && sweep_lv <= lv;
  }
  private draw({ name, title, monsterId, rewards }: FightLook): void {
    this.nameLabel.text = name;
    if (this.titleImg) this.titleImg.source = title ?? '';
    if (this.mcGrp && monsterId) showcase(this.mcGrp, { model: MonsterCfg.ins().getResKey(monsterId) }, { frameRate: 12, scale: BOSS_SCALE });
    rewardStrip(this.rewardScroller, rewards, { irsn: 'reward_item15', gap: 6 });
  }
}
