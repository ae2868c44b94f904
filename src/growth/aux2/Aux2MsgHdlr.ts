/*
 * Maps the companions' network messages to their request bodies, their effects on the managers in
 * `Aux2Mgr`, and the dot events that follow. A push or a reply is handed to the manager of its
 * line, which holds the state; nothing is stored here. Dot events then tell badges what changed,
 * and a few upgrades also send a local message to listeners. The small functions above the class
 * are the reply handlers and lookups that its two tables use.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { UPGRADE_EXP } from '../../common/growth/values';
import { AuxType_faxiang, AuxType_tianxian, AuxType_yijieshenmo } from '../../ids/auxTypes';
import * as Dot from '../../ids/dotEvents';
import { LocalMsg_AUX2_Upgrade, LocalMsg_SHENMO_YinghunUpgrade, LocalMsg_SHENMO_ZhanjiUpgrade } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import type { Aux2BaseMgr } from './Aux2BaseMgr';
import { Aux2Mgr } from './Aux2Mgr';
import type { Aux2FaxiangMgr } from './faxiang/Aux2FaxiangMgr';
import type { Aux2TianxianMgr } from './tianxian/Aux2TianxianMgr';
import type { Aux2YiJieShenMoMgr } from './yijieshenmo/Aux2YiJieShenMoMgr';

/** One of the things that a shenmo has several of. */
interface Slot {
  /**
   * The shenmo that owns the slot, while `index` picks the slot within it.
   */
  typeId: number;
  index: number;
}
interface Member {
  auxType: number;
  typeId: number;
}
/**
 * For messages that name their line by number. An aux type without a registered manager gives
 * undefined, and the optional calls below then drop the data instead of failing on it.
 */
const mgrOf = (auxType: number): Aux2BaseMgr | undefined => (Aux2Mgr.ins().has(auxType) ? Aux2Mgr.ins().getMgr(auxType) : undefined);
/**
 * This getter and the next two skip the `has` check, because their messages belong to one fixed
 * line. They rely on that line being registered before such a message arrives.
 */
const tianxian = (): Aux2TianxianMgr => Aux2Mgr.ins().getMgr(AuxType_tianxian);
const faxiang = (): Aux2FaxiangMgr => Aux2Mgr.ins().getMgr(AuxType_faxiang);
const shenmo = (): Aux2YiJieShenMoMgr => Aux2Mgr.ins().getMgr(AuxType_yijieshenmo);
/**
 * Builds a new object with just the two ids, so extra fields on the caller's object do not end up
 * in the request.
 */
const pick = ({ auxType, typeId }: Member): Member => ({ auxType, typeId });

/**
 * The reply itself carries the new level and experience, so the manager is updated from it here. A
 * nonzero `retcode` leaves both the manager and the tip alone.
 */
function upgraded({ auxType, typeId, lv, exp, type, extraExp, rate, retcode }: Messages['Aux2UpgradeRes']): void {
  if (retcode) return;
  mgrOf(auxType)?.onUpgrade(typeId, lv, exp, type, extraExp);
  // A rate of 1 is an ordinary upgrade and stays silent. With a rate of 3 the tip names 3 and 3
  // times `UPGRADE_EXP`, the experience gained.
  if (rate > 1)
    SN.AMT(
      SN.GS('aux_upgrade_crit_tip')
        .replace('PARAM1', String(rate))
        .replace('PARAM2', String(rate * UPGRADE_EXP)),
    );
}
/** Spreads the news of an upgrade after the panel that asked has had its answer. */
function spreadUpgrade({ retcode }: Messages['Aux2UpgradeRes']): void {
  // A refused upgrade must stop here too, since this runs apart from `upgraded` and its early
  // return does not cover this step.
  if (retcode) return;
  MsgHdlr.raiseDots([[Dot.DotEvent_HetiChange]]);
  SN.DLM(LocalMsg_AUX2_Upgrade);
}

/**
 * One record holds the souls and the tactics of a shenmo, so the same object goes to both setters.
 * Leaving one out would let that half go stale after a push.
 */
function setSouls(info: Messages['ShenmoYinghun']): void {
  shenmo().setYinghunInfo(info);
  shenmo().setTacticsInfo(info);
}
/** Badges and listeners hear of it before the panels do. */
function soulRaised(reply: Messages['ShenmoYinghunUpgradeRes']): void {
  // A reply without the record changes nothing and tells nobody. Otherwise the state is stored
  // first, so that whoever reacts to the dot event or the local message already reads the new
  // values.
  if (!reply.yinghunInfo) return;
  shenmo().setYinghunInfo(reply.yinghunInfo);
  MsgHdlr.raiseDots([[Dot.DotEvent_ShenmoYinghunUpgrade]]);
  SN.DLM(LocalMsg_SHENMO_YinghunUpgrade, reply);
}
function tacticsRaised(reply: Messages['ShenmoZhanjiUpgradeRes']): void {
  if (!reply.yinghunInfo) return;
  // The field bears the same name as in the soul reply, but here it updates the tactics alone. The
  // souls are left as they were.
  shenmo().setTacticsInfo(reply.yinghunInfo);
  MsgHdlr.raiseDots([[Dot.DotEvent_ShenmoZhanjiUpgrade]]);
  SN.DLM(LocalMsg_SHENMO_ZhanjiUpgrade, reply);
}

