/*
 * Opens the panels of a share of the features under several conditions, plays them and gathers
 * what goes wrong in a Faults for each test. sweep walks over the panels of one feature, and each
 * test hands it a run that opens a panel with open and drives it with play. Stage, clock,
 * dispatchers and layer manager are shared by all panels, so sweep closes every layer after each
 * one. Skins, and the world where a test needs its own, have to be set before sweep is called,
 * because it opens the first panel at once.
 */
import { describe, test } from 'vitest';
import type { AnyPanel } from '../../src/app/PanelUILayer';
import { UILayerMgr } from '../../src/app/UILayerMgr';
import { LocalMsgDispatcher } from '../../src/boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../src/boot/NetMsgHdlr';
import { SceneMgr } from '../../src/boot/SceneMgr';
import { tapMeans } from '../../src/boot/tapMeans';
import { Clock } from '../../src/platform/Clock';
import { setOutside } from '../../src/platform/outside';
import { Resources } from '../../src/platform/res/Resources';
import { Stage } from '../../src/platform/Stage';
import { DOUBLE_TAP } from '../../src/platform/Touches';
import { Component } from '../../src/platform/ui/Component';
import { plainSkin } from '../../src/platform/ui/plainSkin';
import { enterTestScene } from '../client';
import { hubTabs } from '../hubTabs';
import { showPictures } from '../pictures';
import { type Sample, samples } from '../samples';
import { wearSampleSkins } from '../skins';
import { Faults } from '../sweeps/Faults';
import { featuresByTitle } from '../sweeps/features';
import { canLeave, lacksOf, withLacks } from '../sweeps/lacks';
import { checkLabels, checkParts, checkReach, wearCheckedSkins } from '../sweeps/looks';
import { nodesBelow } from '../sweeps/nodes';
import { emptyTables, watchReads } from '../sweeps/reads';
import { holdSteady } from '../sweeps/steady';
import { controls, touch } from '../sweeps/taps';
import { World } from '../sweeps/world';

const PARTS = 4;
/**
 * Features without panels are dropped before the split into parts, which is why sweep may rely on
 * panels being there.
 */
const withPanels = Object.entries(featuresByTitle).filter(([, { panels }]) => panels);

/** Of one panel; so many are enough for each kind of button that it has. */
const TAPS = 60;

/** What outlives a panel, and what the panel may have hung on it. */
function load(): Record<string, number> {
  const nodes = nodesBelow(Stage.ins(), true);
  // Listeners are summed over the stage's nodes and Resources, which is no node and has to be
  // added by hand.
  return {
    messages: LocalMsgDispatcher.ins()._msgCallbacks.count() + NetMsgHdlr.ins()._msgCallbacks.count(),
    timersAndTweens: Clock.ins().load,
    nodes: nodes.length,
    listeners: [...nodes, Resources.ins()].reduce((sum, { listeners }) => sum + listeners, 0),
  };
}
function open(id: number, data: object | undefined): AnyPanel {
  UILayerMgr.ins().loadUILayer(id, data);
  const panel = UILayerMgr.ins().getUILayer(id);
  // Throwing ends the run of this panel alone with a clear reason, and spares the callers a check
  // for undefined.
  if (!panel) throw new Error('it did not open');
  Clock.ins().step(20);
  return panel;
}
/** Ticks it, though not through the scene, which would catch what it throws, and shows every tab, also of the tabs; `look` sees each. */
function play(panel: AnyPanel, look: () => void = () => {}): void {
  panel.update(0.02);
  panel.update_1s(1);
  panel.update_1min(60);
  look();
  for (const _tab of hubTabs(panel)) {
    Clock.ins().step(20);
    look();
  }
  // The pages come after the tabs, so that a page which only a tab has created is in _subLayers by
  // now and is played too.
  for (const page of panel._subLayers.values()) play(page, look);
}
/** One after the other, while the server is silent. What a tap has opened or closed is put back. */
function tapEverything(faults: Faults, id: number, data: object | undefined): void {
  const mgr = UILayerMgr.ins();
  const tapped = new Set<string>();
  // Ends after 60 different controls, or earlier when controls finds none that is still untapped.
  while (tapped.size < TAPS) {
    for (const other of mgr.classes.keys()) if (other !== id) mgr.releaseUILayerById(other);
    // If the last tap closed the panel, it is opened again with the same data. Names already in
    // the set are passed over, also in the new panel.
    const [next] = controls(mgr.getUILayer(id) ?? open(id, data), tapped);
    if (!next) return;
    const [name, control] = next;
    // Noted before the tap, so that a control whose tap throws is not chosen again and again.
    tapped.add(name);
    faults.during(`a tap on ${name}`, () => {
      touch(control);
      Clock.ins().advance(DOUBLE_TAP); // a wheel has begun to turn
      checkLabels(faults);
      // The tap may have closed the panel, and then there is nothing left to check for reach.
      const panel = mgr.getUILayer(id);
      if (panel) checkReach(faults, panel, true);
    });
  }
}

