import { ConstantVals } from '@game/client/util/ConstantVals';
import { Node, scenes } from '@game/engine';
import { loadOtherArt } from '../loadArt';
import { openPage } from '../openPage';
import { registerContent } from '../registerContent';
import { enterScene, logIn, prepareClient } from './client';
import { element, type Shelves, showMenu } from './menu';
import { enterStage, order } from './stage';

interface Listed {
  owner: string;
  name: string;
  about?: string;
  asks?: string;
}

/** The feature whose scenarios and cues are everybody's. They are listed first. */
const EVERYDAY = 'everyday';

/** `play` names the scenario; `stage` is where it is being played, so that a reload goes on with it. */
const query = new URLSearchParams(location.search);
const playing = query.get('play') ?? 'veteran';

/**
 * Reversing makes the first owner's index the highest, and a missing one's -1. With `['hall',
 * 'everyday']`, hall gets 1, everyday 0 and others -1, so they sort in that order. Equals keep the
 * server's order, as sorting is stable.
 */
const firstThose = (owners: (string | undefined)[]) => (a: Listed, b: Listed) =>
  owners.toReversed().indexOf(b.owner) - owners.toReversed().indexOf(a.owner);

function shelve(scenarios: Listed[]): Shelves {
  const shelves: Shelves = {};
  for (const { owner, name, about } of scenarios.toSorted(firstThose([EVERYDAY]))) {
    (shelves[owner] ??= []).push({ name, about });
  }
  return shelves;
}

function showCues(cues: Listed[], stage: string): void {
  const box = document.querySelector<HTMLElement>('#cues')!;
  const output = box.querySelector('output')!;

  async function fire({ name, asks }: Listed): Promise<void> {
    // A cancelled prompt gives null and sends nothing, while an empty answer still goes out, as
    // does a cue that asks nothing.
    const value = asks ? prompt(asks) : '';
    if (value === null) return;
    const { hasLeapt } = await order<{ hasLeapt: boolean }>('cue', { name, stage, value });
    output.value = `Done: ${name}`;
    // A later day begins with a login.
    if (hasLeapt) location.reload();
  }

  for (const cue of cues) {
    // A refusal thrown by `order` ends up in the output, where the success message would be.
    const onclick = () => fire(cue).catch((error: Error) => (output.value = error.message));
    box.append(element('button', { textContent: cue.name, title: cue.owner, onclick }));
  }
  box.hidden = false;
}

void openPage(async (_display, fonts) => {
  registerContent();
  await fonts;
  await loadOtherArt();
  const { scenarios, cues } = await order<Record<'scenarios' | 'cues', Listed[]>>('list');
  showMenu(shelve(scenarios), 'play', playing);
  const stage = await enterStage(playing, query.get('stage') ?? '');
  // The answered stage can differ from the one asked for. Replacing the entry adds no step to the
  // browser's history.
  history.replaceState(null, '', `?${new URLSearchParams({ play: playing, stage })}`);
  const owner = scenarios.find(({ name }) => name === playing)?.owner;
  showCues(cues.toSorted(firstThose([owner, EVERYDAY])), stage);

  await prepareClient();
  scenes.launch(new Node(), 'workbench');
  await logIn();
  await enterScene(ConstantVals.HALLSCENENAME);
});
