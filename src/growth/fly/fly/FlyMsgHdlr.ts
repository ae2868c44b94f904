/*
 * Ties the message ids of the ascension to their requests and pushes, those of its huashen part
 * included. The two pushes hand their info to FlyMgr and FlyHuashenMgr, which hold the state.
 * Among the requests only the page switch writes to a manager.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Dot from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { FlyHuashenMgr } from '../huashen/FlyHuashenMgr';
import { FlyMgr } from './FlyMgr';

/** The ascension. What a request has changed comes with the push, before the reply. */
export class FlyMsgHdlr extends MsgHdlr {
  /**
   * The arguments of request go by position, so an empty callback holds the third place where only
   * dot events are wanted. The p => p functions give a payload its type and pass it on unchanged.
   * TalentPageSwitch stores the page itself, and from then on getFlyTalentAttrs counts the levels
   * of that page.
   */
  static override requests = {
    [Net.NetMsg_FLY_FeishengLvUp]: request('FeishengLvUpReq'),
    [Net.NetMsg_FLY_FeishengConvert]: request('FlyFeishengConvertReq', (p: { type: number }) => p),
    [Net.NetMsg_FLY_HunliLvUp]: request('HunliLvUpReq', (p: { isAuto: boolean }) => p),
    [Net.NetMsg_FLY_TalentUp]: request(
      'FlyTalentUpReq',
      (p: { page: number; talentId: number }) => p,
      () => {},
      [[Dot.DotEvent_flyUI_subFlyTalentUI_upTalent]],
    ),
    [Net.NetMsg_FLY_TalentReset]: request(
      'FlyTalentResetReq',
      (p: { page: number; type: number }) => p,
      () => {},
      [[Dot.DotEvent_flyUI_subFlyTalentUI_upTalent_247]],
    ),
    [Net.NetMsg_FLY_TalentPageSwitch]: request(
      'TalentPageSwitchReq',
      (p: { page: number }) => p,
      ({ page }) => FlyMgr.ins().setCurTalentPage(page),
      [[Dot.DotEvent_flyUI_subFlyTalentUI_upTalent_248]],
    ),
    [Net.NetMsg_FLY_TalentPageOpen]: request(
      'TalentPageOpenReq',
      (p: { page: number }) => p,
      () => {},
      [[Dot.DotEvent_flyUI_subFlyTalentUI_upTalent_251]],
    ),
    [Net.NetMsg_FLY_HuashenActiveUp]: request('HuashenActiveUpReq', (p: { type: number }) => p),
    [Net.NetMsg_FLY_HuashenUp]: request('FlyHuashenUpReq', (p: { type: number; costType: number }) => p),
    [Net.NetMsg_FLY_XianqiLvUp]: request('XianqiLvUpReq', (p: { type: number; xianqiId: number }) => p),
    [Net.NetMsg_FLY_HuashenDress]: request('FlyHuashenDressReq', (p: { type: number }) => p),
    [Net.NetMsg_FLY_HuashengComposite]: request('FlyHuashengCompositeReq', (p: { itemId: number }) => p),
    [Net.NetMsg_FLY_HuashenUsePill]: request('HuashenUsePillReq', (p: { count: number }) => p),
  };
  /**
   * One FlyFeishengInfoNty carries level, exp, soul power and talents, so its dot events cover all
   * four. initFlyInfo replaces the first three together with the exchange counts, but leaves
   * talents as they are when talentInfo is absent.
   */
  static override pushes = {
    [Net.NetMsg_FLY_onFeishengInfoNty]: push('FlyFeishengInfoNty', (info) => FlyMgr.ins().initFlyInfo(info), [
      [Dot.DotEvent_FlyLvChange],
      [Dot.DotEvent_FlyExpChange],
      [Dot.DotEvent_FlyHunli],
      [Dot.DotEvent_flyUI_subFlyTalentUI_upTalent],
    ]),
    [Net.NetMsg_FLY_onHuashenInfoNty]: push('FlyHuashenInfoNty', (info) => FlyHuashenMgr.ins().initHuashenInfo(info), [
      [Dot.DotEvent_FlyHuashen],
      [Dot.DotEvent_flyUI_subFlyHuashenUI_faqi],
    ]),
  };
}
