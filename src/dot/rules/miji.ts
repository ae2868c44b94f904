import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { XiantongMijiCfg } from '../../growth/xiantong/miji/XiantongMijiCfg';
import { AuxType_xiantong } from '../../ids/auxTypes';
import { members } from '../members';

/** A book of skills or of attributes. */
const bookTypes = [1, 2];
export const reg_xiantongUI_miji = (): DotRow[] => [
  ...members(AuxType_xiantong).map((id) => comp(DotUtil.genXiantongDotType(id, 3), mijiDots(id))),
  comp(654, 'reg_xiangtong_subMijiUI_composeBtn'),
];
/** Replacing a book: 13 and 15, which the panel closes; raising it: 12 and 14. */
const mijiDots = (id: number): DotRow[] =>
  bookTypes.flatMap((type) => [
    dot('Dot_xiantongMijiUI_replace', DotUtil.genXiantongDotType(id, 11 + 2 * type), id, type),
    dot('Dot_xiantongMijiUI_upgrade', DotUtil.genXiantongDotType(id, 10 + 2 * type), id, type),
  ]);
const books = (kind: number, builder: string): DotRow[] =>
  XiantongMijiCfg.ins()
    .getMijiIds()
    .map((id) => comp(DotUtil.genXiantongMijiDotType(id, kind), builder, id));
export const reg_xiangtong_subMijiUI_composeBtn = (): DotRow[] => [
  ...books(0, 'reg_xiangtong_miji_compose'),
  ...books(2, 'reg_xiangtong_miji_fightTime'),
  dot('Dot_xiantongMijiUI_mijiComposeUI_fight'),
  dot('Dot_xiantongMijiUI_mijiComposeUI_recordBtn'),
];
export const reg_xiangtong_miji_compose = (id: number): DotRow[] => [
  dot('Dot_xiantongMijiUI_mijiComposeUI_compose', DotUtil.genXiantongMijiDotType(id, 1), id),
];
export const reg_xiangtong_miji_fightTime = (id: number): DotRow[] => [
  dot('Dot_xiantongMijiUI_mijiComposeUI_fightTime', DotUtil.genXiantongMijiDotType(id, 3), id),
];
/** The same books, entered from the arena. */
export const reg_arenaUI_mijiComposeUI = (): DotRow[] => [
  ...books(4, 'reg_arenaUI_mijiComposeUI_compose'),
  ...books(6, 'reg_arenaUI_mijiComposeUI_fightTime'),
  dot('Dot_arenaUI_mijiComposeUI_recordBtn'),
];
export const reg_arenaUI_mijiComposeUI_compose = (id: number): DotRow[] => [
  dot('Dot_arenaUI_mijiComposeUI_compose', DotUtil.genXiantongMijiDotType(id, 5), id),
];
export const reg_arenaUI_mijiComposeUI_fightTime = (id: number): DotRow[] => [
  dot('Dot_arenaUI_mijiComposeUI_fightTime', DotUtil.genXiantongMijiDotType(id, 7), id),
];
