/*
 * Plays the spirit panels against a fake server: a test pushes messages as the server would, taps
 * controls, then compares what the panels show and which requests were sent. The managers are
 * singletons that the pushed messages fill, so state has to be pushed before the step that reads
 * it. A fixed clock and one owned xingjun are set up before each test. Expected numbers such as
 * prices and star steps come from the game tables, so a change in those tables can break a test
 * while the code stays the same.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BaseParam } from '../../../boot/BaseParam';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { Dot_aux2_fulingBtn, Dot_xingjun_fuling_active, Dot_xingjun_fuling_xilian } from '../../../dot/rules/xingjun';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { CompanionCell } from '../CompanionCell';
import type { XingjunUI } from '../xingjun/XingjunUI';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { PART_TYPES, XjSbFulingMgr } from './XjSbFulingMgr';
import type { XingjunShenbingFulingUI } from './XingjunShenbingFulingUI';
import type { xingjunShenbingFulingXilianNewUI } from './xingjunShenbingFulingXilianNewUI';
import type { XingjunShenbingFulingXilianUI } from './XingjunShenbingFulingXilianUI';

const TANLANG = 8001;
const STONE = 1585;
/** Server seconds. */
const NOW = 1e6;
const LIFE = 1;
const ATTACK = 2;
const CRIT = 7;
/**
 * A spirit without a third entry has 0 stars. Its place in the argument list decides its site: the
 * first gets site 1, the second site 2.
 */
type Spirit = readonly [attrType: number, value: number, star?: number];
/** What a part has, by site. */
const spirits = (partType: number, ...attrs: Spirit[]): void =>
  server.push('XjSpiritAttrChangeNty', {
    xingjunId: TANLANG,
    partType,
    attrs: attrs.map(([attrType, value, star = 0], i) => ({ site: i + 1, attrType, value, star })),
  });
/**
 * Gold reaches the client as an attribute of the role, so a test sets it by pushing role info with
 * the amount as `cv`.
 */
const rich = (gold: number): void => server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: gold }] });
const rerolls = (): unknown[] => server.sent.filter(({ name }) => name === 'XjSpiritAttrXilianReq').map(({ message }) => message);
const agree = (): void => (UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn.emit(Ev_Tap);
/**
 * Spirits, stones and gold pushed before this call are there when the page opens; later pushes
 * test how an open page reacts.
 */
function openPage(): xingjunShenbingFulingXilianNewUI {
  enterTestScene();
  return openPanel(Panel.Panel_xingjunShenbingFulingXilianNewUI, { xingjunId: TANLANG, partType: 1 });
}

// Every test starts from TANLANG owned at level 1 and with no spirits pushed, so each test states
// the attributes it needs.
beforeEach(() => {
  NetTimer.ins().setServerTime(NOW);
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xingjun, info: { typeId: TANLANG, lv: 1 } });
});

test('the stars of an attribute in all parts raise its skill', () => {
  spirits(1, [LIFE, 300, 2], [ATTACK, 30, 1]);
  spirits(2, [LIFE, 200, 4]);
  const cfg = XjSbFulingCfg.ins();
  const mgr = XjSbFulingMgr.ins();
  // Both sums run over parts 1 and 2: values 300 + 200 = 500, stars 2 + 4 = 6.
  expect([mgr.getAttrValueSumByParams(TANLANG, LIFE), mgr.getStarValueSumByParams(TANLANG, LIFE)]).toEqual([500, 6]);
  // Skill levels go in steps of stars: 2 are too few for level 1, 3 and 5 both give level 1, 6
  // reaches level 2, and 99 stays at level 4.
  expect([2, 3, 5, 6, 99].map((stars) => cfg.getSkillLvByAttr(LIFE, stars))).toEqual([0, 1, 1, 2, 4]);
  // With 6 stars the next level of the LIFE skill needs 10. ATTACK has a single star in part 1,
  // which leaves its skill inactive.
  expect([cfg.getNextSkillLvNeedLvByAttr(LIFE, 6), mgr.isActiveSkillById(TANLANG, LIFE), mgr.isActiveSkillById(TANLANG, ATTACK)]).toEqual([
    10,
    true,
    false,
  ]);
});
test('attributes stand in the order of their sites; a part without any first tells the price', () => {
  // The attributes arrive with site 2 before site 1. The first label must still show LIFE from
  // site 1, and its star label stays hidden because that spirit has 0 stars.
  server.push('XjSpiritNty', {
    xjSpiritInfo: [
      {
        xingjunId: TANLANG,
        partType: 2,
        attrs: [
          { site: 2, attrType: ATTACK, value: 30, star: 3 },
          { site: 1, attrType: LIFE, value: 300, star: 0 },
        ],
      },
    ],
  });
  enterTestScene();
  const panel = openPanel<XingjunShenbingFulingUI>(Panel.Panel_XingjunShenbingFulingUI, { auxIdSel: TANLANG });
  expect([panel.skillAttrLabel2_1.text, panel.skillStartLabel2_1.visible, panel.noActiveLabelList[0].visible]).toEqual(['生命+300', false, true]);
  // Index 0 is part 1, the one without attributes; its button must lead to the panel on which an
  // attribute can be woken.
  panel.skillUpBtnList[0].emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_XingjunShenbingFulingXilianUI)).toBe(true);
});

