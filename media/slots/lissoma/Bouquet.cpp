/*
 * Paints a wrapped bunch of roses that nods with the phase. Depth comes from the order alone:
 * leaves, then paper over their stems, then the roses, then the bow and its heart. One swing value
 * moves leaves, roses and bow, so they stay in time.
 */
#include "media/parts/Cloth.h"
#include "media/parts/Motion.h"
#include "media/parts/Plants.h"
#include "media/slots/lissoma/Palette.h"
#include "media/slots/lissoma/Symbols.h"

namespace art::lissoma {

static void wrapping(Figure& figure) {
    Shape cone = blob({{30, 66, corner}, {75, 84}, {120, 66, corner}, {104, 94}, {90, 112}, {97, 131, corner}, {75, 126}, {53, 131, corner},
        {60, 112}, {46, 94}});
    figure.part(matter::cloth(),
        painted(cone, down(66, 132, {{0, hex(0xffffff)}, {.6, hex(0xffd8ec)}, {1, hex(0xe898c8)}}),
            folds({75, 112}, 2.2, -60, 11, hex(0xd070a8, .4), hex(0xffffff, .6))));
    figure.part(matter::metal(ROSE_GOLD), drawn(curve({{31, 67, corner}, {75, 85}, {119, 67, corner}}), hex(0xffffff), 1.8));
}

Layer bouquet(double scale, double phase) {
    Figure figure = cellFigure(scale, {-2, 0, 154});
    figure.li = candleLight();
    const double nod = swing(phase, 2);
    const P heartOfIt{75, 70};
    for (int i = 0; i < 11; i++) {
        double angle = -PI - .28 + i * (PI + .56) / 10;
        // The sixth leaf points straight up with length 69, which would put its tip at y 1. The
        // limit of 3 keeps it away from the upper edge.
        P tip = polar(heartOfIt, angle + .04 * nod, i & 1 ? 69 : 62);
        greenLeaf(figure, polar(heartOfIt, angle, 26), {tip.x, std::max(3., tip.y)}, 9);
    }
    wrapping(figure);
    struct Bloom {
        P at;
        double radius;
        uint32_t colour;
    };
    const Bloom blooms[] = {{{48, 30}, 23, 0xff86b4}, {{103, 30}, 23, 0xfff0e4}, {{75, 22}, 21, 0xf0386a}, {{30, 60}, 21, 0xfff0e4},
        {{120, 60}, 21, 0xff86b4}, {{53, 62}, 24, 0xf0386a}, {{98, 62}, 24, 0xff86b4}, {{75, 74}, 19, 0xffa8c8}, {{76, 48}, 25, 0xe8203c}};
    int index = 0;
    for (auto& bloom : blooms) {
        // The sine gives the roses different amounts and directions of sway. The first has sin(0)
        // and stays still; none moves more than 1.6 when nod is 1.
        double sway = 1.6 * nod * std::sin(index * 2.);
        rose(figure, {bloom.at.x + sway, bloom.at.y}, bloom.radius, hex(bloom.colour), index * 1.1);
        index++;
    }
    bow(figure, {75, 107}, 27, hex(0x9a4af0), nod);
    goldHeart(figure, {75, 107}, 6.4);
    figure.outline(hex(0x2a0620, .95), 1.1);
    backToCell(figure);
    return std::move(figure.acc);
}

}  // namespace art::lissoma
