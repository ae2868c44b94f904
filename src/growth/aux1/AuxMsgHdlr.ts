/*
 * Turns the server's replies and pushes about the growth lines into changes of the line managers,
 * with the badge events and celebrations that follow. An entry of `requests` pairs a message with
 * the shape of its payload and, where needed, a handler that stores the reply; a reply that does
 * not name its line is matched to one by the parameters that were sent. Lines are found through
 * `AuxMgr`, but activated and worn magic skins go to `MagicMgr`. A new stage arrives either as the
 * reply to an upgrade or as a push, and both lead to `celebrateStage`.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import * as Aux from '../../ids/auxTypes';
import * as Dot from '../../ids/dotEvents';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { MagicMgr } from '../magic/magic/MagicMgr';
import { AuxAwakeCfg } from './AuxAwakeCfg';
import { AuxBaseMgr } from './AuxBaseMgr';
import { AuxMgr } from './AuxMgr';
import { Look_Stage, skinsRise } from './auxTypes';
import { celebrateSkin, celebrateStage } from './celebration';

interface Line {
  auxType: number;
}
type Skin = Line & { skinId: number };
/**
 * With `Look_Stage` as `skinType`, `skinId` holds a stage number and not the id of a skin.
 */
type Look = Skin & { skinType: number };

/** `undefined` for a type that this client does not know. */
const lineOf = ({ auxType }: Line): AuxBaseMgr | undefined => AuxMgr.ins().getMgr(auxType);

/**
 * Shared by the upgrade reply and the level push, which carry the same three values. An unknown
 * line is skipped without an error.
 */
function setLv(line: Line, { lv, exp, extraExp }: { lv: number; exp: number; extraExp: number }): void {
  const mgr = lineOf(line);
  mgr?.initLv(lv);
  mgr?.initExp(exp);
  mgr?.initExtraExp(extraExp);
}
/** A refused upgrade carries no state of the line. */
function onUpgrade(reply: Messages['AuxUpgradeRes'], line: Line): void {
  if (reply.retcode) return;
  setLv(line, reply);
  // A rate of 3, for example, is announced with 3 and with three times `UPGRADE_EXP`; a rate of 1
  // passes in silence.
  if (reply.rate > 1) SN.AMT(StrUtil.ins().getParamStr('aux_upgrade_crit_tip', reply.rate, reply.rate * AuxBaseMgr.UPGRADE_EXP));
}
const isNewStage = ({ retcode, upgrade }: Messages['AuxUpgradeRes']): boolean => !retcode && upgrade;

function onActiveSkin({ auxType, skinId }: Skin): void {
  if (auxType === Aux.AuxType_magic) MagicMgr.ins().addMagicSkinId(skinId);
  else lineOf({ auxType })?.addNewSkinId(skinId);
}
function onHuanhua({ auxType, skinType, skinId }: Look): void {
  // Magic has one worn skin and no use for `skinType` here, so it leaves before the line's manager
  // is touched.
  if (auxType === Aux.AuxType_magic) return MagicMgr.ins().setMagicSkinId(skinId);
  lineOf({ auxType })?.setSkinType(skinType);
  lineOf({ auxType })?.setSkinId(skinId);
}
const ofMagic = ({ auxType }: Line): DotEventArgs[] => (auxType === Aux.AuxType_magic ? [[Dot.DotEvent_AuxActiveSkin]] : []);

/**
 * The stars start again from 0 after a break, except at the last awake level. With a top of 10,
 * reaching 9 clears the stars, while reaching 10 leaves them as they were.
 */
function onBreak({ awakeLv }: Messages['AuxAwakeBreakRes'], line: Line): void {
  lineOf(line)?.initAwakeLv(awakeLv);
  if (awakeLv < AuxAwakeCfg.ins().getMaxLv()) lineOf(line)?.initAwakeStar(0);
}

/** A line that has risen by itself puts its new look on at once. */
function onLvChange(data: Messages['AuxUpgradeNty']): void {
  setLv(data, data);
  const { auxType, lv, upgrade } = data;
  // The level is stored by now; an unknown line or a gain of mere experience needs no celebration
  // and no new look.
  if (!upgrade || !lineOf(data)) return;
  celebrateStage(auxType, lv);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_AUX_huanhuaSkin, { auxType, skinType: Look_Stage, skinId: lv });
}

