/*
 * Builds corner ornaments as lists of parts, each a material, a shape and often a colour, and
 * turns a brand's list into a drawing. Shapes are laid out around 0,0 with y growing downwards,
 * and many mirror themselves across the diagonal x = y, so that they sit evenly on both edges of a
 * corner. Parts are added in list order, so whatever should lie on top, such as a central gem,
 * comes last. `ornamentOf` draws on a field from -22 to 22, which the shapes have to fit.
 */
#include "media/lobby/Ornaments.h"
#include "media/lobby/places/Motifs.h"

namespace art {

static constexpr Matter gold = matter::cast(metal::gold), plated = matter::chased(metal::gold, 4);
static const Point middle{0, 0};

static OrnamentPart jewel(std::uint32_t colour, double radius = 4.2) {
    return {matter::gem, disc(middle, radius), colour};
}

// The drawing keeps a reference to `brand` and reads its parts when it is called, so the brand
// must outlive it.
Drawing ornamentOf(const BrandLook& brand) {
    return [&brand](cairo_t* c) {
        Figure p(c, {-22, -22, 44, 44});
        for (const OrnamentPart& part : brand.ornament) p.add(part.of, part.shape, part.paint);
        place(c, p.canvas, 1.2);
    };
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
    // The second strand has the first one's points with x and y swapped, such as -14,6 and 6,-14,
    // so a change to one belongs in the other too.
    return {{iron, strand("-14,6 -4,-10 6,4 15,-7", 6, 2)},
            {iron, strand("6,-14 -10,-4 4,6 -7,15", 6, 2)},
            jewel(0xe0182c, 3.6)};
}

Ornament bat() {
    // The outline goes down the right half and back up the left through the same points with
    // negative x, so points have to be moved in pairs.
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
    // The inner arrow shrinks to .62 and moves by 4, which takes its corner from -14 to about
    // -4.7. That leaves a gap to the outer arrow's inner edge at -9.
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
    // The outer feathers go first and the middle one last, so that it lies over its neighbours.
    // Feathers 0 and 4 lean .84 to either side, 1 and 3 lean .42.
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
        const double angle = i * pi / 3;
        parts.push_back({silver, strand({middle, dial(angle, 16)}, 3.4, 2)});
        for (double side : {-.8, .8})
            parts.push_back({silver, strand({dial(angle, 8), dial(angle, 8) + dial(angle + side, 6)}, 2.6, 1.6)});
    }
    parts.push_back(jewel(0x6fb7ee, 3.4));
    return parts;
}

Ornament tassel() {
    return {{matter::silk, blob("2,2 | 10,4 17,15 | 15,17 | 4,10 |"), along({2, 2}, {17, 17}, {0xffd8a0, 0xd88a4a})},
            {gold, drawn(curve("-16,-4 -4,-12 2,-2 -12,-4 -4,-16"), white, 2.4)},
            {plated, disc({1, 1}, 5)}};
}

Ornament bulbRow() {
    Ornament parts{{matter::lacquer(1.6), together({plate(-13, -13, 31, 12, 6), plate(-13, -13, 12, 31, 6)}), 0xe5283c}};
    // Both bars start at -13,-13 and are 12 wide, so their middle lines run at -7. The bulbs sit
    // on these lines, and the one at -7,-7 serves both bars.
    for (const Point at : {Point{-7, -7}, {2.5, -7}, {12, -7}, {-7, 2.5}, {-7, 12}})
        parts.push_back({matter::pearl, disc(at, 3.8), 0xfff4b8});
    return parts;
}

Ornament hibiscusBloom() {
    Ornament parts;
    const Point heart{-3, -3};
    for (int i = 0; i < 5; ++i) {
        const double angle = i * 2 * pi / 5 - pi / 4;
        parts.push_back({matter::petal, oval(heart + dial(angle, 7.5), 6.2, 7.2, angle), 0xf8344e});
    }
    parts.push_back({matter::petal, disc(heart, 4.4), 0x7a0620});
    parts.push_back({gold, strand({heart, {12, 12}}, 3, 2)});
    parts.push_back({gold, star({13, 13}, 6, 4.6, 2.4)});
    return parts;
}

Ornament pearlString() {
    Ornament parts;
    // The first entry of each list names its type and the others take it from there. Each pearl is
    // laid at x,y and again at y,x, so three entries give six pearls.
    for (const auto& [x, y, radius] : {std::tuple{15., -8., 2.8}, {9., -9., 3.5}, {1.6, -8.6, 4.2}})
        for (const Point at : {Point{x, y}, {y, x}}) parts.push_back({matter::pearl, disc(at, radius), 0xfff0f4});
    parts.push_back({gold, disc({-6, -6}, 7.6)});
    parts.push_back({matter::pearl, disc({-6, -6}, 6), 0xffd8e6});
    return parts;
}

