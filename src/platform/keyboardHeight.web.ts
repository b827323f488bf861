/** Less is a bar of the browser that comes or goes. */
const SMALLEST_KEYBOARD = 120;

/** A browser lays its keyboard over the page and only says how much of the page is still seen. */
export function followKeyboardHeight(tell: (height: number) => void): () => void {
  const { visualViewport } = window;
  if (!visualViewport) return () => {};
  let current = 0;
  const compare = () => {
    const covered = window.innerHeight - visualViewport.height;
    const isZoomed = visualViewport.scale > 1.01;
    const height = !isZoomed && covered >= SMALLEST_KEYBOARD ? covered : 0;
    if (height !== current) tell((current = height));
  };
  visualViewport.addEventListener('resize', compare);
  // It may be open already.
  compare();
  return () => visualViewport.removeEventListener('resize', compare);
}
