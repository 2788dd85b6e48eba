/** Properties that some browsers in use know only with the prefix of their maker. */
const prefixed = new Set(
  `appearance backdropFilter boxDecorationBreak clipPath hyphens textSizeAdjust userSelect
  mask maskClip maskComposite maskImage maskOrigin maskPosition maskRepeat maskSize`.split(/\s+/),
);

/** Replaces a library that also writes every style for browsers that nobody uses any more. */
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
