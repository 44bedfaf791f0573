import { adjust, canvas, disc, emoji, layers, lettering, oneByOne, under } from '@game/assets/art';

const badge = (name: string, glyph: string, tone: Parameters<typeof disc>[1]) =>
  canvas(
    300,
    layers(
      disc(250, 'gold'),
      disc(224, tone),
      adjust(emoji(glyph, 170, { outline: '#ffffff' }), { at: [0, 16] }),
      adjust(lettering(name, 58, { tone: 'gold' }), { at: [0, -104] }),
    ),
  );

export default oneByOne(
  under('/fish/unlockNewModule/res/', {
    img_bpc: badge('百炮房', 'blowfish', 'teal'),
    img_qpc: badge('千炮房', 'shark', 'purple'),
    img_wpc: badge('万炮房', 'dragon', 'red'),
    img_bsc: badge('竞技场', 'trophy', 'blue'),
    img_jlb: badge('俱乐部', 'castle', 'go'),
    img_src: badge('私人房', 'house-with-garden', 'orange'),
    img_xyx: badge('小游戏', 'joystick', 'pink'),
    img_jbp: badge('聚宝盆', 'money-bag', 'red'),
  }),
);
