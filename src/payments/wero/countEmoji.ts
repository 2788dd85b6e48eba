const EMOJI = /\p{Emoji_Presentation}|\p{Emoji}\u{fe0f}/gu;

/** Each sign that is drawn as a picture counts, also those of which one picture is made: a flag is two. */
export const countEmoji = (text: string): number => text.match(EMOJI)?.length ?? 0;
