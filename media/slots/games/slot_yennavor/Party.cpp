// Who celebrates what is won: the hare, who has a carrot in summer and a snowball in winter.
#include "media/parts/Cheering.h"
#include "media/parts/Fur.h"
#include "media/slots/games/slot_yennavor/Symbols.h"

namespace art::slot_yennavor {

// `middle` lies between his eyes; `held` comes between the body and the near paw. Paws are laid out for him who looks right.
static void leaping(Figure& figure, Season season, Point middle, double side, const Hue& coat, const Line& farPaw,
                    const Line& nearPaw, const Drawing& held = {}) {
    const auto at = [&](double x, double y, bool sharp = false) { return Node(middle + Point{x * side, y}, sharp); };
    const Coat hair{.colours = {{0, coat.light}, {1, coat.deep}}, .length = 9, .direction = awayFrom(middle)};
    const Point low = middle - Point{90, 20}, high = middle + Point{90, 220};
    const Paint fur = along(low, high, {{0, coat.light}, {.5, coat.body}, {1, coat.deep}});
    const auto limb = [&](const Line& bones, double from, double to) {
        figure.add(matter::fur, together({strand(bones, from, to), oval(bones.back(), to * .62, to * .56)}), fur, hairs(200, low, high, hair, 4));
    };
    figure.add(matter::fur, disc(at(-52, 146), 21), white, hairs(160, low, high, {.colours = {0xffffff, 0xc8c8d8}, .length = 8,
            .direction = awayFrom(at(-52, 146))}));
    const auto laid = [&](const Line& bones) {
        Line line;
        for (const Node& joint : bones) line.push_back(at(joint.x, joint.y));
        return line;
    };
    limb(laid(farPaw), 28, 21);
    figure.add(matter::fur, blob({at(-26, 48), at(0, 38), at(28, 50), at(38, 104), at(26, 168), at(-16, 182), at(-46, 158), at(-42, 96)}), fur,
               all({hairs(700, low, high, hair), painted(oval(at(6, 108), 22, 50, -side * .12), mix(coat.light, white, .6))}));
    for (const double back : {-1., 1.}) {
        const Point knee = at(back * 34 - 2, 166);
        figure.add(matter::fur, oval(knee, 27, 31, side * back * .3), fur, hairs(160, low, high, hair, 6));
        figure.add(matter::fur, oval(knee + Point{side * 18, 26}, 28, 11, -side * .3), fur);
    }
    if (held) figure.add(matter::wax, held);
    limb(laid(nearPaw), 28, 21);
    zoomed(figure, {75, 76}, middle, 1.36, [&](Figure& it) { hare(it, season, .3); }, side * .1);
}

void summerHare(Figure& figure) {
    for (const auto& [season, at, size] : {std::tuple{Season::spring, Point{18, 46}, 15.}, {Season::spring, {150, 180}, 13.},
            {Season::summer, {140, 84}, 17.}, {Season::summer, {24, 216}, 18.}})
        emblemOf(figure, season, at, size, at.x * .02);
    leaping(figure, Season::summer, {82, 118}, 1, {0xffe0a0, 0xe0a448, 0x9a5c1c}, "24,62 52,44 66,4", "-24,66 -44,104 -6,122", [](cairo_t* c) {
        const Line root = "98,176 82,222 60,282";  // the largest of the year
        for (const Point tip : Line("84,142 104,136 122,146")) painted(leaf({99, 180}, tip, 8), 0x48c040)(c);
        painted(strand(root, 42, 5), along({70, 190}, {120, 240}, {0xffb040, 0xff7818, 0xd84808}), drawn(rungs(root, 42, 5, 6), {0xb03c08, .7}, 2.4))(c);
    });
}

void winterHare(Figure& figure) {
    for (const auto& [season, at, size] : {std::tuple{Season::winter, Point{286, 44}, 15.}, {Season::winter, {150, 178}, 16.},
            {Season::autumn, {162, 84}, 15.}, {Season::autumn, {282, 196}, 18.}})
        emblemOf(figure, season, at, size, at.x * .02);
    leaping(figure, Season::winter, {218, 106}, -1, {0xffffff, 0xf4f8ff, 0xb0c4ec}, "24,62 56,74 74,46", "-22,62 -48,54 -56,14");
    figure.add(matter::wax, disc({143, 128}, 19), around({137, 120}, 26, {0xffffff, 0xf0f8ff, 0x98b8f0}));  // the first snowball
}

}  // namespace art::slot_yennavor
