const size = 256;

/** Returns a number from 0 to 1 that looks random, but is always the same for the same arguments. */
function chance(...numbers: number[]): number {
  const mixed = numbers.reduce((sum, number) => Math.imul(sum ^ number, 0x5bd1e995) + 0x1b873593, 7);
  return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
}

const line = (path: string, colour: string, width: number) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;

/** Draws one block between the streets: a park, or four houses. */
function block(column: number, row: number, x: number, y: number): string {
  const [left, top] = [column * 64 + 6, row * 64 + 6];
  if (chance(x, y, column, row) > 0.88) {
    return `<rect x="${left}" y="${top}" width="52" height="52" rx="6" fill="#c9e3c4"/>`;
  }
  const houses = [0, 1, 2, 3].map((place) => {
    const height = 12 + chance(x, y, column, row, place) * 8;
    return `<rect x="${left + 4 + (place % 2) * 24}" y="${top + 4 + (place >> 1) * 24}" width="20" height="${height}" fill="#e2ddd1"/>`;
  });
  return houses.join('');
}

/** Draws one square of the map of an invented town. Its roads and its river continue in the squares next to it. */
export function drawTile(x: number, y: number): string {
  const places = [0, 1, 2, 3];
  const blocks = places.flatMap((row) => places.map((column) => block(column, row, x, y))).join('');
  const streets = places.map((place) => `M${place * 64} 0V${size}M0 ${place * 64}H${size}`).join('');
  const river =
    x % 7 === 3 ? line(`M128 -1C${y % 2 ? '20 80 20' : '236 80 236'} 176 128 257`, '#a9d3e6', 58) : '';
  const avenues = [
    x % 3 === 0 && `M0 0V${size}`,
    y % 3 === 0 && `M0 0H${size}`,
    (x + y) % 6 === 0 && `M-8 264L264 -8`,
  ];
  const roads = avenues.filter((path) => path !== false).join('');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" width="${size}" height="${size}"><rect width="${size}" height="${size}" fill="#f2efe8"/>${blocks}${line(streets, '#ffffff', 8)}${river}${line(roads, '#e8c77a', 20)}${line(roads, '#ffe6a8', 15)}</svg>`;
}
