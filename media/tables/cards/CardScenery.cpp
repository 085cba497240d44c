/*
 * Builds drawings that render into a layer of their own before they reach the canvas, and paints
 * the table in a scene. `figureOf` starts a new figure whenever its drawing runs, and `toned`
 * recolours another drawing pixel by pixel. `tableTop` uses the curve of `farEdge` for the cut of
 * the cloth as well as for the rail, so both follow one line.
 */
#include "media/tables/cards/CardScenery.h"

#include "media/tables/Felt.h"

#include <span>

namespace art {

Drawing figureOf(Size size, std::function<void(Figure&)> draw, Colour outline, double width) {
    return [=](cairo_t* c) {
        Figure figure(c, size);
        draw(figure);
        figure.outline(outline, width);
        figure.canvas.put(c);
    };
}

Drawing toned(Drawing drawing, Tones tones) {
    return [=](cairo_t* c) {
        Layer layer(c);
        drawing(layer);
        for (int y = 0; y < layer.rows(); y++)
            for (std::uint32_t& pixel : std::span(layer.row(y), std::size_t(layer.columns()))) {
                const double cover = pixel >> 24;
                // The colour channels are already multiplied by the pixel's opacity, and dividing
                // by it gives the lightness from 0 to 1: white at half cover has 128 in all four
                // bytes, so 128 / 128 = 1. Clear pixels are skipped, since they would divide by 0.
                if (cover == 0) continue;
                const double light = .35 * (pixel >> 16 & 255) + .45 * (pixel >> 8 & 255) + .2 * (pixel & 255);
                const Colour tone = toneAt(tones, light / cover);
                const auto channel = [&](double value, int shift) { return std::uint32_t(value * cover) << shift; };
                pixel = (pixel & 0xff000000) | channel(tone.r, 16) | channel(tone.g, 8) | channel(tone.b, 0);
            }
        layer.changed();
        layer.put(c);
    };
}

Line farEdge(double inwards) {
    Line edge;
    // A parabola. With `inwards` 0, y is 176 at x 480 and 250 at x 0 and 960.
    for (double x = -40; x <= 1000; x += 40) edge.push_back({x, 176 + inwards + 74 * std::pow((x - 480) / 480, 2)});
    return edge;
}

void tableTop(Layer& stage, const TableTop& table) {
    Layer cloth = stage.blank(), print = stage.blank();
    felt(cloth, {0, 150, 960, 490}, table.cloth, table.shade);
    // Softens the fibres of the cloth.
    filled(down(150, 900, {{0, alpha(table.cloth, .4)}, {1, alpha(table.shade, .4)}}))(cloth);
    const Point lamp{480, 262};
    added(placed(filled(fading({}, 1, alpha(mix(table.cloth, 0xffe8c0, .5), .42))), lamp, 430, 130))(cloth);
    filled(around(lamp, 640, {{0, alpha(table.shade, 0)}, {.45, alpha(table.shade * .6, .1)}, {1, alpha(table.shade * .35, .8)}}))(cloth);
    if (table.print) table.print(print);
    weave(print);
    print.put(cloth);
    // The cut comes after the light and the print, so it trims them together with the cloth. The
    // rail then covers the cut.
    fade(cloth, painted(blob(joined({farEdge(0), "1000,660 | -40,660"})), white));
    cloth.put(stage);

    Figure rail(stage, Area{0, 150, 960, 140});
    rail.add(matter::cast(*table.metal), wire(farEdge(11), 4.5));
    rail.add(matter::lacquered, wire(farEdge(0), 19), table.rail);
    shadow(stage, rail.canvas, alpha(table.shade * .3, .6), {0, 5}, 7);
    rail.canvas.put(stage);
}

void fallingLight(cairo_t* c, Size size, Colour near, Colour far, double softness) {
    const double x = size.w / 2;
    Layer light(c);
    // The lower corners lie `softness` inside the area, which leaves the blur room to spread.
    painted(facet({{x - 7, 0}, {x + 7, 0}, {size.w - softness, size.h}, {softness, size.h}}), down(0, size.h, {{0, near}, {1, far}}))(light);
    blur(light, softness / 2.5);
    light.put(c);
}

}  // namespace art
