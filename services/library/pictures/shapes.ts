/** Moves a drawing to a position, scales it, and rotates it by `turn` degrees. */
export const at = (x: number, y: number, scale: number, drawing: string, turn = 0): string =>
  `<g transform="translate(${x} ${y}) scale(${scale}) rotate(${turn})">${drawing}</g>`;

/** Returns a drawing together with its mirror image on the other side of x = 0. */
export const both = (drawing: string): string => `${drawing}<g transform="scale(-1 1)">${drawing}</g>`;

/**
 * The opacity attribute is written only below 1, because SVG draws a shape without it fully
 * opaque.
 */
export const path = (d: string, fill: string, opacity = 1): string =>
  `<path d="${d}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * Without `fill="none"`, SVG would fill the area inside an open curve with black. Round ends reach
 * half of `width` beyond the end points.
 */
export const line = (d: string, colour: string, width: number): string =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const dot = (x: number, y: number, radius: number, fill: string): string =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const oval = (x: number, y: number, rx: number, ry: number, fill: string, opacity = 1): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}"${opacity < 1 ? ` opacity="${opacity}"` : ''}/>`;

/**
 * `x` and `y` are the top left corner, not the middle as in `dot` and `oval`. SVG takes the
 * missing `ry` from `rx`.
 */
export const box = (x: number, y: number, width: number, height: number, fill: string, radius = 0): string =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}"/>`;

/**
 * Parts are painted in their order, later ones on top. In a frame of another shape, `slice` fills
 * it and crops the overflow.
 */
export const svg = (width: number, height: number, ...parts: string[]): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${parts.join('')}</svg>`;

/**
 * Fades the group as one picture, so overlapping shapes inside it don't show through each other.
 */
export const faint = (opacity: number, drawing: string): string => `<g opacity="${opacity}">${drawing}</g>`;
