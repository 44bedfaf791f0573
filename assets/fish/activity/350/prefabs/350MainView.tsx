/*
 * Lays out the monthly pack window as a scrolling grid of two columns. The list makes its rows
 * from Pack and has them filled through listCall. Pictures that vary by row are handed to
 * Activity350Main as arrays of paths, so Pack leaves those sprites without a frame.
 */
import { colors, Icon, LEFT, Outlined, Paragraph, pictureFont, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { BuyButton } from '@game/assets/widgets/parts/buy';
import { Activity350Main } from '@game/client/handle/layerScript/Activity/350/Activity350Main';
import { call, type Pair } from '@game/engine';
import { Figure } from '../../kit/parts/frames';
import { OfferWindow } from '../../kit/parts/offer';
import { look } from '../parts/look';

const SIZE: Pair = [1030, 540];
/**
 * Two rows of 388 and the gap of 8 make up the list's width of 784.
 */
const ROW: Pair = [388, 132];
const ROWS = [0, 1, 2, 3];
/**
 * Turns a part such as casket into the paths casket0 to casket3 in the textures folder. The part
 * names and numbers must match the keys made in art.ts.
 */
const byColour = (part: string) => ROWS.map(colour => `${look}/textures/${part}${colour}`);

/**
 * Maps the character 0 to the word for free, so a price of 0 set in this font reads as that word.
 */
const FREE = pictureFont({ 0: '免费' });

/**
 * jingxiNode and otherNode lie over each other, with titles at the same point, so they are
 * readable one at a time. Both start active here.
 */
const Pack = () => (
  <node name="pack" size={ROW}>
    <sprite name="bglv" size={ROW} sizeMode="custom" />
    <Icon name="libaoIcon" side={92} at={[-142, 10]} />
    <sprite name="titleBg" size={[270, 36]} sizeMode="custom" at={[50, 42]} />
    <node name="jingxiNode">
      <Outlined text="月兔惊喜" fontSize={22} anchor={LEFT} at={[-70, 43]} />
      <Paragraph name="desc" fontSize={20} size={[146, 70]} wrap at={[-14, -22]} />
    </node>
    <node name="otherNode">
      <Outlined name="titlePrice" fontSize={22} anchor={LEFT} at={[-70, 43]} />
      <AwardRow name="ly" count={3} side={50} gap={3} at={[-8, -20]} />
    </node>
    <node name="shengyucishu" at={[-142, -50]}>
      <Text text="剩余" fontSize={20} color={colors.faded} at={[-20, 0]} />
      <Text name="lb" fontSize={20} color={colors.good} at={[18, 0]} />
    </node>
    <BuyButton name="buyBtnB" icon="theme/ticket" size={[108, 52]} at={[130, -22]} />
    <sprite name="tehui" at={[156, 58]} angle={-8} />
  </node>
);

/**
 * The first two tag entries are the same picture, so the array's positions matter and the repeat
 * must stay.
 */
export default (
  <node name="act350">
    <Activity350Main
      p_list="packs"
      p_libaoIconSpf={byColour('casket')}
      p_titleBgSpf={byColour('band')}
      p_awardBgSpf={byColour('cell')}
      p_fnt={ROWS.map(() => 'font/display')}
      p_priceFnt={['font/display', FREE]}
      p_tehuiSpf={[`${look}/textures/tag1`, `${look}/textures/tag1`, `${look}/textures/tag2`]}
    />
    <OfferWindow look={look} size={SIZE} titleAt={[-230, 226]} onClose={call(Activity350Main, 'onClickClose')}>
      <Figure look={look} at={[-406, -70]} scale={0.7} />
      <list
        name="packs"
        columns={2}
        size={[784, 424]}
        at={[108, -44]}
        gap={8}
        row={<Pack />}
        render={call(Activity350Main, 'listCall')}
      />
    </OfferWindow>
  </node>
);
