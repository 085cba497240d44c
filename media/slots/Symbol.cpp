/*
 * Turns a symbol's drawing into a picture of any size. `drawnSymbol` paints it in the symbol's own
 * units on a separate layer, and `symbolAt` and `smeared` scale the result, with a shadow or with
 * the blur of a moving reel.
 */
#include "media/slots/Symbol.h"

#include "media/paint/Smear.h"

namespace art {

Layer drawnSymbol(cairo_t* under, const SymbolArt& draw, double phase, int rows) {
    Figure figure(under, {0, 0, symbolWidth, rows * symbolHeight});
    draw(figure, phase);
    figure.view();
    // The canvas is moved out, so `view` must come first and the figure can't be used afterwards.
    return std::move(figure.canvas);
}

// Draws a taller figure under the cell's light and cuts it off at y = 116, so that only its upper
// part shows.
void bust(Figure& cell, const std::function<void(Figure&)>& drawTall) {
    Figure tall(cell.canvas);
    tall.light = cell.light;
    drawTall(tall);
    tall.view();
    clipped(plate(0, 0, symbolWidth, 116), [&](cairo_t* c) { tall.canvas.put(c); })(cell.canvas);
}

// The shadow of a symbol on the reel. Only the symbol's body has a shadow, not the glow around the body.
static void shadowOnReel(cairo_t* c, const Layer& symbol) {
    Plane body = symbol.coverage();
    // Coverage of .7 or less becomes 0, which drops the faint glow and keeps the solid body.
    for (float& value : body.values) value = float(smooth(.7, 1, value));
    shadow(c, coloured(body, symbol, white), {0x01020f, .8}, {0, 4}, 4);
}

void symbolAt(cairo_t* c, const SymbolArt& draw, double phase, Size size, int rows) {
    fit(c, {symbolWidth, rows * symbolHeight}, size, [&](cairo_t* c) {
        const Layer symbol = drawnSymbol(c, draw, phase, rows);
        shadowOnReel(c, symbol);
        symbol.put(c);
    });
}

void smeared(cairo_t* c, const SymbolArt& draw, Size size, double length) {
    Layer still(c, {0, 0, size.w, size.h});
    // The symbol is made lower by `length` and centred, which leaves room for the smear. With a
    // height of 200 and a length of 40 it fills y 20 to 180.
    placed([&](cairo_t* c) {
        fit(c, {symbolWidth, symbolHeight}, {size.w, size.h - length}, [&](cairo_t* c) { drawnSymbol(c, draw).put(c); });
    }, {0, length / 2})(still);
    smear(still, length).put(c);
}

}  // namespace art
