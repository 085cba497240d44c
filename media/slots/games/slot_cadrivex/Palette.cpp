#include "media/slots/games/slot_cadrivex/Palette.h"

namespace art::slot_cadrivex {

Light duskLight() {
    Light light;
    light.rim = 0xffd9a0;
    return light;
}

void collar(Figure& figure, const Line& upper, const Line& lower, int rows) {
    const Colour rowColours[] = {coral, ivory, turquoise, sunYellow, coral};
    auto row = [&](double t) {
        Line line = upper;
        for (size_t i = 0; i < line.size(); i++)
            line[i] = {lerp(upper[i].x, lower[i].x, t), lerp(upper[i].y, lower[i].y, t)};
        return line;
    };
    const double width = distance({upper[1].x, upper[1].y}, {lower[1].x, lower[1].y});
    const double step = width / rows;
    for (int i = 0; i < rows; i++) {
        const auto line = row((i + .5) / rows);
        figure.add(matter::cast(metal::copper), drawn(curve(line), 0xffffff, step * 1.2));
        beadString(figure, line, step * .46, {rowColours[i % 5], mix(rowColours[i % 5], ivory, .12)});
    }
}

void drum(Figure& figure, Point centre, double radius) {
    figure.add(matter::forged(metal::copper, radius * .2), disc(centre, radius));
    Tones skin{{0, 0xfff8e0}, {.7, 0xf4d8a0}, {1, 0xb87a3c}};
    figure.add({.depth = .3, .ambient = .85, .diffuse = .45, .gloss = .1, .rim = 0}, disc(centre, radius * .78),
               around(centre, radius * .8, skin));
    for (int i = 0; i < 8; i++) {
        Point peg = polar(centre, i * pi / 4, radius * .88);
        figure.mark(disc(peg, radius * .09), 0x3a1008);
        figure.mark(drawn(
            curve({{peg.x, peg.y},
                   {polar(centre, i * pi / 4 + .39, radius * .62).x, polar(centre, i * pi / 4 + .39, radius * .62).y}}),
            {0x8a4a20, .7}, radius * .06));
    }
    figure.mark(star(centre, 8, radius * .4, radius * .2), {0xc8401c, .9});
}

}  // namespace art::slot_cadrivex
