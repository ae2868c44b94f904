/*
 * Answers questions about a growth line from its aux type: ids, names, whether it has skins,
 * whether it may awake, and how its figure is scaled or placed. It keeps no state of its own.
 * Fixed facts come from `auxTypeRows` and the lists below, while levels and configs are fetched
 * through `AuxMgr` at each call. Looks arrive as one packed number, which `parseCompSkinId` splits
 * into a kind and an id.
 */
import { GmUI } from '../../app/GmUI';
import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import * as Aux from '../../ids/auxTypes';
import { Func_AuxAwake } from '../../ids/functions';
import { AuxMgr } from './AuxMgr';
import { auxType2Str, auxTypeRows, calcCompSkinId, Look_Stage, parseCompSkinId } from './auxTypes';

/** The lines of the older growth family, as lists show them. */
const AUX_TYPES = [
  Aux.AuxType_mount,
  Aux.AuxType_wing,
  Aux.AuxType_jingling,
  Aux.AuxType_shenbing,
  Aux.AuxType_fazhen,
  Aux.AuxType_xianwei,
  Aux.AuxType_tongling,
  Aux.AuxType_shouhun,
  Aux.AuxType_tiannv,
  Aux.AuxType_xianqi,
  Aux.AuxType_huanian,
  Aux.AuxType_lingqi,
];
const WITH_SKINS = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_tiannv, Aux.AuxType_jingling, Aux.AuxType_shenbing];
const WITH_SHORT_NAMES = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_shenbing];

const MODEL_SCALE = 0.82;

/** What holds for a growth line by its aux type alone. */
export class AuxUtil {
  static auxType2Str = auxType2Str;
  /**
   * An unknown type gives -1 and a warning. A row whose id is 0 also warns, but 0 is returned,
   * since `??` replaces only a missing value.
   */
  static auxType2FuncId(auxType: number): number {
    const funcId = auxTypeRows[auxType]?.funcId;
    if (!funcId) console.warn('AuxUtil.auxType2FuncId invalid aux_type', auxType);
    return funcId ?? -1;
  }
  static firstType2PeronUpId(auxType: number): number {
    return auxTypeRows[auxType]?.peronUpId ?? -1;
  }
  /**
   * The reverse of `firstType2PeronUpId`, found by searching the rows. Object keys are strings,
   * hence the `Number`; -1 means that no row has this activity.
   */
  static peronUpId2FirstType(activityId: number): number {
    const found = Object.entries(auxTypeRows).find(([, { peronUpId }]) => peronUpId === activityId);
    return found ? Number(found[0]) : -1;
  }
  static getAuxTypeList(): number[] {
    // A copy, so that a caller may sort or cut its list without changing the shared one.
    return [...AUX_TYPES];
  }
  static hasSkin(auxType: number): boolean {
    return WITH_SKINS.includes(auxType);
  }
  /**
   * Types outside the short list give an empty string, not a missing text key.
   */
  static getAuxTypeName(auxType: number): string {
    return WITH_SHORT_NAMES.includes(auxType) ? SN.GS(`firsttype_${AuxUtil.auxType2Str(auxType)}`) : '';
  }

  static calcCompSkinId = calcCompSkinId;
  static parseCompSkinId = parseCompSkinId;

  /** The line has reached the level at which it awakes. */
  static isAwakeOpen(auxType: number): boolean {
    // The function must be open first; until then the line's level is not even asked for.
    return FuncMgr.ins().isFuncOpen(Func_AuxAwake) && AuxMgr.ins().getMgr(auxType).getLv() >= GlobalUtil.ins().getValue('aux_awake_open_lv');
  }
  /** The GM panel can override it. */
  static getAuxModelScale(auxType: number): number {
    // An override of 0 counts as none, so the result falls back to 0.82.
    return GmUI.getModelScale(auxType) || MODEL_SCALE;
  }
  /** How high a rider sits on this mount look. */
  static getMountYOffset(look: number): number {
    // Stage looks and skins are looked up by different methods, so the id means nothing without
    // its kind.
    const [kind, id] = parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(Aux.AuxType_mount);
    return kind === Look_Stage ? cfg.getYOffset(id) : cfg.getSkinYOffset(id);
  }
  static getJinglingScale(look: number): number {
    // A non-zero override wins for every look, and the look is then not parsed.
    const set = GmUI.getJinglingModelScale(0);
    if (set) return set;
    const [kind, id] = parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(Aux.AuxType_jingling);
    return kind === Look_Stage ? cfg.getScale(id) : cfg.getSkinScale(id);
  }
}
