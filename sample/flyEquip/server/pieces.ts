import { EquipSrc_Fly } from '../../../src/common/item/equipSrc';
import { ItemType_FlyEquipBox } from '../../../src/common/item/itemTypes';
import { FLYEQUIP_QUALITY } from '../../../src/common/uiQuality';
import type { Messages } from '../../../src/ids/messages';
import { type Fields, perRole, type Player } from '../../../sandbox/server/Player';
import { column, number } from '../../../sandbox/server/tables';

/** Apart from the ids of other equipment. */
const FIRST_ID = 300_000;
/** A first piece for most slots, a better one to grow into, and some to take apart. */
const startPieces = [6101, 6102, 6103, 6104, 6105, 6106, 6107, 6108, 6201, 6101, 6102];

export const closet = perRole(() => ({
  pieces: new Map(startPieces.map((itemId, i) => [FIRST_ID + i, itemId])),
  /** The piece in each slot. */
  worn: new Map<number, number>(),
  nextId: FIRST_ID + startPieces.length,
}));
export const record = (id: number, itemId: number): Fields<Messages['ItemRecord']> => ({
  id,
  itemId,
  quality: FLYEQUIP_QUALITY,
  count: 1,
  equipSrc: EquipSrc_Fly,
});

/** A box is opened at once: its piece lies with the other equipment. */
export const isFlyBox = (itemId: number): boolean => number('item', itemId, 'type') === ItemType_FlyEquipBox;
export function openFlyBoxes(player: Player, itemId: number, count: number): void {
  const [[piece]] = column<[number, number][]>('item', itemId, 'reward');
  const kept = closet(player);
  const equipments = Array.from({ length: count }, () => record(kept.nextId++, piece));
  for (const { id } of equipments) kept.pieces.set(id!, piece);
  player.push('EquipmentCreateNty', { equipments });
}
