/*
 * Stretches one texture over a cell that reaches from x 0 to `width` and from `top` to `bottom`,
 * as a single sprite cut from the texture's page.
 */
#include "client/widget/slot/Reel.h"

void Reel::drawCell(Canvas& canvas, const Texture& texture, double width, double top, double bottom) {
    const Rect from = texture.pixels();
    const Sprite sprite{0,
                        float(top),
                        float(width),
                        float(bottom),
                        float(from.x),
                        float(from.y),
                        float(from.right()),
                        float(from.bottom())};
    canvas.draw(texture.page(), {&sprite, 1});
}