/** The panels of every fourth feature: a file for each part, so that several workers share them. */
export function testPanels(part: number): void {
  // Parts count from 1 but indexes from 0: with ten features, part 2 gets those at 1, 5 and 9.
  const mine = withPanels.filter((_feature, i) => i % PARTS === part - 1);
  describe.each(mine)('%s', { timeout: 120_000 }, (title, { panels }) => {
    function sweep(faults: Faults, run: (id: number, sample: Sample) => void): void {
      holdSteady();
      // The promise never settles, so a load neither succeeds nor fails during the test.
      setOutside({ load: () => new Promise(() => {}) }); // pictures stay under way
      // A scene that is already running is kept, such as one that a test has entered through its
      // own world.
      if (!SceneMgr.ins().getRunningScene()) enterTestScene();
      for (const [id, { name }] of Object.entries(panels!)) {
        // A panel without a sample is opened with no data and nothing prepared.
        faults.watch(name, () => run(Number(id), samples[Number(id)] ?? {}));
        UILayerMgr.ins().releaseAllUILayers();
      }
      // Asked only after the last panel, so that one run tells the faults of all of them.
      faults.expectNone();
    }

    test.each([true, false])('every panel leaves nothing behind, optional parts: %s', (optionalToo) => {
      const faults = new Faults();
      tapMeans(Stage.ins()); // all panels share its listener
      Component.skins = (owner) => plainSkin(owner, optionalToo);
      sweep(faults, (id, { data, prepare }) => {
        prepare?.();
        // Counted after prepare, so that what the managers have set up is not blamed on the panel.
        const before = load();
        play(open(id, data));
        UILayerMgr.ins().releaseUILayerById(id);
        // With 210 listeners before and 212 after, this reports "leaves 2 listeners when it
        // closes". A count that has fallen is reported too, as a negative number.
        for (const [what, count] of Object.entries(load()))
          if (count !== before[what]) faults.add(`leaves ${count - before[what]} ${what} when it closes`);
      });
    });

    test('every panel, tab and button works in the sample game and finds there what it needs', () => {
      const faults = new Faults();
      wearCheckedSkins(faults);
      showPictures();
      watchReads(faults, title);
      sweep(faults, (id, { data, prepare }) => {
        prepare?.();
        const panel = open(id, data);
        checkLabels(faults);
        // The look gets the outer panel each time, also while play has gone down into one of its
        // pages.
        play(panel, () => checkReach(faults, panel));
        checkParts(faults, panel);
        // Comes last, since taps may close the panel that the checks above still hold.
        tapEverything(faults, id, data);
      });
    });

    test('every panel opens and can be left though its skin lacks a part', () => {
      const faults = new Faults();
      wearSampleSkins();
      sweep(faults, (id, { data, prepare }) => {
        prepare?.();
        const panel = open(id, data);
        play(panel);
        // The rounds and the way out are both read from the panel with its whole skin, before the
        // loop closes it.
        const rounds = lacksOf(panel);
        const isLeft = canLeave(panel);
        for (const lacks of rounds) {
          // The panel has to be closed first, so that open builds a new one while the parts are
          // lacking.
          UILayerMgr.ins().releaseAllUILayers();
          faults.during(`without ${[...lacks].join(' ')}`, () =>
            withLacks(lacks, () => {
              const panel = open(id, data);
              play(panel);
              // Counts as a fault only if the panel could be left with its whole skin.
              if (isLeft && !canLeave(panel)) faults.add('it can’t be left');
            }),
          );
        }
      });
    });

    test('every panel opens before the first push', () => {
      const faults = new Faults();
      wearSampleSkins();
      // The sample's prepare is left out here, so the managers hold none of the state that it
      // would push.
      sweep(faults, (id, { data }) => {
        play(open(id, data));
        checkLabels(faults);
      });
    });

    test('every panel opens when the tables lack what the server tells of', () => {
      const faults = new Faults();
      // Needed here as well, because the login below comes before the call that sweep makes.
      holdSteady();
      new World(emptyTables).logIn();
      sweep(faults, (id, { data, prepare }) => {
        prepare?.();
        play(open(id, data));
        checkLabels(faults);
      });
    });
  });
}
