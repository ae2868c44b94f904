/*
 * Ties the network messages of magic to the managers that keep their data. Each entry names its
 * message, the handler that stores the content and the dot events that go with it; requests also
 * have a function that shapes the parameters. Level, formations and skins go to `MagicMgr`, the
 * power to `MagicPowerMgr`.
 */
import { type DotEventArgs, MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_MagicPower, DotEvent_magicUI_subMagicUI_upgrade, DotEvent_MagicSkinZhenfa } from '../../../ids/dotEvents';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { ringPushes, ringRequests } from '../ring/ringMessages';
import { MagicMgr } from './MagicMgr';
import { MagicPowerMgr } from './MagicPowerMgr';

const levelDots: readonly DotEventArgs[] = [[DotEvent_magicUI_subMagicUI_upgrade]];
const powerDots: readonly DotEventArgs[] = [[DotEvent_MagicPower]];
const zhenfaDots: readonly DotEventArgs[] = [[DotEvent_MagicSkinZhenfa]];
/**
 * Shared by three replies and one push, which all carry the same `info`. When it is absent, the
 * stored power stays as it was.
 */
const onPower = ({ info }: Messages['MagicPowerInfoNty']): void => {
  if (info) MagicPowerMgr.ins().updateAllInfo(info);
};

/** Magic: its level, formations, skins, rings and power. */
export class MagicMsgHdlr extends MsgHdlr {
  /**
   * The rings' entries are spread in first, so an entry below with the same key would win over
   * theirs.
   */
  static override requests = {
    ...ringRequests,
    [Net.NetMsg_MAGIC_Up]: request(
      'MagicUpReq',
      (p: { costType: number }) => p,
      (reply) => MagicMgr.ins().setMagicLevel(reply),
      levelDots,
    ),
    [Net.NetMsg_MAGIC_ZhenfaUp]: request(
      'MagicZhenfaUpReq',
      (p: { typeId: number; costType: number }) => p,
      (reply) => MagicMgr.ins().setMagicZhenfa(reply),
      zhenfaDots,
    ),
    [Net.NetMsg_MAGIC_PowerUp]: request('MagicPowerUpReq', (p: { costType: number }) => p, onPower, powerDots),
    [Net.NetMsg_MAGIC_PowerBreak]: request('MagicPowerBreakReq', (p: { autoCost: boolean }) => p, onPower, powerDots),
    [Net.NetMsg_MAGIC_PowerKageUpgrade]: request(
      'PowerKageUpgradeReq',
      (p: { id: number; index: number; autoCost: boolean }) => p,
      onPower,
      powerDots,
    ),
  };
  static override pushes = {
    ...ringPushes,
    [Net.NetMsg_MAGIC_onMagicInfoNty]: push('MagicInfoNty', (info) => MagicMgr.ins().initMagicInfo(info), [...levelDots, ...zhenfaDots]),
    [Net.NetMsg_MAGIC_onMagicSkinInfoNty]: push('MagicSkinInfoNty', (info) => MagicMgr.ins().initMagicSkins(info), zhenfaDots),
    [Net.NetMsg_MAGIC_onMagicPowerInfoNty]: push('MagicPowerInfoNty', onPower, powerDots),
  };
}
