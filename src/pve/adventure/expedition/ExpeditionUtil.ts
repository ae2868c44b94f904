/*
 * Helpers shared by the expedition's panels and rows: they fill team slots, offer a revival, draw
 * both halves of a step and work out what a buff is worth. The class keeps no state and reads the
 * managers and tables at each call. The node interfaces list just the parts that are written to,
 * so any row that has them will do.
 */
import { ActivityBuffCfg } from '../../../battle/ActivityBuffCfg';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { showcase } from '../../../common/model/showcase';
import { FightType_Expedition } from '../../../ids/fightTypes';
import { NetMsg_EXPEDITION_YuanzhengResurrection } from '../../../ids/netMessages';
import type { Group, Image, Label } from '../../../platform/ui/controls';
import { HJXBUtil } from '../../../pvp/crossserver/hjxb/HJXBUtil';
import { RoleMgr } from '../../../role/RoleMgr';
import { askToRevive, reviveOnce } from '../lineup/LineupRun';
import type { UnitSlot } from '../lineup/unitSlots';
import { TSLXUtil } from '../tslx/TSLXUtil';
import { ExpeditionCfg, Stage_Box, Stage_Buff, Stage_Shop } from './ExpeditionCfg';
import { ExpeditionMgr, type LineupBuff } from './ExpeditionMgr';
import { expeditionRun } from './expeditionRun';

/** The fight of a stage. */
interface PlayerNode {
  bgImg: Image;
  figureImg: Image;
  nameLabel: Label;
  passImg: Image;
}
/** The box or buff that waits after a stage. */
interface RewardNode {
  boxImg: Image;
  shopImg: Image;
  mcGrp: Group;
  dotImg: Image;
}

export class ExpeditionUtil {
  /** See `TSLXUtil.initTeamAuxComp`; here the units are those of the expedition. */
  static initTeamAuxComp(slot: UnitSlot, objectType: number, unitId: number | null, wounds: boolean, _index: number | null = null, own = true): void {
    // The flag own decides between the role's units and those of the opposing image.
    const mgr = ExpeditionMgr.ins();
    const image = own ? undefined : mgr.getImageInfo();
    const units = own ? mgr.getUnitInfosByType(objectType) : mgr.getImageUnitInfosByType(objectType);
    // The image's hit point limit goes first; for the role's own units, or an image without a
    // limit, the role's is used.
    TSLXUtil.initCommonInfo({ units, roleHp: image?.hpLmt ?? mgr.getRoleHp(), image }, slot, objectType, unitId, wounds);
  }
  static isTeamAvalible(): boolean {
    return ExpeditionMgr.ins().hasAnyRoom();
  }

  /** Offers a revival when nobody can fight any more. Then the line-up fights the stage that is next by that time. */
  static loadReviveTip(): void {
    const mgr = ExpeditionMgr.ins();
    // The number of the revival about to be bought: 3 after two. As a function it gives the
    // current number at each use.
    const count = (): number => mgr.getReviveCount() + 1;
    const refuse = (): boolean => {
      // With a maximum of 3, the third revival is still offered and the fourth refused.
      const isLast = count() > ExpeditionCfg.ins().getMaxReviveCount();
      if (isLast) SN.AMTK('expedition_max_count_tip');
      return isLast;
    };
    const revive = (): void => {
      const stage = mgr.getCurGuanqiaId();
      reviveOnce(NetMsg_EXPEDITION_YuanzhengResurrection, () => BattleUtil.reqDungeonChallenge(FightType_Expedition, stage));
    };
    // Price and text are built inside the callback, so they follow the count at the time it runs.
    askToRevive(expeditionRun, () => {
      const price = ExpeditionCfg.ins().getReviveCost(count());
      const msg = `${SN.GS('expedition_revive_tip').replace('GOLD', String(price))}\n\n${SN.GS('expedition_team_relpace_tip')}`;
      return { msg, price, revive, refuse };
    });
  }

  static initPlayerItem(node: PlayerNode, stage: number): void {
    // Fights are the odd stages, so each has its own picture: 1 gives 1, 3 gives 2, 7 gives 4. The
    // 0 before the number is fixed.
    node.bgImg.source = `188yuanzheng_icon0${Math.ceil(stage / 2)}`;
    // The figure follows the role's own profession, not that of the opponent.
    node.figureImg.source = HJXBUtil.getMiniMapRoleImgStr(RoleMgr.ins().getProfession());
    node.nameLabel.text = ExpeditionCfg.ins().getGuanqiaName(stage);
    // Hidden by default; a caller that knows the progress shows it afterwards.
    node.passImg.visible = false;
  }
  static initRewardItem(node: RewardNode, stage: number): void {
    const kind = ExpeditionCfg.ins().getGuanqiaType(stage);
    node.boxImg.visible = kind === Stage_Box;
    node.shopImg.visible = kind === Stage_Shop;
    node.mcGrp.visible = kind === Stage_Buff;
    // Off until the caller decides, as with the pass mark.
    node.dotImg.visible = false;
    const model = kind === Stage_Buff ? `jingling_${GlobalUtil.ins().getValue('expedition_buff_model_reskey')}` : '';
    showcase(node.mcGrp, { model }, { frameRate: 12 });
  }

  /** The attribute that a buff raises, in ten thousandths. */
  static buffAttr({ buffId, lv }: LineupBuff): { type: number; val: number } {
    const cfg = ActivityBuffCfg.ins();
    // Grows evenly with the level: 500 per level makes 1500 at level 3, which is 15 percent.
    return { type: cfg.getPlayerHurtBuffType(buffId), val: cfg.getPlayerHurtBuffVal(buffId) * lv };
  }
}
