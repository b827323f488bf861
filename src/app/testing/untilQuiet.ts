const FRAMES = 12;

/** Ends when all that was under way has had its turns: counted in frames, which a busy machine draws later. */
export async function untilQuiet(): Promise<void> {
  for (let frame = 0; frame < FRAMES; frame += 1) await new Promise(requestAnimationFrame);
}
