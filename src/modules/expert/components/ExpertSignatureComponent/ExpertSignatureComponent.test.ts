import $ from 'jquery';
import { expect, test } from 'vitest';
import { ExpertSignatureComponent } from './ExpertSignatureComponent';

const maya = {
  id: 4,
  title: 'Veterinarian',
  short_bio: 'Cares about <b>teeth</b>.',
  type: null as number | null,
  user: { first_name: 'Maya', last_name: 'Lind', avatar_image: null, twitter: 'mayavet' },
};
const sign = (model?: object | null) => new ExpertSignatureComponent({ model, el: $('<header>') });

test('a content page without an expert has no byline', () => {
  expect(sign(null).render().$el.html()).toBe('');
});

test('the byline names the expert, and a button opens and closes the details', () => {
  const { $el } = sign(maya).render();
  expect($el.find('img').attr('src')).toBe('images/thumb-alt.png');
  expect($el.find('a[href="/expert/profile/?id=4"]')).toHaveLength(2);
  expect($el.text()).toContain('<b>teeth</b>');
  expect($el.find('.expert-social-links a')).toHaveLength(1);
  const toggle = $el.find('[aria-expanded]');
  toggle.trigger('click');
  expect(toggle.attr('aria-expanded')).toBe('true');
  toggle.trigger('click');
  expect($el.find('.active')).toHaveLength(0);
});

test('for a content creator, only the name is a link to the profile', () => {
  expect(
    sign({ ...maya, type: 1 })
      .render()
      .$el.find('a[href^="/expert"]'),
  ).toHaveLength(1);
});
