import { expect, test, vi } from 'vitest';
import { IntfcProxy } from '../engine/IntfcProxy';
import { MCFtry } from '../engine/mc/MCFtry';
import { outside } from '../platform/outside';
import { Stage } from '../platform/Stage';
import { Component } from '../platform/ui/Component';
import { withProps } from '../platform/withProps';
import { setUpServices } from './setUpServices';
import { SN } from './SN';

test.each([
  [true, ['no table pet_moon', 'no skin petMoonSkin', 'no movie clip pet_9999']],
  [false, []],
])('what a game’s data lacks is named once; on the developer platform: %s', (DEV_PLAT, told) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  outside.page.SERVER_CNF = { DEV_PLAT };
  setUpServices();
  SN.CNF('pet_sun'); // tables may still come
  IntfcProxy.getCnfMgr().init();
  IntfcProxy.regMCFtry(new MCFtry());
  for (let i = 0; i < 2; i++) {
    SN.CNF('pet_moon');
    Stage.ins().addChild(withProps(new Component(), { skinName: 'petMoonSkin' }));
    SN.MCC('pet_9999').playAnimation('standfront');
  }
  expect(warn.mock.calls.flat()).toEqual(told);
});
