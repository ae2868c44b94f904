/*
 * Passes each push about timed skins to `LimitSkinMgr`, whatever its type, and to the type's own
 * skin manager where `SkinMgr` has one.
 */
import { MsgHdlr, push } from '../../boot/MsgHdlr';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { LimitSkinMgr } from './LimitSkinMgr';

/** When timed skins end. */
export class LimitSkinMsgHdlr extends MsgHdlr {
  static override namedPushes = [
    push('LimitSkinInfoNty', ({ firstType, infos }) => {
      LimitSkinMgr.ins().initInfo(firstType, infos);
      if (SkinMgr.ins().has(firstType)) SkinMgr.ins().getMgr(firstType).initSkinLimitData(infos);
    }),
  ];
}
