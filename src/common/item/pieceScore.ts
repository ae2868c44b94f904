/*
 * Gives a piece one number to compare it by. Five sources have a function of their own in
 * `scores`; any other number is looked up as a growth line in `AuxMgr`.
 */
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { FlyEquipCfg } from '../../growth/fly/flyEquip/FlyEquipCfg';
import { GodEquipCfg } from '../../growth/god/equip/GodEquipCfg';
import { GodEquipMgr } from '../../growth/god/equip/GodEquipMgr';
import { StrangeFireCfg } from '../../growth/god/kun/StrangeFireCfg';
import { EquipMgr } from '../../role/equip/EquipMgr';
import { AwakeGoldEquipCfg } from '../../role/profession/AwakeGoldEquipCfg';
import { EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role, EquipSrc_StrangeFire } from './equipSrc';
import type { ItemRecord } from './records';

const scores: Record<number, (item: ItemRecord) => number> = {
  [EquipSrc_Role]: ({ itemId, quality = 0 }) => EquipMgr.ins().getEquipmentScore(itemId, quality),
  [EquipSrc_God]: ({ itemId }) => godEquipScore(itemId),
  [EquipSrc_Awake]: ({ itemId }) => AwakeGoldEquipCfg.ins().getEquipmentFc(itemId),
  [EquipSrc_Fly]: ({ itemId }) => FlyEquipCfg.ins().getEquipmentFc(itemId),
  [EquipSrc_StrangeFire]: ({ itemId }) => StrangeFireCfg.ins().getFireItemFcById(itemId),
};

/** What pieces of one source are compared by; sources without a row are growth lines. */
export function pieceScore(item: ItemRecord): number {
  // Fields that the record lacks count as 0, also the source.
  const { itemId, equipSrc = 0, quality = 0, lv = 0, stage = 0 } = item;
  const score = scores[equipSrc];
  // A source that has neither a row nor a manager scores 0 instead of failing.
  return score ? score(item) : (AuxMgr.ins().getMgr(equipSrc)?.getEquipmentScore(itemId, quality, lv, stage) ?? 0);
}

/**
 * The score comes from the type's two base attributes at its lowest level. Two items of one type
 * therefore score the same, whatever level their records have.
 */
function godEquipScore(itemId: number): number {
  const cfg = GodEquipCfg.ins();
  const type = cfg.getType(itemId);
  const lv = cfg.getMinLv(type);
  return GodEquipMgr.ins().getGodEquipScore(
    cfg.getAttrType1(type),
    cfg.getUpCostBaseAttrVal1(type, lv),
    cfg.getAttrType2(type),
    cfg.getUpCostBaseAttrVal2(type, lv),
  );
}
