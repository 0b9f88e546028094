/** To the left of so many signs. Blanks do not count: a text in groups has them elsewhere after each change. */
const findPlace = (text: string, signsAfter: number) => {
  let place = text.length;
  for (let left = signsAfter; left > 0 && place > 0; ) {
    place -= 1;
    if (text[place] !== ' ') left -= 1;
  }
  return place;
};

/**
 * Who corrects the middle of a text goes on there, also when the app has written it anew, as it does with the number
 * of a card. A browser goes to the end, where the next digit makes another number.
 */
export const keepCaret = () => {
  let typed = '';
  let signsAfter = 0;
  const remember = ({target}: Event) => {
    if (!(target instanceof HTMLInputElement)) return;
    typed = target.value;
    signsAfter = typed.slice(target.selectionEnd ?? typed.length).replaceAll(' ', '').length;
  };
  const goBack = (event: Event) => {
    const {target} = event;
    if (!(target instanceof HTMLInputElement) || target.value === typed) return;
    let place = findPlace(target.value, signsAfter);
    // Else it would come back with each blank that is deleted.
    const isBackspace = event instanceof InputEvent && event.inputType === 'deleteContentBackward';
    if (isBackspace && target.value[place - 1] === ' ') place -= 1;
    target.setSelectionRange(place, place);
  };
  // Before the app hears of it, and after it has answered.
  window.addEventListener('input', remember, true);
  window.addEventListener('input', goBack);
};
