import { push } from '../../boot/MsgHdlr';
import * as Dot from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';

/** Pushes of this module about what other features keep; whoever writes one puts its manager's store here. pending: all of them */
export const pushesOfOthers = {
  [Net.NetMsg_KAIFUACTIVITY_onPerfectPartnerNty]: push('PerfectPartnerNty'),
  [Net.NetMsg_KAIFUACTIVITY_onTotemGiftNty]: push('TotemGiftNty'),
  [Net.NetMsg_KAIFUACTIVITY_onTujinGiftNty]: push('TujinGiftNty'),
  [Net.NetMsg_KAIFUACTIVITY_onTiannvGiftNty]: push('TiannvGiftNty'),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuActivityGift2Nty]: push('KaifuActivityGift2Nty'),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetNty]: push('KaifuEightDaysTargetNty', undefined, [
    [Dot.DotEvent_kaifuActivityUI_subEightDayTargetUI_draw],
  ]),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuEightDaysTargetGiftNty]: push('KaifuEightDaysTargetGiftNty', undefined, [
    [Dot.DotEvent_kaifuActivityUI_subEightDayTargetUI_draw],
  ]),
  [Net.NetMsg_KAIFUACTIVITY_onKaifuGodRankLotteryNty]: push('KaifuGodRankLotteryNty'),
  [Net.NetMsg_ANIMALSAWAKE_onHuakunMubiaoNty]: push('HuakunMubiaoNty', undefined, [[Dot.DotEvent_AnimalsAwakeUI_subHuaKunTargetUI_draw]]),
  [Net.NetMsg_KAIFUACTIVITY_onQiXingLZNty]: push('QiXingLianZhuNty', undefined, [[Dot.DotEvent_QiXingLZ]]),
  [Net.NetMsg_KAIFUACTIVITY_Nty30589]: push('KaifuGuildWarActivityNty', undefined, [[Dot.DotEvent_kaifuActivityUI_subGuildFightUI_draw]]),
};
