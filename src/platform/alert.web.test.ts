import { alert } from './alert';

// jsdom knows the element, but not how it opens and closes.
HTMLDialogElement.prototype.showModal = function () {
  this.open = true;
};
HTMLDialogElement.prototype.close = function () {
  this.open = false;
  this.dispatchEvent(new Event('close'));
};

const aMoment = () => new Promise((resolve) => setTimeout(resolve));
const question = () => document.querySelector('dialog[open] h2')?.textContent;
const press = async (name: string) => {
  const buttons = [...document.querySelectorAll('dialog[open] button')] as HTMLButtonElement[];
  buttons.find((button) => button.textContent === name)?.click();
  await aMoment();
};

test('several questions in a row wait for each other, and each gets its answer', async () => {
  const answers: string[] = [];
  const yesOrNo = (title: string) =>
    alert(title, undefined, [
      { text: 'No', style: 'cancel', onPress: () => answers.push(`${title} No`) },
      { text: 'Yes', onPress: () => answers.push(`${title} Yes`) },
    ]);
  yesOrNo('Restart?');
  yesOrNo('Save?');
  alert('Saved');
  await aMoment();

  expect(question()).toBe('Restart?');
  await press('Yes');
  expect(question()).toBe('Save?');
  await press('No');
  expect(question()).toBe('Saved');
  await press('OK');

  expect(answers).toEqual(['Restart? Yes', 'Save? No']);
  expect(document.querySelector('dialog')).toBeNull();
});