Ornament thistleBud() {
    return {{plated, leaf({-11, -11}, {12, -12}, 3.6)},
            {plated, leaf({-11, -11}, {-12, 12}, 3.6)},
            {matter::petal, facet("-4,2 -1,17 3,11 7,17 8,10 15,15 10,8 17,7 11,3 17,-1 2,-4"), 0xc868f0},
            {matter::leaf, disc({-3.5, -3.5}, 7.4), 0x6ac060}};
}

Ornament decoFan() {
    Ornament parts;
    const Point foot{-11, -11};
    for (const int step : {-2, 2, -1, 1, 0}) {
        // The middle blade is 33 long, the next two 29 and the outer two 25. Shoulders at .16 to
        // either side and steps of .33 let neighbours almost touch without overlapping.
        const double angle = .75 * pi + step * .33, length = 33 - std::abs(step) * 4;
        parts.push_back({matter::chased(metal::gold, 2),
                         facet({foot, foot + dial(angle - .16, length * .86), foot + dial(angle, length), foot + dial(angle + .16, length * .86)})});
    }
    parts.push_back({matter::gem, disc(foot + Point{2, 2}, 4), 0x14100c});
    return parts;
}

Ornament tasselledLantern() {
    // The plate reaches from -14.5 to 9.5 and the body laid over it from -12 to 7, so 2.5 of gold
    // shows at either end.
    return {{gold, plate(-4.5, -14.5, 9, 24, 2)},
            {plated, facet("-1.4,8 1.4,8 3.6,18 -3.6,18")},
            {matter::enamel, oval({0, -2.5}, 11, 9.5), 0xff6a1c},
            {matter::enamel, oval({0, -2.5}, 4.6, 9.5), 0xffd86a}};
}

Ornament bambooJoints() {
    Ornament parts{{matter::leaf, leaf({-6, -6}, {13, 5}, 3.6), 0x9bd62e}, {matter::leaf, leaf({-6, -6}, {5, 13}, 3.6), 0x7ac02a}};
    // A joint is 11.5 long and the steps are 12, which leaves a gap of .5 between joints.
    for (const double from : {-17., -5., 7.}) {
        parts.push_back({gold, plate(from, -11.5, 11.5, 7, 2.4)});
        parts.push_back({gold, plate(-11.5, from, 7, 11.5, 2.4)});
    }
    return parts;
}

Ornament crystalCluster() {
    static const Tones cut = metalCurve(0x04384a, 0x1cc8e0, 0xe0ffff);
    Ornament parts;
    for (const double fan : {-.62, .62, 0.}) {
        const double size = fan == 0 ? 1 : .8;
        // The prism's foot stays at 0,0 while it is scaled and turned, and moves to -9,-9 only
        // then, so all three share one root. Moved first, the feet would swing apart.
        const Shape prism = scaled(facet("-2.6,0 -5,-22 0,-32 5,-22 2.6,0"), middle, size, size);
        parts.push_back({matter::chased(cut, 5), moved(turned(prism, middle, .75 * pi + fan), {-9, -9})});
    }
    parts.push_back({gold, disc({-9, -9}, 4.4)});
    return parts;
}

Ornament lionHead() {
    // The head is turned to look along the corner's diagonal. So it isn't more upright in one corner than in another.
    const auto laid = [](const Shape& shape) { return turned(shape, middle, -pi / 4); };
    Ornament parts{{gold, laid(ring({0, 11}, 7.4, 4.8))}};
    // Nine tufts stand 40 degrees apart and reach out to 9.5 + 4 = 13.5. The face is laid over
    // them with a radius of 8.6, so only their outer ends show.
    for (int i = 0; i < 9; ++i) parts.push_back({gold, laid(disc(Point{0, -2} + dial(i * 2 * pi / 9, 9.5), 4)), 0xe0b890});
    parts.push_back({gold, laid(disc({0, -2}, 8.6))});
    for (const double side : {-1., 1.}) parts.push_back({matter::gem, laid(disc({side * 3.6, -4}, 1.9)), 0x7a0408});
    parts.push_back({gold, laid(oval({0, 2}, 4.6, 3))});
    return parts;
}

Ornament cloudBand() {
    return {{matter::pearl, motif::cloudScroll({3, -5}, 17), 0xf6ead0}, {gold, motif::cloudScroll({-3, 6}, 13)}};
}

Ornament heraldicWings() {
    Ornament parts;
    // In each wing the feather at i = 2 comes first, .34 from the middle line and 17 long, then
    // .60 and 22, then .86 and 27. So the longest lies outermost and on top.
    for (const double side : {-1., 1.})
        for (int i = 2; i >= 0; --i)
            parts.push_back({plated, leaf({-7, -7}, Point{-7, -7} + dial(.75 * pi + side * (.86 - i * .26), 27 - i * 5), 3.8)});
    parts.push_back({matter::gem, disc({-7, -7}, 5), 0xf7946c});
    return parts;
}

