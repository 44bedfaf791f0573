/*
 * Lays out the panel for donating merit: the camp's lord on the left, the award in the middle, the
 * amounts on the right and a slider below to set the count. The slider reports to clickSliderCb,
 * and the buttons send a DonationButton value to clickBtnCb.
 */
import { look } from '@game/assets/fish/Season/merit/parts/look';
import { Icon, LEFT, Panel, RIGHT, SliderBar, Text, TextButton, typeSizes } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { CAMPS } from '@game/client/handle/Season/season_1/meritStandings';
import { DonationButton, Season4SendGx } from '@game/client/handle/Season/season_1/Season4SendGx';
import { call, type Pair } from '@game/engine';

/**
 * The panel reaches 340 to each side and 210 up and down from the middle, which bounds the
 * positions below.
 */
const SIZE: Pair = [680, 420];
/**
 * Also used for the panel's closing, so that takes the same way as the other buttons.
 */
const press = (button: string) => call(Season4SendGx, 'clickBtnCb', button);

/**
 * The camps lie on each other, all hidden, and carry the names from CAMPS, so one is shown by its
 * name. The amounts are anchored right at 290, which keeps their ends in line as the digits
 * change.
 */
export default (
  <node name="season4SendGx">
    <Season4SendGx campNode="camps" countSlider="slider" />
    <Panel title="捐赠功勋" size={SIZE} onClose={press(DonationButton.CLOSE)} />
    <node name="camps" at={[-216, 44]}>
      {CAMPS.map(({ name }, index) => (
        <node name={name} active={false}>
          <sprite spriteFrame={`${look}/lord${index + 1}`} scale={1.1} />
          <Icon picture={`${look}/emblem${index + 1}`} side={70} at={[-62, 48]} />
        </node>
      ))}
    </node>
    <Text text="可获得" at={[-66, 92]} />
    <AwardCell side={96} at={[-66, 24]} />
    <Text text="捐赠功勋" anchor={LEFT} at={[26, 62]} />
    <Text name="curCount" text="0" fontSize={typeSizes.title} color="#d2521b" anchor={RIGHT} at={[290, 62]} />
    <Text text="现有功勋" anchor={LEFT} at={[26, 10]} />
    <Text name="totalCount" fontSize={typeSizes.heading} anchor={RIGHT} at={[290, 10]} />
    <SliderBar size={[420, 22]} at={[-76, -70]} onSlide={call(Season4SendGx, 'clickSliderCb')} />
    <TextButton
      name="maximum"
      tone="gold"
      text="最大"
      size={[108, 52]}
      at={[230, -70]}
      onClick={press(DonationButton.MAXIMUM)}
    />
    <TextButton name="donate" text="捐赠" at={[0, -144]} onClick={press(DonationButton.DONATE)} />
  </node>
);
