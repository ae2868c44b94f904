import { type ItemRenderer, List, Scroller } from '../src/platform/ui/controls';

const ROOM = 1e5;

/** All rows of a list, or of the list in a scroller, also those that the player would have to scroll to. */
export function rowsOf<Row extends ItemRenderer>(place: List | Scroller, ir: abstract new () => Row): Row[] {
  const list = place instanceof List ? place : (place.viewport as List);
  const { parent } = list;
  if (parent instanceof Scroller) {
    Object.assign(parent, { includeInLayout: false, width: ROOM, height: ROOM });
    parent.giveSize(NaN, NaN); // what its panel has given goes before its own
    parent.validateNow();
  }
  list.validateNow();
  return Array.from({ length: list.dp?.length ?? 0 }, (_, i) => {
    const row = list.getRendererAt(i);
    if (row instanceof ir) return row;
    throw new Error(`row ${i} is ${row?.constructor.name ?? 'not shown'}, not ${ir.name}`);
  });
}
