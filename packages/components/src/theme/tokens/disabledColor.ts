/** The look of a colour while its control is disabled: the same colour at three tenths of its strength. */
export const disabledColor = (hexadecimal: string): string => {
  const value = Number.parseInt(hexadecimal.slice(1), 16);
  return `rgba(${value >> 16}, ${(value >> 8) & 255}, ${value & 255}, 0.3)`;
};
