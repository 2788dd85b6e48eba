type Box = Pick<Element, 'getBoundingClientRect'> & { parentElement: Box | null };

/**
 * Returns the width from the start of a title to the end of the box around it. Leaves the same margin at the
 * end as at the start, unless the title is centred. Skips boxes that are only as wide as the title itself.
 */
export const findRoom = (title: Box | null, isCentered: boolean): number => {
  // A view that was never drawn has no position.
  const { left, width } = title?.getBoundingClientRect?.() ?? { left: 0, width: 0 };
  for (let box = title?.parentElement; box; box = box.parentElement) {
    const holder = box.getBoundingClientRect();
    if (holder.width > width + 1) {
      const margin = left - holder.left;
      return holder.width - (isCentered ? margin : 2 * margin);
    }
  }
  return Infinity;
};
