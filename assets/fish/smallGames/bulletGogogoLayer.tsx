/*
 * The main screen of the missile draw, put together from the ring parts of DragonTreasure and
 * dressed with this game's pictures through `look`. RING_NODES gives the script the node names of
 * those parts, and every button calls back into that script with a word for what was pressed.
 */
import { Figure } from '@game/assets/fish/activity/kit/parts/frames';
import {
  DrawMask,
  DrawPanel,
  PageButtons,
  Purses,
  Ring,
  RING_NODES,
  RingScreen,
  SIDE_X,
} from '@game/assets/fish/DragonTreasure/parts/ring';
import { Outlined } from '@game/assets/theme';
import { BulletGoGoGoMainSceneScript as BulletGo } from '@game/client/handle/layerScript/bulletGo/BulletGoGoGoMainSceneScript';
import { props } from '@game/common/props/bulletGo';
import { call } from '@game/engine';

const look = 'fish/smallGames/bulletGo';

/**
 * The mask follows the screen as its sibling, so it is drawn over it. The draw counts go to the
 * script as the strings '1' and '10'.
 */
export default (
  <node name="bulletGogogoLayer">
    <BulletGo {...RING_NODES} todayLeftDrawCnt="today" />
    <RingScreen look={look} onClose={call(BulletGo, 'onClickClose')}>
      <Figure look={look} scale={0.78} at={[SIDE_X, -10]} />
      <PageButtons pages={['rule', 'record']} onClick={page => call(BulletGo, 'onClickFrame', page)} />
      <Ring look={look} cell={`${look}/cell`}>
        <DrawPanel onOne={call(BulletGo, 'onClickDraw', '1')} onTen={call(BulletGo, 'onClickDraw', '10')}>
          <Purses
            token={`fish/bag/icon/${props.TICKET.id}`}
            onCards={call(BulletGo, 'onClickAdd', 'exchange')}
            onBeans={call(BulletGo, 'onClickAdd', 'score')}
          />
          <Outlined name="today" at={[0, 36]} />
        </DrawPanel>
      </Ring>
    </RingScreen>
    <DrawMask />
  </node>
);
