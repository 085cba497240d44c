#include "media/lobby/Ornaments.h"

namespace art {

static constexpr Matter gold = matter::cast(metal::gold), plated = matter::chased(metal::gold, 4);
static const Point middle{0, 0};

static OrnamentPart jewel(std::uint32_t colour, double radius = 4.2) {
    return {matter::gem, disc(middle, radius), colour};
}

Ornament jewelledStar() { return {{plated, star(middle, 4, 13, 6)}, jewel(0xd09a4a)}; }

Ornament flameLeaves() {
    return {{plated, leaf({5, 5}, {-14, -14}, 6)},
            {plated, leaf({3, -1}, {18, -10}, 4.6, 4)},
            {plated, leaf({-1, 3}, {-10, 18}, 4.6, -4)},
            jewel(0xff8fb8)};
}

Ornament rosette() {
    Ornament parts;
    for (int i = 0; i < 4; ++i) parts.push_back({plated, leaf(middle, dial(pi / 4 + i * pi / 2, 16), 5)});
    parts.push_back(jewel(0xf6e2b8));
    return parts;
}

Ornament huntingHorn() {
    return {{gold, strand("-13,10 -12,-4 -2,-10 13,-9", 3, 10)},
            {matter::cast(metal::copper), drawn(curve("-11,5 2,8 7,-5"), white, 2)},
            {matter::enamel, oval({13.5, -9}, 2.6, 5), 0x3a1408}};
}

Ornament serpents() {
    const Matter iron = matter::cast(metal::iron);
    return {{iron, strand("-14,6 -4,-10 6,4 15,-7", 6, 2)},
            {iron, strand("6,-14 -10,-4 4,6 -7,15", 6, 2)},
            jewel(0xe0182c, 3.6)};
}

Ornament bat() {
    const Shape wings = blob(
        "0,-4 | 3,-8 5,-4 | 10,-9 17,-7 | 14,-3 13,3 | 9,0 6,5 | 3,4 0,10 | -3,4 -6,5 | -9,0 -13,3 | -14,-3 -17,-7 | "
        "-10,-9 -5,-4 | -3,-8 0,-4 |");
    return {{matter::chased(metal::gold, 2.4), wings},
            {matter::gem, disc({-2, -1}, 1.3), 0x8dff4a},
            {matter::gem, disc({2, -1}, 1.3), 0x8dff4a}};
}

Ornament chevrons() {
    const Matter steel = matter::forged(metal::seaSilver, 2);
    const Shape arrow = facet("-14,14 -14,-14 14,-14 14,-9 -9,-9 -9,14");
    return {{steel, arrow}, {steel, moved(scaled(arrow, middle, .62, .62), {4, 4}), 0x8ae0ff}};
}

Ornament zigzag() {
    return {
        {matter::forged(metal::gold, 2), facet("-17,2 -11,-8 -4,0 2,-12 8,-4 16,-15 17,-7 9,5 3,-2 -3,9 -10,2 -14,10")},
        {matter::gem, disc({-9, 12}, 3), 0xe6188c},
        {matter::gem, disc({12, 6}, 3), 0x12b8c8}};
}

Ornament featherFan() {
    constexpr std::uint32_t colours[] = {0x1a8af0, 0xffd02a, 0xff4326, 0xffd02a, 0x1a8af0};
    const Point root{7, 7};
    Ornament parts;
    for (int i : {0, 4, 1, 3, 2})
        parts.push_back({matter::petal, leaf(root, root + dial(-pi / 4 + (i - 2) * .42, 26), 4.6), colours[i]});
    parts.push_back({plated, disc(root, 5)});
    return parts;
}

Ornament bulrushes() {
    return {{matter::leaf, leaf({10, 10}, {-16, -4}, 3, 3), 0xa8c04a},
            {matter::leaf, leaf({10, 10}, {-4, -16}, 3, -3), 0xa8c04a},
            {gold, wire("10,10 -12,-12", 2)},
            {matter::cloth, wire("-2,-2 -9,-9", 6.5), 0xb4521e}};
}

Ornament snowflake() {
    const Matter silver = matter::cast(metal::silver);
    Ornament parts;
    for (int i = 0; i < 6; ++i) {
        const double way = i * pi / 3;
        parts.push_back({silver, strand({middle, dial(way, 16)}, 3.4, 2)});
        for (double side : {-.8, .8})
            parts.push_back({silver, strand({dial(way, 8), dial(way, 8) + dial(way + side, 6)}, 2.6, 1.6)});
    }
    parts.push_back(jewel(0x6fb7ee, 3.4));
    return parts;
}

Ornament tassel() {
    return {{matter::silk, blob("2,2 | 10,4 17,15 | 15,17 | 4,10 |"), along({2, 2}, {17, 17}, {0xffd8a0, 0xd88a4a})},
            {gold, drawn(curve("-16,-4 -4,-12 2,-2 -12,-4 -4,-16"), white, 2.4)},
            {plated, disc({1, 1}, 5)}};
}

}  // namespace art
