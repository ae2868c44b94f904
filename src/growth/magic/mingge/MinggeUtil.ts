import { SN } from '../../../boot/SN';
import { isCovered } from '../../../common/growth/Line';
import { show, write } from '../../../common/item/cellParts';
import type { BagItem, ItemRecord } from '../../../common/item/records';
import { fontTag } from '../../../common/uiRichText';
import { getMinggeQualityColorLCBGStr } from '../../../common/uiQuality';
import { escapeText } from '../../../platform/text/markup';
import type { Group, Label } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { canFillAll } from './compose';
import { Mingge_Golden, Mingge_Ordinary, MinggeBagMgr } from './MinggeBagMgr';
import { MinggeCfg } from './MinggeCfg';
import { beats, MinggeMgr } from './MinggeMgr';

const NAME_COLOUR = '75481c';
const spares = (part: number, kind: number): BagItem[] => MinggeBagMgr.ins().getUnequipedMinggeListByPartType(part, kind);

/** What can be done to one mingge, and how some of it is written. */
export class MinggeUtil {
  /** How far a golden one is awakened. */
  static initGoldenMinggeStar(cell: { starGrp?: Group; starLabel?: Label }, stage: number): void {
    show(stage > 0, cell.starGrp, cell.starLabel);
    write(cell.starLabel, stage);
  }

  static isUpgradeDotActive(quality: number, lv: number): boolean {
    const cfg = MinggeCfg.ins();
    return lv < cfg.maxLv && isCovered([[cfg.fragItemId, cfg.getUpgradeCost(quality, lv)]]);
  }
  /** The bag has a mingge that is worth wearing in place of what the part holds. */
  static isNormalEquipDotActive(itemId: number, lv: number, part: number): boolean {
    return spares(part, Mingge_Ordinary).some((spare) => beats(spare, { itemId, lv }));
  }
  static isGoldenEquipDotActive(worn: ItemRecord, part: number): boolean {
    return spares(part, Mingge_Golden).some((spare) => beats(spare, worn));
  }
  static isAwakeDotActive({ itemId, stage }: BagItem): boolean {
    const cfg = MinggeCfg.ins();
    const coin = cfg.getGoldenAwakeCost(itemId, stage);
    if (stage >= cfg.maxStage || coin <= 0 || coin > RoleMgr.ins().getCoin()) return false;
    return MinggeBagMgr.ins().getGoldenAwakeCostItemNoSame(itemId, stage).length > 0;
  }
  /** The bag holds all that one golden type is made of. */
  static isComposeDotActive(goldenType: number): boolean {
    const cfg = MinggeCfg.ins();
    const itemId = cfg.getAllGoldenItemIds().find((id) => cfg.getGoldenType(id) === goldenType);
    return itemId !== undefined && canFillAll(itemId);
  }

  /** A line in the log of the hunts, as markup: who has found what. */
  static logNameFormat(name: string): string {
    return fontTag(NAME_COLOUR, escapeText(name));
  }
  static logItemFormat(cfgId: number): string {
    const cfg = MinggeCfg.ins();
    return SN.GS('mingge_hunt_log') + fontTag(getMinggeQualityColorLCBGStr(cfg.getQuality(cfgId)), escapeText(cfg.getName(cfgId)));
  }

  /** The player has seen what the last hunts brought. */
  static resetHuntMinggeIds(): void {
    MinggeMgr.ins().initHuntMinggeInfo([]);
    MinggeMgr.ins().resetHuntMinggeIds();
  }
}
