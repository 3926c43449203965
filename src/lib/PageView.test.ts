import $ from 'jquery';
import { expect, it } from 'vitest';
import { addElementOperations } from '@/lib/loading';
import { PageView } from '@/lib/PageView';

it('has typed text after a change of a field, but not of a checkbox that is saved at once', () => {
  const page = new PageView().open();
  page.$content.html('<input><input type="checkbox" checked><input type="checkbox" data-unkept>');
  const [text, tick, unkept] = page.$('input').get() as HTMLInputElement[];
  unkept!.click();
  expect(page.hasTypedText()).toBe(false);
  tick!.click();
  expect(page.hasTypedText()).toBe(true);
  tick!.click();
  text!.value = 'Biscuit';
  expect(page.hasTypedText()).toBe(true);
});

it('is drawn only once, with the new data, when people leave it while it loads and then come back', async () => {
  addElementOperations();
  const answers = [$.Deferred<string>(), $.Deferred<string>()];
  const drawn: string[] = [];
  class SlowPage extends PageView {
    private asked = 0;

    override async load(): Promise<void> {
      const answer = answers[this.asked++]!;
      if (await this.hasLoaded(answer)) drawn.push(await answer);
    }

    override onEnter(): void {
      this.loadAll();
    }
  }
  const page = new SlowPage().renderPage();
  globalThis.activePage = $();
  answers[0]!.resolve('old');
  await new Promise((later) => setTimeout(later));

  page.onEnter();
  globalThis.activePage = page.$el;
  page.el.dispatchEvent(new Event('shown'));
  answers[1]!.resolve('new');
  await expect.poll(() => drawn).toContain('new');
  expect(drawn).toEqual(['new']);
});
