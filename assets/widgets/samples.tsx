/*
 * Registers one sample that shows the engine's widgets side by side with little styling: sprites
 * in several fill and blend modes, labels in boxes, rich text, inputs, lists and pages. The static
 * tree names its nodes, and the `Bench` component on its root fills in what markup can't express,
 * the row counts and the drawn lines. Both lists call back into `Bench` to write their rows.
 */
import { call, Component, Graphics, Label, List, type Node, Prefab } from '@game/engine';
import type { Samples } from '../Sample';

const COIN = 'theme/coin';

class Bench extends Component {
  override start(): void {
    // Reaches every list below the root, so one added to the tree gets its 1000 rows too, and
    // needs a `render` that can write them.
    for (const list of this.node.getComponentsInChildren(List)) list.numItems = 1000;
    // Strokes a peak from (-40, -30) over (0, 30) to (40, -30), then fills a dot of radius 8 on
    // its tip. The "lines" node must carry the graphics.
    this.node.get('lines', Graphics).moveTo(-40, -30).lineTo(0, 30).lineTo(40, -30).stroke().circle(0, 30, 8).fill();
  }

  /**
   * Serves both lists, so every row they use must hold a label called "text". Index 7 is written
   * as "第7行".
   */
  render(row: Node, index: number): void {
    row.get('text', Label).string = `第${index}行`;
  }
}

/**
 * The height of 56 lets two rows and the gap of 6 fit across the sideways list: 56 + 6 + 56 = 118
 * of its 120.
 */
const row = (width: number) => (
  <button size={[width, 56]} spriteFrame="theme/row">
    <label name="text" color="#6b3d14" />
  </button>
);

/**
 * The coloured sprite has the label's own size, which makes the edges visible against which the
 * text is aligned, wrapped or shrunk. Boxes are 160 wide and placed 180 apart, leaving 20 between
 * them. The label's props are spread last, so they can override the size.
 */
const boxed = (x: number, text: object) => (
  <sprite spriteFrame="theme/white" color="#1b8cc9" size={[160, 70]} at={[x, 170]}>
    <label size={[160, 70]} {...text} />
  </sprite>
);

/** Every widget of the engine, bare: the place to look after changing one. */
const bench = (
  <node name="widgets">
    <Bench />
    <layout at={[0, 265]} gap={24}>
      <sprite spriteFrame={COIN} />
      <sprite spriteFrame={COIN} grey />
      <sprite spriteFrame={COIN} blend="add" />
      <sprite spriteFrame={COIN} size={[120, 40]} sizeMode="contain" />
      <sprite spriteFrame={COIN} fillType="radial" fillStart={0.25} fillRange={-0.7} />
      <sprite spriteFrame={COIN} fillType="vertical" fillRange={0.6} />
      <sprite spriteFrame="theme/row" size={[160, 60]} grey />
      <mask size={[64, 40]} shape="ellipse">
        <sprite spriteFrame={COIN} scale={1.5} />
      </mask>
      <label string="描边 Outline" color="#7a3b00" outline="#ffffff" fontSize={30} />
    </layout>
    {boxed(-470, { string: '居中 Center' })}
    {boxed(-290, { string: '左上\n1,234', align: 'left', verticalAlign: 'top' })}
    {boxed(-110, { string: '右下 End', align: 'right', verticalAlign: 'bottom' })}
    {boxed(70, { string: '一行放不下的文字会缩小 to fit' })}
    {boxed(250, { string: '先折行，再缩小：锁定之后，炮弹会紧追选中的鱼。', wrap: true, font: 'font/body' })}
    {boxed(430, { string: '+1,250万', font: 'font/gold', fontSize: 36 })}
    <richText
      at={[-550, 115]}
      anchor={[0, 1]}
      size={[420, 0]}
      outline="#04204a"
      string="恭喜 <color=#ffe680>渔夫&lt;7&gt;</c> 捕获<size=34 color=#8be95a>黄金鲨</c>，获得 <color=#ff9a9a>1,280,000</c> 金币，真是好运连连！"
    />
    <graphics name="lines" at={[-50, 70]} lineWidth={4} />
    <editBox
      name="edit"
      at={[160, 70]}
      size={[260, 52]}
      spriteFrame="theme/field"
      textColor="#6b3d14"
      placeholder="请输入"
    />
    <slider
      name="slider"
      at={[430, 70]}
      size={[200, 20]}
      spriteFrame="theme/track"
      handleFrame="theme/knob"
      progress={0.3}
    />
    <list name="rows" at={[-430, -150]} size={[240, 300]} gap={6} row={row(230)} render={call(Bench, 'render')} />
    <list
      at={[0, -60]}
      size={[520, 120]}
      gap={6}
      columns={2}
      direction="horizontal"
      row={row(120)}
      render={call(Bench, 'render')}
    />
    <pageView name="pages" at={[0, -220]} size={[520, 140]}>
      <node name="content">
        {['#2ba644', '#5a34b8', '#d2521b'].map(color => (
          <sprite spriteFrame="theme/round" size={[500, 140]} color={color} />
        ))}
      </node>
      <pageIndicator at={[0, -55]} spriteFrame="theme/round" />
    </pageView>
    <webView at={[430, -150]} size={[200, 200]} url="/app/icon.svg" />
  </node>
);

/**
 * Each call makes a prefab from the tree and adds a new instance to the canvas; the tree itself is
 * shared.
 */
export const samples: Samples = {
  widgets: { show: async canvas => canvas.addChild((await Prefab.from(bench)).instantiate()) },
};
