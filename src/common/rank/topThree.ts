import type { Label } from '../../platform/ui/controls';
import { RankMgr } from '../../social/rank/RankMgr';

type Row = ReturnType<RankMgr['getRankMetadata']>[number];
export interface TopThree {
  rankType: number;
  /** From the first place on; the places that the skin writes itself show and hide with them. */
  names: readonly Label[];
  values: readonly Label[];
  places?: readonly Label[];
  name?: (row: Row) => string;
  value: (row: Row) => string;
}

/** Who leads a ranking, as it was asked for last. Places that nobody holds stay empty. */
export function showTopThree({ rankType, names, values, places, name = (row) => row.name, value }: TopThree): void {
  const rows = RankMgr.ins().getRankMetadata(rankType);
  names.forEach((nameLabel, i) => {
    const row = rows[i] as Row | undefined;
    for (const label of [nameLabel, values[i], places?.[i]]) if (label) label.visible = !!row;
    if (row) {
      nameLabel.text = name(row);
      values[i].text = value(row);
    }
  });
}
export const hideTopThree = ({ names, values, places = [] }: TopThree): void => {
  for (const label of [...names, ...values, ...places]) label.visible = false;
};
