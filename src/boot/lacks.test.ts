/*
 * Checks that each thing a game asks for in vain is reported by a single warning, and on the
 * developer platform alone. The services are set up with DEV_PLAT on or off, everything in lacks
 * is asked for, and the collected warnings must equal the told list, order included.
 */
import { expect, test, vi } from 'vitest';
import { server } from '../../testing/server';
import { IntfcProxy } from '../engine/IntfcProxy';
import { MCCnfMgr } from '../engine/mc/MCCnfMgr';
import { MCFtry } from '../engine/mc/MCFtry';
import { outside } from '../platform/outside';
import { Stage } from '../platform/Stage';
import { Component } from '../platform/ui/Component';
import { withProps } from '../platform/withProps';
import { PlatformUtil } from './PlatformUtil';
import { setUpServices } from './setUpServices';
import { SN } from './SN';

const lacks = ['table pet_moon', 'skin petMoonSkin', 'movie clip pet_9999', 'action player_1_runback', 'bag of type 5', 'kit window.h5sdk.login'];

test.each([
  [true, lacks.map((what) => `no ${what}`)],
  [false, []],
])('what a game lacks is named once; on the developer platform: %s', (DEV_PLAT, told) => {
  const warn = vi.spyOn(console, 'warn').mockReturnValue();
  outside.page.SERVER_CNF = { DEV_PLAT, SDK: 'h5' };
  setUpServices();
  // Asked for before init, so this table must not appear among the warnings.
  SN.CNF('pet_sun'); // tables may still come
  IntfcProxy.getCnfMgr().init();
  IntfcProxy.regMCFtry(new MCFtry());
  MCCnfMgr.ins().regManifest('player_1', [[], [9, 11], '']);
  // The second round repeats every request; a repeated warning would make the list too long.
  for (let i = 0; i < 2; i++) {
    SN.CNF('pet_moon');
    Stage.ins().addChild(withProps(new Component(), { skinName: 'petMoonSkin' }));
    SN.MCC('pet_9999').playAnimation('standfront');
    SN.MCC('player_1').playAnimation('runback');
    server.push('BagInfoNty', { bagType: 5, items: [] });
    PlatformUtil.SDKLogin();
  }
  expect(warn.mock.calls.flat()).toEqual(told);
});
