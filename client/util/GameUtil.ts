import * as account from './gameutil/account';
import * as activities from './gameutil/activities';
import * as awardCells from './gameutil/awardCells';
import * as awards from './gameutil/awards';
import * as backKey from './gameutil/backKey';
import * as bars from './gameutil/bars';
import * as bosses from './gameutil/bosses';
import * as buttons from './gameutil/buttons';
import * as clipboard from './gameutil/clipboard';
import * as config from './gameutil/config';
import * as device from './gameutil/device';
import * as effects from './gameutil/effects';
import { gameState } from './gameutil/gameState';
import * as guides from './gameutil/guides';
import * as infoNodes from './gameutil/infoNodes';
import * as jump from './gameutil/jump';
import * as mall from './gameutil/mall';
import * as marqueeTexts from './gameutil/marqueeTexts';
import * as nodes from './gameutil/nodes';
import * as openViews from './gameutil/openViews';
import * as packs from './gameutil/packs';
import * as pictures from './gameutil/pictures';
import * as popQueues from './gameutil/popQueues';
import * as purchase from './gameutil/purchase';
import * as queries from './gameutil/queries';
import * as rooms from './gameutil/rooms';
import * as scene from './gameutil/scene';
import * as seats from './gameutil/seats';
import * as shortages from './gameutil/shortages';
import * as skills from './gameutil/skills';
import * as texts from './gameutil/texts';

/** The state of the run together with the operations that every feature shares, one module of `gameutil/` per duty. */
export const GameUtil = Object.assign(gameState, {
  ...account,
  ...activities,
  ...awardCells,
  ...awards,
  ...backKey,
  ...bars,
  ...bosses,
  ...buttons,
  ...clipboard,
  ...config,
  ...device,
  ...effects,
  ...guides,
  ...infoNodes,
  ...jump,
  ...mall,
  ...marqueeTexts,
  ...nodes,
  ...openViews,
  ...packs,
  ...pictures,
  ...popQueues,
  ...purchase,
  ...queries,
  ...rooms,
  ...scene,
  ...seats,
  ...shortages,
  ...skills,
  ...texts,
});
