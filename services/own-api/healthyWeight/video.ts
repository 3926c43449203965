import { html } from 'hono/html';

/** Returns the page for the video frame. In place of a video, it plays the three pictures of a question in turn. */
export const video = (petType: string, number: string) => {
  const name = `/images/healthypetweightcalculator/${petType === '1' ? 'cat' : 'dog'}_question_0${Number(number)}`;
  return html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>How to check</title>
      <style>
        body { height: 100vh; margin: 0; background: #e5eeea; }
        img { position: absolute; inset: 4% 0 0; width: 100%; height: 92%; object-fit: contain; opacity: 0; }
        img:nth-child(2) { opacity: 1; }
        .playing img { animation: turns 9s infinite both; }
        .playing img:nth-child(2) { animation-delay: 3s; }
        .playing img:nth-child(3) { animation-delay: 6s; }
        @keyframes turns { 0%, 100%, 40% { opacity: 0 } 6%, 34% { opacity: 1 } }
        button { position: absolute; bottom: 0.5rem; left: 0.5rem; min-width: 5rem; min-height: 2.75rem; border: 0; border-radius: 2rem; color: #fff; background: #123f37; font: 700 1rem system-ui; }
      </style>
      <body>
        ${['a', 'b', 'c'].map((part) => html`<img src="${name}_${part}.png" alt="" />`)}
        <button>Play</button>
        <script>
          const button = document.querySelector('button');
          const play = (isOn) => {
            document.body.classList.toggle('playing', isOn);
            button.textContent = isOn ? 'Pause' : 'Play';
          };
          button.onclick = () => play(button.textContent === 'Play');
          addEventListener('message', ({ data }) => JSON.parse(data).func === 'stopVideo' && play(false));
        </script>
      </body>
    </html>`;
};
