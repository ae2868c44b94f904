/*
 * Covers two groups of dots: books worn by a xiantong, and books put together from fragments. The
 * reg functions build the rows, some directly and some through a builder given by name. The rules
 * for worn books find the book of a slot with slotBook and compare it with the spare ones in the
 * bag. The rules for fragments come from compose, fightTime and record, which take the way in as a
 * check, so that the xiantong screen and the arena share one test.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { EquipSrc_Miji } from '../../common/item/equipSrc';
import type { BagItem } from '../../common/item/records';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { Miji_Exp } from '../../growth/xiantong/XiantongCfg';
import { XianTongBagMgr } from '../../growth/xiantong/XianTongBagMgr';
import * as Kind from '../../growth/xiantong/xiantongDots';
import { XianTongMiJiMgr } from '../../growth/xiantong/XianTongMiJiMgr';
import * as BookDot from '../../growth/xiantong/miji/dotKinds';
import { MijiFightMgr } from '../../growth/xiantong/miji/MijiFightMgr';
import { MijiFightUtil } from '../../growth/xiantong/miji/MijiFightUtil';
import { XiantongMijiCfg } from '../../growth/xiantong/miji/XiantongMijiCfg';
import { Badge } from '../../ids/badges';
import { RoleMgr } from '../../role/RoleMgr';
import { AuxType_xiantong } from '../../ids/auxTypes';
import * as Event from '../../ids/dotEvents';
import { Func_MijiFight, Func_XiantongMiji } from '../../ids/functions';
import { members } from '../members';

/**
 * mijiDots makes four rows for each xiantong. It takes the book type from the place in its list,
 * index 0 giving 1 and index 1 giving 2, so the order of that list matters.
 */
export const reg_xiantongUI_miji = (): DotRow[] => [
  ...members(AuxType_xiantong).map((id) => comp(DotUtil.genXiantongDotType(id, Kind.Dot_Miji), mijiDots(id))),
  comp(Badge.XiantongMijiPlunder, 'reg_xiangtong_subMijiUI_composeBtn'),
];
/** A book of skills is of type 1, one of attributes of type 2. */
const mijiDots = (id: number): DotRow[] =>
  [Kind.Dot_SkillBook, Kind.Dot_AttrBook].flatMap(([replace, upgrade], i) => [
    dot('Dot_xiantongMijiUI_replace', DotUtil.genXiantongDotType(id, replace), id, i + 1),
    dot('Dot_xiantongMijiUI_upgrade', DotUtil.genXiantongDotType(id, upgrade), id, i + 1),
  ]);
/**
 * One composite row for each book id. The builder is passed by name and gets the id, so the string
 * has to match an exported reg function.
 */
const books = (kind: number, builder: string): DotRow[] =>
  XiantongMijiCfg.ins()
    .getMijiIds()
    .map((id) => comp(DotUtil.genXiantongMijiDotType(id, kind), builder, id));
/**
 * Two composite rows for each book, one for composing and one for fighting, and then two single
 * dots whose types are the badges given with their rules.
 */
export const reg_xiangtong_subMijiUI_composeBtn = (): DotRow[] => [
  ...books(BookDot.Dot_ComposeAny.xiantong, 'reg_xiangtong_miji_compose'),
  ...books(BookDot.Dot_FightAny.xiantong, 'reg_xiangtong_miji_fightTime'),
  dot('Dot_xiantongMijiUI_mijiComposeUI_fight'),
  dot('Dot_xiantongMijiUI_mijiComposeUI_recordBtn'),
];
export const reg_xiangtong_miji_compose = (id: number): DotRow[] => [
  dot('Dot_xiantongMijiUI_mijiComposeUI_compose', DotUtil.genXiantongMijiDotType(id, BookDot.Dot_Compose.xiantong), id),
];
export const reg_xiangtong_miji_fightTime = (id: number): DotRow[] => [
  dot('Dot_xiantongMijiUI_mijiComposeUI_fightTime', DotUtil.genXiantongMijiDotType(id, BookDot.Dot_Fight.xiantong), id),
];
/** The same books, entered from the arena. */
export const reg_arenaUI_mijiComposeUI = (): DotRow[] => [
  ...books(BookDot.Dot_ComposeAny.arena, 'reg_arenaUI_mijiComposeUI_compose'),
  ...books(BookDot.Dot_FightAny.arena, 'reg_arenaUI_mijiComposeUI_fightTime'),
  dot('Dot_arenaUI_mijiComposeUI_recordBtn'),
];
/**
 * Same shape as the builder for the xiantong, but with the arena's kind, so the two screens have
 * separate dot types for one book.
 */
