import { RewardItemUtil } from '../../../common/item/RewardItemUtil';
import * as Activity from '../../../ids/activities';
import type { Messages } from '../../../ids/messages';
import { NetMsg_ACTIVITY_onTreasureAward } from '../../../ids/netMessages';
import { Panel_FlyTreasureGetRewardUI, Panel_TreasureGetRewardUI } from '../../../ids/panels';
import { TreasureMgr } from '../treasure/TreasureMgr';
import { listPrizes } from './listPrizes';
import type { Playback } from './Playback';

/** The answer to a draw; `param1` and `param2` are its cost type and count. */
export type Drawn = Messages['TreasureAwardRes'];
/** What a draw asks for. */
export interface Draw {
  activityId: number;
  /** How the draw is paid, one of `ids/drawCosts`; some activities mean something else by it, or nothing. */
  param1?: number;
  /** How many draws are asked for. */
  param2: number;
}

/**
 * Asks for a draw, unless one is under way. With a play the panel shows how the prizes come about, and they are listed after that; else
 * they are listed at once.
 */
export function draw(playback: Playback, ask: Draw, play?: (drawn: Drawn, done: () => void) => void, stop?: () => void): void {
  const params = { ...ask, isJump: !!play };
  const playPrizes = (drawn: Drawn, done: () => void): void => (drawn.itemList.length ? play!(drawn, done) : done());
  if (play) playback.send(NetMsg_ACTIVITY_onTreasureAward, params, { play: playPrizes, gains: showDrawn, ...(stop && { stop }) });
  else playback.send(NetMsg_ACTIVITY_onTreasureAward, params, { play: (_, done) => done() });
}

const flyDraws: readonly number[] = [Activity.Activity_TreasureFlyEquip, Activity.Activity_WonderfulFlyTreasure];
function listDrawn({ activityId, param1, param2, itemList, isItem }: Drawn): void {
  const panel = flyDraws.includes(activityId) ? Panel_FlyTreasureGetRewardUI : Panel_TreasureGetRewardUI;
  listPrizes(panel, { activityId, treasureCostType: param1, treasureCountType: param2, gainTipsNty: itemList, isItem });
}
/** Lists the prizes and celebrates the rarest. An answer without prizes is a refusal. */
export function showDrawn(drawn: Drawn): void {
  if (!drawn.itemList.length) return;
  listDrawn(drawn);
  RewardItemUtil.onRewardList2RedCardNotify(drawn.itemList);
}

type Reaction = (drawn: Drawn, isJump: boolean) => void;
const unlessPlayed: Reaction = (drawn, isJump) => {
  if (!isJump) showDrawn(drawn);
};
const nothing: Reaction = () => {};
const rememberGroup: Reaction = ({ param1 }) => TreasureMgr.ins().setPetGroupId(param1);
const all = (ids: readonly number[], reaction: Reaction): [number, Reaction][] => ids.map((id) => [id, reaction]);

/** What follows a draw, where it is not just the list of the prizes. */
const reactions: ReadonlyMap<number, Reaction> = new Map([
  ...all(
    [
      Activity.Activity_Treasure2001,
      Activity.Activity_WonderfulTreasure,
      Activity.Activity_KaifuQueenCome,
      Activity.Activity_TreasureAwakeTreasure,
      Activity.Activity_BgXiyouTreasure,
      Activity.Activity_FestivalXiyouTreasure,
      Activity.Activity_KaifuXiyouTreasure,
      Activity.Activity_FestivalNationalActiveTreasure,
      Activity.Activity_TreasureFlyEquip,
      Activity.Activity_WonderfulFlyTreasure,
      Activity.Activity_HefuTreasure,
      Activity.Activity_WonderfulHeTiTreasure,
      Activity.Activity_KaifuHeTiTreasure,
      Activity.Activity_TreasureXingjunTreasure,
      Activity.Activity_WonderfulActiveTreasure,
      Activity.Activity_WonderfulRechargeLuxuryGift,
      Activity.Activity_FestivalRechargeLuxuryGift,
      Activity.Activity_KaifuGodEquipFeedBack,
    ],
    unlessPlayed,
  ),
  ...all(
    [
      Activity.Activity_KaifuChouJiangGift,
      Activity.Activity_BgChouJiangGift,
      Activity.Activity_KaifuCDLR_1152,
      Activity.Activity_KaifuGodEquipLuxuryGift,
      Activity.Activity_KaifuLuckyBoxNew,
    ],
    nothing,
  ),
  ...all(
    [
      Activity.Activity_HefuLianyao,
      Activity.Activity_TreasureQiShouTreasure,
      Activity.Activity_WonderfulHefuLianyao,
      Activity.Activity_FestivalHefuLianyao,
    ],
    listDrawn,
  ),
  ...all([Activity.Activity_TreasureGodPetDial, Activity.Activity_Treasure2018], rememberGroup),
]);

/** Called before anybody hears of the answer. `isJump`: the panel that asked shows the prizes itself. */
export function reactToDraw(drawn: Drawn, isJump: boolean): void {
  (reactions.get(drawn.activityId) ?? showDrawn)(drawn, isJump);
}
