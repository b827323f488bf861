/** A web page can't change the brightness of the screen. */
export const brightness = {
  read: async (): Promise<number> => 1,
  set: async (_value: number): Promise<void> => {},
  followSystem: async (): Promise<void> => {},
};
