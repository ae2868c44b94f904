import { DotEvent_KaifuTime, DotEvent_PlayerUpgrade, DotEvent_RoleTransfer, DotEvent_VipChange } from '../../ids/dotEvents';

/** What can unlock a function or all that is in it: a level, a VIP level, a new day, another profession. Whatever a function guards is drawn again then. */
export const unlockEvents: readonly number[] = [DotEvent_PlayerUpgrade, DotEvent_VipChange, DotEvent_KaifuTime, DotEvent_RoleTransfer];
