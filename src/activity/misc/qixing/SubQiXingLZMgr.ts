import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type Game = Messages['QiXingLianZhuNty'];

/** The game of the seven stars. pending: all but what the server last said */
export class SubQiXingLZMgr {
  static ins = singleState(() => new SubQiXingLZMgr());
  private game: Game | undefined;

  clear(): void {
    this.game = undefined;
  }
  initData(game: Game): void {
    this.game = game;
  }
  getStarList = (): readonly number[] => this.game?.starList ?? [];
}
