import { beforeEach, expect, test } from 'vitest';
import { serveServices } from '../../../testing/services';
import { outside } from '../../platform/outside';
import { forgetAll } from '../../platform/single';
import { BaseParam } from '../BaseParam';
import { PlatformUtil } from '../PlatformUtil';
import { PhpStatisticsUtil } from './PhpStatisticsUtil';

let posts: ReturnType<typeof serveServices>;
beforeEach(() => (posts = serveServices({ php: { code: 200 } })));
const steps = (): string[] => posts.map(({ form }) => form.ac);

test('a step counts once a run, also when nobody was told of it', () => {
  BaseParam.NEW_REGISTER = false;
  PhpStatisticsUtil.post_RegisterStatis('x');
  BaseParam.NEW_REGISTER = true;
  PhpStatisticsUtil.post_RegisterStatis('x');
  PhpStatisticsUtil.post_StartLoading();
  PhpStatisticsUtil.post_StartLoading();
  expect([steps(), 's_id' in posts[0].form]).toEqual([['start_loading'], false]);
});

test.each([
  [100, '30'],
  [140, '0'],
])('the start began at %i and nobody noted its end', (begin, took) => {
  outside.deviceTime = () => 130_000;
  BaseParam.STARTUP_BEGIN_TIME = begin;
  PhpStatisticsUtil.post_FinishRegister();
  PhpStatisticsUtil.post_FinishRegister();
  expect([posts.length, posts[0].form.startup_times, BaseParam.STARTUP_END_TIME]).toEqual([1, took, 130]);
});

test('a device that has registered tells nothing of its next starts', () => {
  PhpStatisticsUtil.post_FinishRegister();
  PhpStatisticsUtil.post_BeforeRegister('create_role_interface');
  forgetAll();
  PhpStatisticsUtil.post_FinishRegister();
  PhpStatisticsUtil.post_BeforeRegister('loading_file');
  expect(steps()).toEqual(['finish_register', 'create_role_interface']);
});

test('reports wait until the channel has told who plays', () => {
  outside.page.SERVER_CNF = { SDK: 'h5' };
  PhpStatisticsUtil.post_StartLoginAuth();
  expect(posts).toHaveLength(0);
  PlatformUtil.setToken('t');
  PhpStatisticsUtil.flushCache();
  expect(posts[0].form).toMatchObject({ ac: 'start_login_auth', ticket: 't' });
});
