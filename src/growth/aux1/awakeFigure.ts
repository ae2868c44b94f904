/*
 * Puts together the looks in which a growth line is shown, once for awakening and once for its
 * details. A table names the company by line, and `figureWith` lays the line's own look over it.
 */
import type { Looks } from '../../common/roleLooks';
import * as Aux from '../../ids/auxTypes';
import { AuxMgr } from './AuxMgr';
import { isOfTiannv } from './auxTypes';
import { type Company, figureWith } from './figure';

/**
 * Shared by both tables below. A line in neither of them falls back to an empty company and is
 * seen alone, as the mount is while it awakens.
 */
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

const own = (auxType: number): Looks => ({ [auxType]: AuxMgr.ins().getMgr(auxType).calcCompSkinId() });

export const awakeFigure = (auxType: number): Looks => figureWith(awakening[auxType] ?? [], own(auxType));
/**
 * For a line of the tiannv the details show just the tiannv as worn now; `own` is not added.
 */
export const awakeDetailFigure = (auxType: number): Looks =>
  isOfTiannv(auxType) ? figureWith(['tiannv']) : figureWith(inDetail[auxType] ?? [], own(auxType));
