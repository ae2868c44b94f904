/*
 * Fills the client with made-up state for the growth line panels and lists, by panel id, the data
 * each one opens with. The prepare functions push the same kinds of message that the sandbox
 * server sends, so the panels read their state from the usual managers. Most panels share the
 * mount and wing lines; the weapon skin panels and the skill tip set up lines of their own.
 */
import { AuxType_mount, AuxType_pet, AuxType_shenbing, AuxType_tiannv, AuxType_wing } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import { NetTimer } from '../../src/app/NetTimer';
import { Aux2SkillSkinTipUI } from '../../src/growth/aux1/Aux2SkillSkinTipUI';
import { AuxMgr } from '../../src/growth/aux1/AuxMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

const piece = (auxType: number, part: number, quality: number, n = 0): object => ({
  id: 10_000 * auxType + 10 * part + n,
  itemId: 10 + part,
  quality,
  stage: 1,
  lv: 2,
  equipSrc: auxType,
  advAttrs: [{ ck: 1004, cv: Math.min(part, 2) }],
});
/** A line that stands at its fourth stage, with some of everything. */
export function playLine(auxType: number, skins = [1]): void {
  // These parts are worn, with qualities 3, 4 and 5. The fourth has three pieces of quality 6 in
  // the bag and none worn, which leaves something to choose.
  const parts = [1, 2, 3];
  // Goes out before the line's info, whose equips point to these ids.
  server.push('EquipmentBagNty', {
    equipments: [...parts.map((part) => piece(auxType, part, 2 + part)), ...[1, 2, 3].map((n) => piece(auxType, 4, 6, n))],
  });
  // Skill levels fall from 4 by one for each skill. The ids in equips must follow the same formula
  // as piece with n = 0.
  const info = {
    lv: 4,
    exp: 90,
    extraExp: 40,
    skills: AuxMgr.ins()
      .getMgr(auxType)
      .getSkillIds()
      .map((ck, i) => ({ ck, cv: 4 - i })),
    pillCount: 6,
    skins: skins.map((ck) => ({ ck, cv: 1 })),
    skinType: 2,
    skinId: 2,
    equips: parts.map((part) => ({ ck: part, cv: 10_000 * auxType + 10 * part })),
    upGradeGifts: [1],
    awakeLv: 2,
    awakeStar: 4,
  };
  server.push('AuxInfoNty', { auxType, info });
}
export function playLines(): void {
  fillBag();
  for (const auxType of [AuxType_mount, AuxType_wing]) playLine(auxType);
}

const mount = { auxType: AuxType_mount };
/**
 * Must name the line and skin that playTimedSkin gives an end to.
 */
const timedSkin = { auxType: AuxType_shenbing, skinId: 2 };
/** The weapon has a skin for some days. */
function playTimedSkin(): void {
  fillBag();
  playLine(AuxType_shenbing, [1, 2]);
  // The end is counted from the present server time, so it lies ahead whenever the sample is
  // shown.
  server.push('LimitSkinInfoNty', { firstType: AuxType_shenbing, infos: [{ skinId: 2, expiredTime: NetTimer.ins().getServerTime() + 200_000 }] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_AuxEquipTipUI]: { data: { equipment: { ...piece(AuxType_mount, 3, 5), showType: 1 } }, prepare: playRole },
  [Panel.Panel_AuxSkillUI]: { data: { ...mount, skillId: 102 }, prepare: playLines },
  [Panel.Panel_AuxPillUI]: { data: mount, prepare: playLines },
  [Panel.Panel_AuxAwakeUI]: { data: mount, prepare: playLines },
  [Panel.Panel_AuxAwakeDetailUI]: { data: mount, prepare: playLines },
  [Panel.Panel_AuxEquipUpUI]: { data: { ...mount, part: 2 }, prepare: playLines },
  [Panel.Panel_ChooseAuxEquipUI]: { data: { ...piece(AuxType_mount, 4, 6) }, prepare: playLines },
  [Panel.Panel_AuxDetailUI]: { data: mount, prepare: playLines },
  [Panel.Panel_AuxDetailSkinUI]: { data: { ...mount, skinIdSel: 1 }, prepare: playLines },
  [Panel.Panel_AuxSkinUI]: { data: { auxType: AuxType_shenbing, skinIdSel: 2 }, prepare: playTimedSkin },
  [Panel.Panel_SkinRenewUI]: { data: timedSkin, prepare: playTimedSkin },
  [Panel.Panel_Aux2SkillSkinTipUI]: {
    data: Aux2SkillSkinTipUI.genTipData(1, AuxType_tiannv, 1, 1),
    // The mount and wing lines of playLines do not cover this one, so it gets a small info with
    // just a stage and one skill.
    prepare: () => server.push('AuxInfoNty', { auxType: AuxType_tiannv, info: { lv: 3, skills: [{ ck: 3001, cv: 5 }] } }),
  },
  [Panel.Panel_FootprintPreviewUI]: { data: { skinId: 1 }, prepare: playRole },
  [Panel.Panel_AuxComposeUI]: { data: { auxType: AuxType_pet }, prepare: playLines },
  [Panel.Panel_AuxUpRewardUI]: { data: mount, prepare: playLines },
};
