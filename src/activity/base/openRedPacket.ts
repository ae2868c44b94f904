import { openPanel } from '../../common/openPanel';
import { Panel_KuafuMarryCandyTipUI, Panel_RedPacketBaseTipUI } from '../../ids/panels';
import { KuafuMarryMgr } from '../../social/kuafuMarry/KuafuMarryMgr';
import { RedPacket_WeddingCandy } from '../misc/redPacket/RedPacketUtil';

/** Shows what a falling packet held, bound gold unless it says otherwise; one that others were quicker to take holds nothing. */
export function openRedPacket(count: number, redbagType: number, attrType?: number): void {
  if (count <= 0) return;
  const isCandy = redbagType === RedPacket_WeddingCandy;
  if (isCandy) KuafuMarryMgr.ins().setSugerDrawCount(KuafuMarryMgr.ins().getSugerDrawCount() + 1);
  openPanel(isCandy ? Panel_KuafuMarryCandyTipUI : Panel_RedPacketBaseTipUI, { count, redbagType, attrType });
}
