import { html, type WebFile } from './WebFile';

/** The theme's colours and shapes, for pages that are shown on the paper of a panel. One em follows the panel's size. */
const STYLE = html`<style>
  * {
    box-sizing: border-box;
  }
  body {
    display: flex;
    flex-direction: column;
    align-items: center;
    justify-content: safe center;
    gap: 0.8em;
    min-height: 100vh;
    margin: 0;
    padding: 0.6em 1em;
    color: #6b3d14;
    background:
      radial-gradient(circle at 4% 92%, #ffe2a6 0 2.2em, transparent 2.25em),
      radial-gradient(circle at 97% 10%, #ffe2a6 0 1.6em, transparent 1.65em),
      radial-gradient(circle at 91% 24%, #ffe9bd 0 0.6em, transparent 0.65em), #fff5dc;
    font:
      clamp(14px, min(3.4vw, 6.4vh), 30px) / 1.4 GameBody,
      'PingFang SC',
      'Microsoft YaHei',
      sans-serif;
  }
  h1,
  button,
  label,
  .name {
    font-family: GameHanzi, 'PingFang SC', 'Microsoft YaHei', sans-serif;
  }
  h1 {
    margin: 0;
    font-size: 1.4em;
    font-weight: normal;
  }
  button {
    padding: 0.35em 2em 0.45em;
    border: 2px solid #0e5a22;
    border-radius: 0.7em;
    color: #fff;
    background: linear-gradient(#8be95a, #2ba644);
    box-shadow:
      inset 0 2px #d2f9b8,
      0 4px #0e5a22;
    font-size: 1.25em;
    text-shadow: 0 2px #0e5a22;
    cursor: pointer;
  }
  button:active {
    transform: translateY(3px);
    box-shadow:
      inset 0 2px #d2f9b8,
      0 1px #0e5a22;
  }
  .card {
    border: 2px solid #e8c183;
    border-radius: 0.8em;
    background: linear-gradient(#fffdf4, #ffe7b8);
  }
</style>`;

/** The game's own fonts, if this server has the built game, too. Elsewhere the device's fonts serve. */
const FONTS = html`<script>
  fetch('/art.json')
    .then(reply => reply.json())
    .then(({ fonts }) => {
      for (const { family, file } of fonts) document.fonts.add(new FontFace(family, 'url(/' + file + ')'));
    })
    .catch(() => {});
</script>`;

/** A web page that looks like the panel in which the game shows it. */
export const gamePage = (content: WebFile): WebFile =>
  html`<!doctype html><meta charset="utf-8" /><meta name="viewport" content="width=device-width" />${STYLE}${FONTS}
    <body>
      ${content}
    </body>`;
