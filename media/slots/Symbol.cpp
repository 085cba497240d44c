#include "media/slots/Symbol.h"

namespace art {

Layer drawnSymbol(cairo_t* under, const SymbolArt& draw, double phase, int rows) {
    Figure figure(under, {0, 0, symbolWidth, rows * symbolHeight});
    draw(figure, phase);
    figure.view();
    return std::move(figure.canvas);
}

void bust(Figure& cell, const std::function<void(Figure&)>& drawTall) {
    Figure tall(cell.canvas);
    tall.light = cell.light;
    drawTall(tall);
    tall.view();
    clipped(plate(0, 0, symbolWidth, 116), [&](cairo_t* c) { tall.canvas.put(c); })(cell.canvas);
}

void shadowOnReel(cairo_t* c, const Layer& symbol) {
    Plane body = symbol.coverage();
    for (float& value : body.values) value = float(smooth(.7, 1, value));
    shadow(c, coloured(body, symbol, white), {0x01020f, .8}, {0, 4}, 4);
}

}  // namespace art
