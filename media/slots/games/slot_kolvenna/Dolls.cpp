#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/games/slot_kolvenna/Symbols.h"

namespace art::slot_kolvenna {

void paintedBerries(Figure& figure, Point at, double size, double turn) {
    for (const double side : {-1., 1.})
        figure.add(matter::enamel, leaf(at, polar(at, turn + pi / 2 + side * 1.5, size * 2.4), size * .55, side * size * .4), 0xffc838);
    for (int i = 0; i < 3; i++) bead(figure, polar(at, turn + pi / 2 + i * 2 * pi / 3, size * .55), size * .55, 0xf02030);
}

// 100 high at size 1; its upper half lifts by `open`.
void nestingDoll(Figure& figure, Point foot, double size, Colour gown, Colour scarf, double lean, double open) {
    const auto put = [&](const Shape& shape, double up = 0) { return moved(turned(scaled(shape, {0, 0}, size, size), {0, 0}, lean), foot + Point{0, -up}); };
    const Shape body = blob("0,-100 20,-93 27,-74 26,-58 35,-38 34,-14 24,0 | -24,0 | -34,-14 -35,-38 -26,-58 -27,-74 -20,-93");
    const Drawing apron = all({painted(put(oval({0, -25}, 24, 23)), 0xfff4d8),
                               painted(put(together({leaf({0, -20}, {-20, -12}, 4), leaf({0, -20}, {20, -12}, 4)})), 0x28a048),
                               painted(put(star({0, -24}, 8, 13, 9)), 0xe82040), painted(put(disc({0, -24}, 6)), 0xff98b0),
                               painted(put(disc({0, -24}, 2.6)), 0xffd030), drawn(put(curve("-30,-3 30,-3")), 0xffd030, 3 * size)});
    figure.add(matter::lacquered, clipped(put(plate(-50, open > 0 ? -44 : -110, 100, 120)), painted(put(body), gown, apron)));
    figure.add(matter::lacquered, put(blob("0,-100 20,-93 27,-74 26,-58 33,-44 | 14,-44 0,-50 | -14,-44 -33,-44 | -26,-58 -27,-74 -20,-93"),
                                      open), scarf, [&](cairo_t* c) {
        for (const Point at : Line("-23,-52 23,-52 -12,-94 12,-94 0,-97 -23,-84 23,-84")) painted(put(star(at, 5, 3.4, 1.8), open), white)(c);
    });
    figure.add(matter::porcelain, put(disc({0, -73}, 18.5), open), 0xffe4c8, [&](cairo_t* c) {
        for (const double side : {-1., 1.}) {
            painted(put(oval({side * 12, -88}, 15, 9, side * .6), open), 0xc87820)(c);
            painted(put(disc({side * 11.5, -66}, 4.6), open), {0xff6070, .7})(c);
            painted(put(oval({side * 7, -73}, 3, 3.8), open), 0x183880)(c);
            painted(put(disc({side * 7 - 1, -74.4}, 1.1), open), white)(c);
            drawn(put(curve({{side * 3.4, -75}, {side * 7, -77.4}, {side * 12, -76}}), open), 0x301010, 1.2 * size)(c);
        }
        painted(put(heart({0, -62.5}, 3.8), open), 0xe01830)(c);
    });
    figure.add(matter::enamel, put(together({leaf({0, -52}, {-14, -43}, 3.6), leaf({0, -52}, {14, -43}, 3.6), disc({0, -52}, 3.4)}), open),
               mix(scarf, white, .35));
}

void dollTower(Figure& figure, double phase) {
    nestingDoll(figure, {75, 378}, 1.72, 0x1858c8, 0xffb820, 0, 0);
    nestingDoll(figure, {75, 226}, 1.24, 0x189048, 0xa040d0, .05 * swing(phase), 0);
    nestingDoll(figure, {75, 118}, 1.12, 0xe82030, 0x28c0d8, -.12 * swing(phase), 0);
    for (const double side : {-1., 1.})
        nestingDoll(figure, {75 + side * 55, 116 - 8 * pulse(phase, 2)}, .44, side < 0 ? 0xffb820 : 0x1858c8, 0xe82030, side * .1, 0);
}

}  // namespace art::slot_kolvenna
