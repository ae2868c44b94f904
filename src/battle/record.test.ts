import { expect, test, vi } from 'vitest';
import { BattleRecorder } from './BattleRecorder';
import { HitState } from './hitStates';

test('records are numbered, whoever writes them', () => {
  const one = new BattleRecorder();
  const other = new BattleRecorder();
  one.init();
  other.init();
  expect(other.getResult().id - one.getResult().id).toBe(1);
});

test('what comes before any round is left out, also in the second battle of a writer', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const recorder = new BattleRecorder();
  recorder.createRound();
  const first = recorder.getResult();
  recorder.init();
  recorder.createAction_ATTACK(1, 5, 1);
  recorder.createAction_ROUND_START_SKILL(1, [], []);
  recorder.endRound([], []);
  expect([log.mock.calls.length, recorder.getRoundCnt(), first.battle_round_list[0].battle_action_list]).toEqual([3, 0, []]);
});

test('hits and buffs belong to attacks; only one kind of change is kept with any action', () => {
  const recorder = new BattleRecorder();
  recorder.createRound();
  recorder.createAction_RUSHBACK(1);
  recorder.pushDefData(2, HitState.Plain);
  recorder.pushBuffData(2, 0, 1, 0, 0, 0, 0);
  recorder.pushPSkillAttrChangeData(2, HitState.Gain, [], 1, 9, 1, 0);
  recorder.pushPSkillAttrChangeData(2, HitState.Hit13, [], 1, 9, 1, 0);
  const attack = recorder.createAction_ATTACK(1, 5, 1);
  recorder.pushDefData(2, HitState.Plain);
  recorder.pushBuffData(2, 0, 1, 0, 0, 0, 0);
  recorder.pushPSkillAttrChangeData(2, HitState.Gain, [], 1, 9, 1, 0);
  expect([attack.def_list.length, attack.buff_list.length, attack.pskillattrchange_list.length]).toEqual([1, 1, 1]);
  const [back] = recorder.getCurRound().battle_action_list;
  expect(back.pskillattrchange_list.map((change) => change.hit_status)).toEqual([HitState.Hit13]);
});
