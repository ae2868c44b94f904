import { MsgHdlr, request } from '../../boot/MsgHdlr';
import { NetMsg_AUX_AuxSkinUpgrade, NetMsg_AUX_huanhuaSkin } from '../../ids/netMessages';
import { AuxMgr } from './AuxMgr';

interface Skin {
  auxType: number;
  skinId: number;
}

function wear({ auxType, skinType, skinId }: Skin & { skinType: number }): void {
  if (!AuxMgr.ins().has(auxType)) return;
  const line = AuxMgr.ins().getMgr(auxType);
  line.setSkinType(skinType);
  line.setSkinId(skinId);
}
/** The role's own skins rise by the same request; their levels come with the skin push. */
function raise({ auxType, skinId, lv }: Skin & { lv: number }): void {
  if (AuxMgr.ins().has(auxType)) AuxMgr.ins().getMgr(auxType).setSkinLv(skinId, lv);
}

/** The requests of the growth lines. pending: all but wearing and raising skins; wearing a magic skin */
export class AuxMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_AUX_huanhuaSkin]: request('AuxHuanhuaReq', (p: Skin & { skinType: number }) => p, wear),
    [NetMsg_AUX_AuxSkinUpgrade]: request('AuxSkinUpgradeReq', (p: Skin) => p, raise),
  };
}
