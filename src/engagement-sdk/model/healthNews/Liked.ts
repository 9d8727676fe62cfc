/** The member's thumb on an item, as the server spells it. */
export enum Liked {
  UP = "UP",
  DOWN = "DOWN",
  NONE = "NONE",
}

export const translateLiked = (text?: string): Liked => (text === Liked.UP || text === Liked.DOWN ? text : Liked.NONE);
