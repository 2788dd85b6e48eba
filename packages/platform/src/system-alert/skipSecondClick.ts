/**
 * Ignores the second click of a double click. It must neither answer nor close the dialog that the first one
 * opened.
 */
export const skipSecondClick = (
  event: Pick<MouseEvent, 'detail' | 'preventDefault' | 'stopPropagation'>,
): void => {
  if (event.detail > 1) {
    event.preventDefault();
    event.stopPropagation();
  }
};
