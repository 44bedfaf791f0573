import { readFile } from 'node:fs/promises';
import { normalizePath, type Plugin } from 'vite';

/** Parts of PixiJS that its core imports and the game never runs. The bundler can't know, so they are named here. */
const UNUSED_PIXI = [
  // Sheets and pictures come through the engine's own loader; none is a video or compressed.
  /\/spritesheet\/init\./,
  /\/(VideoSource|glUploadVideoResource|glUploadCompressedTextureResource)\./,
  // The one renderer is WebGL.
  /\/Canvas(NineSliceSpritePipe|GraphicsContextSystem|GraphicsPipe|RendererTextSystem|BitmapTextPipe)\./,
  /\/GpuProgram\./,
  // The game draws straight into the window, and no texture's edges are smoothed.
  /\/GlBackBufferSystem\./,
  // No shader of the game reads its numbers from a block.
  /\/((Gl|Gpu)?UboSystem|generateUboSyncPolyfill)\./,
  // Needed for texts that are filled with a pattern, besides the canvas renderer.
  /\/canvasUtils\./,
  // These write code at run time; "pixi.js/unsafe-eval" has put others in their place.
  /\/(GenerateShaderSyncCode|generateUniformsSync|createUboSyncSTD40)\./,
  // Drawings are baked, masks are shapes, and the engine has particles and rich text of its own.
  /\/(SVGParser|parseSVGPath|buildArcToSvg|roundShape)\./,
  /\/(MaskFilter|AlphaMask(Pipe)?)\./,
  // Letters are pictures of their edges' distance in no font.
  /\/SdfShader\./,
  /\/(ParticleBuffer|generateParticleUpdatePolyfill)\./,
  /\/measureTaggedText\./,
  // Writes its version into the console when it is asked to.
  /\/sayHello\./,
  // Former names for what lets go of textures that nobody has drawn for a long time.
  /\/(Texture|Renderable)GCSystem\./,
];

/**
 * PixiJS asks these of the device, and opens a second drawing context for it. The game draws with WebGL 2, which promises
 * both everywhere.
 */
const KNOWN_ANSWERS: [part: RegExp, name: string, answer: string][] = [
  [/\/maxRecommendedTextures\./, 'getMaxTexturesPerBatch', '16'],
  [/\/checkMaxIfStatementsInShader\./, 'checkMaxIfStatementsInShader', '16'],
  [/\/getMaxFragmentPrecision\./, 'getMaxFragmentPrecision', "'highp'"],
];

/** The typesetter makes one when a text first needs it: the browser reads large tables for it, which few players need. */
const EARLY_SEGMENTER = 'typeof Intl?.Segmenter === "function"';

/** PixiJS itself names few colours, such as the one that a text starts with. The game writes its own as numbers or `#…`. */
const COLOUR_NAMES = /\/colord\/plugins\/names\./;
const FEW_COLOURS = `
  const named = { black: '#000', white: '#fff', transparent: '#0000' };
  export default (Colour, { string }) =>
    string.push([name => (Object.hasOwn(named, name) ? new Colour(named[name]).toRgb() : null), 'name']);`;

/** The message library reads 64-bit fields as plain numbers when it finds no class for them, and the game wants numbers. */
const LONG_INTEGERS = /\/node_modules\/long\//;

/**
 * PixiJS may register it, as a kind of extension that nobody asks for, and ask for a program beside the one for WebGL,
 * of which it then gets none. Using it throws.
 */
const absent = (name: string) =>
  `export class ${name} {
    static extension = 'absent';
    static from() {}
    constructor() { throw new Error('${name} is left out: see tools/site/leanLibrariesPlugin.ts'); }
  }`;

/**
 * Keeps the first screen's script small and quick by leaving unused parts of the libraries out. Development goes
 * without them too, so that nothing works there and fails for a player.
 */
export function leanLibrariesPlugin(): Plugin {
  return {
    name: 'lean-libraries',
    enforce: 'pre',
    async load(id) {
      const path = normalizePath(id);
      if (LONG_INTEGERS.test(path)) return 'module.exports = null;';
      if (COLOUR_NAMES.test(path)) return FEW_COLOURS;
      if (!path.includes('/pixi.js/lib/')) return null;
      const known = KNOWN_ANSWERS.find(([part]) => part.test(path));
      if (known) return `export const ${known[1]} = () => ${known[2]};`;
      if (path.includes('/CanvasTextMetrics.')) return (await readFile(id, 'utf8')).replace(EARLY_SEGMENTER, 'false');
      if (!UNUSED_PIXI.some(part => part.test(path))) return null;
      const names = /^export \{(.*)\};$/m.exec(await readFile(id, 'utf8'))?.[1].match(/\w+/g) ?? [];
      return names.map(absent).join('\n');
    },
  };
}
