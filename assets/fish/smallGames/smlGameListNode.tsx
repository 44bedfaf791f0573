/*
 * Offers two small games as poster buttons in a panel, side by side at equal distances from the
 * middle. Both buttons and the close button report to the same list script, through a method of
 * their own.
 */
import { Poster, POSTER_SIZE, type PosterLook } from '@game/assets/fish/room/parts/Poster';
import { colors, Outlined, Panel, tones } from '@game/assets/theme';
import { SmallGameListScript } from '@game/client/handle/hall/middle/SmallGameListScript';
import { call, type HandlerCall } from '@game/engine';

type GameProps = PosterLook & { promise: string; x: number; onClick: HandlerCall };

/**
 * Takes out the promise, position and handler and passes the rest on to the poster. The hero also
 * names the button, so it must differ between games.
 */
const Game = ({ promise, x, onClick, ...look }: GameProps) => (
  <button name={look.hero} size={POSTER_SIZE} at={[x, -20]} onClick={onClick}>
    <Poster {...look} />
    <Outlined text={promise} fontSize={20} color={colors.gold} outline={tones[look.tone].edge} at={[0, -68]} />
  </button>
);

export default (
  <node name="smlGameListNode">
    <SmallGameListScript />
    <Panel title="小游戏" size={[560, 470]} onClose={call(SmallGameListScript, 'onClickClose')} />
    <Game
      hero="saiyu"
      tone="blue"
      title="赛鱼"
      promise="猜猜谁游得最快"
      x={-118}
      onClick={call(SmallGameListScript, 'onClickFish')}
    />
    <Game
      hero="shuiguoji"
      tone="red"
      title="水果乐园"
      promise="转出你的好运"
      x={118}
      onClick={call(SmallGameListScript, 'onClickSGJ')}
    />
  </node>
);
