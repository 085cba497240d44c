// The figures that cheer beside the amount won: the hare with a carrot in summer, and with a snowball in winter.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// A sitting hare. `middle` lies between his eyes, and `held` is drawn between his body and the near paw. Points of the
// paws are for a hare who looks to the right.
static void sittingHare(Figure& figure, Season season, Point middle, double side, const Hue& coat, const Line& farPaw,
                        const Line& nearPaw, const Drawing& held = {}) {
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x * side, y}, sharp); };
    const Coat hair{.colours = {{0, coat.light}, {1, coat.deep}}, .length = 9, .direction = awayFrom(middle)};
    const Point low = middle - Point{90, 20}, high = middle + Point{90, 220};
    const Paint fur = along(low, high, {{0, coat.light}, {.5, coat.body}, {1, coat.deep}});
    const auto limb = [&](const Line& bones, double from, double to) {
        figure.add(matter::fur, together({strand(bones, from, to), oval(bones.back(), to * .62, to * .56)}), fur, hairs(200, low, high, hair, 4));
    };
    const Point rump = at(-62, 178);
    figure.add(matter::fur, disc(rump, 20), white, hairs(160, low, high, {.colours = {0xffffff, 0xc8c8d8}, .length = 8, .direction = awayFrom(rump)}));
    const auto laid = [&](const Line& bones) {
        Line line;
        for (const LinePoint& joint : bones) line.push_back(at(joint.x, joint.y));
        return line;
    };
    limb(laid(farPaw), 28, 21);
    const auto hindLeg = [&](Point hip) {  // the leg on which the hare sits; its long foot lies on the ground
        figure.add(matter::fur, together({oval(at(hip.x, hip.y), 34, 30, side * .5), oval(at(hip.x + 22, hip.y + 33), 36, 10, side * .06)}), fur,
                   hairs(260, low, high, hair, 6));
    };
    hindLeg({14, 182});
    figure.add(matter::fur, blob({at(-26, 34), at(4, 24), at(32, 40), at(42, 92), at(40, 146), at(24, 190), at(-16, 208), at(-52, 198), at(-64, 160), at(-50, 92)}), fur,
               all({hairs(800, low, high, hair), painted(oval(at(16, 116), 20, 52, side * .06), mix(coat.light, white, .6))}));
    hindLeg({-30, 186});
    if (held) figure.add(matter::wax, held);
    limb(laid(nearPaw), 28, 21);
    zoomed(figure, {75, 76}, middle, 1.36, [&](Figure& it) { haresHead(it, season, .3); }, side * .1);
}

// A very large carrot.
static void carrot(cairo_t* c) {
    const Line root = "114,170 98,216 76,276";
    for (const Point tip : Line("100,136 120,130 138,140")) painted(leaf({115, 174}, tip, 8), 0x48c040)(c);
    painted(strand(root, 42, 5), along({86, 184}, {136, 234}, {0xffb040, 0xff7818, 0xd84808}), drawn(rungs(root, 42, 5, 6), {0xb03c08, .7}, 2.4))(c);
}

void summerHare(Figure& figure) {
    for (const auto& [season, at, size] : {std::tuple{Season::spring, Point{18, 46}, 15.}, {Season::spring, {150, 180}, 13.},
            {Season::summer, {162, 52}, 15.}, {Season::summer, {24, 216}, 18.}})
        emblemOf(figure, season, at, size, at.x * .02);
    zoomed(figure, {0, 0}, {14, -6}, .9, [](Figure& figure) {
        sittingHare(figure, Season::summer, {98, 112}, 1, {0xffe0a0, 0xe0a448, 0x9a5c1c}, "24,62 58,66 80,34", "-24,66 -44,104 -6,122", carrot);
    });
}

void winterHare(Figure& figure) {
    for (const auto& [season, at, size] : {std::tuple{Season::winter, Point{286, 44}, 15.}, {Season::winter, {150, 178}, 16.},
            {Season::autumn, {146, 44}, 14.}, {Season::autumn, {282, 196}, 18.}})
        emblemOf(figure, season, at, size, at.x * .02);
    zoomed(figure, {300, 0}, {277, -4}, .9, [](Figure& figure) {
        sittingHare(figure, Season::winter, {202, 112}, -1, {0xffffff, 0xf4f8ff, 0x8ca8e0}, "24,62 56,74 74,46", "-22,62 -48,54 -56,14");
    });
    // The snowball.
    figure.add(matter::wax, disc({134, 128}, 19), around({128, 120}, 26, {0xffffff, 0xf0f8ff, 0x98b8f0}));
}

}  // namespace art::slot_yennavor
