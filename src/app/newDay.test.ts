import { expect, test } from 'vitest';
import { runActivities } from '../../testing/activities';
import { enterTestScene, openPanel } from '../../testing/client';
import { tap } from '../../testing/overlays';
import { rowsOf } from '../../testing/rows';
import { samples } from '../../testing/samples';
import { hold } from '../../testing/server';
import { wearSampleSkins } from '../../testing/skins';
import type { GiftTipUI } from '../bag/tips/GiftTipUI';
import { MARK_FEAST } from '../growth/aux1/eventMarks';
import type { LingjieAttrViewUI } from '../growth/magic/lingjie/LingjieAttrViewUI';
import * as Activity from '../ids/activities';
import * as Panel from '../ids/panels';
import type { SceneNode } from '../platform/SceneNode';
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

test.each([
  ['mounts', Panel.Panel_RoleUI, 'mountBtn', Activity.Activity_KaifuPersonUpMount],
  ['shouhun', Panel.Panel_PetUI, 'shouhunBtn', Activity.Activity_KaifuPersonUpShouhun],
  ['the skills of pets', Panel.Panel_PetUI, 'skillBtn', Activity.Activity_WonderfulPetSkillXilian],
  ['fazhen', Panel.Panel_PartnerUI, 'fazhenBtn', Activity.Activity_KaifuPersonUpFazhen],
  ['shenbing', Panel.Panel_GodUI, 'godWeaponBtn', Activity.Activity_KaifuPersonUpShenbing],
])('the tab of %s is marked on the day of its event alone', (_what, id, tab, activityId) => {
  enterTestScene();
  samples[id]?.prepare?.();
  runActivities();
  const button: SceneNode = Reflect.get(openPanel(id), tab);
  const marked = (...activities: number[]): boolean => {
    runActivities(...activities);
    UILayerMgr.ins().newDay();
    return button.getChildByName(MARK_FEAST)!.visible;
  };
  expect([marked(), marked(activityId), marked()]).toEqual([false, true, false]);
});
