import { SN } from '../../../boot/SN';
import { Activity_FestivalXilianCarnival, Activity_WonderfulPetSkillXilian } from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import { ActivityMgr } from '../../base/ActivityMgr';

/** The feast of rerolls, at a festival or among the wonderful activities. */
export class XilianCarnivalMgr {
  static ins = singleState(() => new XilianCarnivalMgr());
  private info = SN.PBMSG('XilianKuanghuanInfo');

  clear(): void {
    this.info = SN.PBMSG('XilianKuanghuanInfo');
  }
  initInfo(info: Messages['XilianKuanghuanInfo']): void {
    this.info = info;
  }
  /** How often the skills of pets were rerolled. */
  getParam = (): number => this.info.times;
  isGot = (id: number): boolean => this.info.gifts.includes(id);
  /** The activity that runs; the wonderful one goes first. */
  getActivityId(): number {
    const runs = ActivityMgr.ins().isActivityOpen;
    return !runs(Activity_WonderfulPetSkillXilian) && runs(Activity_FestivalXilianCarnival)
      ? Activity_FestivalXilianCarnival
      : Activity_WonderfulPetSkillXilian;
  }
}
