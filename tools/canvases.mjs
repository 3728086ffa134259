/** Runs in a page before the game does: holds on to every canvas, as some browsers do for long. */
export function keepCanvases() {
  const canvases = [];
  const { createElement } = Document.prototype;
  Document.prototype.createElement = function (...asked) {
    const element = createElement.apply(this, asked);
    if (element instanceof HTMLCanvasElement) canvases.push(element);
    return element;
  };
  /** Those that take memory. A single pixel, on which texts are measured, doesn't count. */
  window.fullCanvases = () => canvases.filter(({ width, height }) => width * height > 1);
}
