import type { Alert } from 'react-native';
import { alertStyle } from './alertStyle';
import { viewChanged } from './secondTap';

let answered = Promise.resolve();

/** Shows a message or a question to the member. Several in a row wait for each other. */
export const alert: typeof Alert.alert = (...question) => {
  answered = answered.then(() => ask(...question));
};

function ask(...[title, message, buttons, options]: Parameters<typeof Alert.alert>) {
  const dialog = element('dialog');
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title || message || '');
  dialog.setAttribute('aria-describedby', 'alert-message');

  const text = element('p', message);
  text.id = 'alert-message';

  let answer: (() => void) | undefined = options?.onDismiss;
  const row = element('div');
  for (const button of buttons?.length ? buttons : [{ text: 'OK' }]) {
    const choice = element('button', button.text);
    choice.className = button.style ?? 'default';
    choice.onclick = () => {
      answer = button.onPress;
      dialog.close();
    };
    row.append(choice);
  }

  if (!options?.cancelable) {
    dialog.setAttribute('closedby', 'none');
    // For browsers that do not know the attribute.
    dialog.oncancel = (event) => event.preventDefault();
  }
  // Escape would also close a modal behind the question.
  dialog.onkeyup = (event) => event.stopPropagation();

  dialog.append(element('style', alertStyle), element('h2', title), text, row);
  document.body.append(dialog);
  dialog.showModal();
  viewChanged();

  return new Promise<void>((resolve) => {
    dialog.onclose = () => {
      dialog.remove();
      viewChanged();
      resolve();
      answer?.();
    };
  });
}

function element<Tag extends keyof HTMLElementTagNameMap>(tag: Tag, text = '') {
  const made = document.createElement(tag);
  made.textContent = text;
  return made;
}
