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

// Glow around a symbol throws no shadow on the reel, only its body does.
static void shadowOnReel(cairo_t* c, const Layer& symbol) {
    Plane body = symbol.coverage();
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

// Light smears, not paint: bright pixels count more than the dark lines between them, and keep their colour.
void smeared(cairo_t* c, const SymbolArt& draw, Size size, double way) {
    Layer still(c, {0, 0, size.w, size.h}), rushing = still.blank();
    placed([&](cairo_t* c) {
        fit(c, {symbolWidth, symbolHeight}, {size.w, size.h - way}, [&](cairo_t* c) { drawnSymbol(c, draw).put(c); });
    }, {0, way / 2})(still);
    const int reach = int(way / 2 * still.scale());
    for (int y = 0; y < still.rows(); y++)
        for (int x = 0; x < still.columns(); x++) {
            double cover = 0, weights = 0, light[3] = {};
            for (int from = std::max(0, y - reach); from < std::min(still.rows(), y + reach + 1); from++) {
                const std::uint32_t pixel = still.row(from)[x];
                if (pixel == 0) continue;
                const double near = (1 - std::abs(from - y) / (reach + 1.)) / (reach + 1), alpha = (pixel >> 24) / 255.;
                const double parts[] = {double(pixel >> 16 & 255), double(pixel >> 8 & 255), double(pixel & 255)};
                const auto [least, most] = std::minmax({parts[0], parts[1], parts[2]});
                const double weight = near * (20 + 2 * most - least);
                cover += near * alpha;
                weights += weight * alpha;
                for (int part = 0; part < 3; part++) light[part] += weight * parts[part];
            }
            if (weights <= 0) continue;
            const double alpha = 1 - (1 - cover) * (1 - cover);
            std::uint32_t pixel = std::uint32_t(alpha * 255);
            for (const double part : light) pixel = pixel << 8 | std::uint32_t(std::min(255., part / weights) * alpha);
            rushing.row(y)[x] = pixel;
        }
    rushing.changed();
    rushing.put(c);
}

}  // namespace art
