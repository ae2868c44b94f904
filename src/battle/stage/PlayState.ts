import type { BattleRecorder_Result, BattleRecorder_Round, GainTipsNty, Side } from '../battleRecord';
import { Track } from './Track';
import { BATTLE_FADE, END_TICK, PAUSE_TICK } from './values';

export enum BattleState {
  None = 0,
  /** The stage fades in. */
  Entering = 1,
  /** Only now may the battle be skipped. */
  Playing = 3,
  Closing = 4,
}

/** Where the playback of a battle stands. */
export class PlayState {
  _state = BattleState.None;
  _battle_result: BattleRecorder_Result | null = null;
  /** Those that arrive later are added. */
  _round_list: BattleRecorder_Round[] = [];
  readonly main = new Track();
  /** Of summoned fighters, beside the main one. */
  readonly summon = new Track();
  _round_idx = -1;
  /** Rounds are shown by their number within the wave. */
  _display_round_idx = -1;
  _wave_idx = -1;
  /** Rounds whose end was played. */
  readonly _end_round_act_ids = new Set([-1]);
  _fight_type = -1;
  _param1 = 0;
  /** -1 while the winner is not known. */
  _win_grp: Side | -1 = -1;
  _gainTipsNty: GainTipsNty | null = null;
  _pause = false;
  /** Seconds after which a paused battle goes on by itself. */
  pause_tick = PAUSE_TICK;
  /** Seconds for which the end is awaited after the last round that is here. */
  _unrecv_all_round_and_close_tick = END_TICK;
  /** Seconds until the stage has faded in or out. */
  _fade_tick = BATTLE_FADE;
}
