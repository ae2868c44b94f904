import { PanelUILayer } from '../PanelUILayer';

/** Counts down to the revival on special maps and sells an earlier one. pending */
export class MainReviveUI extends PanelUILayer<{ type: number }> {
  readonly pskinName = 'mainReviveUISkin';
  setReviveTick(_seconds: number): void {}
}
