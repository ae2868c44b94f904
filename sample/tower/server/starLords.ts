/*
 * Hosts the fights against the star lords, one boss per stage, with a limited number of
 * challenges. The formation holds a role's stage, boss health, claimed gifts and challenge counts.
 * A fight is checked in foes, rewarded by prizes and settled in fought, which may move on to the
 * next stage; the handlers sell more challenges and hand out gifts.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { FightType_XingjunDazhen } from '../../../src/ids/fightTypes';
import { gain } from '../../common/server';
import { changeAmount } from '../../role/server/role';
import { vipOf } from '../../recharge/server';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';

const STAGES = 'xingjundazhen_guanqia';
const BUY_PRIVILEGE = 26;
/** The health of a boss. A won challenge takes away a half of it, a lost one a tenth. */
const FULL = 10_000;
const WON = FULL / 2;
const LOST = FULL / 10;

const stages = rowIds(STAGES);
/**
 * A function, so that each role and each day gets its own object; a shared one would mix the
 * counts of all roles.
 */
const fresh = () => ({ currentAvaiableCount: globals.xingjindazhen_challenge_count!, challengeCount: 0, challengeBuy: 0 });
const formation = perRole(() => ({
  curLayer: 1,
  maxLayer: 1,
  bossHp: FULL,
  bossMaxHp: FULL,
  giftList: [] as number[],
  challengeInfo: fresh(),
}));
const tell = (player: Player): void => player.push('XingxiuDungeonInfoNty', formation(player));
/**
 * Only the challenge counts are renewed; the stage, the boss's wounds and the claimed gifts stay.
 */
export const dawned = (player: Player): void => void Object.assign(formation(player), { challengeInfo: fresh() });
export const entered = tell;

/** The next challenge is the last blow, which brings more. */
const willDie = (player: Player): boolean => formation(player).bossHp <= WON;

export const fights: Record<number, FightHost> = {
  [FightType_XingjunDazhen]: {
    foes: (player, stage) => {
      const { curLayer, bossHp, challengeInfo } = formation(player);
      // After the last stage is won the health stays at 0, so this check also ends the whole
      // climb.
      if (stage !== curLayer || bossHp <= 0 || !challengeInfo.currentAvaiableCount) refuse('tries');
      return [number(STAGES, stage, 'monster_id')];
    },
    // The kill reward depends on the health before the blow, so this must be asked before fought
    // lowers it.
    prizes: (player, stage) => [
      ...column<[number, number][]>(STAGES, stage, 'challenge_reward'),
      ...(willDie(player) ? column<[number, number][]>(STAGES, stage, 'kill_reward') : []),
    ],
    fought: (player, stage, won) => {
      const mine = formation(player);
      mine.challengeInfo.currentAvaiableCount--;
      mine.challengeInfo.challengeCount++;
      // From 10,000 two wins reach 0. A loss takes 1,000 but leaves at least 1, so only a win can
      // kill.
      mine.bossHp = Math.max(mine.bossHp - (won ? WON : LOST), won ? 0 : 1);
      // Comparing the stage with the number of rows relies on stage ids that run from 1 without
      // gaps.
      if (!mine.bossHp && stage < stages.length) Object.assign(mine, { curLayer: stage + 1, maxLayer: stage + 1, bossHp: FULL });
      tell(player);
    },
  },
};
export const handlers: Handlers = {
  XingxiuBuyCountReq: (_message, player) => {
    const { challengeInfo } = formation(player);
    if (challengeInfo.challengeBuy >= number('vipprivilege', BUY_PRIVILEGE, `vip${vipOf(player)}`)) refuse('tries');
    // Prices rise by row: the first purchase of the day reads row 1, the second row 2.
    changeAmount(player, AttrType_Gold, -number('xingjundazhen_challenge_buy_cost', challengeInfo.challengeBuy + 1, 'cost'));
    challengeInfo.challengeBuy++;
    challengeInfo.currentAvaiableCount++;
    tell(player);
    return challengeInfo;
  },
  XingxiuGetGiftReq: ({ cfgId }, player) => {
    const { giftList, maxLayer } = formation(player);
    if (giftList.includes(cfgId) || cfgId > maxLayer) refuse('unmet');
    // The list is the stored one, so the gift is marked as claimed before the reward is given.
    giftList.push(cfgId);
    gain(player, column('xingjundazhen_firstreward', cfgId, 'reward'));
    return { giftList };
  },
};