export const reg_arenaUI_mijiComposeUI_compose = (id: number): DotRow[] => [
  dot('Dot_arenaUI_mijiComposeUI_compose', DotUtil.genXiantongMijiDotType(id, BookDot.Dot_Compose.arena), id),
];
export const reg_arenaUI_mijiComposeUI_fightTime = (id: number): DotRow[] => [
  dot('Dot_arenaUI_mijiComposeUI_fightTime', DotUtil.genXiantongMijiDotType(id, BookDot.Dot_Fight.arena), id),
];

/**
 * Besides the bag, these cover a change in which xiantong are active and in what they wear, since
 * both tests read all three.
 */
const slotEvents = [Event.DotEvent_XiantongBagChange, Event.DotEvent_Aux2Change, Event.DotEvent_XianTongBookPutOn];
const isOwned = (typeId: number): boolean => Aux2Mgr.ins().getMgr(AuxType_xiantong).isActive(typeId);
/** Free books of one type. */
const spareBooks = (mijiType: number): BagItem[] =>
  XianTongBagMgr.ins()
    .getUnequipedItemList()
    .filter(({ itemId, equipSrc }) => equipSrc === EquipSrc_Miji && XiantongMijiCfg.ins().getMijiType(itemId) === mijiType);
/** Of two worn books the second one stands for a type that the first one hasn't, whatever its own type is. */
function slotBook(typeId: number, mijiType: number): BagItem | undefined {
  // Without a record the list is empty, so both places are undefined and the slot counts as empty.
  const books = (XianTongMiJiMgr.ins().getWearingInfo(typeId)?.bookUIds ?? []).map((uid) => XianTongBagMgr.ins().getItemById(uid));
  // If the worn books are of types 2 and 1, asking for 1 misses the first and gives the second.
  // With a single book of type 2, asking for 1 gives books[1], which is undefined.
  const isMeant = books[0] && XiantongMijiCfg.ins().getMijiType(books[0].itemId) === mijiType;
  return isMeant ? books[0] : books[1];
}
/** Until the bag holds every book of the record, nobody can compare them. */
function areBooksKnown(typeId: number): boolean {
  const record = XianTongMiJiMgr.ins().getWearingInfo(typeId);
  // No record means that nothing is worn, which counts as known. An empty list counts as unknown,
  // and needs the length check because every is true for an empty array.
  return !record || (record.bookUIds.length > 0 && record.bookUIds.every((uid) => XianTongBagMgr.ins().getItemById(uid)));
}

/** There is a better book for the slot, or any for an empty one. */
export const Dot_xiantongMijiUI_replace = rule((typeId: number, mijiType: number) => ({
  func: Func_XiantongMiji,
  events: slotEvents,
  test: () => {
    // An empty slot counts as quality 0, so a spare book of quality 1 lights the dot. Against a
    // worn book of quality 3, another 3 doesn't, but a 4 does.
    const worn = slotBook(typeId, mijiType)?.quality ?? 0;
    return isOwned(typeId) && areBooksKnown(typeId) && spareBooks(mijiType).some(({ quality }) => quality > worn);
  },
}));
/** The worn book can rise, and there are books to spend on it. */
export const Dot_xiantongMijiUI_upgrade = rule((typeId: number, mijiType: number) => ({
  func: Func_XiantongMiji,
  events: slotEvents,
  test: () => {
    const book = slotBook(typeId, mijiType);
    // The books to spend are those of type Miji_Exp, not of the slot's own type. The maximum is
    // compared for equality, and one spare book is enough.
    return isOwned(typeId) && areBooksKnown(typeId) && !!book && book.lv !== XiantongMijiCfg.ins().getMaxLv() && spareBooks(Miji_Exp).length > 0;
  },
}));

