const EMOJI = /\p{Emoji_Presentation}|\p{Emoji}\u{fe0f}/gu;

/** Counts emojis. Some consist of several, and each of these counts: a flag is two. */
export const countEmoji = (text: string): number => text.match(EMOJI)?.length ?? 0;
