/**
 * Who corrects the middle of a text goes on there, also when the app has written it anew, as it does with a booking
 * reference in small letters. A browser goes to the end.
 */
export const keepCaret = () => {
  let typed = '';
  let signsAfter = 0;
  const remember = ({target}: Event) => {
    if (!(target instanceof HTMLInputElement)) return;
    typed = target.value;
    signsAfter = typed.length - (target.selectionEnd ?? typed.length);
  };
  const goBack = ({target}: Event) => {
    if (!(target instanceof HTMLInputElement) || target.value === typed) return;
    const place = target.value.length - signsAfter;
    target.setSelectionRange(place, place);
  };
  // Before the app hears of it, and after it has answered.
  window.addEventListener('input', remember, true);
  window.addEventListener('input', goBack);
};
