#include "media/slots/Symbol.h"

namespace art {

Figure cellFigure(double scale, View view, int rows) {
    const double zoom = symbolWidth / view.width;
    // The last digits of a quotient must not cost a pixel more.
    const double width = view.width - 1e-7, height = rows * symbolHeight / zoom - 1e-7;
    return Figure(Layer(view.left, view.top, width, height, scale * zoom));
}

void backToCell(Figure& figure, int rows) {
    const double zoom = symbolWidth / (figure.acc.w + 1e-7);
    figure.acc.rename(0, 0, symbolWidth, rows * symbolHeight, figure.acc.k / zoom);
}

void bustFrom(Figure& cell, const Figure& tall) {
    cairo_t* c = cell.acc.c;
    cairo_save(c);
    cairo_rectangle(c, 0, 0, symbolWidth, 116);
    cairo_clip(c);
    tall.acc.put(c);
    cairo_restore(c);
}

void shadowOnReel(cairo_t* c, const Layer& symbol) {
    Plane body = symbol.alpha();
    for (float& value : body.v) value = float(smooth(.7, 1, value));
    const Layer solid = tinted(body, symbol, hex(0xffffff));
    shadow(c, solid, hex(0x01020f, .8), 0, 4, 4);
}

}  // namespace art
