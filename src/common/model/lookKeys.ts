import { RoleCfg } from '../../boot/RoleCfg';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { Look_Stage, parseCompSkinId } from '../../growth/aux1/auxTypes';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { FestivalMonsterChangeCfg } from '../../activity/festival/FestivalMonsterChangeCfg';
import { FlyHuashenCfg } from '../../growth/fly/huashen/FlyHuashenCfg';
import { TheKunCfg } from '../../growth/god/kun/TheKunCfg';
import { LingjieCfg } from '../../growth/magic/lingjie/LingjieCfg';
import { MagicCfg } from '../../growth/magic/magic/MagicCfg';
import { ShengqiCfg } from '../../growth/tianming/shengqi/ShengqiCfg';
import { SyzygyCfg } from '../../growth/tianming/syzygy/SyzygyCfg';
import * as Aux from '../../ids/auxTypes';
import { PetExcNeidanCfg } from '../../pet/neidan/PetExcNeidanCfg';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { Look_ExcNeidan, Look_Festival, Look_Huashen, Look_Kun, Look_Lingjie, Look_Shengqi } from './slots';

export * from './slots';

/** Who wears a look, as far as its drawing depends on it. */
export interface Wearer {
  /** The base profession. */
  profession: number;
  has_mount?: boolean;
  /** In a fashion, which takes the place of the body. */
  has_fashion?: boolean;
  has_role?: boolean;
  /** The large variant of the clips, for panels that show nothing else. */
  large?: boolean;
}
type KeyOf = (look: number, wearer: Wearer) => string;

/** Whether a role is shown, in a fashion or not. */
export const hasBody = ({ has_role, has_fashion }: Wearer): boolean => !!(has_role || has_fashion);
/** The id within a composite look id. */
export const lookId = (look: number): number => parseCompSkinId(look)[1];
/** A rider has a sitting version of each clip. */
const rider = (key: string, { has_mount }: Wearer): string => (key && has_mount ? `${key}r` : key);

const auxLine =
  (auxType: number): KeyOf =>
  (look, { large }) => {
    const [kind, id] = parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(auxType);
    return kind === Look_Stage ? cfg.getResKey(id, large) : cfg.getSkinResKey(id, large);
  };
const companion =
  (auxType: number): KeyOf =>
  (typeId) =>
    Aux2Mgr.ins().getCfg(auxType).getResKey(typeId);

/** 0 is the profession's own weapon. */
function weaponKey(look: number, profession: number): string {
  const cfg = AuxMgr.ins().getCfg(Aux.AuxType_shenbing);
  const [kind, id] = parseCompSkinId(look);
  if (!look) return cfg.getDefResKeyByProfession(profession);
  return kind === Look_Stage ? cfg.getResKeyByProfession(id, profession) : cfg.getSkinResKeyByProfession(id, profession);
}
/** A negative id is the pet in its fly look. */
function petKey(petId: number): string {
  const cfg = Aux2Mgr.ins().getCfg(Aux.AuxType_pet);
  return petId > 0 ? cfg.getResKey(petId) : cfg.getFlyResKey(cfg.getFlyAttrId(-petId));
}
const neidanPetKey = (neidanId: number): string =>
  neidanId > 0 ? PetExcNeidanCfg.ins().getResKey1(neidanId) : PetExcNeidanCfg.ins().getResKey2(-neidanId);

function titleKey(look: number): string {
  const cfg = SkinMgr.ins().getCfg(Aux.AuxType_title);
  return isTitleImg(look) ? cfg.getTitleResUrl(lookId(look)) : cfg.getTitleReskey(lookId(look));
}
export const isTitleImg = (look: number): boolean => SkinMgr.ins().getMgr(Aux.AuxType_title).isTitleImg(lookId(look));

const byType = (make: (auxType: number) => KeyOf, ...types: number[]): Record<number, KeyOf> =>
  Object.fromEntries(types.map((type) => [type, make(type)]));

const keys: Readonly<Record<number, KeyOf>> = {
  ...byType(auxLine, Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_xianwei),
  ...byType(auxLine, Aux.AuxType_tongling, Aux.AuxType_fazhen, Aux.AuxType_shouhun),
  ...byType(auxLine, Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi),
  ...byType(companion, Aux.AuxType_partner, Aux.AuxType_xiantong, Aux.AuxType_faxiang),
  ...byType(companion, Aux.AuxType_xingjun, Aux.AuxType_tianxian, Aux.AuxType_yijieshenmo),
  [Aux.AuxType_role]: (profession, wearer) => (wearer.has_fashion ? '' : rider(RoleCfg.ins().getModelResKey(profession), wearer)),
  [Aux.AuxType_fashion]: (look, wearer) => rider(SkinMgr.ins().getCfg(Aux.AuxType_fashion).getSkinResKey(lookId(look), wearer.large), wearer),
  [Aux.AuxType_shenbing]: (look, wearer) => rider(weaponKey(look, wearer.profession), wearer),
  [Aux.AuxType_title]: titleKey,
  [Aux.AuxType_footprint]: (look, wearer) => (hasBody(wearer) ? '' : SkinMgr.ins().getCfg(Aux.AuxType_footprint).getSkinResKey(lookId(look))),
  [Aux.AuxType_change]: (look) => SkinMgr.ins().getCfg(Aux.AuxType_change).getSkinResKey(lookId(look)),
  [Aux.AuxType_pet]: petKey,
  [Look_ExcNeidan]: neidanPetKey,
  [Look_Lingjie]: (id) => LingjieCfg.ins().getResKey(id),
  [Aux.AuxType_magic]: (skinId) => AuxMgr.ins().getCfg(Aux.AuxType_magic).getSkinResKey(skinId),
  [Aux.AuxType_devilring]: (ringId) => MagicCfg.ins().getMagicRingResKey(MagicCfg.ins().getMagicRingResId(ringId)),
  [Aux.AuxType_the_kun_skin]: (look) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(lookId(look)),
  [Aux.AuxType_heti]: (beastId) => SyzygyCfg.ins().getBeastResKeyById(beastId),
  [Look_Festival]: (id) => FestivalMonsterChangeCfg.ins().getResKey(id),
  [Look_Huashen]: (id) => FlyHuashenCfg.ins().getHuashenResKey(id),
  [Look_Kun]: (kunId) => TheKunCfg.ins().getYishouSkinResKeyBySkinId(kunId),
  [Look_Shengqi]: (id) => ShengqiCfg.ins().getShengqiResKey(id),
};

/** The clip, particle system or picture of a look by its slot, the same in panels and on the map; empty for what the tables lack. */
export const lookKey = (slot: number, look: number, wearer: Wearer): string => keys[slot]?.(look, wearer) ?? '';
export const canShow = (slot: number): boolean => slot in keys;
