import { SN } from '../../boot/SN';
import { attrLine } from '../../common/growth/attrLines';
import type { AttrPair } from '../../common/growth/fcSums';
import { UPGRADE_EXP } from '../../common/growth/values';
import { GlobalUtil } from '../../common/GlobalUtil';
import { BagMgr } from '../../common/item/BagMgr';
import { GREEN_COLOR1_STR } from '../../common/uiColors';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../ids/attrTypes';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';
import { XiulianCfg } from './XiulianCfg';

type Soul = Messages['XiulianNty']['xiulianItems'][number];

/** What a soul waits for: a step, a break, nothing more, or items. */
export const UpgradeStatus = { ISUP: 1, ISBREAK: 2, MAX_LV: 3, ITEM_NOT_ENOUGH: 4, SUC: 5 } as const;
export type UpgradeMode = typeof UpgradeStatus.ISUP | typeof UpgradeStatus.ISBREAK;

/** How far the role has cultivated its souls. */
export class XiulianMgr {
  static ins = singleState(() => new XiulianMgr());
  private souls = new Map<number, Soul>();

  clear(): void {
    this.souls = new Map();
  }
  initInfo(souls: readonly Soul[]): void {
    this.souls = new Map(souls.map((soul) => [soul.id, soul]));
  }
  setUpgradeData(id: number, layer: number, exp: number): void {
    this.souls.set(id, { id, layer, exp });
  }

  getChong = (id: number): number => this.souls.get(id)?.layer ?? 0;
  getExp = (id: number): number => this.souls.get(id)?.exp ?? 0;
  getLv = (id: number): number => this.getExp(id) / UPGRADE_EXP;
  getGradeStr = (id: number): string => this.getChong(id) + SN.GS('ji');

  getUpgradeItemId = (): number => GlobalUtil.ins().getValue('xiulian_upgrade_itemId');
  getBreakItemId = (): number => GlobalUtil.ins().getValue('xiulian_break_itemId');

  /** The layer is full, and there is one above it. */
  isNeedBreak(id: number): boolean {
    const soul = this.souls.get(id);
    const cfg = XiulianCfg.ins();
    return !!soul && soul.layer < cfg.getMaxChong(id) && soul.exp === cfg.getExp(id, soul.layer);
  }
  getUpgradeStatus(id: number): [mode: UpgradeMode, status: number] {
    const layer = this.getChong(id);
    const cfg = XiulianCfg.ins();
    if (this.isNeedBreak(id)) return [UpgradeStatus.ISBREAK, canPay(this.getBreakItemId(), cfg.getBreakCost(id, layer))];
    if (layer >= cfg.getMaxChong(id)) return [UpgradeStatus.ISUP, UpgradeStatus.MAX_LV];
    return [UpgradeStatus.ISUP, canPay(this.getUpgradeItemId(), cfg.getUpgradeCost(id, layer))];
  }

  /** The player has what is due next, a step or a break. */
  canUp = (id: number): boolean => this.getUpgradeStatus(id)[1] === UpgradeStatus.SUC;
  /** A step of the soul can be paid. Breaks don't count: they are the player's decision. */
  canStep = (id: number): boolean => this.canUp(id) && !this.isNeedBreak(id);

  /** The parameter texts are markup. At the top layer the texts of the next one are empty. */
  getCurParamStr = (id: number): string => paramStr(id, this.getChong(id));
  getNextParamStr = (id: number): string => (this.isTop(id) ? '' : paramStr(id, this.getChong(id) + 1));
  getCurDesStr = (id: number): string => XiulianCfg.ins().getDesc(id, this.getChong(id));
  getNextDesStr = (id: number): string => (this.isTop(id) ? '' : XiulianCfg.ins().getDesc(id, this.getChong(id) + 1));

  isTop = (id: number): boolean => this.getChong(id) >= XiulianCfg.ins().getMaxChong(id);
}

const canPay = (itemId: number, cost: number): number =>
  cost > BagMgr.ins().getItemCountByItemId(itemId) ? UpgradeStatus.ITEM_NOT_ENOUGH : UpgradeStatus.SUC;

function paramStr(id: number, layer: number): string {
  const cfg = XiulianCfg.ins();
  const attrs: AttrPair[] = [
    [AttrType_Hp, cfg.getBreakHp(id, layer)],
    [AttrType_Atk, cfg.getBreakAtk(id, layer)],
    [AttrType_Defense, cfg.getBreakDef(id, layer)],
  ];
  return attrs.map((attr) => `${attrLine(attr, { sep: '+', colour: GREEN_COLOR1_STR })}\n`).join('');
}
