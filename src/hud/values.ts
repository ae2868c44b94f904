import { Tab_KFBZ, Tab_TXDY } from '../pvp/arena/arenaTabs';
import { Tab_CrossServer, Tab_OwnServer } from '../task/play/hallTabs';

/** Small panels that lie over the HUD; these numbers are no panel ids. */
export const SubLayer_AnswerTestTip = 322;
export const SubLayer_TiannvGift = 324;
export const SubLayer_FiveTimesRchgTips = 325;
export const SubLayer_RankTopThree = 327;
export const SubLayer_RedPackets = 328;

/** The tabs of the activity hall. */
export const HALL_OWN_SERVER = { tabType: Tab_OwnServer };
export const HALL_CROSS_SERVER = { tabType: Tab_CrossServer };
/** The tabs of the arena for the two tournaments of all servers. */
export const ARENA_TXDY = { tabType: Tab_TXDY };
export const ARENA_KFBZ = { tabType: Tab_KFBZ };

/** From the middle of an icon with its caption to the middle of its picture, where the attention effect stands. */
export const ICON_EFFECT_Y = -9;

/** Seconds for which the HUD says that a boss is back. */
export const BOSS_TIP_TIME = 10;
/** Seconds in which the experience bar fills by one level. */
export const ADD_EXP_TIME = 1.5;
