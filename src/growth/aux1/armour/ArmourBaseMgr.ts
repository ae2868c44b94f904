/*
 * Keeps the armour that the companions of one line wear and answers what it is worth. The armour
 * messages fill one map for each companion type, and the getters read it through one lookup, so a
 * part that is not worn reads as 0 or undefined. Attributes flow from the tables through
 * getPartAttrs and attrsOf into getArmourAttrs, which merges them for the fighting capacity.
 */
import { type AttrPair, fcOfMerged, sumAttrs } from '../../../common/growth/fcSums';
import { roundDown } from '../../../common/growth/roundDown';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { Messages } from '../../../ids/messages';
import { Aux2Mgr } from '../../aux2/Aux2Mgr';
import { auxType2Str } from '../auxTypes';
import type { ArmourBaseCfg } from './ArmourBaseCfg';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemMgr } from './ArmourGemMgr';
import { Armour_Cuilian, Armour_Stage, Armour_Star, type ArmourLineKind } from './armourKinds';
import { ArmourMgr } from './ArmourMgr';

type Armour = Messages['ArmourRecord'];
type Worn = ReadonlyMap<number, Armour>;

/**
 * If a part is listed twice, the later record wins.
 */
const byPart = (armours: readonly Armour[]): Worn => new Map(armours.map((armour) => [armour.partType, armour]));
const FULL_PERCENTAGE = 10000;

/** The armour that the companions of one line wear, by type id and part. */
export class ArmourBaseMgr {
  /**
   * The map of a companion is not edited in place: a message replaces it whole.
   */
  private worn = new Map<number, Worn>();

  constructor(readonly auxType: number) {}
  private get cfg(): ArmourBaseCfg {
    return ArmourMgr.ins().getCfg(this.auxType);
  }

  clear(): void {
    this.worn = new Map();
  }
  initArmourInfos(list: Messages['ArmourInfoNty']['aux2Armours']): void {
    this.worn = new Map(list.map(({ typeId, armours }) => [typeId, byPart(armours)]));
  }
  /**
   * A part that the list leaves out counts as no longer worn afterwards. Other companions keep
   * theirs.
   */
  setArmourInfos(typeId: number, armours: readonly Armour[]): void {
    this.worn.set(typeId, byPart(armours));
  }

  private armour(typeId: number, part: number): Armour | undefined {
    return this.worn.get(typeId)?.get(part);
  }
  isArmourActive(typeId: number, part: number): boolean {
    return !!this.armour(typeId, part);
  }
  hasArmourActive(typeId: number): boolean {
    return !!this.worn.get(typeId)?.size;
  }
  /**
   * 0 is also the answer for a part that is not worn. As tables may begin with stage 0, only
   * isArmourActive tells the two cases apart.
   */
  getArmourStage(typeId: number, part: number): number {
    return this.armour(typeId, part)?.stage ?? 0;
  }
  getArmourStar(typeId: number, part: number): number {
    return this.armour(typeId, part)?.star ?? 0;
  }
  getArmourCuilianLv(typeId: number, part: number): number {
    return this.armour(typeId, part)?.cuilianLv ?? 0;
  }
  /** The fragments that compose a part, raise its stage and temper it. */
  getArmourFragItemId(): number {
    return GlobalUtil.ins().getValue(`${auxType2Str(this.auxType)}_armour_frag_item_id`);
  }
  getArmourUpstarItemId(): number {
    return GlobalUtil.ins().getValue(`${auxType2Str(this.auxType)}_armour_upstar_item_id`);
  }

  /** The gem types that fit the site. */
  getArmourGemCanEquipTypes(_typeId: number, part: number, site: number): readonly number[] {
    return ArmourGemCfg.ins().getSiteTypes(part, site);
  }
  hasEquipGem(typeId: number, part: number, site: number): boolean {
    return !!this.getArmourGemItem(typeId, part, site);
  }
  getArmourGemItem(typeId: number, part: number, site: number): { itemId: number } | undefined {
    const gem = this.armour(typeId, part)?.gems.find(({ ck }) => ck === site);
    // A site can be listed with a cv of 0, which counts as empty just like a site that is not
    // listed.
    return gem?.cv ? { itemId: gem.cv } : undefined;
  }
  /** The free gems of the same kind suffice, with the one that is set, to make the next level, and the companion may carry that. */
  canEquipGemUpgrade(typeId: number, part: number, site: number): boolean {
    const gem = this.getArmourGemItem(typeId, part, site);
    const cfg = ArmourGemCfg.ins();
    const next = gem && cfg.getNextId(gem.itemId);
    // Without a gem next is undefined, and for the highest level it is 0; both end here.
    if (!next || cfg.getLv(next) > cfg.getGemMaxLvByLv(Aux2Mgr.ins().getMgr(this.auxType).getLv(typeId))) return false;
    const cost = cfg.getComposeCost(next);
    // With a cost of 3 the gem in the armour is one of them, so 2 free ones suffice. The check for
    // a cost above 0 is needed because a missing price reads as 0, and any count would reach -1.
    return cost > 0 && ArmourGemMgr.ins().getItemCountByItemId(gem.itemId) >= cost - 1;
  }

  /** What one line gives a part at a level. Stars also raise what the stage gives. */
  getPartAttrs(typeId: number, part: number, kind: ArmourLineKind, lv: number): AttrPair[] {
    const attrs = this.cfg.getAttrs(kind, part, lv);
    if (kind !== Armour_Stage) return attrs;
    // The star is the one that the part has now, even if lv is not its present stage. A percentage
    // of 2500 makes the factor 1.25, so a stage value of 200 becomes 250. The stars' own
    // attributes and those of temper have returned above, unraised.
    const more = 1 + this.cfg.getUpstarPercentage(part, this.getArmourStar(typeId, part)) / FULL_PERCENTAGE;
    return attrs.map(([attrType, value]) => [attrType, roundDown(value * more)]);
  }
  /** One entry for each attribute that the armour of a companion gives. */
  getArmourAttrs(typeId: number): AttrPair[] {
    const worn = [...(this.worn.get(typeId)?.values() ?? [])];
    // Parts, lines and gems may give the same attribute, so they are summed before entries without
    // a positive value are dropped. A companion without armour gives an empty list.
    return sumAttrs(worn.flatMap((armour) => this.attrsOf(typeId, armour))).filter(([, value]) => value > 0);
  }
  private attrsOf(typeId: number, { partType, stage, star, cuilianLv, gems }: Armour): AttrPair[] {
    return [
      ...this.getPartAttrs(typeId, partType, Armour_Stage, stage),
      ...this.getPartAttrs(typeId, partType, Armour_Star, star),
      ...this.getPartAttrs(typeId, partType, Armour_Cuilian, cuilianLv),
      ...gems.flatMap(({ cv }) => ArmourGemCfg.ins().getAllAttrs(cv)),
    ];
  }
  getArmourFc(typeId: number): number {
    // Takes the merged list, with one entry for each attribute, and not the single lines of the
    // parts.
    return fcOfMerged(this.getArmourAttrs(typeId));
  }
}