test('the badges of the strip and of the parts follow the gold that an attribute takes', () => {
  DotMgr.ins().initDotTree();
  BaseParam.ENTER_MAIN_SCENE = true;
  // Each part gets one attribute because the first one of a part is free. A part left empty would
  // light the badges without any gold, and the dark state checked below could not occur.
  for (const partType of PART_TYPES) spirits(partType, [LIFE, 300]);
  enterTestScene();
  const panel = openPanel<XingjunShenbingFulingUI>(Panel.Panel_XingjunShenbingFulingUI, { auxIdSel: TANLANG });
  const lit = (): boolean[] => [(panel.auxScroller.viewport!.children[0] as CompanionCell).dotImg.visible, panel.dotImgList[0].visible];
  expect(lit()).toEqual([false, false]);
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Gold, cv: 50 }] });
  // The badges are read after the tree has been updated by hand; the pushed gold alone is not what
  // the test relies on.
  DotMgr.ins().update(1);
  expect(lit()).toEqual([true, true]);
  const { auxScroller } = openPanel<XingjunUI>(Panel.Panel_XingjunUI, { tabType: 515 });
  expect((auxScroller.viewport!.children[0] as CompanionCell).dotImg.visible).toBe(true);
});

test('the first attribute is woken for nothing, the next ones after a question', () => {
  enterTestScene();
  const panel = openPanel<XingjunShenbingFulingXilianUI>(Panel.Panel_XingjunShenbingFulingXilianUI, { xingjunId: TANLANG, partType: 1 });
  expect([panel.xilianBtn.visible, panel.activeLabel.visible]).toEqual([false, true]);
  // Two taps come before any reply, and the second must not send another request. The count of 1
  // checked further down covers this.
  panel.activeBtnList[0].emit(Ev_Tap);
  panel.activeBtnList[0].emit(Ev_Tap);
  expect(server.last('XjSpiritAttrActiveReq').message).toMatchObject({ xingjunId: TANLANG, partType: 1 });
  spirits(1, [LIFE, 300]);
  server.last('XjSpiritAttrActiveReq').reply();
  // With one attribute open, this tap only raises the question, so the number of sent requests is
  // still 1. The second request goes out when the player agrees.
  panel.activeBtnList[0].emit(Ev_Tap);
  expect([panel.xilianBtn.visible, panel.checkBoxList[0].visible, server.sent.length]).toEqual([true, false, 1]);
  agree();
  expect(server.sent).toHaveLength(2);
});
test('one attribute stays open to the reroll; locks are paid with gold', () => {
  hold(STONE, 9);
  rich(59);
  spirits(1, [LIFE, 300], [ATTACK, 30], [CRIT, 9]);
  const panel = openPage();
  const cells = panel.xilianAttrCompList.slice(0, 3);
  // Two of three attributes get locked, for 60 gold together. The third cell then loses its lock
  // image, since a reroll needs at least one attribute that may change.
  for (const { lockImg } of cells.slice(0, 2)) lockImg.emit(Ev_Tap);
  expect([panel.lockCostLabel.text, cells.map(({ lockImg }) => lockImg.visible)]).toEqual(['60', [true, true, false]]);
  // 59 gold is one short of 60, so nothing is sent. With exactly 60 the same tap goes through, and
  // the request names the locked sites 1 and 2.
  panel.xilianBtn.emit(Ev_Tap);
  expect(rerolls()).toEqual([]);
  rich(60);
  panel.xilianBtn.emit(Ev_Tap);
  expect(rerolls()).toMatchObject([{ lockId: [1, 2], costType: 1 }]);
});
test('the next reroll waits for the answer, but not after a tap that could not be paid', () => {
  spirits(1, [LIFE, 300]);
  const panel = openPage();
  // No stones are held yet, so this tap sends nothing. It must not leave the page waiting for an
  // answer, or the taps after `hold` would be ignored too.
  panel.xilianBtn.emit(Ev_Tap);
  hold(STONE, 9);
  panel.xilianBtn.emit(Ev_Tap);
  panel.xilianBtn.emit(Ev_Tap);
  expect(rerolls()).toHaveLength(1);
  spirits(1, [ATTACK, 30]);
  // The reply ends the wait. Without it the tap below would be swallowed like the second of the
  // two taps above.
  server.last('XjSpiritAttrXilianReq').reply();
  panel.xilianBtn.emit(Ev_Tap);
  expect(rerolls()).toHaveLength(2);
});
test('the best value is not rolled away without a question; missing stones are bought when the player wants that', () => {
  // 3000 counts as the best value for LIFE, which is why the tap asks first. No stones are held,
  // so with the automatic purchase selected the request carries `costType` 2, against 1 when
  // stones pay.
  spirits(1, [LIFE, 3000]);
  const panel = openPage();
  panel.autoBuyFlag.selected = true;
  panel.xilianBtn.emit(Ev_Tap);
  expect(rerolls()).toEqual([]);
  agree();
  expect(rerolls()).toMatchObject([{ lockId: [], costType: 2 }]);
});

test('the reminder of rerolls goes out when the player has looked', () => {
  hold(STONE, 9);
  const lit = (): boolean[] => [
    new Dot_aux2_fulingBtn(1, AuxType_xingjun).checkActive(),
    new Dot_xingjun_fuling_xilian(1, AuxType_xingjun, TANLANG).checkActive(),
    new Dot_xingjun_fuling_active(1, AuxType_xingjun, TANLANG).checkActive(),
  ];
  // Without any spirit there is nothing to reroll, but the first attribute of a part can be woken
  // for free, so only the last badge is lit.
  expect(lit()).toEqual([false, false, true]);
  spirits(1, [LIFE, 300]);
  expect(lit()).toEqual([true, true, true]);
  // Opening the page counts as having looked. It puts out the reminder on the button, while the
  // badge for the possible reroll itself stays lit.
  openPage();
  expect(lit()).toEqual([false, true, true]);
});
