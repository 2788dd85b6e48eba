/** The second click of the press that opened a dialog must neither answer nor close it. */
export const skipSecondClick = (
  event: Pick<MouseEvent, 'detail' | 'preventDefault' | 'stopPropagation'>,
): void => {
  if (event.detail > 1) {
    event.preventDefault();
    event.stopPropagation();
  }
};
