import { DotEvent_KaifuTime, DotEvent_PlayerUpgrade, DotEvent_VipChange } from '../../ids/dotEvents';

/** What can unlock a function: a level, a VIP level, a new day. Whatever a function guards is drawn again then. */
export const unlockEvents: readonly number[] = [DotEvent_PlayerUpgrade, DotEvent_VipChange, DotEvent_KaifuTime];