/** The older growth lines: mount, wing, spirit, weapon and the rest. */
export class AuxMsgHdlr extends MsgHdlr {
  /**
   * The gift message carries just `cfgId` and `isTriple`; its `auxType` stays on the client, to
   * find the line when the reply comes.
   */
  static override requests = {
    [Net.NetMsg_AUX_onUpgrade]: request('AuxUpgradeReq', (p: Line & { costType: number }) => p, onUpgrade, {
      after: (reply, { auxType }) => {
        if (isNewStage(reply)) celebrateStage(auxType, reply.lv);
      },
      dots: (reply, { auxType }) => (isNewStage(reply) ? [[Dot.DotEvent_AuxUpgrade, auxType]] : []),
    }),
    [Net.NetMsg_AUX_upgradeSkill]: request(
      'AuxUpgradeSkillReq',
      (p: Line & { skillId: number }) => p,
      undefined,
      (_, { auxType, skillId }) => [[Dot.DotEvent_AuxUpgradeSkill, auxType, skillId]],
    ),
    [Net.NetMsg_AUX_UsePill]: request('AuxUsePillReq', (p: Line & { count: number }) => p),
    [Net.NetMsg_AUX_EquipAll]: request('AuxEquipReq', ({ auxType, ids }: Line & { ids: readonly number[] }) => ({ auxType, ids: [...ids] })),
    [Net.NetMsg_AUX_ActiveSkin]: request('AuxActiveSkinReq', (p: Skin) => p, onActiveSkin, {
      dotsFirst: ofMagic,
      after: ({ skinId }, { auxType }) => celebrateSkin(auxType, skinId),
    }),
    [Net.NetMsg_AUX_huanhuaSkin]: request('AuxHuanhuaReq', (p: Look) => p, onHuanhua, { dotsFirst: ofMagic }),
    [Net.NetMsg_AUX_AuxUpgradeGift]: request(
      'AuxUpgradeGiftReq',
      ({ cfgId, isTriple }: Line & { cfgId: number; isTriple: boolean }) => ({ cfgId, isTriple }),
      ({ cfgId }, line) => lineOf(line)?.setUpGradeGift(cfgId),
      (_, { auxType }) => [[Dot.DotEvent_AuxUpgradeGift, auxType]],
    ),
    [Net.NetMsg_AUX_AuxSkinUpgrade]: request(
      'AuxSkinUpgradeReq',
      (p: Skin) => p,
      ({ auxType, skinId, lv }) => {
        // the role's own skins bring their levels with their push
        if (skinsRise(auxType)) lineOf({ auxType })?.setSkinLv(skinId, lv);
      },
    ),
    [Net.NetMsg_AUX_AuxEquipShengpin]: request('AuxEquipShengpinReq', (p: Line & { idx: number; ids: number[] }) => p),
    [Net.NetMsg_AUXAWAKE_onUpgradeStar]: request(
      'AuxAwakeUpgradeStarReq',
      (p: Line & { costType: number }) => p,
      ({ awakeStar }, line) => lineOf(line)?.initAwakeStar(awakeStar),
      (_, { auxType }) => [[Dot.DotEvent_AuxAwakeUpgradeStar, auxType]],
    ),
    [Net.NetMsg_AUXAWAKE_onBreak]: request(
      'AuxAwakeBreakReq',
      (p: Line) => p,
      onBreak,
      (_, { auxType }) => [[Dot.DotEvent_AuxAwakeBreak, auxType]],
    ),
  };
  /**
   * An info push without `info` leaves the manager as it is, yet its badge events are still
   * listed.
   */
  static override pushes = {
    [Net.NetMsg_AUX_onAuxInfoNty]: push(
      'AuxInfoNty',
      ({ auxType, info }) => info && lineOf({ auxType })?.initData(info),
      ({ auxType }) => [
        [Dot.DotEvent_EquipBagChange, auxType], // which pieces are better depends on the worn ones
        [Dot.DotEvent_AuxUpgrade, auxType],
      ],
    ),
    [Net.NetMsg_AUX_onAuxUpgradeNty]: push('AuxUpgradeNty', onLvChange, {
      dotsFirst: ({ auxType, upgrade }) => (upgrade ? [[Dot.DotEvent_AuxUpgrade, auxType]] : []),
    }),
  };
}
