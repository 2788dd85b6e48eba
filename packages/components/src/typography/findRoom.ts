type Box = Pick<Element, 'getBoundingClientRect'> & { parentElement: Box | null };

/**
 * From the start of a title to the end of what holds it, which keeps the same margin on both sides. What is only as wide
 * as the title itself holds nothing back.
 */
export const findRoom = (title: Box | null, isCentered: boolean): number => {
  // A view that was never drawn has no place.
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
