/*
 * Turns the id and level of a formation into attribute lines, and puts its model on a panel. The
 * role's own three values come from `MagicMgr`, the team attribute from `MagicCfg`; `zhenfaText`
 * joins them into four lines of text.
 */
import { SN } from '../../../boot/SN';
import type { AttrPair } from '../../../common/growth/fcSums';
import { roundNearest } from '../../../common/growth/roundDown';
import { showcase } from '../../../common/model/showcase';
import { attrName } from '../../../common/uiFormat';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import type { Group } from '../../../platform/ui/controls';
import { exactly } from './attrTexts';
import { MagicCfg } from './MagicCfg';
import { MagicMgr } from './MagicMgr';

const SEP = ':   ';
const FRAME_RATE = 12;

/** Life, attack and defence of a formation. */
export function zhenfaAttrs(id: number, lv: number, finishedOnly: boolean): AttrPair[] {
  const mgr = MagicMgr.ins();
  return [
    [AttrType_Hp, mgr.getMagicZhenfaUpHp(id, lv, finishedOnly)],
    [AttrType_Atk, mgr.getMagicZhenfaUpAtk(id, lv, finishedOnly)],
    [AttrType_Defense, mgr.getMagicZhenfaUpDef(id, lv, finishedOnly)],
  ];
}
/** What the formation adds to one of the role's own attributes. */
export function teamAttr(id: number, lv: number): { name: string; value: string } {
  // Without an attribute type the name is the bare caption. The ratio is divided by ten before it
  // is rounded, so 120 is written as 12‰.
  const [attrType, ratio] = MagicCfg.ins().getMagicZhenfaTeamAttr(id, lv);
  return { name: SN.GS('magic_zhenfa_team_attr') + (attrType ? attrName(attrType) : ''), value: `${roundNearest(ratio / 10)}‰` };
}
export function zhenfaText(id: number, lv: number, finishedOnly: boolean): string {
  const own = zhenfaAttrs(id, lv, finishedOnly).map(([attrType, value]) => attrName(attrType) + SEP + exactly(value));
  // `finishedOnly` bears on the three own values alone; the team attribute depends on id and
  // level.
  const { name, value } = teamAttr(id, lv);
  return [...own, name + SEP + value].join('\n');
}
export function showZhenfa(place: Group, id: number, scale = 1): void {
  const cfg = MagicCfg.ins();
  showcase(place, { model: cfg.getMagicZhenfaResKey(cfg.getMagicZhenfaResId(id)) }, { scale, frameRate: FRAME_RATE });
}