/** The books that are made of fragments are entered by the xiantong, of which the player must have one, or by the arena. */
type Way = () => boolean;
/**
 * Uses byArena, which is declared on the next line. This works because the body runs only when a
 * dot is tested, after the module has loaded.
 */
const byXiantong: Way = () => Aux2Mgr.ins().getMgr(AuxType_xiantong).getActiveCount() > 0 && byArena();
/**
 * Without any book ids the whole group stays dark, for both ways.
 */
const byArena: Way = () => MijiFightMgr.ins().getMijiIds().length > 0;
const hasChallenge = (): boolean => MijiFightMgr.ins().getCurrentAvaiableCount() > 0;

/**
 * Shared by the rules that ask hasChallenge. fightTime adds the bag event, since its test also
 * depends on the fragments.
 */
const fightEvents = [Event.DotEvent_ChestFightInfo, Event.DotEvent_ChestFightBuy, Event.DotEvent_PlayerUpgrade, Event.DotEvent_Aux2Change];
/** All fragments of a book are there. */
const compose = (isOpen: Way) =>
  rule((mijiId: number) => ({
    func: Func_MijiFight,
    events: [Event.DotEvent_XiantongBagChange, Event.DotEvent_ChestFightInfo, Event.DotEvent_PlayerUpgrade, Event.DotEvent_Aux2Change],
    // isOpen comes first, so the fragments aren't checked while the way is closed.
    test: () => isOpen() && MijiFightUtil.checkMijiCanCompose(mijiId),
  }));
/** One is missing, and can be fought for. */
const fightTime = (isOpen: Way) =>
  rule((mijiId: number) => ({
    func: Func_MijiFight,
    events: [...fightEvents, Event.DotEvent_XiantongBagChange],
    // A missing fragment alone doesn't light the dot: with no challenges left, the list of
    // fragments isn't even asked for.
    test: () => isOpen() && hasChallenge() && MijiFightUtil.missingFrags(mijiId).length > 0,
  }));
/** Somebody was plundered while the player was away, or since. */
const record = (isOpen: Way, type: number) =>
  rule(
    () => ({
      func: Func_MijiFight,
      events: [Event.DotEvent_PlayerUpgrade, Event.DotEvent_ChestFightLog, Event.DotEvent_ChestFightInfo, Event.DotEvent_Aux2Change],
      // One log entry later than the last logout is enough, and an entry of exactly that time
      // doesn't count.
      test: () =>
        isOpen() &&
        MijiFightMgr.ins()
          .getLogInfos()
          .some(({ logTime }) => logTime > RoleMgr.ins().getLastLogoutTime()),
    }),
    type,
  );
/**
 * Each maker is called once for each way. A change in compose, fightTime or record therefore
 * reaches both screens.
 */
export const Dot_xiantongMijiUI_mijiComposeUI_compose = compose(byXiantong);
export const Dot_arenaUI_mijiComposeUI_compose = compose(byArena);
export const Dot_xiantongMijiUI_mijiComposeUI_fightTime = fightTime(byXiantong);
export const Dot_arenaUI_mijiComposeUI_fightTime = fightTime(byArena);
/**
 * The badge is passed in because the rule takes no arguments and its row gives no dot type, so
 * each way needs its own.
 */
export const Dot_xiantongMijiUI_mijiComposeUI_recordBtn = record(byXiantong, Badge.XiantongMijiRecord);
export const Dot_arenaUI_mijiComposeUI_recordBtn = record(byArena, Badge.ArenaMijiRecord);
/**
 * Has no twin for the arena. It tells that a challenge is left, without asking whether a fragment
 * is missing.
 */
export const Dot_xiantongMijiUI_mijiComposeUI_fight = rule(
  () => ({ func: Func_MijiFight, events: fightEvents, test: () => byXiantong() && hasChallenge() }),
  Badge.XiantongMijiFight,
);
