import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemRecord } from '../../../common/item/records';
import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import { listPrizes } from '../../base/draw/listPrizes';
import { Activity_FestivalBoxGreatGift, Activity_WonderfulBoxGreatGift } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_FESTIVALBOXGREATGIFT_OpenHolidayBox } from '../../../ids/netMessages';
import { Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { forThisLogin, singleState } from '../../../platform/single';
import { FWActivityUtil } from '../../base/FWActivityUtil';
import { BoxGreatGiftCfg } from './BoxGreatGiftCfg';
import { festivalFirst } from './festivalFirst';

type Info = Messages['HolidayBoxGiftNty'];
const empty = (): Info => ({ boxInfo: null, rechargeInfos: [] });
/** The state of a box: its keys are missing, it was opened as often as it can be, or it can be opened. */
export const Box_NoKeys = 1;
export const Box_NoneLeft = 2;
export const Box_Ready = 3;
/** Prizes that no wheel has brought. */
const NO_ACTIVITY = 0;

/** Boxes that keys open, and the recharges that bring the keys. */
export class BoxGreatGiftMgr {
  static ins = singleState(() => new BoxGreatGiftMgr());
  private info = empty();
  /** How often the player wants to open each box at once. */
  private selected = new Map<number, number>();
  private opening = false;

  clear(): void {
    this.info = empty();
    this.selected.clear();
    this.opening = false;
  }
  initInfo(boxInfo: Info['boxInfo'], rechargeInfos: Info['rechargeInfos']): void {
    this.info = { boxInfo, rechargeInfos };
  }
  getActivityId = (): number => festivalFirst(Activity_FestivalBoxGreatGift, Activity_WonderfulBoxGreatGift).id;
  isOpen = (): boolean => FWActivityUtil.isOpen(Activity_FestivalBoxGreatGift, Activity_WonderfulBoxGreatGift);

  getRechargeTime = (id: number): number => this.rechargeOf(id)?.rechargeTime ?? 0;
  getRewardTimes = (id: number): number => this.rechargeOf(id)?.rewardTime ?? 0;
  private rechargeOf(id: number): Info['rechargeInfos'][number] | undefined {
    return this.info.rechargeInfos.find((entry) => entry.id === id);
  }
  /** How often a box was opened. */
  getOpenCount = (boxId: number): number => this.info.boxInfo?.openTimes.find(({ ck }) => ck === boxId)?.cv ?? 0;
  getOpenBoxStatus(boxId: number, times = 1): number {
    const cfg = BoxGreatGiftCfg.ins();
    const count = cfg.getCount(boxId);
    const cost = cfg.getOpenBoxCost(boxId) ?? Infinity;
    if (count > 0 && this.getOpenCount(boxId) >= count) return Box_NoneLeft;
    return cost * times > BagMgr.ins().getItemCountByItemId(cfg.getOpenBoxItem(boxId)) ? Box_NoKeys : Box_Ready;
  }
  setSelOpenNum(boxId: number, num: number): void {
    this.selected.set(boxId, num);
  }
  getSelOpenNum(boxId: number): number {
    const num = this.selected.get(boxId) ?? 1;
    this.selected.set(boxId, num);
    return num;
  }

  /** Opens a box so many times, one after the other, and lists all that was in it, whatever the player looks at by then. */
  openBox(boxId: number, times: number): void {
    if (this.opening) return;
    this.opening = true;
    const won: ItemRecord[] = [];
    const end = forThisLogin(() => {
      this.opening = false;
      if (won.length) listPrizes(Panel_TreasureGetRewardUI, { activityId: NO_ACTIVITY, gainTipsNty: won });
    });
    const next = (left: number): void => {
      if (!left) return end();
      const opened = ({ gainTips }: Messages['OpenHolidayBoxRes']): void => {
        if (gainTips) won.push(...RewardItemUtil.getItemListByAwardTips(gainTips));
        next(left - 1);
      };
      NetMsgHdlr.ins().requestMsg(NetMsg_FESTIVALBOXGREATGIFT_OpenHolidayBox, { cfgId: boxId }, opened, null, end);
    };
    next(times);
  }
}
