/*
 * Keeps speech bubbles over the fighters of a stage, driven by local messages. A message to show
 * one creates a bubble and stores it under the fighter's id; update then counts its time down and
 * moves it along with the fighter. Bubbles go when their time is up, on a hide message, at the
 * start and end of a battle, and when the view changes to the town.
 */
import { Main_Field, Main_Town } from '../../app/values';
import { PanelUILayer } from '../../app/PanelUILayer';
import { GlobalUtil } from '../../common/GlobalUtil';
import * as Local from '../../ids/localMessages';
import { DialogCfg } from '../DialogCfg';
import { ActorDlg } from './ActorDlg';
import type { BattleLayer } from './BattleLayer';

interface Bubble {
  actor_dlg: ActorDlg;
  /** Seconds that it has left. */
  actor_dlg_tick: number;
  /**
   * How far above the fighter's y the bubble is put.
   */
  offset_y: number;
}

/** What the fighters of a stage say, over their heads. */
export class BattleDlgUI extends PanelUILayer<BattleLayer | null> {
  readonly pskinName = 'battleDlgUISkin';
  /** The view that the HUD shows: only in the field anybody is seen. */
  uiid_sel = Main_Field;
  /** By fighter. */
  private readonly _dlg_datas = new Map<number, Bubble>();

  protected override initCommon(): void {
    this.touchEnabled = this.touchChildren = false;
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(Local.LocalMsg_Battle_Start, () => this.clearDlgs());
    this.addLocalMsgListener(Local.LocalMsg_Battle_End, () => this.clearDlgs());
    this.addLocalMsgListener(Local.LocalMsg_Battle_ShowDlg, ({ id, dialog_id, offset_y }) => this.createDlg(id, dialog_id, offset_y));
    this.addLocalMsgListener(Local.LocalMsg_Battle_HideDlg, ({ id }) => this.removeDlg(id));
    this.addLocalMsgListener(Local.LocalMsg_MainUI_Switch, ({ id }) => {
      // Views other than the town leave the present bubbles alone, though new ones are refused
      // until the field is back.
      this.uiid_sel = id;
      if (id === Main_Town) this.clearDlgs();
    });
  }

  /** One at most for each fighter. */
  createDlg(id: number, dialogId: number, offset_y: number): void {
    // Without a stage or a fighter there is no place for the bubble, so the request is dropped,
    // not kept for later.
    if (this.uiid_sel !== Main_Field || !this.data?.getBattleObject(id)) return;
    this.removeDlg(id);
    const actor_dlg = this.addChild(new ActorDlg());
    actor_dlg.setMsg(DialogCfg.ins().getDialog(dialogId));
    const bubble = { actor_dlg, actor_dlg_tick: GlobalUtil.ins().getValue('dlg_time'), offset_y };
    this._dlg_datas.set(id, bubble);
    // Placed at once, so that it doesn't wait at the origin for the next update.
    this.place(id, bubble);
  }
  private removeDlg(id: number): void {
    this._dlg_datas.get(id)?.actor_dlg.removeSelf();
    this._dlg_datas.delete(id);
  }
  private clearDlgs(): void {
    for (const id of Array.from(this._dlg_datas.keys())) this.removeDlg(id);
  }

  override update(dt: number): void {
    super.update(dt);
    if (!this._dlg_datas.size) return;
    this.dropOneExpired(dt);
    for (const [id, bubble] of this._dlg_datas) this.place(id, bubble);
  }
  /** By id; when one goes, those behind it don't age in that frame. */
  private dropOneExpired(dt: number): void {
    // With 0.05 left for fighter 3, 1 for fighter 5 and a dt of 0.1, fighter 3 falls to -0.05 and
    // goes, while 5 keeps its 1. A bubble at exactly 0 stays for another frame.
    for (const id of [...this._dlg_datas.keys()].sort((a, b) => a - b))
      if ((this._dlg_datas.get(id)!.actor_dlg_tick -= dt) < 0) return this.removeDlg(id);
  }
  private place(id: number, { actor_dlg, offset_y }: Bubble): void {
    const obj = this.data?.getBattleObject(id);
    // A bubble whose fighter has gone stays where it was until its time runs out.
    if (!obj) return;
    actor_dlg.x = obj.x;
    actor_dlg.y = obj.y - offset_y;
  }
}
