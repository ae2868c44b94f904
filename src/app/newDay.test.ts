import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../testing/client';
import { tap } from '../../testing/overlays';
import { rowsOf } from '../../testing/rows';
import { samples } from '../../testing/samples';
import { hold } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import type { GiftTipUI } from '../bag/tips/GiftTipUI';
import type { LingjieAttrViewUI } from '../growth/magic/lingjie/LingjieAttrViewUI';
import * as Panel from '../ids/panels';
import { ItemRenderer } from '../platform/ui/ItemRenderer';
import { Tab_LongWang } from '../pve/dungeon/fubenTabs';
import type { SubLongWangUI } from '../pve/dungeon/SubLongWangUI';
import type { EquipUI } from '../role/equip/EquipUI';
import type { JieBaiPersonsKictoutUI } from '../social/jiebai/JieBaiPersonsKictoutUI';
import type { AnyPanel } from './PanelUILayer';
import { UILayerMgr } from './UILayerMgr';

const GIFT = 3001;
/** A choice on a panel, and how it is seen. */
interface Choice<Part> {
  id: number;
  data?: object;
  part?: (panel: AnyPanel) => unknown;
  choose: (part: Part) => void;
  seen: (part: Part) => unknown;
}
const choice = <Part>(one: Choice<Part>): Choice<unknown> => one as Choice<unknown>;

test.each(
  Object.entries({
    'how many gifts to open': choice<GiftTipUI>({
      id: Panel.Panel_ItemTipUI_Bag,
      data: { itemId: GIFT },
      choose: ({ delBtn }) => tap(delBtn),
      seen: ({ useCntLabel }) => useCntLabel.text,
    }),
    'a slot of the equipment': choice<EquipUI>({
      id: Panel.Panel_EquipUI,
      choose: ({ equipCompList }) => tap(equipCompList[5]),
      seen: ({ selEquipIdx }) => selEquipIdx,
    }),
    'a skill': choice<LingjieAttrViewUI>({
      id: Panel.Panel_LingjieAttrViewUI,
      choose: ({ skillList }) => tap(rowsOf(skillList, ItemRenderer)[1]),
      seen: ({ skillDescLabel }) => skillDescLabel.text,
    }),
    'a sworn friend': choice<JieBaiPersonsKictoutUI>({
      id: Panel.Panel_JieBaiPersonsKictoutUI,
      choose: ({ headCompList }) => (headCompList[1].selCheck.selected = true),
      seen: ({ headCompList }) => headCompList[1].selCheck.selected,
    }),
    'a treasure map': choice<SubLongWangUI>({
      id: Panel.Panel_FubenUI,
      data: { tabType: Tab_LongWang },
      part: ({ _subLayers }) => _subLayers.get(Tab_LongWang),
      choose: ({ nextBtn }) => tap(nextBtn),
      seen: ({ baotuNameLabel }) => baotuNameLabel.text,
    }),
  }),
)('%s stays chosen when a new day redraws the panel', (_what, { id, data = samples[id]?.data, part = (panel) => panel, choose, seen }) => {
  wearSampleSkins();
  enterTestScene();
  samples[id]?.prepare?.();
  hold(GIFT, 9);
  const chosen = part(openPanel(id, data));
  const before = seen(chosen);
  choose(chosen);
  const after = seen(chosen);
  UILayerMgr.ins().newDay();
  expect(after).not.toBe(before);
  expect(seen(chosen)).toBe(after);
});
