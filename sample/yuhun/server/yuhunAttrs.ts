/*
 * Works out a jade's three attributes from its slot, quality and level: a base times the quality,
 * plus the sum of all steps so far.
 */
import { number, rowIds } from '../../../sandbox/server/tables';

const TABLE = 'xiantong_yuhun_GenAttr';
const ATTRS = 3;

/** The attributes of a soul jade; the slot decides which one comes first. */
export function yuhunAttrs(itemId: number, lv: number): { ck: number; cv: number }[] {
  const slot = number('xiantong_yuhun', itemId, 'type');
  const quality = number('xiantong_yuhun', itemId, 'quality');
  const rows = rowIds(TABLE);
  return Array.from({ length: ATTRS }, (_, place) => {
    // Takes neighbouring rows and wraps round: with 6 rows, slot 5 reads indexes 5, 0 and 1.
    const row = rows[(slot + place) % rows.length]!;
    const first = number(TABLE, row, 'base_value') || number(TABLE, row, 'base_percent');
    return { ck: number(TABLE, row, 'attr_type'), cv: first * quality + grown(place === 0 ? 'MajorAttr' : 'Viceattr', lv, quality) };
  });
}
function grown(table: 'MajorAttr' | 'Viceattr', lv: number, quality: number): number {
  let sum = 0;
  // Level 3 adds steps 1 to 3; level 0 adds nothing.
  for (let step = 1; step <= lv; step++) sum += number(`xiantong_yuhun_reinforce_${table}`, step, `quality_${quality}`);
  return sum;
}
