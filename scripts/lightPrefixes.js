/** What a browser that is still in use knows only by the name that its maker once gave it. */
const prefixed = new Set(
  `appearance backdropFilter boxDecorationBreak clipPath hyphens textSizeAdjust userSelect
  mask maskClip maskComposite maskImage maskOrigin maskPosition maskRepeat maskSize`.split(/\s+/),
);

/** In place of a library that also writes every style for browsers that are gone. */
export default (style) =>
  Object.fromEntries(
    Object.entries(style).flatMap(([name, value]) =>
      prefixed.has(name)
        ? [
            [`Webkit${name[0].toUpperCase()}${name.slice(1)}`, value],
            [name, value],
          ]
        : [[name, value]],
    ),
  );