Ornament glowingTubes() {
    // Strong ambient and weak diffuse light leave the tubes almost unshaded, so they seem to glow
    // by themselves.
    constexpr Matter lit{.depth = .4, .ambient = 1.1, .diffuse = .2, .gloss = .9, .rim = 0};
    return {{lit, wire("-5,17 -5,2 -3,-3 2,-5 17,-5", 4), 0x4dffc3}, {lit, wire("3,16 3,7 4,4 7,3 16,3", 3.2), 0xff6f61}};
}

Ornament bevelledLozenges() {
    const Shape lozenge = facet("0,-12 8,0 0,12 -8,0");
    Ornament parts;
    for (const auto& [at, turn, size] : {std::tuple{Point{9, -9}, pi / 2, .7}, {{-9, 9}, 0., .7}, {{-3, -3}, -pi / 4, 1.2}}) {
        // The capture list makes named copies of `at` and `turn`, since lambdas in C++17 can't
        // capture structured bindings. Gold and silver share this placement and differ in size,
        // which leaves a gold rim.
        const auto laid = [&, at = at, turn = turn](double by) { return moved(turned(scaled(lozenge, middle, by, by), middle, turn), at); };
        parts.push_back({matter::chased(metal::gold, 2), laid(size)});
        parts.push_back({matter::chased(metal::silver, 3), laid(size * .68), 0xffe4ec});
    }
    return parts;
}

Ornament citrusRosette() {
    const Point heart{-2, -2};
    Ornament parts{{matter::leaf, leaf(heart, {19, -9}, 4.6), 0x4fc24a},
                   {matter::leaf, leaf(heart, {-9, 19}, 4.6), 0x4fc24a},
                   {matter::wax, disc(heart, 11.5), 0xff8a1a},
                   {matter::paper, disc(heart, 9.6), 0xfff4d8}};
    for (int i = 0; i < 8; ++i) {
        // A segment spans .33 to either side and the steps are about .785, so some .125 of the
        // pale disc shows between two. They end at 8.6, inside that disc's 9.6.
        const double angle = i * pi / 4;
        parts.push_back({matter::enamel, facet({heart + dial(angle, 1.2), heart + dial(angle - .33, 8.6), heart + dial(angle + .33, 8.6)}), 0xffa424});
    }
    return parts;
}

Ornament knottedWaves() {
    const Shape wave = strand("18,-9 12,-12 5,-6 -3,0 -10,-3 -10,-10 -4,-11", 2.4, 4.4);
    // Flipping x and then turning back by a quarter sends x,y to y,x: the wave's start at 18,-9
    // lands on -9,18. So the bands mirror each other across the diagonal.
    return {{matter::cast(metal::seaSilver), wave, 0xc8ecff},
            {gold, turned(scaled(wave, middle, -1, 1), middle, -pi / 2)},
            {matter::pearl, disc({5, 5}, 3.4), 0xffe9b0}};
}

Ornament lotusCapital() {
    const Point foot{-10, -10};
    Ornament parts;
    for (const int step : {-2, 2, -1, 1, 0}) {
        const Point tip = foot + dial(.75 * pi + step * .36, 29 - std::abs(step) * 1.5);
        parts.push_back({plated, leaf(foot, tip, 5.4)});
        // This holds for steps -2, 0 and 2; in C++ the remainder of -1 is -1, so the leaves
        // between them stay plain.
        if (step % 2 == 0) parts.push_back({matter::enamel, leaf(between(foot, tip, .25), between(foot, tip, .88), 3), 0x18c0c8});
    }
    parts.push_back({matter::gem, disc(foot + Point{1, 1}, 4), 0xd8442c});
    return parts;
}

Ornament peacockEye() {
    return {{plated, leaf({15, 15}, {-15, -15}, 11)},
            {matter::enamel, leaf({11, 11}, {-12, -12}, 8), 0x22c878},
            {gold, disc({-1.5, -1.5}, 6.6)},
            {matter::enamel, disc({-1.5, -1.5}, 5.2), 0x1cb8f0},
            {matter::gem, disc({-.6, -.6}, 3), 0x10209a}};
}

Ornament satinKnot() {
    Ornament parts;
    for (const double side : {-1., 1.}) {
        // One half of the bow is drawn and flipped for the other side. The flip has to come before
        // the turn, or the halves would no longer mirror across the bow's own middle line.
        const auto laid = [side](const Shape& half) { return moved(turned(scaled(half, middle, side, 1), middle, -pi / 4), {-2, -2}); };
        parts.push_back({matter::silk, laid(facet("0,0 11,15 6,14 3,19")), 0xd82880});
        parts.push_back({matter::silk, laid(blob("0,0 | 8,-8 16,-7 17,3 10,6")), 0xff6ab4});
    }
    parts.push_back({gold, disc({-2, -2}, 4)});
    return parts;
}

}  // namespace art
