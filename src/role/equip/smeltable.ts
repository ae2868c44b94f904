import { pieceScore } from '../../common/item/pieceScore';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { GodEquipMgr } from '../../growth/god/equip/GodEquipMgr';
import { EquipCfg } from './EquipCfg';
import { type Equipment, EquipmentBag } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipUtil } from './EquipUtil';
import { EquipmentTypeList, EquipSrc_Awake, EquipSrc_Fly, EquipSrc_God, EquipSrc_Role, EquipSrc_Talisman } from './slots';

const NEVER_SMELTED: readonly number[] = [EquipSrc_Awake, EquipSrc_God, EquipSrc_Talisman, EquipSrc_Fly];
/** Role equipment from this quality on is too good. */
const KEPT_QUALITY = 5;

/** What a piece of the bag has to beat in the slot. */
function wornScore(slot: number): number {
  const worn = EquipMgr.ins().getEquipedByType(slot);
  if (!worn) return 0;
  return worn.equipSrc === EquipSrc_God ? GodEquipMgr.ins().getGodEquipFcByItemId(worn.itemId) : pieceScore(worn);
}
/** The pieces that are better than the worn one of their place. */
function betterOnes(): number[] {
  const toBeat = EquipmentTypeList.map(wornScore);
  const beats = (piece: Equipment): boolean => pieceScore(piece) > toBeat[EquipCfg.ins().getEquipmentType(piece.itemId) - 1];
  const ofRole = EquipmentBag.ins().bySource(EquipSrc_Role).filter(beats);
  const ofLines = [...AuxMgr.ins().getAllMgrs().values()].flatMap((mgr) => mgr.getGreateLvEquipIds());
  return [...ofRole.map(({ id }) => id), ...ofLines];
}
/** The strongest piece of the bag for each empty slot. */
const forEmptySlots = (): number[] =>
  EquipmentTypeList.filter((slot) => !EquipMgr.ins().getEquipedByType(slot)).flatMap(
    (slot) => EquipMgr.ins().getStrongestEquipByType(slot)?.id ?? [],
  );

/** The pieces that can be smelted: see `EquipMgr.getRonglianList`. */
export function smeltable(limit: number, protect: boolean): Equipment[] {
  const kept = new Set([...forEmptySlots(), ...(protect ? betterOnes() : [])]);
  const found: Equipment[] = [];
  for (const piece of EquipmentBag.ins().pieces) {
    if (found.length >= limit) break;
    const tooGood = piece.equipSrc === EquipSrc_Role && piece.quality >= KEPT_QUALITY;
    if (!tooGood && !NEVER_SMELTED.includes(piece.equipSrc) && !kept.has(piece.id) && !EquipUtil.isWorn(piece)) found.push(piece);
  }
  return found;
}
