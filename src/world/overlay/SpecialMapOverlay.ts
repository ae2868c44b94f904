import type { Answer } from '../../app/contracts';
import { SubCollectingUI } from '../../hud/SubCollectingUI';
import type { Payload } from '../../app/localPayloads';
import { PanelUILayer } from '../../app/PanelUILayer';
import { sceneMaps } from '../../app/sceneMaps';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleResultUI } from '../../battle/ui/BattleResultUI';
import type { MsgId } from '../../boot/Listeners';
import { extraHeight, ScaleMode_Wider, UILayerParam } from '../../boot/UILayerParam';
import { FightType_Guaji } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import { Scene_Guild } from '../../ids/scenes';
import type { SceneNode } from '../../platform/SceneNode';

type Groups = readonly (SceneNode | undefined)[];
/** Where the groups of an overlay belong, and when they show. A skin may leave some out. */
export interface OverlayGroups {
  /** Anchored to the right edge, the centre or the bottom edge on screens larger than the design. */
  right?: Groups;
  centre?: Groups;
  bottom?: Groups;
  /** Hidden while a fight or a full-screen panel covers the map. */
  hidden: Groups;
  /** Hidden then too, and whenever their condition is false. */
  conditional?: readonly (readonly [group: SceneNode | undefined, shows: () => boolean])[];
  /** Idle fights do not hide the overlay, unless they are fought on the guild's map. */
  ignoresIdleFights?: boolean;
}

const NO_FIGHT = -1;

function move(groups: Groups = [], axis: 'x' | 'y', by: number): void {
  for (const group of groups) if (group) group[axis] += by;
}

/**
 * What lies over a special map: the event's own head-up display. Its scene makes it, ticks it and drops it;
 * what it shows it reads from the event's manager.
 */
export abstract class SpecialMapOverlay<Data = void> extends PanelUILayer<Data> {
  /** Type and first parameter of the battle being played. */
  fight_type = NO_FIGHT;
  fight_param1 = NO_FIGHT;
  private layoutGroups: OverlayGroups = { hidden: [] };

  /** Called once, when the skin is complete. */
  protected abstract groups(): OverlayGroups;
  /** Redraws what changes without a push, such as countdowns. Runs at set-up and every second. */
  protected refreshTimeTick(): void {}

  protected override onUIComplete(): void {
    this.layoutGroups = this.groups();
    this.adaptScreen();
    this.regCoverMsgHdlrs();
    super.onUIComplete();
    this.refreshTimeTick();
    this.refreshGrpVisible();
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.refreshTimeTick();
    this.refreshGrpVisible();
  }
  /** Runs `draw` after each of these pushes or replies, then checks again which groups show. */
  protected redrawOn(ids: readonly MsgId[], draw: () => void): void {
    for (const id of ids)
      this.addNetMsgHdlr(id, () => {
        draw();
        this.refreshGrpVisible();
      });
  }

  override adaptScreen(): void {
    const { ADAPT_SCREEN, SCALE_MODE, LOGIC_WIDTH, DEF_LOGIC_WIDTH } = UILayerParam;
    const extraWidth = ADAPT_SCREEN && SCALE_MODE === ScaleMode_Wider ? LOGIC_WIDTH - DEF_LOGIC_WIDTH : 0;
    move(this.layoutGroups.right, 'x', extraWidth);
    move(this.layoutGroups.centre, 'x', extraWidth / 2);
    move(this.layoutGroups.bottom, 'y', extraHeight());
  }

  private regCoverMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_OpenScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_CloseScreenUI, () => this.refreshGrpVisible());
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, ({ fight_type, param1 }) => this.onBattle(fight_type, param1));
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, () => this.onBattle(NO_FIGHT, NO_FIGHT));
  }
  private onBattle(fightType: number, param1: number): void {
    this.fight_type = fightType;
    this.fight_param1 = param1;
    this.refreshGrpVisible();
  }
  private isFighting(): boolean {
    if (this.layoutGroups.ignoresIdleFights && this.fight_type === FightType_Guaji) return this.fight_param1 === sceneMaps[Scene_Guild];
    return this.fight_type > 0;
  }
  /** The player watches a fight or how it ended: the next one has to wait. */
  protected isWatching(): boolean {
    return this.isFighting() || UILayerMgr.ins().hasUILayerOf(BattleResultUI);
  }
  protected isCovered(): boolean {
    return this.isFighting() || UILayerMgr.ins().hasAnyFullScreenUI();
  }
  refreshGrpVisible(): void {
    const free = !this.isCovered();
    for (const group of this.layoutGroups.hidden) if (group) group.visible = free;
    for (const [group, shows] of this.layoutGroups.conditional ?? []) if (group) group.visible = free && shows();
  }

  /** Adds the progress bar that fills while the role collects something. */
  protected initSubCollectingUI(): void {
    const bar = new SubCollectingUI();
    this.regSubLayer(0, bar);
    bar.adaptScreen();
  }

  // public for the elements that several overlays share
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
