/*
 * Fills the shared Greeting panel with four plain award cells and a fifth, wingBonus, that also
 * shows a wing ratio. GREETING_FIELDS tells the script the names of the nodes Greeting itself
 * creates; the other names are set here.
 */
import { Text } from '@game/assets/theme';
import { AwardCell } from '@game/assets/widgets/parts/awards';
import { MonthCardUseLayerScript } from '@game/client/handle/layerScript/gifts/cards/MonthCardUseLayerScript';
import { Greeting, GREETING_FIELDS } from './parts/Greeting';

const SIDE = 108;
/**
 * Stands just below the cell: a side of 108 puts the lower edge at -54, and this label, 28 high,
 * is centred at -72.
 */
const Name = () => <Text name="name" fontSize={22} size={[120, 28]} at={[0, -72]} />;

export default (
  <node name="monthCardUse">
    <MonthCardUseLayerScript
      {...GREETING_FIELDS}
      title="titlePlate/title"
      weekPicture="fish/gifts/packs/weekCard"
      wingRatioLab="wingRatio"
    />
    <Greeting title="月卡奖励" picture="monthCard" unit="天">
      {Array.from({ length: 4 }, () => (
        <AwardCell side={SIDE}>
          <Name />
        </AwardCell>
      ))}
      <AwardCell name="wingBonus" side={SIDE}>
        <Name />
        <layout gap={2} at={[0, 56]}>
          <Text text="翅膀+" fontSize={20} />
          <Text name="wingRatio" fontSize={24} />
        </layout>
      </AwardCell>
    </Greeting>
    <node name="bg" at={[-373, -287]} />
  </node>
);
