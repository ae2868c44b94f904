import { act } from '../../activity/base/act';
import { Activity_EverydayBigGift } from '../../ids/activities';
import { NetMsg_ACTIVITY_onDailyBigGiftRwd } from '../../ids/netMessages';
import { everydayBigGift } from './dayGifts';
import { DayGiftUI } from './DayGiftUI';

export class EverydayBigGiftUI extends DayGiftUI {
  readonly pskinName = 'everydayBigGiftUISkin';
  protected readonly activity = act(Activity_EverydayBigGift);
  protected readonly line = everydayBigGift;
  protected override readonly redrawsOn = [NetMsg_ACTIVITY_onDailyBigGiftRwd];
}
