/*
 * Lays out a poster page with a progress title, a well of goods and one claim button. The script
 * receives the cell as a template for the "goods" layout.
 */
import { Outlined, Title, Well } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { Activity208 } from '@game/client/handle/layerScript/Activity/208/Activity208';
import { call } from '@game/engine';
import { COLUMN_WIDTH, COLUMN_X, Poster, Slogan } from '../centre/parts/pages';

/**
 * The name hangs below the picture, reaching 74 under the cell's centre. That is why the layout is
 * raised by 14: the text then ends at -60, inside a well whose edge is at -70.
 */
const cell = (
  <AwardCell side={84}>
    <Outlined name="name" fontSize={20} size={[92, 28]} at={[0, -60]} />
  </AwardCell>
);

/**
 * The disabled state has a picture of its own, so autoGrey is off to keep it from being greyed as
 * well.
 */
export default (
  <Poster type={208}>
    <Activity208
      timeLab="time"
      proLab="progress"
      getAwardBtn="getBtn"
      claimedSpf="fish/activity/208/ylq"
      less5Lay="goods"
      awardItemPre={cell}
    />
    <Slogan text="活动期间捕鱼" size={[190, 42]} at={[-234, 86]} />
    <Title name="progress" fontSize={38} size={[200, 46]} at={[-34, 86]} />
    <Well size={[COLUMN_WIDTH, 140]} at={[COLUMN_X, -18]}>
      <layout name="goods" gap={12} at={[0, 14]} />
    </Well>
    <button
      name="getBtn"
      spriteFrame="fish/activity/208/lq"
      disabledSprite="fish/activity/208/wdc"
      autoGrey={false}
      at={[COLUMN_X, -142]}
      onClick={call(Activity208, 'onClickGetAward')}
    />
  </Poster>
);
