/*
 * Fills up to three lines with attribute names and values; a line without a pair is blanked, so
 * nothing stays from an earlier call.
 */
import type { AttrPair } from '../../common/growth/fcSums';
import { attrName } from '../../common/uiFormat';
import { Component, type Label } from '../../platform/ui/controls';

const LINES = [1, 2, 3] as const;

/** A few attributes below each other: what a step gives, or what there is now. */
export class AttrLinesCell extends Component {
  declare type1Label: Label;
  declare type2Label: Label;
  declare type3Label?: Label;
  declare val1Label: Label;
  declare val2Label: Label;
  declare val3Label?: Label;

  show(attrs: readonly AttrPair[]): void {
    for (const line of LINES) {
      // With two pairs the third line gets no type, and both its labels become empty. A fourth
      // pair is ignored.
      const [type, value] = attrs[line - 1] ?? [];
      write(this[`type${line}Label`], type ? attrName(type) : '');
      write(this[`val${line}Label`], type ? `+${value}` : '');
    }
  }
}
function write(label: Label | undefined, text: string): void {
  if (label) label.text = text;
}
