#include "media/slots/CloseUp.h"

namespace art {

void closeUp(Figure& tile, void (*who)(Figure&), Point face, double height) {
    const double zoom = 92 / height;
    tile.stamp(placed([&](cairo_t* c) {
        const Area sheet{-60, -40, 420, 420};  // whatever leans out of his own picture, too
        Figure hero(Layer(sheet, zoom * tile.canvas.scale()), sheet);
        who(hero);
        hero.view();
        hero.canvas.put(c);
    }, Point{90, 46} - face * zoom, zoom));
}

}  // namespace art
