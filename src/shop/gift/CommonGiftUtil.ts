import { ActivityListCfg } from '../../activity/base/ActivityListCfg';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import * as Activity from '../../ids/activities';
import { Func_KaifuHetiGift } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { CommonGiftCfg } from './CommonGiftCfg';
import { CommonGiftMgr } from './CommonGiftMgr';
import { ExclusiveGiftCfg } from './ExclusiveGiftCfg';
import { packs } from './packs';

const SKIN = 'commonGiftUISkin';

/** How each activity sells its packs: their table, and the panel that shows them. */
export class CommonGiftUtil {
  /** Empty for an activity that sells none. */
  static ActivityIdCnfStr = (activityId: number): string => packs[activityId]?.table ?? '';
  static ActivityId2SkinName = (activityId: number): string => packs[activityId]?.skin ?? SKIN;
  static ActivityId2LayerIds = (activityId: number): number => packs[activityId]?.panel ?? Panel.Panel_CommonGiftUI;
  /** The badge of an activity's packs; 0 for none. */
  static ActivityId2DotType = (activityId: number): number => packs[activityId]?.dot ?? 0;
  static ActivityId2BottomStr = (activityId: number): string => packs[activityId]?.bottom ?? '';

  static ActivityId2TitleImgUrl = (activityId: number): string => `resource/ui/meishuzi/gift_title${activityId}.png`;
  /** The slogan of an activity, as a picture. */
  static ActivityId2BiaoyuImgUrl = (activityId: number): string => `resource/ui/meishuzi/gift_biaoyu${activityId}.png`;
  static ActivityId2BgImgUrl = (_activityId: number): string => 'resource/ui/bg/gift.png';
  static ActivityId2IconImgUrl = (activityId: number): string =>
    CommonGiftCfg.ins().getIconUrl(activityId) || ActivityListCfg.ins().getIconUrl(activityId);

  /** The one that is sold today: each follows the end of another activity for some days. 0 for none. */
  static getExclusiveGiftId(): number {
    const day = KaifuActivityMgr.ins().getOpenServerDays();
    const cfg = ExclusiveGiftCfg.ins();
    const isOffered = (id: number): boolean => {
      const closed = ActivityListCfg.ins().getActivityCloseDay(cfg.getActivityId(id));
      return closed + 1 <= day && day <= closed + cfg.getOpenDay(id);
    };
    return cfg.getGiftIds().find(isOffered) ?? 0;
  }
  /** Nothing is left to buy, and the panel does not stay open for that. */
  static isCloseLayer(activityId: number): boolean {
    if (activityId !== Activity.Activity_KaifuHetiGift) return false;
    return !CommonGiftMgr.ins().isActivityOpen(Func_KaifuHetiGift, activityId) || CommonGiftMgr.ins().isGetAllCommonGift(activityId);
  }
}
