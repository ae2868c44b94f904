import { PanelRow } from '../app/PanelRow';
import { MonsterCfg } from '../battle/MonsterCfg';
import { SN } from '../boot/SN';
import { showcase } from '../common/model/showcase';
import { MCCnfMgr } from '../engine/mc/MCCnfMgr';
import type { Group, Label, List } from '../platform/ui/controls';
import { RoleMgr } from '../role/RoleMgr';

const ROW_SCALE = 0.55;

/** A boss by the key of its movie clip, on the bottom of its place. */
export function showBossModel(grp: Group, model: string, scale = 1): void {
  showcase(grp, { model }, { frameRate: 12, scale });
}

/** The key of the larger clip that some bosses have for panels of their own; else the same key. */
export const largeLook = (model: string): string =>
  (model && ['a', 'l'].map((ending) => model + ending).find((large) => MCCnfMgr.ins().hasMc(large))) || model;

/** A boss in a list: its look, its name, and from which level on it can be fought. */
export abstract class BossRow<T> extends PanelRow<T> {
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lockLabel: Label;
  /** String key of what a locked row says, with LV for the level. */
  protected readonly lockTip: string = 'func_lv_tip';

  /** Redraws what changes with time; called once a second. */
  tick(): void {}
  /** Shows the boss; returns whether the role can fight it. */
  protected showBoss(name: string, monsterId: number, unlockLv: number): boolean {
    const isOpen = RoleMgr.ins().getLv() >= unlockLv;
    this.nameLabel.text = name;
    showBossModel(this.mcGrp, MonsterCfg.ins().getResKey(monsterId), ROW_SCALE);
    this.lockLabel.visible = !isOpen;
    this.lockLabel.htmlText = SN.GS(this.lockTip).replace('LV', String(unlockLv));
    return isOpen;
  }
}

/** Ticks the rows of a list once a second. The bosses' models stay as they are. */
export function tickRows(list: List): void {
  for (let i = 0; i < (list.dp?.length ?? 0); i++) {
    const row = list.getRendererAt(i);
    if (row instanceof BossRow) row.tick();
  }
}
