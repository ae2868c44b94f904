import { FuncMgr } from '../../app/FuncMgr';
import { SN } from '../../boot/SN';
import * as Aux from '../../ids/auxTypes';
import * as Func from '../../ids/functions';
import { AuxMgr } from './AuxMgr';

interface AuxTypeRow {
  /** The names of its tables, globals and texts begin with it. */
  stem: string;
  funcId?: number;
  /** The personal advancement activity of the days after the server has opened. */
  peronUpId?: number;
}
const rows: Readonly<Record<number, AuxTypeRow>> = {
  [Aux.AuxType_role]: { stem: 'role' },
  [Aux.AuxType_mount]: { stem: 'mount', funcId: Func.Func_Mount, peronUpId: 1010 },
  [Aux.AuxType_wing]: { stem: 'wing', funcId: Func.Func_Wing, peronUpId: 1013 },
  [Aux.AuxType_pet]: { stem: 'pet', funcId: Func.Func_Pet },
  [Aux.AuxType_tongling]: { stem: 'tongling', funcId: Func.Func_Tongling, peronUpId: 1014 },
  [Aux.AuxType_shouhun]: { stem: 'shouhun', funcId: Func.Func_Shouhun, peronUpId: 1017 },
  [Aux.AuxType_partner]: { stem: 'partner', funcId: Func.Func_Partner },
  [Aux.AuxType_fazhen]: { stem: 'fazhen', funcId: Func.Func_Fazhen, peronUpId: 1016 },
  [Aux.AuxType_xianwei]: { stem: 'xianwei', funcId: Func.Func_Xianwei, peronUpId: 1015 },
  [Aux.AuxType_tiannv]: { stem: 'tiannv', funcId: Func.Func_Tiannv },
  [Aux.AuxType_xianqi]: { stem: 'xianqi', funcId: Func.Func_Xianqi },
  [Aux.AuxType_huanian]: { stem: 'huanian', funcId: Func.Func_Huanian },
  [Aux.AuxType_lingqi]: { stem: 'lingqi', funcId: Func.Func_Lingqi },
  [Aux.AuxType_jingling]: { stem: 'jingling', funcId: Func.Func_Jingling, peronUpId: 1011 },
  [Aux.AuxType_shenbing]: { stem: 'shenbing', funcId: Func.Func_Shenbing, peronUpId: 1012 },
  [Aux.AuxType_fashion]: { stem: '', funcId: Func.Func_Fashion },
  [Aux.AuxType_title]: { stem: '', funcId: Func.Func_Title },
  [Aux.AuxType_footprint]: { stem: 'footprint', funcId: Func.Func_Footprint },
  [Aux.AuxType_xiantong]: { stem: 'xiantong', funcId: Func.Func_Xiantong },
  [Aux.AuxType_faxiang]: { stem: 'faxiang', funcId: Func.Func_Faxiang },
  [Aux.AuxType_xingjun]: { stem: 'xingjun', funcId: Func.Func_Xingjun },
  [Aux.AuxType_tianxian]: { stem: 'tianxian', funcId: Func.Func_Tianxian },
  [Aux.AuxType_magic]: { stem: 'magic' },
  [Aux.AuxType_devilring]: { stem: 'devilring', funcId: Func.Func_Devilring },
  [Aux.AuxType_the_kun_skin]: { stem: 'the_kun_skin' },
  [Aux.AuxType_devilring80]: { stem: 'devilring' },
  [Aux.AuxType_heti]: { stem: 'heti', funcId: Func.Func_Heti },
  [Aux.AuxType_yijieshenmo]: { stem: 'yijieshenmo', funcId: Func.Func_Yijieshenmo },
};

/** The lines of the older growth family, as lists show them. */
const AUX_TYPES = [2, 3, 15, 16, 8, 9, 5, 6, 11, 12, 13, 14];
const WITH_SKINS = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_tiannv, Aux.AuxType_jingling, Aux.AuxType_shenbing];
const WITH_SHORT_NAMES = [Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_jingling, Aux.AuxType_shenbing];

/** A composite look id says what a line shows: a skin, or the look of a stage. */
export const Look_Skin = 1;
export const Look_Stage = 2;
const LOOK_KIND = 100000;
const MODEL_SCALE = 0.82;

/** What holds for a growth line by its aux type alone. */
export class AuxUtil {
  static auxType2Str(auxType: number): string {
    return rows[auxType]?.stem ?? '';
  }
  static auxType2FuncId(auxType: number): number {
    const funcId = rows[auxType]?.funcId;
    if (!funcId) console.warn('AuxUtil.auxType2FuncId invalid aux_type', auxType);
    return funcId ?? -1;
  }
  static firstType2PeronUpId(auxType: number): number {
    return rows[auxType]?.peronUpId ?? -1;
  }
  static peronUpId2FirstType(activityId: number): number {
    const found = Object.entries(rows).find(([, { peronUpId }]) => peronUpId === activityId);
    return found ? Number(found[0]) : -1;
  }
  static getAuxTypeList(): number[] {
    return [...AUX_TYPES];
  }
  static hasSkin(auxType: number): boolean {
    return WITH_SKINS.includes(auxType);
  }
  static getAuxTypeName(auxType: number): string {
    return WITH_SHORT_NAMES.includes(auxType) ? SN.GS(`firsttype_${AuxUtil.auxType2Str(auxType)}`) : '';
  }

  static calcCompSkinId(kind: number, id: number): number {
    return LOOK_KIND * kind + id;
  }
  static parseCompSkinId(look: number): [kind: number, id: number] {
    const kind = Math.floor(look / LOOK_KIND);
    return [kind || Look_Stage, look - LOOK_KIND * kind];
  }

  /** pending: the level from which awakening opens */
  static isAwakeOpen(auxType: number): boolean {
    return FuncMgr.ins().isFuncOpen(Func.Func_AuxAwake) && AuxMgr.ins().getMgr(auxType).getLv() > 0;
  }
  /** pending: the scale that the game master's panel sets */
  static getAuxModelScale(_auxType: number): number {
    return MODEL_SCALE;
  }
  /** How high a rider sits on this mount look. */
  static getMountYOffset(look: number): number {
    const [kind, id] = AuxUtil.parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(Aux.AuxType_mount);
    return kind === Look_Stage ? cfg.getYOffset(id) : cfg.getSkinYOffset(id);
  }
  static getJinglingScale(look: number): number {
    const [kind, id] = AuxUtil.parseCompSkinId(look);
    const cfg = AuxMgr.ins().getCfg(Aux.AuxType_jingling);
    return kind === Look_Stage ? cfg.getScale(id) : cfg.getSkinScale(id);
  }
}
