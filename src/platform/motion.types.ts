/** How long something takes to glide to its place: for people who want less motion it is there at once. */
export type GetGlideTime = (wantedTime: number) => number;
