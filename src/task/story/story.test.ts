/*
 * Plays a small story on a real map layer and watches the actor, the camera and the two local
 * messages. The tables are patched before each test, and told collects the start and end of
 * stories in the order they are sent. Time passes only through pass, which drives the story and
 * the map together.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { addMainPlayer, enterMap, openField } from '../../../testing/world';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { AAS_RUNBACK, AD_EASTNORTH, AD_EASTSOUTH, AD_WESTNORTH, AD_WESTSOUTH } from '../../ids/actorStates';
import { LocalMsg_StoryClosing, LocalMsg_StoryPlaying } from '../../ids/localMessages';
import { MapLayerImpl } from '../../world/map/MapLayerImpl';
import { StoryMgr } from './StoryMgr';
import { patchTable } from '../../common/cnfPatch';

const BLOCK = 1;
/**
 * Step rows by id: the code of the action first, then what it needs. 999 belongs to no action and
 * must be skipped without stopping the story.
 */
const steps = {
  1: [101, 7],
  2: [104, 7, 900, 500],
  3: [BLOCK, 1],
  4: [105, 7, 'male', 2],
  5: [202, 1400, 800, 2],
  6: [BLOCK, 2],
  7: [999],
};
let layer: MapLayerImpl;
let told: string[];
/**
 * Ten frames of 0.1 per second. The story goes first, so a move it starts is carried on by the map
 * in the same frame.
 */
const pass = (seconds: number): void => {
  for (let i = 0; i < seconds * 10; i++) {
    StoryMgr.ins().update(0.1);
    layer.update(0.1);
  }
};

beforeEach(() => {
  openField();
  layer = enterMap(new MapLayerImpl());
  addMainPlayer(layer, 500, 500);
  patchTable('storystep', Object.fromEntries(Object.entries(steps).map(([id, step]) => [id, { step }])));
  patchTable('story', { 5: { actor_list: [7], init_step_list: [1], step_list: [2, 3, 4, 5, 6, 7] } });
  patchTable('storyactor', { 7: { name: '青衣', type: 1, model: 'player_1' } });
  told = [];
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_StoryPlaying, () => told.push('plays'));
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_StoryClosing, () => told.push('over'));
});

test('a story plays step by step, and leaves the map as it was', () => {
  StoryMgr.ins().playStory(5); // no map yet
  StoryMgr.ins().enterScene(layer);
  StoryMgr.ins().playStory(6); // no row
  expect(told).toEqual([]);
  StoryMgr.ins().playStory(5);
  const actor = layer.getStoryActor(7)!;
  // The initial steps run inside playStory, so the actor is already visible; the move belongs to
  // the ordinary steps and waits for the first update.
  expect([told, actor.visible, actor.isMoving()]).toEqual([['plays'], true, false]);
  pass(0.5);
  const alone = actor.children.length;
  expect(actor.isMoving()).toBe(true);
  // The first frame starts the move and a wait of 1 second, so by 1.5 seconds the bubble is up and
  // the camera on its way.
  pass(1);
  expect(actor.children.length).toBe(alone + 1); // its bubble
  pass(1.4);
  expect(layer._story_camera_pos_x).toBeGreaterThan(1000);
  // The second wait lasts 2 seconds after the first. The story is therefore over at about 3.2
  // seconds, the sum of 0.5, 1, 1.4 and 0.3.
  pass(0.3);
  expect([told, layer.getStoryActor(7), layer._story_camera_mode]).toEqual([['plays', 'over'], undefined, false]);
});

test('a story ends with its map, and with the next story', () => {
  StoryMgr.ins().enterScene(layer);
  StoryMgr.ins().playStory(5);
  // Starting again closes the running story first, hence 'over' before the second 'plays'.
  StoryMgr.ins().playStory(5);
  StoryMgr.ins().exitScene();
  pass(5);
  expect(told).toEqual(['plays', 'over', 'plays', 'over']);
});

// Heading 0 means that the actor keeps the one he has; the others turn him, and western ones flip
// the figure.
test.each([
  [0, AD_WESTSOUTH, true],
  [AD_EASTNORTH, AD_EASTNORTH, false],
  [AD_EASTSOUTH, AD_EASTSOUTH, false],
  [AD_WESTNORTH, AD_WESTNORTH, true],
])('an action with heading %i', (dir, heading, flipped) => {
  StoryMgr.ins().enterScene(layer);
  StoryMgr.ins().playStory(5);
  const actor = layer.getStoryActor(7)!;
  // Beginning in the west and flipped shows both that 0 changes nothing and that an eastern
  // heading takes the flip away.
  actor.setDir(AD_WESTSOUTH);
  actor.setFlipX(true);
  const acts = vi.spyOn(actor, 'setActionState');
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  // The code may come as text, since doAction turns it into a number.
  StoryMgr.ins().doAction(['108', 7, AAS_RUNBACK, 1, dir]);
  // Actor 8 isn't on the map, so this adds a warning but no second action.
  StoryMgr.ins().doAction([108, 8, AAS_RUNBACK, 1, dir]);
  expect([actor.getDir(), actor.isFlipped, acts.mock.calls, warn.mock.calls.length]).toEqual([heading, flipped, [[AAS_RUNBACK, true]], 1]);
});
