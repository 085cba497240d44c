/*
 * Paints a lit lamp from the foot up: stem, pull chain, a pale oval of light, then the glass shade
 * over them. The shade is worked out as a curved surface, where on gives a point and pane joins
 * such points to a piece of glass. One value, glow, drives both the light and the drop of the
 * chain.
 */
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_cassiven/Symbols.h"

namespace art::slot_cassiven {

// A shade of leaded glass on a brass foot.
void tableLamp(Figure& figure, double phase) {
    const Matter brass = matter::cast(metal::brass);
    const double glow = pulse(phase, 2);
    figure.add(brass, blob("71,60 | 71,82 64,96 70,110 60,117 44,122 42,129 | 108,129 | 106,122 90,117 80,110 86,96 79,82 79,60 |"));
    for (double y : {82., 111.}) figure.add(brass, oval({75, y}, 11, 3.4));
    chain(figure, {{100, 66}, {100 + 3 * swing(phase, 2), 86 + 8 * glow}}, 4, metal::brass);
    bead(figure, {100 + 3 * swing(phase, 2), 91 + 8 * glow}, 4.4, 0xf0b030);
    figure.mark(oval({75, 70}, 22, 9), 0xfff8d0);

    // across is the angle round the shade; t runs from 0 at the crown to 1 at the hem. The
    // half-width grows from 9 to about 61.6, and the cosine lets the middle of the hem hang to y
    // 72 while its ends stop at 66.
    const auto on = [](double across, double t) {
        return Point{75 + std::sin(across) * lerp(9, 62, std::sin(t * 1.45)), 14 + 52 * std::pow(t, 1.5) + 6 * t * std::cos(across)};
    };
    const auto pane = [&](double a, double b, double top, double bottom) {
        return blob({{on(a, top), corner}, {on(b, top), corner}, on(b, (top + bottom) / 2), {on(b, bottom), corner},
                     {on(a, bottom), corner}, on(a, (top + bottom) / 2)});
    };
    for (int i = 0; i < 7; i++) {
        // Seven panes share the front half turn from -pi/2 to pi/2, and neighbours compute the
        // same edge, so no gap opens.
        const double a = (i / 7. - .5) * pi, b = a + pi / 7;
        const Shape upper = pane(a, b, .05, .8), hem = pane(a, b, .8, 1);
        figure.add(matter::glass, upper, around({75, 52}, 62, {0xfff8b0, 0xffb828, 0xe8580c}));
        figure.add(matter::glass, hem, i % 2 ? 0x24d070 : 0xf03038);
        figure.mark(drawn(together({upper, hem}), 0x3a2408, 1.7));
    }
    figure.add(brass, together({oval({75, 14}, 15, 5), disc({75, 8}, 4.6)}));
    figure.shine({75, 52}, 52, {0xfff0b0, .12 + .45 * glow});
    figure.lamp({75, 76}, 34, {0xffd870, .35 + .3 * glow});
    figure.outline({0x281402, .95});
}

}  // namespace art::slot_cassiven
