// Import this module on demand, because the chart library is large.
import { ArcElement, Chart, PieController, Tooltip } from 'chart.js';

interface Slice {
  label: string;
  value: number;
  color: string;
}

interface Options {
  /** Returns the text that is shown when people point at a slice. */
  describe(slice: Slice): string;
  /** Called with the index of the slice that people click. When it is set, the text shows after a click only. */
  onSelect?(place: number): void;
}

Chart.register(PieController, ArcElement, Tooltip);
if (matchMedia('(prefers-reduced-motion: reduce)').matches) Chart.defaults.animation = false;

/** Draws a pie chart that fills the element around the canvas. Call `destroy()` when the chart isn't needed any more. */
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
