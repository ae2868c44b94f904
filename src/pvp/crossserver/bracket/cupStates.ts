/** What is fought for while a cup is in a state, and how many matches take bets. */
interface CupState {
  /** How many of the entrants are left. */
  stage: 16 | 8 | 4 | 2;
  bets: 8 | 4 | 2 | 1 | 0;
  /** The last chance to bet, when who has done it may raise. */
  raise?: true;
}

/** The states of the elimination stage that the server uses, from the first bets to the last rewards. */
// oxfmt-ignore
export const cupStates: Readonly<Record<number, CupState | undefined>> = {
  36: { stage: 16, bets: 8 }, 46: { stage: 16, bets: 8 }, 47: { stage: 16, bets: 8, raise: true }, 48: { stage: 16, bets: 0 },
  49: { stage: 8, bets: 4 }, 52: { stage: 8, bets: 4 }, 53: { stage: 8, bets: 4, raise: true }, 54: { stage: 8, bets: 0 },
  55: { stage: 4, bets: 2 }, 60: { stage: 4, bets: 2 }, 61: { stage: 4, bets: 2, raise: true }, 62: { stage: 4, bets: 0 },
  63: { stage: 2, bets: 1 }, 69: { stage: 2, bets: 1 }, 70: { stage: 2, bets: 1, raise: true }, 71: { stage: 2, bets: 0 },
  72: { stage: 2, bets: 0 },
};
export const State_NotOpen = 1;
export const State_Enroll = 5;
export const State_Elimination = 36;
export const State_Rewarded = 72;

export const getStateCanBetCnt = (state: number): number => cupStates[state]?.bets ?? 0;
