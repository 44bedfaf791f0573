/*
 * Times three engine jobs against bare equivalents: an event, a frame of running actions, and a
 * tree of nodes made and destroyed. Each hands a pair of jobs to `compare`, which turns the two
 * times into a cost and a ratio. The last two share the one `stage`, so whatever the first of them
 * left there would be counted in the frames of the other.
 */
import './headless';
import { type Benchmark, type Finding, timeSideBySide } from '@game/tests/benchmark';
import { Container } from 'pixi.js';
import { act, Component, Emitter, Node, Prefab, stage } from './index';

const FRAME_SECONDS = 1 / 60;

const times = <T,>(count: number, make: (index: number) => T) => Array.from({ length: count }, (_, i) => make(i));

/**
 * Takes the times as milliseconds: 0.25 against a bare 0.05 gives 250 µs and 5 ×.
 */
function compare(what: string, yardstick: string, jobs: [ours: () => void, bare: () => void]): Finding[] {
  const [ours, bare] = timeSideBySide(jobs);
  return [
    { what, value: ours * 1000, unit: 'µs' },
    { what: `  against ${yardstick}`, value: ours / bare, unit: '×' },
  ];
}

function event(): Finding[] {
  const emitter = new Emitter<{ score: [number] }>();
  const totals = new Float64Array(500);
  const listeners = times(500, i => (score: number) => (totals[i] += score));
  for (const listener of listeners) emitter.on('score', listener);
  return compare('an event to 500 listeners', 'calling them in a loop', [
    () => emitter.emit('score', 1),
    () => listeners.forEach(listener => listener(1)),
  ]);
}

function actions(): Finding[] {
  const layer = stage.root.addChild(new Node());
  // The two moves cancel out and repeat without end, so the nodes don't drift away and no action
  // finishes while the frames are timed.
  const toAndFro = () => act.forever(act.moveBy(1, { x: 100, y: 50 }), act.moveBy(1, { x: -100, y: -50 }));
  for (const node of times(500, () => layer.addChild(new Node()))) node.run(toAndFro());
  const containers = times(500, () => new Container());
  const findings = compare('a frame of 500 running actions', 'moving 500 bare containers', [
    () => stage.frame(FRAME_SECONDS),
    () => containers.forEach(({ position }) => position.set(position.x + 1.6, position.y + 0.8)),
  ]);
  // Only after the timing, and before `view` runs its own frames on the same stage.
  layer.destroy();
  return findings;
}

class Row extends Component {}

async function view(): Promise<Finding[]> {
  const row = (
    <node name="row">
      <Row />
      {times(9, i => (
        <node name={`cell${i}`} at={[i * 80, 0]} size={[72, 72]} />
      ))}
    </node>
  );
  // Twenty rows of 1 + 9 nodes make the 200, besides the root; the bare tree below has the same
  // shape.
  const prefab = await Prefab.from(<node name="view">{times(20, () => row)}</node>);
  const bareGroup = (children: Container[]) => new Container({ children });
  return compare('making and destroying a view of 200 nodes', 'the same tree of bare containers', [
    () => {
      stage.root.addChild(prefab.instantiate()).destroy();
      // Runs whatever jobs the tree has left in the queues of the phases, so that they count
      // towards its cost and don't pile up from round to round.
      stage.frame(FRAME_SECONDS);
    },
    () => bareGroup(times(20, () => bareGroup(times(9, () => new Container())))).destroy({ children: true }),
  ]);
}

export const measure: Benchmark = async () => [...event(), ...actions(), ...(await view())];
