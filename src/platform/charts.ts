// Loaded on demand: the chart library is large.
import { ArcElement, Chart, PieController, Tooltip } from 'chart.js';

interface Slice {
  label: string;
  value: number;
  color: string;
}

interface Options {
  /** What a pointed-at slice says. */
  describe(slice: Slice): string;
  /** The place of a tapped slice; without it, pointing is enough. */
  onSelect?(place: number): void;
}

Chart.register(PieController, ArcElement, Tooltip);

/** Draws a pie as large as the element around the canvas; `destroy()` ends it. */
export function drawPie(
  canvas: HTMLCanvasElement,
  slices: Slice[],
  { describe, onSelect }: Options,
): { destroy(): void } {
  return new Chart(canvas, {
    type: 'pie',
    data: {
      labels: slices.map(({ label }) => label),
      datasets: [
        { data: slices.map(({ value }) => value), backgroundColor: slices.map(({ color }) => color) },
      ],
    },
    options: {
      events: onSelect ? ['click'] : ['mousemove', 'mouseout', 'click'],
      onClick: (_event, [selected]) => selected && onSelect?.(selected.index),
      plugins: { tooltip: { callbacks: { label: ({ dataIndex }) => describe(slices[dataIndex]!) } } },
    },
  });
}
