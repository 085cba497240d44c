// The badger jumps for joy over his mushrooms, and the small dragon with him.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

static void mushroom(Figure& figure, Point foot, double size, Colour cap) {
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {0, 0}, size, size), foot); };
    figure.add(matter::wax, laid(blob("-6,0 | 6,0 | 5,-18 -5,-18 |")), 0xfff0d8);
    figure.add(matter::lacquered, laid(blob("-18,-14 | -14,-28 0,-36 14,-28 18,-14 | 0,-18")), cap,
               painted(laid(together({disc({-7, -24}, 3.4), disc({4, -29}, 2.8), disc({9, -21}, 2.4)})), white));
}

void joyfulBadger(Figure& figure) {
    const Beast him{.neck = {92, 214}, .size = 50, .coat = along({20, 120}, {170, 330}, {0x98a4b8, 0x48505e, 0x1c222e}),
                    .markings = hairs(1400, {0, 90}, {190, 346}, {.colours = {0xb8c4d4, 0x20262f}, .length = 13, .thickness = .6,
                                                                  .direction = [](Point) { return 1.5; }}),
                    .belly = 0xe8ecf0, .pads = 0xd8a098};
    raisedPaw(figure, him, -1, {-1.4, -.5}, {-1.25, -1.6});
    raisedPaw(figure, him, 1, {1.5, .1}, {1.42, -.85});
    beastTrunk(figure, him, 340);
    pasted(figure, {150, 150}, {92, 156}, 1.12, [](Figure& head) {
        mossBadger(head, 0);
        head.mark(painted(blob("54,118 | 75,122 96,118 | 90,136 75,142 60,136"), 0x5a1418, painted(oval({75, 143}, 12, 9), 0xff8090)));
    });
    // A basket full of what he has found.
    for (const auto& [foot, size, cap] : {std::tuple{Point{58, 290}, 1., 0xf04030u}, {{128, 290}, 1.1, 0xffa028u}, {{92, 292}, 1.3,
                                                                                                              0xf04030u}}) mushroom(figure, foot, size, cap);
    const Shape basket = blob("30,276 | 92,286 154,276 | 144,346 | 40,346 |");
    figure.add(matter::wood, basket, down(276, 340, {0xf0b860, 0xa06420}), [](cairo_t* c) {
        for (double y = 280; y < 346; y += 11)
            for (double x = 24 + std::fmod(y, 22.); x < 160; x += 22) drawn(curve({{x, y}, {x + 10, y + 4}, {x + 20, y}}), {0x582c0c, .7}, 3)(c);
    });
    mushroom(figure, {24, 92}, .9, 0xf04030);
    mushroom(figure, {166, 140}, .7, 0xffa028);
}

void flyingDragon(Figure& figure) {
    pasted(figure, {150, 112}, {212, 212}, 1.56, [](Figure& friendly) { dragonCub(friendly, .1); });
}

}  // namespace art::cslot_tarquessel
