/** Returns the colour of a disabled control: the same colour with an opacity of 30 %. */
export const disabledColor = (hexadecimal: string): string => {
  const value = Number.parseInt(hexadecimal.slice(1), 16);
  return `rgba(${value >> 16}, ${(value >> 8) & 255}, ${value & 255}, 0.3)`;
};
