import { BattleCalculator } from '../../battle/BattleCalculator';
import { SN } from '../../boot/SN';
import { LocalMsg_SwitchToBattleScene } from '../../ids/localMessages';

/** LocalMsg_Battle_Start or the push BattleStartNty. */
type Start = { fight_type: number } | { initData: { fightType: number } | null };
interface Options {
  /** Also types that a multiple of 10000 was added to. */
  compound?: boolean;
  after?: () => void;
}

/** A listener for the start of fights: those of these types are shown at once, in place of the town. */
export const switchToBattleOn =
  (fightTypes: readonly number[], { compound, after }: Options = {}) =>
  (start: Start): void => {
    const received = 'fight_type' in start ? start.fight_type : (start.initData?.fightType ?? 0);
    if (!fightTypes.includes(compound ? BattleCalculator.calcFightType(received) : received)) return;
    SN.DLM(LocalMsg_SwitchToBattleScene);
    after?.();
  };
