/*
 * Builds the small dialog that offers to spend one reset card so that a wish can be made again.
 * The script gets the count label and the share button by name, and the close, share and reset
 * taps go to its methods.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { Glow, Icon, LEFT, panelSizes, Text, TextButton } from '@game/assets/theme';
import { PromiseTreeWishReset } from '@game/client/handle/layerScript/Activity/216/PromiseTreeWishReset';
import { props } from '@game/common/props/activity216';
import { call } from '@game/engine';
import { look } from './parts/look';

/**
 * The count label has no text here and is handed to the script as cntLab. The two buttons have no
 * positions of their own, since the layout that holds them sets them 40 apart.
 */
export default (
  <node name="promiseTreeReset">
    <PromiseTreeWishReset cntLab="count" shareBtn="share" />
    <EventPanel
      look={look}
      title="重置愿望"
      size={panelSizes.small}
      onClose={call(PromiseTreeWishReset, 'onClickClose')}
    >
      <Text text="消耗1张重置卡，这个愿望可以再许一次" fontSize={26} at={[0, 118]} />
      <Glow size={[190, 190]} at={[-10, 20]} />
      <Text text="当前拥有" anchor={LEFT} at={[-176, 20]} />
      <Icon picture={`fish/bag/icon/${props.RESET_CARD.id}`} side={120} at={[-10, 20]} />
      <Text name="count" fontSize={40} anchor={LEFT} at={[62, 20]} />
      <layout gap={40} at={[0, -104]}>
        <TextButton name="share" text="分享" tone="blue" onClick={call(PromiseTreeWishReset, 'shareClick')} />
        <TextButton name="reset" text="重置" onClick={call(PromiseTreeWishReset, 'onClickReset')} />
      </layout>
    </EventPanel>
  </node>
);
