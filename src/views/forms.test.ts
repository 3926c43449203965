import { expect, test } from 'vitest';
import { readForm } from './forms';

test('reads the values of all kinds of fields from a form', () => {
  document.body.innerHTML = `<form>
    <input name="name" value=" Biscuit ">
    <input type="number" name="age" value="4">
    <textarea name="notes">Shy\nat first</textarea>
    <select name="kind"><option value="1">Cat</option><option value="2" selected>Dog</option></select>
    <input type="radio" name="sex" value="f"><input type="radio" name="sex" value="m" checked>
    <input type="radio" name="size" value="s"><input type="radio" name="size" value="l">
    <input type="checkbox" name="isNeutered" checked><input type="checkbox" name="isInsured">
    <input type="checkbox" name="food" value="dry" checked><input type="checkbox" name="food" value="wet">
    <input type="checkbox" name="food" value="raw" checked><input type="checkbox" name="allergies" value="milk">
    <fieldset disabled><input name="hidden" value="1"></fieldset>
    <input type="file" name="photo"><input value="nameless"><button name="action" value="save"></button>
  </form>`;
  expect(readForm(document.forms[0]!)).toEqual({
    name: ' Biscuit ',
    age: '4',
    notes: 'Shy\nat first',
    kind: '2',
    sex: 'm',
    size: '',
    isNeutered: true,
    isInsured: false,
    food: ['dry', 'raw'],
    allergies: [],
  });
});
