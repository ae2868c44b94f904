/*
 * Decides which benefits the bar shows as pictures, and places them. `refreshBuffGrp` goes through
 * `buffs` in order, asks each entry whether it applies and lines up those that do; an entry's
 * `onTap` explains the buff or, for a changed skin, offers to change back. The state is asked of
 * the managers at each call and not kept here, so a change shows only after the next refresh.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { StrUtil } from '../../boot/StrUtil';
import { openPanel } from '../../common/openPanel';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { BuffTipUI } from '../../common/tip/BuffTipUI';
import { confirm } from '../../common/tip/confirm';
import { AuxType_change } from '../../ids/auxTypes';
import { NetMsg_SKIN_CancelSkinHuanhua } from '../../ids/netMessages';
import { Panel_BuffTipUI } from '../../ids/panels';
import type { Image } from '../../platform/ui/controls';
import { PlayerBuffCfg } from '../../role/PlayerBuffCfg';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { RechargeMgr } from '../../shop/recharge/RechargeMgr';
import { ThreeTimesRebateCfg } from '../../shop/recharge/ThreeTimesRebateCfg';
import { MarryCfg } from '../../social/marry/MarryCfg';
import { MarryMgr } from '../../social/marry/MarryMgr';
import { NetTimer } from '../../app/NetTimer';

/** A benefit that the role has just now. */
export interface Buff {
  part: 'marryBuffImg' | 'sanbeifanliBuffImg' | 'changeBuffImg';
  shows: () => boolean;
  /** Its row of the player's buffs; without one the picture stays as it is. */
  buffId?: () => number;
  onTap: () => void;
}
const explain = (buffId: number): void => openPanel(Panel_BuffTipUI, BuffTipUI.getTipData(buffId));
/**
 * `marryBuff` and `rebateBuff` must stand above `buffs`, which takes them as values while the
 * module loads; `askToChangeBack` can stand below it because function declarations are hoisted.
 */
const marryBuff = (): number => MarryCfg.ins().getMarryBuffId(MarryMgr.ins().getMaxMarryId());
const rebateBuff = (): number => ThreeTimesRebateCfg.ins().GetBuffId();
const changeSkin = (): number => SkinMgr.ins().getMgr(AuxType_change).getSkinId();

/** From the left to the right. */
export const buffs: readonly Buff[] = [
  { part: 'marryBuffImg', shows: () => MarryMgr.ins().hasMate(), buffId: marryBuff, onTap: () => explain(marryBuff()) },
  { part: 'sanbeifanliBuffImg', shows: () => RechargeMgr.ins().hasThreeTimesRebate(), buffId: rebateBuff, onTap: () => explain(rebateBuff()) },
  { part: 'changeBuffImg', shows: () => changeSkin() > 0, onTap: askToChangeBack },
];

/** `marryWidth`: of the first picture, which has no size of its own while it loads. */
export function refreshBuffGrp(row: Readonly<Record<Buff['part'], Image>>, marryWidth: number): void {
  let x = 0;
  for (const { part, shows, buffId } of buffs) {
    const image = row[part];
    image.visible = shows();
    // A hidden picture takes no room and is not asked for its buff.
    if (!image.visible) continue;
    if (buffId) image.source = PlayerBuffCfg.ins().getIconUrl(buffId());
    image.x = x;
    // With a `marryWidth` of 30 and a second picture of 40, the three stand at 0, 31 and 71;
    // without the first, the others stand at 0 and 40.
    x += part === 'marryBuffImg' ? marryWidth + 1 : image.width;
  }
}

function askToChangeBack(): void {
  const skinId = changeSkin();
  const end = SkinMgr.ins().getMgr(AuxType_change).getLimitSkinsBySkinId(skinId);
  // A skin that runs out before the tap gives 0 here and not a negative time.
  const left = Math.max(end - NetTimer.ins().getServerTime(), 0);
  const name = SkinMgr.ins().getCfg(AuxType_change).getSkinName(skinId);
  const question = StrUtil.ins().getParamStr('confirm_cancel_bianshen', name, toCountDownTimeStr_Detail(left));
  const changeBack = (): void => NetMsgHdlr.ins().requestMsg(NetMsg_SKIN_CancelSkinHuanhua, { firstType: AuxType_change });
  confirm({ msg: question, confirmFunc: changeBack });
}
