import { expect, test } from 'vitest';
import { sentNames } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { SubResidentMysteryShopUI } from './SubResidentMysteryShopUI';

test('the mystery shop asks again after a refusal, and not while it waits', () => {
  for (let i = 0; i < 2; i++) SubResidentMysteryShopUI.reqAndRefreshItemScroller();
  server.last('MysteryShopListReq').refuse();
  SubResidentMysteryShopUI.reqAndRefreshItemScroller();
  expect(sentNames()).toEqual(['MysteryShopListReq', 'MysteryShopListReq']);
});
