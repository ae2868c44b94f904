import { SN } from '../../boot/SN';
import { bindTouchAction } from '../../boot/touch';
import { LocalMsg_ActorTopInfoUI_Challenge_Cancel, LocalMsg_ActorTopInfoUI_Challenge_Confirm } from '../../ids/localMessages';
import { type Button, Component } from '../../platform/ui/controls';
import type { EntityRef } from './records';
import { BUBBLE_Y } from './values';

/** The bubble over a selected actor that asks whether to fight it. Its place is that of the actor's feet. */
export class ActorTopInfoUI_CHANLLENGE extends Component {
  declare confirmBtn: Button;
  declare cancelBtn: Button;
  private _entityType: number;
  private _entityId: number;

  constructor({ entityType, entityId }: EntityRef = { entityType: 0, entityId: 0 }) {
    super();
    this._entityType = entityType;
    this._entityId = entityId;
    this.skinName = 'atiuChanllengeUISkin';
  }
  setEntityInfo(entityType: number, entityId: number): void {
    this._entityType = entityType;
    this._entityId = entityId;
  }

  protected override onUIComplete(): void {
    this.anchorOffsetX = this.width / 2;
    this.anchorOffsetY = this.height + BUBBLE_Y;
    this.bind(this.confirmBtn, LocalMsg_ActorTopInfoUI_Challenge_Confirm);
    this.bind(this.cancelBtn, LocalMsg_ActorTopInfoUI_Challenge_Cancel);
  }
  private bind(button: Button, message: number): void {
    bindTouchAction(button);
    button.aett((event) => {
      event.stopPropagation(); // the ground below must not take it as a way to go
      SN.DLM(message, { entityType: this._entityType, entityId: this._entityId });
    });
  }
}
