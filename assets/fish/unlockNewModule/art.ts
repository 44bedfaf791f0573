/*
 * Draws the round badges for the game's modules, one picture per file name. Each is built by
 * `badge` from a figure, a name and a tone, so they share one layout.
 */
import { adjust, canvas, disc, emoji, layers, lettering, oneByOne, type Picture, under } from '@game/assets/art';
import { crest } from '@game/assets/fish/club/drawings';
import { goldenToad, octopusKing } from '@game/assets/fish/fish/drawings/bosses';
import { goldenShark } from '@game/assets/fish/fish/drawings/hunters';
import { sized } from '@game/assets/fish/fish/drawings/pen';
import { treasureBowl } from '@game/assets/fish/gameButton/drawings';

/**
 * Later layers cover earlier ones: the smaller toned disc leaves a gold rim, and the name lies
 * over the figure's foot. A string is an emoji's name, drawn at 170; a picture must come already
 * sized, as the badge does not scale it.
 */
const badge = (name: string, glyph: string | Picture, tone: Parameters<typeof disc>[1]) =>
  canvas(
    300,
    layers(
      disc(250, 'gold'),
      disc(224, tone),
      adjust(typeof glyph === 'string' ? emoji(glyph, 170) : glyph, { outline: '#ffffff', at: [0, 16] }),
      adjust(lettering(name, 58, { tone: 'gold' }), { at: [0, -104] }),
    ),
  );

export default oneByOne(
  under('/fish/unlockNewModule/res/', {
    img_bpc: badge('百炮房', sized(goldenShark(), 180), 'teal'),
    img_qpc: badge('千炮房', sized(goldenToad(), 170), 'purple'),
    img_wpc: badge('万炮房', sized(octopusKing(), 170), 'red'),
    img_bsc: badge('竞技场', 'trophy', 'blue'),
    img_jlb: badge('俱乐部', sized(crest(), 140), 'go'),
    img_src: badge('私人房', 'house-with-garden', 'orange'),
    img_xyx: badge('小游戏', 'joystick', 'pink'),
    img_jbp: badge('聚宝盆', sized(treasureBowl(), 160), 'purple'),
  }),
);