/**
 * The requests and pushes of all companions. The server pushes the new state before it answers,
 * so most replies change nothing here.
 */
export class Aux2MsgHdlr extends MsgHdlr {
  /**
   * Each entry gives the name of the request, a function that turns the caller's parameters into
   * its body and, where needed, a reply handler. An upgrade without a `type` is sent with 0. Its
   * dot event names the exact companion, and a failed one yields an empty list, so no badge is
   * touched. The reply handler also receives the caller's parameters, which is how the pet display
   * finds its line without reading the reply.
   */
  static override requests = {
    [Net.NetMsg_AUX2_Active]: request('Aux2ActiveReq', pick),
    [Net.NetMsg_AUX2_Upgrade]: request(
      'Aux2UpgradeReq',
      (p: Member & { costType: number; type?: number }) => ({ ...pick(p), costType: p.costType, type: p.type ?? 0 }),
      upgraded,
      { after: spreadUpgrade, dots: ({ auxType, typeId, retcode }) => (retcode ? [] : [[Dot.DotEvent_Aux2Upgrade, auxType, typeId]]) },
    ),
    [Net.NetMsg_AUX2_onAux2ChangeBattleState]: request('Aux2ChangeBattleStateReq', (p: { auxType: number; battles: number[] }) => p),
    [Net.NetMsg_AUX2_XiLian]: request('Aux2XiLianReq', (p: Member & { costType: number; itemId: number; lockIndexes: number[] }) => p),
    [Net.NetMsg_AUX2_UpdateXiLian]: request('UpdateXiLianReq', pick),
    [Net.NetMsg_AUX2_ZiZhiPromote]: request('ZiZhiPromoteReq', pick),
    [Net.NetMsg_AUX2_onAux2ChangeName]: request('Aux2ChangeNameReq', (p: Member & { name: string }) => p),
    [Net.NetMsg_AUX2_UpgradeSkill]: request('Aux2UpgradeSkillReq', pick),
    [Net.NetMsg_AUX2_PetDisplay]: request(
      'Aux2PetDisplayReq',
      (p: { auxType: number; petId: number }) => p,
      (_reply, { auxType }) => mgrOf(auxType)?.onDisplayed(),
    ),
    /** The item is what the chips make. */
    [Net.NetMsg_AUX2_compoundNty]: request('Aux2CompoundReq', (p: { auxType: number; itemId: number }) => p),
    [Net.NetMsg_AUX2_UsePill]: request('Aux2UsePillReq', (p: { auxType: number; itemId: number; count: number }) => p),
    [Net.NetMsg_AUX2_FlyRecycling]: request('Aux2FlyRecyclingReq', (p: { auxType: number; flyId: number }) => p),
    [Net.NetMsg_AUX2_FlyUpgrade]: request('Aux2FlyUpgradeReq', (p: { auxType: number; costType: number; flyId: number }) => p),
    [Net.NetMsg_AUX2_FlyHuanhua]: request('Aux2FlyHuanhuaReq', (p: { auxType: number; flyId: number }) => p),
    [Net.NetMsg_AUX2_FaxiangComprehend]: request('Aux2FaxiangComprehendReq', (p: { typeId: number; bookId: number }) => p),
    [Net.NetMsg_AUX2_FaxiangForget]: request('Aux2FaxiangForgetReq', (p: { typeId: number; bookId: number }) => p),
    [Net.NetMsg_AUX2_FaxiangZhanweiOpen]: request('FaxiangZhanweiOpenReq', (p: { index: number }) => p),
    [Net.NetMsg_AUX2_Decompose]: request('Aux2DecomposeReq', pick),
    [Net.NetMsg_AUX2_TianxianHuahun]: request(
      'TianxianHuahunReq',
      (p: { tianxianId: number; huahunId: number; costType: number }) => p,
      (reply) => tianxian().setHuahunUpgradeInfo(reply),
      { dotsFirst: ({ retcode }) => (retcode ? [] : [[Dot.DotEvent_TianxianHuahunReq]]) },
    ),
    [Net.NetMsg_AUX2_TianxianHuahunUpstage]: request('TianxianHuahunUpstageReq', (p: { tianxianId: number; costType: number }) => p),
    [Net.NetMsg_AUX2_TianxianXianyuan]: request('Aux2TianxianXianyuanReq', (p: { xianyuanId: number }) => p),
    [Net.NetMsg_AUX2_Aux2Display]: request('Aux2DisplayReq', pick),
    /** In these two requests `index` is the number of a soul or of a tactics. */
    [Net.NetMsg_AUX2_ShenmoYinghunUpgrade]: request('ShenmoYinghunUpgradeReq', (p: Slot) => p, soulRaised),
    [Net.NetMsg_AUX2_ShenmoZhanjiUpgrade]: request('ShenmoZhanjiUpgradeReq', (p: Slot) => p, tacticsRaised),
    /** `opType` 1 fills the slot or changes its skill, 2 raises that. */
    [Net.NetMsg_AUX2_ShenmoSkillOperate]: request('ShenmoSkillOperateReq', (p: Slot & { opType: number }) => p),
  };
  /**
   * Each entry stores the message first and then lists the dot events to raise, either fixed or
   * worked out from the message. The full info push yields one event per companion: two lines with
   * 2 and 1 instances give three events, and a line without instances gives none. Pushes about a
   * whole line leave the type id out. An instance push without `info` stores nothing, yet still
   * raises its event, with 0 as the type id.
   */
  static override pushes = {
    [Net.NetMsg_AUX2_onAux2InfoNty]: push(
      'Aux2InfoNty',
      ({ lines }) => lines.forEach((line) => mgrOf(line.auxType)?.initData(line)),
      ({ lines }) => lines.flatMap(({ auxType, instances }) => instances.map(({ typeId }) => [Dot.DotEvent_Aux2Change, auxType, typeId] as const)),
    ),
    [Net.NetMsg_AUX2_onAux2BriefInfoNty]: push(
      'Aux2BriefInfoNty',
      ({ auxType, battles }) => mgrOf(auxType)?.setBattleIds(battles),
      ({ auxType }) => [[Dot.DotEvent_Aux2Change, auxType]],
    ),
    [Net.NetMsg_AUX2_onAux2InstanceInfoNty]: push(
      'Aux2InstanceInfoNty',
      ({ auxType, info }) => info && mgrOf(auxType)?.setInstInfo(info),
      ({ auxType, info }) => [[Dot.DotEvent_Aux2Change, auxType, info?.typeId ?? 0]],
    ),
    [Net.NetMsg_AUX2_onAux2UsePillNty]: push(
      'Aux2UsePillNty',
      ({ auxType, pillCount, pillCount2 }) => mgrOf(auxType)?.setPillCount(pillCount, pillCount2),
      ({ auxType }) => [[Dot.DotEvent_Aux2Change, auxType]],
    ),
    [Net.NetMsg_AUX2_onFlyInfoNty]: push(
      'FlyInfoNty',
      ({ infos }) => infos.forEach((info) => mgrOf(info.auxType)?.setFlyInfo(info)),
      ({ infos }) => infos.map(({ auxType }) => [Dot.DotEvent_Aux2Change, auxType]),
    ),
    [Net.NetMsg_AUX2_onFaxiangZhanweiInfoNty]: push('FaxiangZhanweiInfoNty', ({ zhanweiIds }) => faxiang().setZhanweiIds(zhanweiIds), [
      [Dot.DotEvent_faxiang_battle],
    ]),
    [Net.NetMsg_AUX2_onFaxiangBookNty]: push('FaxianBookNty', ({ infos }) => faxiang().setBookInfos(infos), [[Dot.DotEvent_faxiang_upskill]]),
    [Net.NetMsg_AUX2_onTianxianHuahunNty]: push('TianxianHuahunNty', ({ infos }) => tianxian().setHuahunInfos(infos), [
      [Dot.DotEvent_TianxianHuahun],
      [Dot.DotEvent_HuahunShenbing],
    ]),
    [Net.NetMsg_AUX2_onTianxianXianyuanNty]: push('TianxianXianyuanNty', ({ xianyuanIds }) => tianxian().setXianyuanIds(xianyuanIds), [
      [Dot.DotEvent_tianxian_xianyuanBtn],
    ]),
    [Net.NetMsg_YJSM_onYinghunInfoNty]: push('ShenmoYinghunNty', ({ infos }) => infos.forEach(setSouls), [
      [Dot.DotEvent_ShenmoYinghunUpgrade],
      [Dot.DotEvent_ShenmoZhanjiUpgrade],
    ]),
    [Net.NetMsg_YJSM_onShenmoSkillNty]: push(
      'ShenmoSkillNty',
      ({ infos }) => shenmo().setSkillInfos(infos),
      ({ infos }) => infos.map(({ typeId }) => [Dot.DotEvent_Aux2Change, AuxType_yijieshenmo, typeId]),
    ),
  };
}
