/*
 * Lays out a map of five islands that can be picked and blessed. Islands, their glowing outlines
 * and the script's lists all go by the index in `REGIONS`, whatever the order of drawing. A click
 * on an island passes its index to the page, and a click beside them reaches `water`, which
 * cancels. The outlines and the blessing buttons start inactive.
 */
import { Icon, LEFT, Outlined, SignButton, TextButton, Title, Toast } from '@game/assets/theme';
import { JuGuoHuanQing323 as Page } from '@game/client/handle/layerScript/Activity/323/JuGuoHuanQing323';
import { PolygonButton } from '@game/client/util/Components/buttons/PolygonButton';
import { call } from '@game/engine';
import { PAGE_SIZE, PageScene } from '../kit/parts/frames';
import { STAGES } from './parts/colours';
import { look } from './parts/look';
import { REGIONS } from './parts/regions';

const PICTURES = ['dongbu', 'xibu', 'nanbu', 'beibu', 'zhongbu'].map(name => `${look}/juguohuanqing/${name}`);
/** From north to south, so that each covers the shore of the one behind it. */
const DRAW_ORDER = [3, 1, 4, 0, 2];

/**
 * Gives names in index order, `region0` to `region4` for `region`, so the script's lists do not
 * depend on `DRAW_ORDER`.
 */
const named = (prefix: string) => REGIONS.map((_, index) => `${prefix}${index}`);

/**
 * The boxes of neighbouring islands can overlap, so `PolygonButton` gets the outline of the shore
 * as the area to hit. It is the outline that the picture is drawn from, which keeps the two in
 * step.
 */
const Land = ({ index }: { index: number }) => {
  const { at, size, outline } = REGIONS[index];
  return (
    <button
      name={`region${index}`}
      spriteFrame={`${PICTURES[index]}_01`}
      size={[...size]}
      at={at}
      dips={false}
      onClick={call(Page, 'clickBtnArea', `${index}`)}
    >
      <PolygonButton points={outline} />
    </button>
  );
};

/**
 * With a width of 134 and middles at -71 and 71, the pair leaves 8 between them. The click passes
 * the count as text.
 */
const Bless = ({ count }: { count: number }) => (
  <TextButton
    name={`bless${count}`}
    tone={count > 1 ? 'gold' : 'go'}
    text={`祝福${count}次`}
    size={[134, 54]}
    fontSize={23}
    at={[count > 1 ? 71 : -71, 0]}
    onClick={call(Page, 'clickBtnZhuFu', `${count}`)}
  />
);

/**
 * `water` has to come before the islands, or it would lie over them and take their clicks. The
 * outlines come after all islands, so that no neighbour covers the glow. The legend has one entry
 * for each of `STAGES`, and `lb_rect_list` is built from the same array, so a new stage adds both.
 */
export default (
  <node name="juguohuanqing_323" size={PAGE_SIZE}>
    <Page
      spr_jifen="held/icon"
      lb_jifen="held/count"
      lb_jiangjin="jackpot/amount"
      node_zhufu="blessings"
      spr_area_list={named('region')}
      spr_select_list={named('pick')}
      lb_rect_list={STAGES.map((_, index) => `bound${index}`)}
      btn_list={['bless1', 'bless10']}
    />
    <PageScene picture={`${look}/juguohuanqing/sea`} />
    <button name="water" size={PAGE_SIZE} dips={false} silent onClick={call(Page, 'clickBtnCancle')} />
    {DRAW_ORDER.map(index => (
      <Land index={index} />
    ))}
    {REGIONS.map(({ at }, index) => (
      <sprite name={`pick${index}`} spriteFrame={`${PICTURES[index]}_pick`} at={at} active={false} />
    ))}
    <sprite name="jackpot" spriteFrame="theme/row-dark" size={[226, 84]} at={[-256, -130]}>
      <Outlined text="奖池" fontSize={22} at={[0, 22]} />
      <Title name="amount" fontSize={32} size={[206, 40]} at={[0, -12]} />
    </sprite>
    <Toast name="held" size={[158, 44]} at={[286, -150]}>
      <Icon side={96} scale={0.5} at={[-52, 0]} />
      <Outlined name="count" fontSize={24} anchor={LEFT} at={[-28, 0]} />
    </Toast>
    <SignButton name="rule" sign="help" side={64} at={[338, 202]} onClick={call(Page, 'clickBtnRule')} />
    <layout name="legend" gap={10} at={[0, -212]}>
      {STAGES.map((colour, index) => (
        <Toast size={[176, 36]}>
          <sprite spriteFrame="theme/round" color={colour} size={[24, 24]} at={[-68, 0]} />
          <Outlined name={`bound${index}`} fontSize={20} size={[136, 28]} at={[14, 0]} />
        </Toast>
      ))}
    </layout>
    <node name="blessings" active={false}>
      <Bless count={1} />
      <Bless count={10} />
    </node>
  </node>
);
