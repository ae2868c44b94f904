/*
 * Sets up a cup of sixteen members in the browser's state, with the first round decided and later
 * ones empty. Members, rounds and the player's own role must agree: role 1 is the first member,
 * with the same name and fighting value. The members are pushed before the games that name them by
 * id, and the player's own bets come last.
 */
import { AttrType_Gold, AttrType_GoldBind } from '../../src/ids/attrTypes';
import { AuxType_mount, AuxType_wing } from '../../src/ids/auxTypes';
import * as Panel from '../../src/ids/panels';
import { RankType_Fc } from '../../src/ids/rankTypes';
import { RankMgr } from '../../src/social/rank/RankMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';

const names = '云中鹤 苏小小 陆长庚 叶知秋 白玉京 柳如是 沈星河 花想容 顾长风 谢灵犀 江晚吟 温如玉 洛青衣 燕归来 楚留白 秦无衣'.split(' ');
/** Role 1 has seat 1, and so on. */
export const cupMembers = names.map((name, i) => ({
  id: i + 1,
  name,
  career: (i % 4) + 1,
  lv: 60 + i,
  fighting: 1_000_000 - 10_000 * i,
  skins: [AuxType_mount, AuxType_wing].map((ck) => ({ ck, cv: 200_002 })),
}));
/**
 * Each game's key is ten times the match plus its place, so match 83 has games 830, 831 and 832;
 * the value is the role that won it. Without a winner the match counts as not yet fought, with 0
 * and no games.
 */
const match = (resultIdx: number, winRoleId = 0, games: readonly number[] = [], isFighting = false) => ({
  resultIdx,
  winRoleId,
  isFighting,
  battleIds: games.map((cv, i) => ({ ck: 10 * resultIdx + i, cv })),
});
/** The last sixteen have been fought, the quarter-finals come next. */
export const cupRounds = {
  resultInfos8: [1, 3, 6, 7, 9, 12, 13, 16].map((winner, i) => match(81 + i, winner, [winner, 2 * i + 1, winner])),
  resultInfos4: [41, 42, 43, 44].map((resultIdx) => match(resultIdx)),
  resultInfos2: [21, 22].map((resultIdx) => match(resultIdx)),
  resultInfos1: [match(101)],
};

/** Bets on the quarter-finals are open for the last minutes; one was placed on the first. */
export function playTXDY(info: object = {}): void {
  const money = [AttrType_Gold, AttrType_GoldBind].map((ck) => ({ ck, cv: 5000 }));
  server.push('RoleInfoNty', { id: 1, name: '云中鹤', career: 1, lv: 60, vip: 4, fighting: 1_000_000, attrs: money });
  RankMgr.ins().initSelfRankInfo({ rankType: RankType_Fc, rankValue: 3, param1: 0 });
  server.push('TXDYBetRoleInfoNty', { memInfos: cupMembers });
  server.push('TXDYEliminationGameNty', { roleIds: cupMembers.map(({ id }) => id), ...cupRounds });
  // The caller's fields are spread last, so they replace the state, the enrolment or the bets set
  // here.
  server.push('TXDYInfoNty', { state: 53, isEnroll: true, bets: [{ resultIdx: 41, betUserIndex: 1, betType: 2 }], ...info });
}
const prepare = (): void => playTXDY();

export const samples: Record<number, Sample> = {
  [Panel.Panel_TXDYBetUI]: { data: { resultIdx: 42 }, prepare },
  [Panel.Panel_TXDYBetRewardTipUI]: { data: { bet_type: 2 }, prepare },
  [Panel.Panel_BetRewardPreview]: { prepare },
};
