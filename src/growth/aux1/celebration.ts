/*
 * Opens the panel that shows off a new look, after a line reaches a stage or the role gets a skin.
 * Both ways choose a company by line, join it with the new look through `figureWith` and end in
 * `showNewLook`. A new stage may also bring a tip that awakening is open.
 */
import { FuncCfg } from '../../app/FuncCfg';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { Mode_JinglingFliesIn, Mode_ShouhunMoves } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import type { Looks } from '../../common/roleLooks';
import { UnlockNewFormUI } from '../../common/UnlockNewFormUI';
import * as Aux from '../../ids/auxTypes';
import { Func_AuxAwake } from '../../ids/functions';
import { Panel_UnlockNewFormUI } from '../../ids/panels';
import { RoleMgr } from '../../role/RoleMgr';
import { auxType2Str, calcCompSkinId, isOfTiannv, Look_Skin, Look_Stage } from './auxTypes';
import { type Company, figureWith } from './figure';

/** Who shows off a new look, by line: of a stage, and of a skin. */
const rider: Company = ['role', 'mount'];
const onRole: Readonly<Record<number, Company>> = {
  [Aux.AuxType_mount]: ['role'],
  [Aux.AuxType_wing]: rider,
  [Aux.AuxType_jingling]: rider,
  [Aux.AuxType_shenbing]: rider,
};
/**
 * The pet lines take the plain pet here, not its fly look or neidan.
 */
const ofStages: Readonly<Record<number, Company>> = {
  ...onRole,
  [Aux.AuxType_tongling]: ['plainPet'],
  [Aux.AuxType_shouhun]: ['plainPet'],
  [Aux.AuxType_fazhen]: ['partner'],
};
/**
 * Magic goes with the bare body, so no fashion is in the figure.
 */
const ofSkins: Readonly<Record<number, Company>> = { ...onRole, [Aux.AuxType_magic]: ['body', 'mount'] };
/**
 * Other lines have no entry and pass undefined as their mode.
 */
const modes: Readonly<Record<number, number>> = { [Aux.AuxType_jingling]: Mode_JinglingFliesIn, [Aux.AuxType_shouhun]: Mode_ShouhunMoves };

function showNewLook(auxType: number, key: string, looks: Looks): void {
  const profession = RoleMgr.ins().getProfession();
  openPanel(Panel_UnlockNewFormUI, UnlockNewFormUI.genData(UnlockNewFormUI.COMMON, SN.GS(key), profession, looks, 0, modes[auxType]));
}

/** The line has reached a new stage. */
export function celebrateStage(auxType: number, lv: number): void {
  // Equality, not >=, keeps the tip from coming back at every later stage.
  if (lv === GlobalUtil.ins().getValue('aux_awake_open_lv') && RoleMgr.ins().getLv() >= FuncCfg.ins().getOpenLv(Func_AuxAwake)) {
    const name = SN.GS(auxType2Str(auxType));
    // The name goes in through a function, because `replace` would read a `$` in a plain string as
    // a pattern. LV is filled in first, so letters within the name are left alone.
    SN.AMT(
      SN.GS('auxawake_open_tip')
        .replace('LV', String(lv))
        .replace('NAME', () => name),
    );
  }
  // Worked out from the `lv` passed in, not from what the line wears now.
  const stage = { [auxType]: calcCompSkinId(Look_Stage, lv) };
  const looks = isOfTiannv(auxType) ? figureWith(['tiannv']) : figureWith(ofStages[auxType] ?? [], stage);
  showNewLook(auxType, 'aux_upgrade_contribute_tip', looks);
}
/** The role has got a skin of the line. */
export function celebrateSkin(auxType: number, skinId: number): void {
  // The skin id of magic is its look already; other lines have theirs calculated.
  const look = auxType === Aux.AuxType_magic ? skinId : calcCompSkinId(Look_Skin, skinId);
  showNewLook(auxType, 'aux_actskin_contribute_tip', figureWith(ofSkins[auxType] ?? [], { [auxType]: look }));
}
