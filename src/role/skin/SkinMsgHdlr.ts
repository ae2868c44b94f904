/*
 * Carries skin messages between the server and the managers in SkinMgr, and shows the player what
 * came of them. A reply or push is written to the manager of its skin type, and the after step
 * then decides what the player sees. A new transformation leads straight to a second request that
 * puts it on, while a plain activation of another known type opens the unlock panel.
 */
import { BattlePlayer } from '../../battle/BattlePlayer';
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { Mode_JinglingFliesIn } from '../../common/McCompGrp';
import { openPanel } from '../../common/openPanel';
import { UnlockNewFormUI } from '../../common/UnlockNewFormUI';
import { AuxMgr } from '../../growth/aux1/AuxMgr';
import { calcCompSkinId, Look_Skin } from '../../growth/aux1/auxTypes';
import { AuxType_change, AuxType_fashion, AuxType_jingling, AuxType_mount } from '../../ids/auxTypes';
import * as Net from '../../ids/netMessages';
import { Panel_UnlockNewFormUI } from '../../ids/panels';
import { RoleMgr } from '../RoleMgr';
import type { SkinBaseMgr } from './SkinBaseMgr';
import { SkinMgr } from './SkinMgr';

interface Skin {
  firstType: number;
  skinId: number;
}
/** The server may know types that this client lacks. */
const stateOf = (firstType: number): SkinBaseMgr | undefined => SkinMgr.ins().getMgr(firstType);
const addSkin = ({ firstType, skinId }: Skin): void => stateOf(firstType)?.addNewSkinId(skinId);

export class SkinMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_SKIN_ActiveSkin]: request('SkinActiveReq', (p: Skin) => p, addSkin, { after: showNewSkin }),
    [Net.NetMsg_SKIN_huanhuaSkin]: request(
      'SkinHuanhuaReq',
      (p: Skin) => p,
      ({ firstType, skinId }) => stateOf(firstType)?.setSkinId(skinId),
    ),
    [Net.NetMsg_SKIN_ActiveRandSkin]: request('RandSkinActiveReq', (p: { firstType: number; itemId: number }) => p, addSkin, {
      // The request carries an item id; which skin came of it is known only from the reply. Types
      // other than change are added without a panel.
      after: (skin) => {
        if (skin.firstType === AuxType_change) putOnChange(skin);
      },
    }),
    [Net.NetMsg_SKIN_CancelSkinHuanhua]: request('CancelSkinHuanhuaReq', (p: { firstType: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_SKIN_onSkinInfoNty]: push('SkinInfoNty', ({ firstType, info }) => {
      // A push without info leaves the manager's state as it was.
      if (info) stateOf(firstType)?.initData(info);
    }),
  };
}

function showNewSkin(skin: Skin): void {
  if (skin.firstType === AuxType_change) return putOnChange(skin);
  // Nothing was stored for a type without a manager, so nothing is announced either.
  if (!stateOf(skin.firstType)) return;
  const looks = { [skin.firstType]: calcCompSkinId(Look_Skin, skin.skinId) };
  // A fashion is shown on the mount that the role has now, so the mount's look goes along with it.
  if (skin.firstType === AuxType_fashion) looks[AuxType_mount] = AuxMgr.ins().getMgr(AuxType_mount).calcCompSkinId();
  const mode = skin.firstType === AuxType_jingling ? Mode_JinglingFliesIn : 0;
  const text = SN.GS('aux_actskin_contribute_tip');
  const data = UnlockNewFormUI.genData(UnlockNewFormUI.COMMON, text, RoleMgr.ins().getProfession(), looks, 0, mode);
  openPanel(Panel_UnlockNewFormUI, data);
}

/** A transformation begins as soon as it is there; in a battle it shows afterwards. */
function putOnChange({ firstType, skinId }: Skin): void {
  const battle = BattlePlayer.ins();
  // The tip does not wait for the reply to the request below. Only a battle other than a guaji one
  // gives 'useTip'.
  SN.AMTK(battle.isInBattle() && !battle.isInGuajiBattle() ? 'useTip' : 'use_success');
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_SKIN_huanhuaSkin, { firstType, skinId });
}
