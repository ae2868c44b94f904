import type { Looks } from '../../common/roleLooks';
import * as Aux from '../../ids/auxTypes';
import { AuxMgr } from './AuxMgr';
import { calcCompSkinId, isOfTiannv, Look_Skin } from './auxTypes';
import { type Company, figureWith } from './figure';

const always: Readonly<Record<number, Company>> = {
  [Aux.AuxType_wing]: ['role', 'mount'],
  [Aux.AuxType_tongling]: ['pet'],
  [Aux.AuxType_shouhun]: ['pet'],
  [Aux.AuxType_fazhen]: ['partner'],
};
/** While a line awakens it is seen with all that the role wears. */
const awakening: Readonly<Record<number, Company>> = {
  ...always,
  [Aux.AuxType_xianqi]: ['tiannv'],
  [Aux.AuxType_huanian]: ['tiannv'],
  [Aux.AuxType_lingqi]: ['tiannv'],
  [Aux.AuxType_jingling]: ['role', 'mount', 'wing', 'shenbing'],
  [Aux.AuxType_shenbing]: ['role', 'mount', 'wing'],
};
const inDetail: Readonly<Record<number, Company>> = {
  ...always,
  [Aux.AuxType_mount]: ['role'],
  [Aux.AuxType_jingling]: ['role', 'mount'],
  [Aux.AuxType_shenbing]: ['role', 'mount'],
};

/** Skins in particular: the mount and the tiannv stand alone, a fashion sits on the mount. */
const inSkinDetail: Readonly<Record<number, Company>> = {
  ...inDetail,
  [Aux.AuxType_mount]: [],
  [Aux.AuxType_fashion]: ['role', 'mount'],
};
const onMagicRole: Company = ['role', 'mount', 'wing', 'shenbing'];

const own = (auxType: number): Looks => ({ [auxType]: AuxMgr.ins().getMgr(auxType).calcCompSkinId() });

export const awakeFigure = (auxType: number): Looks => figureWith(awakening[auxType] ?? [], own(auxType));
/** The line as it is worn now. */
export const detailFigure = (auxType: number): Looks =>
  isOfTiannv(auxType) ? figureWith(['tiannv']) : figureWith(inDetail[auxType] ?? [], own(auxType));
/** One of its skins, worn or not. */
export function skinFigure(auxType: number, skinId: number): Looks {
  if (auxType === Aux.AuxType_magic) return figureWith(onMagicRole, { [auxType]: skinId });
  return figureWith(inDetail[auxType] ?? [], { [auxType]: calcCompSkinId(Look_Skin, skinId) });
}
/** The figure beside what the skins of a type give together: footprints and magic show the skin, other lines show what is worn. */
export function skinDetailFigure(auxType: number, skinId: number): Looks {
  if (auxType === Aux.AuxType_footprint) return { [auxType]: skinId };
  if (auxType === Aux.AuxType_magic) return skinFigure(auxType, skinId);
  return figureWith(inSkinDetail[auxType] ?? [], auxType === Aux.AuxType_fashion ? {} : own(auxType));
}
