import type { Answer } from '../../app/contracts';
import { SubCollectingUI } from '../../app/hud/SubCollectingUI';
import type { Payload } from '../../app/localPayloads';
import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import type { MsgId } from '../../boot/Listeners';
import { UILayerParam } from '../../boot/UILayerParam';
import * as Local from '../../ids/localMessages';
import type { SceneNode } from '../../platform/SceneNode';

type Groups = readonly (SceneNode | undefined)[];
/** Where the groups of an overlay belong. A skin may leave some out. */
export interface OverlayGroups {
  /** They keep to the right edge, the middle or the lower edge of a larger screen. */
  right?: Groups;
  centre?: Groups;
  bottom?: Groups;
  /** Gone while a fight or a full-screen panel covers the map. */
  hidden: Groups;
  /** The same, and otherwise there only when the event says so. */
  sometimes?: readonly (readonly [group: SceneNode | undefined, shows: () => boolean])[];
}

const WIDER = 1;
const TALLER = 2;
const move = (groups: Groups = [], axis: 'x' | 'y', by: number): void => {
  for (const group of groups) if (group) group[axis] += by;
};

/** What lies over a special map: the event's own head-up display. Its scene makes it, ticks it and drops it; what it shows it reads from the event's manager. */
export abstract class SpecialMapOverlay<Data = void> extends PanelUILayer<Data> {
  /** Of the battle that is shown, -1 for none. */
  fight_type = -1;
  fight_param1 = -1;
  private placed: OverlayGroups = { hidden: [] };

  /** Asked once, when the skin is there. */
  protected abstract groups(): OverlayGroups;

  protected override onUIComplete(): void {
    this.placed = this.groups();
    this.adaptScreen();
    super.onUIComplete();
    this.addLocalMsgListener(Local.LocalMsg_OpenScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_CloseScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, ({ fight_type, param1 }) => this.onBattle(fight_type, param1));
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, () => this.onBattle(-1, -1));
    this.refreshGrpVisible();
  }
  private onBattle(fightType: number, param1: number): void {
    this.fight_type = fightType;
    this.fight_param1 = param1;
    this.refreshGrpVisible();
  }

  override adaptScreen(): void {
    const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH, LOGIC_HEIGHT, DEF_LOGIC_HEIGHT } = UILayerParam;
    if (!ADAPT_SCREEN) return;
    if (SCALE_MODE === WIDER) {
      move(this.placed.right, 'x', LOGIC_WIDTH - DEF_LOGIC_WIDTH);
      move(this.placed.centre, 'x', (LOGIC_WIDTH - DEF_LOGIC_WIDTH) / 2);
    } else if (SCALE_MODE === TALLER) move(this.placed.bottom, 'y', LOGIC_HEIGHT - DEF_LOGIC_HEIGHT);
  }

  /** Some maps go on while the client fights idly. */
  protected isFighting(): boolean {
    return this.fight_type > 0;
  }
  protected isCovered(): boolean {
    return this.isFighting() || UILayerMgr.ins().hasAnyFullScreenUI();
  }
  refreshGrpVisible(): void {
    const free = !this.isCovered();
    for (const group of this.placed.hidden) if (group) group.visible = free;
    for (const [group, shows] of this.placed.sometimes ?? []) if (group) group.visible = free && shows();
  }

  /** Overlays of maps with something to collect show how far it is. */
  protected initSubCollectingUI(): void {
    this.regSubLayer(0, new SubCollectingUI());
  }

  // for the parts that overlays share
  override bindTap(control: SceneNode | undefined, fn: () => void, sound = true): void {
    super.bindTap(control, fn, sound);
  }
  override addNetMsgHdlr<Id extends MsgId>(id: Id, fn: (data: Answer<Id>) => void): void {
    super.addNetMsgHdlr(id, fn);
  }
  override addLocalMsgListener<Id extends number>(id: Id, fn: (data: Payload<Id>) => void): void {
    super.addLocalMsgListener(id, fn);
  }
}
