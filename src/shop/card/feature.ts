import type { Feature } from '../../app/Feature';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import { FuliWeekCardMgr } from './FuliWeekCardMgr';

export const card = {
  selfInfo: () => ({
    weekcard: Number(FuliWeekCardMgr.ins().hasWeekCard()),
    monthcard: Number(FuliMoonCardMgr.ins().hasMoonCard()),
  }),
} satisfies Feature;
