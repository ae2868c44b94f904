/*
 * Stacks a map, the battle stage and the editor panel, and passes each frame on to them and to the
 * battle player. Previews arrive as a message carrying a finished battle record, which the player
 * then runs. A change of map arrives as a message too, and its id is read from the statics of
 * BEditorUI. The stage and the editor are made anew on every entry and let go on exit.
 */
import { Scene } from '../../boot/Scene';
import { SN } from '../../boot/SN';
import { MapLayer } from '../../engine/map/MapLayer';
import { LocalMsg_Battle_Start, LocalMsg_BEditor_ChangeMap } from '../../ids/localMessages';
import { Scene_BEditor } from '../../ids/scenes';
import { withProps } from '../../platform/withProps';
import { BattlePlayer } from '../BattlePlayer';
import type { BattleRecorder_Result } from '../battleRecord';
import { BattleLayer } from '../stage/BattleLayer';
import { BEditorUI } from './BEditorUI';

/** Its middle, without anybody on it. */
class BEMapLayer extends MapLayer {
  override loadMap(mapId: number): void {
    super.loadMap(mapId);
    this.updateCamera(this.width / 2, this.height / 2);
  }
}

/** The battle stage with the editor of its motions. */
export class BEditorScene extends Scene {
  private battleLayer: BattleLayer | null = null;
  private editor: BEditorUI | null = null;
  private mapLayer: BEMapLayer | null = null;

  constructor() {
    super();
    // Listening starts with the scene object and not on entry, so both handlers ask whether the
    // scene is running before they act.
    SN.GLMD().addMsgListener(LocalMsg_Battle_Start, (record: BattleRecorder_Result) => this.onLocalMsg_Battle_Start(record));
    SN.GLMD().addMsgListener(LocalMsg_BEditor_ChangeMap, () => this.onLocalMsg_BEditor_ChangeMap());
  }
  override getSceneType(): number {
    return Scene_BEditor;
  }
  override onEnter(): void {
    super.onEnter();
    this.battleLayer = this.addChild(withProps(new BattleLayer(), { zorder: 0 }));
    // Above the stage at 0, while the map lies below it at -1.
    this.editor = this.addChild(withProps(new BEditorUI(), { zorder: 1 }));
    this.changeMap(BEditorUI.map_id);
  }
  override onExit(): void {
    super.onExit();
    this.editor?.removeSelf();
    this.battleLayer?.removeSelf();
    // The update that follows skips whatever is null, so removed layers get no more frames.
    this.editor = this.battleLayer = null;
  }
  override update(dt: number): void {
    super.update(dt);
    this.editor?.update(dt);
    this.battleLayer?.update(dt);
    this.mapLayer?.update(dt);
    BattlePlayer.ins().update(dt);
  }

  private onLocalMsg_Battle_Start(record: BattleRecorder_Result): void {
    // The message has a general name and may come while another scene runs; this check keeps such
    // a battle out of here.
    if (this.isRunning()) BattlePlayer.ins().enterBattle(record);
  }
  private onLocalMsg_BEditor_ChangeMap(): void {
    if (this.isRunning()) this.changeMap(BEditorUI.map_id);
  }
  /** 0 shows none. */
  changeMap(mapId: number): void {
    // The old layer goes first, even when no new one follows, so there is at most one map.
    this.mapLayer?.removeSelf();
    this.mapLayer = null;
    if (mapId <= 0) return;
    this.mapLayer = this.addChild(withProps(new BEMapLayer(), { zorder: -1 }));
    this.mapLayer.loadMap(mapId);
  }
}
