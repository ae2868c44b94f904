/*
 * Maps each record kind to the class that plays it, so that a fighter can be built from the kind
 * in its record.
 */
import { RecordKind } from '../../unitKinds';
import type { BattleObject } from '../BattleObject';
import { BattleObjFaxiang } from './BattleObjFaxiang';
import { BattleObjHeti } from './BattleObjHeti';
import { BattleObjMonster } from './BattleObjMonster';
import { BattleObjPartner } from './BattleObjPartner';
import { BattleObjPet } from './BattleObjPet';
import { BattleObjPlayer } from './BattleObjPlayer';
import { BattleObjShenmo } from './BattleObjShenmo';
import { BattleObjTiannv } from './BattleObjTiannv';
import { BattleObjTianxian } from './BattleObjTianxian';
import { BattleObjXiantong } from './BattleObjXiantong';
import { BattleObjXingjun } from './BattleObjXingjun';

/**
 * The Record type demands a class for each RecordKind, so adding a kind without one fails to
 * compile. The table holds classes, built with no arguments; a number outside the enum finds
 * undefined here at run time.
 */
export const fighterClasses: Readonly<Record<RecordKind, new () => BattleObject>> = {
  [RecordKind.Player]: BattleObjPlayer,
  [RecordKind.Monster]: BattleObjMonster,
  [RecordKind.Pet]: BattleObjPet,
  [RecordKind.Partner]: BattleObjPartner,
  [RecordKind.Tiannv]: BattleObjTiannv,
  [RecordKind.Xiantong]: BattleObjXiantong,
  [RecordKind.Faxiang]: BattleObjFaxiang,
  [RecordKind.Xingjun]: BattleObjXingjun,
  [RecordKind.Tianxian]: BattleObjTianxian,
  [RecordKind.Heti]: BattleObjHeti,
  [RecordKind.Shenmo]: BattleObjShenmo,
};
