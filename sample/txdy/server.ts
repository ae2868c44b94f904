/*
 * Binds the general cup engine to this cup's activity, tables and messages, and answers the
 * requests of its viewers. The engine keeps the course and calls back through the hooks to tell
 * the player how things stand; handlers mostly pass requests on to it. Chat lines do not touch the
 * cup.
 */
import { Activity_KuafuTXDY } from '../../src/ids/activities';
import { FightType_TXDYWatch } from '../../src/ids/fightTypes';
import { State_NotOpen, State_Rewarded } from '../../src/pvp/crossserver/bracket/cupStates';
import { BRACKET, freshCup, runCup, type Stake } from '../cup/server/course';
import { practise } from '../lilian/server';
import { mailTo } from '../mail/server';
import { sharedPrizes } from '../play/server';
import type { FightHost, Handlers } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { tables } from '../../sandbox/server/tables';

/** Whom the viewers see. */
const FIGHTERS = [101, 102, 103];
/** Seconds between two lines of a viewer. */
const SILENCE = 5;

const cups = perRole(freshCup);
const cup = runCup({
  activityId: Activity_KuafuTXDY,
  cups,
  fresh: freshCup,
  course: BRACKET,
  // The bet type is the row's key in both tables; raising a bet reads the second table. The cast
  // is unchecked, so rows must have the shape of a stake.
  stake: ({ betType }, isRaise) => tables.getConfig(isRaise ? 'txdy_add_bet' : 'txdy_bet')![betType] as unknown as Stake,
  tell: (player, fight) => {
    // The fields paid and since stay on the server. The opening time is sent only while the cup is
    // not open, and is 0 in every other state.
    const { paid: _paid, since: _since, ...own } = cups(player);
    player.push('TXDYInfoNty', { ...own, ...fight, openTick: own.state === State_NotOpen ? own.nextStateTick : 0 });
  },
  tellGames: (player, people, rounds) => {
    player.push('TXDYBetRoleInfoNty', { memInfos: [...people] });
    player.push('TXDYEliminationGameNty', { roleIds: people.map(({ id }) => id), ...rounds });
  },
  begun: (player, state) => {
    // The mail hangs on this one state; the other states pass without effect.
    if (state === State_Rewarded) mailTo(player, sharedPrizes(Activity_KuafuTXDY), '天下第一', '本届天下第一已经落幕，这是您的参赛奖励。');
  },
});
export const { entered, switched } = cup;

const say = (player: Player, words: string): void => player.push('TXDYBarrageNty', { msg: [`${player.role.roleName}：${words}`] });

/**
 * A watched fight has fixed foes, yields no prizes and leaves nothing behind when it ends.
 */
export const fights: Record<number, FightHost> = {
  [FightType_TXDYWatch]: { foes: () => FIGHTERS, prizes: () => [], fought: () => {} },
};
export const handlers: Handlers = {
  TXDYEnrollReq: (_message, player) => {
    cup.enroll(player);
    practise(player, 'cup');
  },
  TXDYEliminationGameReq: (_message, player) => cup.tellGames(player),
  TXDYBetReq: (bet, player) => cup.bet(player, bet),
  TXDYChampionInfoReq: (_message, player) => {
    const [userInfo1, userInfo2] = cup.finalists(player);
    return { userInfo1, userInfo2 };
  },
  TXDYSendBarrageReq: ({ msg }, player) => {
    say(player, msg);
    // The reply says when the viewer may speak again: a line sent at second 1000 gives 1005.
    return { end_time: seconds() + SILENCE };
  },
  BattleChatSendReq: ({ msg }, player) => say(player, msg),
};
