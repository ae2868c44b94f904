/*
 * Draws one seal in a strip by way of the shared seal look, with its spirit's stage as the level
 * text and a light while that spirit can be raised.
 */
import { SN } from '../../../boot/SN';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { type SealEntry, sealLook } from './sealRow';
import { ShenyinMgr } from './ShenyinMgr';
import { canRaiseZhenling } from './steps';

/** A seal whose spirit can be raised. */
export class ShenyinItemSecond_IR extends IconItem_IR<SealEntry> {
  protected look(entry: SealEntry): IconLook {
    return sealLook(entry, ShenyinMgr.ins().getZhenlingStage(entry.id) + SN.GS('xing'), canRaiseZhenling(entry.id));
  }
}
