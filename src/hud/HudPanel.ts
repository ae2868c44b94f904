import type { MsgId } from '../boot/Listeners';
import type { Timer } from '../platform/Clock';
import type { SceneNode } from '../platform/SceneNode';
import type { Answer } from '../app/contracts';
import type { Payload } from '../app/localPayloads';
import { PanelUILayer } from '../app/PanelUILayer';

export type SubLayerClass = new () => PanelUILayer;
/** The names under which a panel holds parts of its skin. */
export type PartName<Panel, Part = SceneNode | undefined> = {
  [Name in keyof Panel]-?: Panel[Name] extends Part ? Name : never;
}[Exclude<keyof Panel, keyof HudPanel>];

/** A panel that the scene itself puts over the map. Its sections subscribe through it, so that all they start ends with it. */
export abstract class HudPanel extends PanelUILayer {
  /** The small panels that can lie over this one. Their ids are no panel ids. */
  protected readonly subLayerClasses: Readonly<Record<number, SubLayerClass>> = {};

  openSubUILayer(id: number): void {
    const Sub = this.subLayerClasses[id];
    if (Sub && !this.hasSubLayer(id)) this.regSubLayer(id, new Sub());
  }
  closeSubUILayer(id: number): void {
    if (this.hasSubLayer(id)) this.unregSubLayer(id);
  }

  override bindTap(control: SceneNode | undefined, fn: () => void, sound = true): void {
    super.bindTap(control, fn, sound);
  }
  override after(ms: number, fn: () => void): Timer {
    return super.after(ms, fn);
  }
  override addNetMsgHdlr<Id extends MsgId>(id: Id, fn: (data: Answer<Id>) => void): void {
    super.addNetMsgHdlr(id, fn);
  }
  override addLocalMsgListener<Id extends number>(id: Id, fn: (data: Payload<Id>) => void): void {
    super.addLocalMsgListener(id, fn);
  }
  override regDot(dotType: number, control: SceneNode | undefined, dx = 0, dy = 0): void {
    super.regDot(dotType, control, dx, dy);
  }
}
