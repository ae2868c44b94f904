import { BattlePlayer } from '../../../battle/BattlePlayer';
import { BattleResultUI } from '../../../battle/ui/BattleResultUI';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import { UILayerMgr } from '../../UILayerMgr';
import type { MainBattleUI } from './MainBattleUI';

/** One band of the field HUD with rules of its own; its controls are parts of the HUD's skin. */
export abstract class HudSection {
  constructor(protected readonly hud: MainBattleUI) {}
  /** To what concerns this band alone; it ends with the HUD. */
  listen(): void {}
  /** A boss fight is shown, how a fight ended, or what it brought: what opens by itself waits. */
  protected isInBossFight(): boolean {
    return BattlePlayer.ins().isInBossBattle() || UILayerMgr.ins().hasUILayerOf(BattleResultUI) || MsgTipMgr.ins().hasTips();
  }
}
