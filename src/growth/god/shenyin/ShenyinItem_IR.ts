/*
 * Draws one altar of a strip from the stage and level that the manager holds, lit while the altar
 * can be raised.
 */
import { SN } from '../../../boot/SN';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { iconOf } from './looks';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import type { SealEntry } from './sealRow';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';
import { canRaiseZhenqi } from './steps';

/** An altar to choose. */
export class ShenyinItem_IR extends IconItem_IR<SealEntry> {
  protected look({ id, sel }: SealEntry): IconLook {
    const stage = ShenyinMgr.ins().getZhenqiStage(id);
    const lv = ShenyinMgr.ins().getZhenqiLv(id);
    // Stage 2 and level 5 give "2", the first word, "5", the second word; an altar the manager
    // does not know reads 0 for both.
    const level = `${stage}${SN.GS('shenyin_chong')}${lv}${SN.GS('shenyin_lv')}`;
    return { name: SN.GS(ShenyinUtil.getJitanNameStr(id)), nameColor: BROWN_COLOR1, icon: iconOf(id), level, sel, lit: canRaiseZhenqi(id) };
  }
}
