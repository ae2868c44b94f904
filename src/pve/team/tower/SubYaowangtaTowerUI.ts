import { PanelUILayer } from '../../../app/PanelUILayer';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_DUNGEON_onYaowangtaNty } from '../../../ids/netMessages';
import { Panel_YaowangtaTeamUI } from '../../../ids/panels';
import { sineInOut } from '../../../platform/Tween';
import type { Group, Parts } from '../../../platform/ui/controls';
import type { TowerEntryCell, TowerState } from './TowerEntryCell';
import { YaowangtaCfg } from './YaowangtaCfg';
import { YaowangtaMgr } from './YaowangtaMgr';

const FIRST_DIFFICULT = YaowangtaCfg.EASY_GUANQIA_COUNT + 1;
/** Where the arrow swings to and back. */
const ARROW = { near: -70, far: -80, ms: 500 };

/** Towers, the first at the bottom. */
abstract class TowerPage extends PanelUILayer {
  protected override readonly redrawsOn = [NetMsg_DUNGEON_onYaowangtaNty];
  declare imgGrp: Group;
  declare towerItemList: Parts<TowerEntryCell>;
  protected abstract readonly firstTower: number;

  protected abstract isAllPassed(): boolean;

  protected override initCommon(): void {
    this.towerItemList.forEach(({ enterBtn, arrowImg }, i) => {
      this.bindTap(enterBtn, () => openPanel(Panel_YaowangtaTeamUI, { big_id: this.firstTower + i }));
      this.addDotImg(enterBtn);
      const { near, far, ms } = ARROW;
      this.tween(arrowImg, { loop: true }).to({ x: near }, ms, sineInOut).to({ x: far }, ms, sineInOut);
    });
  }
  protected override refresh(): void {
    this.towerItemList.forEach((entry, i) => {
      const tower = this.firstTower + i;
      entry.show(YaowangtaCfg.ins().getBigGuanqiaName(tower), this.stateOf(tower));
      this.switchDotImg(entry.enterBtn, YaowangtaMgr.ins().canTowerSweep(tower));
    });
  }
  private stateOf(tower: number): TowerState {
    const current = YaowangtaMgr.ins().getCurBigId();
    if (tower === current) return this.isAllPassed() ? 'passed' : 'current';
    return tower < current ? 'passed' : 'locked';
  }

  /** The middle of the tower's entry; one beyond the page stands at its last. */
  getTowerItemPosY(tower: number): number {
    const entries = this.towerItemList;
    const entry = entries[Math.min(tower - this.firstTower, entries.length - 1)];
    return entry ? entry.y + entry.height / 2 : 0;
  }
  getTotalHeight(): number {
    return this.imgGrp?.height ?? 0;
  }
}

/** The easy towers. */
export class SubYaowangtaTowerUI extends TowerPage {
  readonly pskinName = 'subYaowangtaTowerUISkin';
  protected readonly firstTower = 1;

  protected isAllPassed(): boolean {
    return YaowangtaMgr.ins().hasPassAllEasyGuanqia();
  }
}
/** Those that open when the easy ones are all passed. */
export class SubYaowangtaTowerDifficultUI extends TowerPage {
  readonly pskinName = 'subYaowangtaTowerDifficultUISkin';
  protected readonly firstTower = FIRST_DIFFICULT;

  protected isAllPassed(): boolean {
    return YaowangtaMgr.ins().hasPassAllGuanqia();
  }
}
