import { dayOf } from '../../activity/base/ActivityTimes';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import * as Activity from '../../ids/activities';
import { single } from '../../platform/single';
import { CommonGiftUtil } from './CommonGiftUtil';
import { ExclusiveGiftType, PetGiftMgr } from './PetGiftMgr';

/** Which packs are sold now, for the activities that sell only part of them at a time. */
const offered: Readonly<Record<number, (cell: (column: string) => number) => boolean>> = {
  [Activity.Activity_KaifuXiantongDailyGift]: (cell) => cell('open_day') === KaifuActivityMgr.ins().getOpenServerDays(),
  [Activity.Activity_HefuFandorGift]: (cell) => cell('today') === dayOf(Activity.Activity_HefuFandorGift),
  [Activity.Activity_KaifuExclusiveGift]: (cell) => cell('gift_id') === CommonGiftUtil.getExclusiveGiftId(),
  [Activity.Activity_KaifuPetGift]: (cell) => PetGiftMgr.ins().getAllOpenIds(ExclusiveGiftType.PetGift).includes(cell('gift_id')),
  [Activity.Activity_KaifuLimitTimePushGift]: (cell) => PetGiftMgr.ins().getAllOpenIds(ExclusiveGiftType.LimitTimePushGift).includes(cell('gift_id')),
};

/** The packs of any activity that sells some. Each activity has a table of its own, so all getters take it beside the pack. */
export class CommonGiftCfg extends TableCfg {
  static ins = single(() => new CommonGiftCfg());

  /** The packs that are sold now. */
  getAllIds(activityId: number): number[] {
    const ids = this.idsOfPlan(activityId);
    const isOffered = offered[activityId];
    return isOffered ? ids.filter((id) => isOffered((column) => this.cell(id, activityId, column, 0))) : ids;
  }
  private idsOfPlan(activityId: number): number[] {
    const table = CommonGiftUtil.ActivityIdCnfStr(activityId);
    if (!table) return []; // the town asks for any activity's icon
    const current = KaifuActivityMgr.ins().getKaifuActivityPlanId(activityId);
    return this.ids(table).filter((id) => this.cell(id, activityId, 'plan', current) === current);
  }
  private cell<T>(id: number, activityId: number, column: string, none: T): T {
    return this.col(CommonGiftUtil.ActivityIdCnfStr(activityId), id, column, none);
  }

  getReward = (id: number, activityId: number): RewardList => this.cell(id, activityId, 'reward', []);
  /** The product that brings it; 0 for a pack that gold buys. */
  getRechargeId = (id: number, activityId: number): number => this.cell(id, activityId, 'recharge_id', 0);
  /** Yuan or gold; `undefined` without the row. */
  getPrice = (id: number, activityId: number): number | undefined => this.cell(id, activityId, 'price', undefined);
  getOldPrice = (id: number, activityId: number): number | string => this.cell(id, activityId, 'desc', '');
  getBtnDesc = (id: number, activityId: number): string => this.cell(id, activityId, 'btn_desc', '');
  /** The column names those that are not recommended. */
  getRecommendImgVisible = (id: number, activityId: number): boolean => !this.cell(id, activityId, 'recommend', 0);
  getShowImageUrl(id: number, activityId: number): string {
    const image: string = this.cell(id, activityId, 'show_image', '');
    return image && activityId === Activity.Activity_KaifuQishouGift ? `resource/image/showImg/${image}.png` : image;
  }
  getModel = (id: number, activityId: number): string => this.cell(id, activityId, 'model', '');
  getModelList = (id: number, activityId: number): readonly string[] => this.cell(id, activityId, 'model_list', []);
  getParticle = (id: number, activityId: number): string => this.cell(id, activityId, 'particle', '');
  getParticleList = (id: number, activityId: number): readonly string[] => this.cell(id, activityId, 'particle_list', []);
  getYOffset = (id: number, activityId: number): number => this.cell(id, activityId, 'y_offset', 0);
  /** The price that the pack would have otherwise, as a picture. */
  getWorthImage = (id: number, activityId: number): string => this.cell(id, activityId, 'worth_image', '');
  getBannerTime = (id: number, activityId: number): number => this.cell(id, activityId, 'banner_time', 0);
  /** The icon of the first pack of the plan that has one. */
  getIconUrl(activityId: number): string {
    const icons = this.idsOfPlan(activityId).map((id) => this.cell<string>(id, activityId, 'icon', ''));
    const icon = icons.find((one) => one);
    return icon ? `resource/ui/activityicon/${icon}.png` : '';
  }
}
