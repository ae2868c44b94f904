import { expect, test } from 'vitest';
import { BagCfg } from '../src/common/item/BagCfg';
import * as Attr from '../src/ids/attrTypes';

const files = import.meta.glob<object>(['../sample/*/*.json', '../sample/*/tables/*.json'], { eager: true, import: 'default' });

test('no text, global or table row is defined twice, where one would silently replace the other', () => {
  const places = new Map<string, string[]>();
  for (const [file, record] of Object.entries(files)) {
    const [, , , kind, table = ''] = file.split('/');
    for (const key of Object.keys(record)) {
      const id = `${kind} ${table} ${key}`;
      places.set(id, [...(places.get(id) ?? []), file]);
    }
  }
  expect([...places].filter(([, found]) => found.length > 1)).toEqual([]);
});

test('every currency has an item, which names it in tips and prices', () => {
  const currencies = Object.entries(Attr).filter(([, attrType]) => attrType >= Attr.AttrType_Exp);
  expect(currencies.filter(([, attrType]) => BagCfg.ins().getItemIdByType(attrType) < 0)).toEqual([]);
});
