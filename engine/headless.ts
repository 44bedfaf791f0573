// PixiJS reads `navigator` while it loads, and Node.js 20 has none. Import this before it.
if (typeof navigator === 'undefined') Object.assign(globalThis, { navigator: { userAgent: '' } });
