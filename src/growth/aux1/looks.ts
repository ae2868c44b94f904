/*
 * Builds two tables keyed by aux type: how to find the model of a look, and how to describe a
 * piece of equipment. A look is one number that parseCompSkinId splits into a kind and an id, and
 * the kind decides between the stage's clip and the skin's. The functions in the tables fetch the
 * managers when called, so a look reflects the state of that moment.
 */
import { SN } from '../../boot/SN';
import type { ItemSource } from '../../common/item/itemSources';
import { type LookSource, rider } from '../../common/model/lookKeys';
import * as Aux from '../../ids/auxTypes';
import { AuxMgr } from './AuxMgr';
import { Look_Stage, parseCompSkinId } from './auxTypes';
import { AuxUtil } from './AuxUtil';

/**
 * The look that the player's own line has at present, as one combined number.
 */
const own = (auxType: number): number => AuxMgr.ins().getMgr(auxType).calcCompSkinId();

const line = (auxType: number): LookSource => ({
  key: (look, { large }) => {
    const [kind, id] = parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(auxType);
    return kind === Look_Stage ? cfg.getResKey(id, large) : cfg.getSkinResKey(id, large);
  },
});
/** The clip of a weapon; look 0 is the profession's own weapon. */
function weaponKey(look: number, profession: number): string {
  const cfg = AuxMgr.ins().getCfg(Aux.AuxType_shenbing);
  const [kind, id] = parseCompSkinId(look);
  // Look 0 carries no stage or skin to search for, so it has to be caught before the kind is used.
  if (!look) return cfg.getDefResKeyByProfession(profession);
  return kind === Look_Stage ? cfg.getResKeyByProfession(id, profession) : cfg.getSkinResKeyByProfession(id, profession);
}

const WORN = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_jingling,
  Aux.AuxType_shouhun,
  Aux.AuxType_tongling,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
];
/**
 * These get no `own` entry below, unlike the worn lines and the weapon.
 */
const FIGHTERS = [Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi];

export const auxLooks: Record<number, LookSource> = {
  ...Object.fromEntries(WORN.map((auxType) => [auxType, { ...line(auxType), own: () => own(auxType) }])),
  ...Object.fromEntries(FIGHTERS.map((auxType) => [auxType, line(auxType)])),
  [Aux.AuxType_shenbing]: { key: (look, wearer) => rider(weaponKey(look, wearer.profession), wearer), own: () => own(Aux.AuxType_shenbing) },
};

/** A piece of a line's equipment, which has its stage in place of a name. */
const piece = (auxType: number): ItemSource => ({
  icon: (id) => AuxMgr.ins().getCfg(auxType).getEquipmentIconUrl(id),
  name: (id) => AuxMgr.ins().getCfg(auxType).getEquipmentName(id),
  stage: (id) => AuxMgr.ins().getCfg(auxType).getEquipmentStage(id),
  // A stage given with the item comes first; a missing one or 0 falls back to the stage in the
  // config.
  caption: ({ itemId, stage }) => (stage || AuxMgr.ins().getCfg(auxType).getEquipmentStage(itemId)) + SN.GS('jie'),
});
/**
 * AuxType_magic is added by hand to the types that getAuxTypeList gives.
 */
export const auxItems: Record<number, ItemSource> = Object.fromEntries(
  [...AuxUtil.getAuxTypeList(), Aux.AuxType_magic].map((auxType) => [auxType, piece(auxType)]),
);
