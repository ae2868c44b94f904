import { SN } from '../boot/SN';
import { getCnfIds, rowRecord, rowVal } from './cnfRows';

/*
 * Bands and step prices. Each answers a whole row with its `id`, or nothing: what holds past the end of a table differs, so it stands in
 * the caller's line: `rowByRange<{ cost: number }>(REFRESH, 'count', n)?.cost ?? -1`.
 */

type Found<Row> = (Row & { id: number }) | undefined;
interface Among {
  /** Only these rows, in ascending order: those of a plan. */
  ids?: readonly number[];
}

const idsOf = (table: string, among: Among): readonly number[] => among.ids ?? getCnfIds(SN.CNF(table));
const found = <Row extends object>(table: string, id: number | undefined): Found<Row> =>
  id === undefined ? undefined : { ...rowRecord(SN.CNF(table), id), id };
/** `id` is the row's own number, with which most tables are keyed. */
const numberIn = (table: string, id: number, column: string): number => (column === 'id' ? id : rowVal(SN.CNF(table), id, column));

/** The first row whose column [from, to] holds the number. `toBelongs` off: the next band begins with `to`. */
export function rowByRange<Row extends object>(table: string, column: string, n: number, among: Among & { toBelongs?: boolean } = {}): Found<Row> {
  const { toBelongs = true } = among;
  const holds = ([from, to]: readonly number[] = []): boolean => from <= n && (n < to || (toBelongs && n === to));
  const id = idsOf(table, among).find((row) => holds(rowVal(SN.CNF(table), row, column) || undefined));
  return found(table, id);
}

/** Bands that are named by their last place: the first row at or above the place. Who has no place (0, -1) gets the row of just that id, if there is one. */
export function rowByLastKey<Row extends object>(table: string, place: number, column = 'id', among: Among = {}): Found<Row> {
  const fits = (last: number): boolean => (place > 0 ? last >= place : last === place);
  const id = idsOf(table, among).find((row) => fits(numberIn(table, row, column)));
  return found(table, id);
}

/** Steps that hold from their threshold on, as prices and titles do: the last row that the number reaches. */
export function rowByThreshold<Row extends object>(table: string, column: string, n: number, among: Among = {}): Found<Row> {
  const id = idsOf(table, among).findLast((row) => numberIn(table, row, column) <= n);
  return found(table, id);
}
