/*
 * Pairs the name of a picture with the condition for showing it. The conditions are functions, so
 * that each call asks for the state of that moment and not of the time when the module was loaded.
 */
import { ActivityMgr } from '../../activity/base/ActivityMgr';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import * as Activity from '../../ids/activities';
import * as Aux from '../../ids/auxTypes';

/**
 * The manager names a single activity, so this holds when that one is among the given ids.
 */
const isPersonUp = (...activityIds: readonly number[]): boolean => activityIds.includes(KaifuActivityMgr.ins().getPersonUpId());
/**
 * One open kind is enough.
 */
const isUpCrit = (...auxTypes: readonly number[]): boolean => auxTypes.some((auxType) => ActivityMgr.ins().isUpCritOpen(auxType));

/** Marks on the buttons behind which it pays to advance something today. */
export const markers = [
  ['roleBtnActImg', () => isPersonUp(Activity.Activity_KaifuPersonUpMount, Activity.Activity_KaifuPersonUpWing)],
  [
    'petBtnActImg',
    () =>
      isPersonUp(Activity.Activity_KaifuPersonUpTongling, Activity.Activity_KaifuPersonUpShouhun) ||
      ActivityMgr.ins().isActivityOpen(Activity.Activity_WonderfulPetSkillXilian),
  ],
  ['petBtnActImg2', () => isUpCrit(Aux.AuxType_tongling, Aux.AuxType_shouhun)],
  ['partnerBtnActImg', () => isPersonUp(Activity.Activity_KaifuPersonUpXianwei, Activity.Activity_KaifuPersonUpFazhen)],
  ['partnerBtnActImg2', () => isUpCrit(Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi, Aux.AuxType_xiantong)],
] as const;
