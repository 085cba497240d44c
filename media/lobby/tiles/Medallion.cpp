// The round button of a category: a window with the category's picture, and the name below it.
#include "media/lobby/tiles/Category.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"

namespace art {

namespace medallion {

// The disc spans 35 to 185 across and 2 to 152 down, which leaves 18 units of the field below it.
const Size field{220, 170};
constexpr Point centre{110, 77};
constexpr double radius = 75;

// Three beams, each 8 units wide at the top and 52 at the bottom. The outer ones lean away from
// the middle: for 46, the beam's middle goes from 142.2 at the top to 188.2 at the bottom. The
// light has faded out at 140, above the lower edge at 150, so that this edge does not show.
void cones(cairo_t* c, const Hue& hue, double strength) {
    for (const double x : {-46., 0., 46.})
        added(painted(facet({{centre.x + x * .7 - 4, -4}, {centre.x + x * .7 + 4, -4}, {centre.x + x * 1.7 + 26, 150}, {centre.x + x * 1.7 - 26, 150}}),
                      down(0, 140, {{0, alpha(mix(hue.light, white, .5), strength)}, {1, alpha(hue.light, 0)}})))(c);
}

// ---------------------------------------------------------------- the places behind the motifs

// A carpet with more machines on both sides.
void hallOfMachines(cairo_t* c, const Category& category) {
    cones(c, category.hue, .5);
    painted(oval({centre.x, 150}, 96, 44), down(106, 150, {0xff5a6a, 0x8a0c2c}))(c);
    constexpr Host others[] = {{.colour = {0x9ae4ff, 0x1c8ae0, 0x0a2c70}}, {.colour = {0xffe08a, 0xf08a1c, 0x8a3808}}};
    // These machines are the category's own motif in other colours. They cover 20 to 92 and 128 to
    // 200, so the round window cuts off their outer sides.
    for (const int side : {0, 1}) categoryMotif(c, category, {side ? 128. : 20., 26}, {72, 76}, 2, others[side]);
    for (int i = 0; i < 9; ++i) {
        const Point lamp{centre.x + (i - 4) * 15, 16 + .045 * (i - 4) * (i - 4) * 15};
        glowSpot(c, lamp, 8, {0xffd060, .9});
        painted(disc(lamp, 2.2), 0xfffbe0)(c);
    }
}

// A table of felt under a lamp.
void feltTable(cairo_t* c, const Category& category) {
    for (double x = 30; x < 200; x += 13) painted(plate(x, 0, 6, 120), alpha(category.hue.deep, .35))(c);
    added(painted(facet({{centre.x - 16, 14}, {centre.x + 16, 14}, {centre.x + 84, 130}, {centre.x - 84, 130}}), down(14, 130, {{0, {0xfff0b0, .85}}, {1, {0xffe080, .1}}})))(c);
    // Wood comes first, then the smaller felt on it. Their back edges are at 130 - 54 = 76 and 133
    // - 48 = 85, which leaves a border of wood.
    painted(oval({centre.x, 130}, 100, 54), down(76, 120, {0xd88a48, 0x5a260c}))(c);
    painted(oval({centre.x, 133}, 93, 48), down(84, 130, {0x4ae07a, 0x0c7a3c}))(c);
    drawn(oval({centre.x, 135}, 80, 38), {0xfff4c0, .7}, 1.6)(c);
}

// A reef under water, with light that falls in from above.
void reef(cairo_t* c, const Category& category) {
    painted(disc(centre, radius), down(0, 140, {0xa8fff4, 0x18b8d0, 0x0a4a88}))(c);
    cones(c, category.hue, .7);
    for (const double side : {-1., 1.})
        for (int i = 0; i < 4; ++i) {
            // The weeds get shorter towards the middle, where the motif stands: on the right their
            // tips go from 46 down to 91. `side * 6` sets those on the left 12 units higher, so
            // that the sides do not mirror each other.
            const double x = centre.x + side * (66 - i * 9), top = 40 + i * 15 + side * 6;
            painted(strand({{x, 130}, {x + 6, (130 + top) / 2 + 10}, {x - 5, (130 + top) / 2 - 8}, {x + 4, top}}, 9, 3), i % 2 ? 0x1ca85a : 0x64e07a)(c);
        }
    constexpr std::uint32_t coral[] = {0xff6a8a, 0xffa03c, 0xc85af0};
    for (int i = 0; i < 7; ++i) painted(disc({centre.x + (i - 3) * 22., 112 + (i % 2) * 6.}, 15), down(97, 126, {{0, coral[i % 3]}, {1, Colour(coral[i % 3]) * .5}}))(c);
    SeededRandom random(4);
    for (int i = 0; i < 16; ++i) drawn(disc({random.between(40, 180), random.between(8, 100)}, random.between(1.5, 4)), alpha(white, .8), 1.1)(c);
}

// The stage of a lottery, with confetti in the air.
void lotteryStage(cairo_t* c, const Category& category) {
    cones(c, category.hue, .8);
    painted(oval({centre.x, 146}, 92, 40), down(106, 140, {{0, mix(category.hue.light, white, .3)}, {1, category.hue.body}}))(c);
    constexpr std::uint32_t paper[] = {0xffd23c, 0x5ae0ff, 0x8aff8a, 0xffffff, 0xffa0e8};
    SeededRandom random(6);
    for (int i = 0; i < 46; ++i) {
        const Point at{random.between(34, 186), random.between(4, 118)};
        painted(turned(plate(at.x - 3, at.y - 1.6, 6, 3.4, .6), at, random.between(0, pi)), paper[i % 5])(c);
    }
}

struct View {
    std::string_view of;
    void (*behind)(cairo_t*, const Category&);
    Point at;  // where the motif stands
    double width;
    bool coins;
};

// `at` is the motif's top left corner. With the width it puts the motif at or near the disc's
// middle, 110, as in 49 + 122 / 2 for the casino. The height follows from the width, as 200 to
// 190.
constexpr View views[] = {{"slot", hallOfMachines, {56, 2}, 112, true}, {"casino", feltTable, {49, 1}, 122, false},
                          {"online", reef, {43, 0}, 134, false},        {"number", lotteryStage, {46, 1}, 128, false},
                          {"", lotteryStage, {48, 0}, 124, true}};

}  // namespace medallion

// The scene behind is clipped to the window and placed together with the metal. The motif, the
// coins and the name are drawn after that and without the clip, so the motif may reach over the
// rim.
void categoryMedallion(cairo_t* c, const Category& category, const Words& words, const Trim& trim, Size size) {
    using namespace medallion;
    fit(c, field, size, [&](cairo_t* c) {
        const auto view = std::ranges::find(views, std::string_view(category.key), &View::of);
        Figure medal(c, field);
        medal.add(matter::forged(trim.metal, 5), disc(centre, radius));
        medal.mark(disc(centre, radius - 5), category.hue.deep * .4);
        // The picture ends at a radius of 68.6 and the dark disc at 70, so a thin dark line
        // divides the picture from the metal.
        medal.mark(clipped(disc(centre, radius - 6.4), [&](cairo_t* c) {
            filled(around(centre - Point{0, 10}, radius * 1.2, {{0, mix(category.hue.light, white, .2)}, {.5, category.hue.body}, {1, category.hue.deep}}))(c);
            if (view != std::end(views)) view->behind(c, category);
        }));
        place(c, medal.canvas, 3);
        // A category without a view has only the coloured ground behind it. Its motif is larger,
        // 159.6 x 168, and the motif's point (95, 117) lies on the disc's centre.
        if (view == std::end(views)) categoryMotif(c, category, {centre.x - 95 * .84, centre.y - 117 * .84}, {190 * .84, 200 * .84}, 0, trim.brand.host);
        else categoryMotif(c, category, view->at, {view->width, view->width * 200 / 190}, 3, trim.brand.host);
        if (view != std::end(views) && view->coins)
            for (int i = 0; i < 9; ++i) starCoin(c, {centre.x + (i - 4) * 14.5, 112. + (i % 2) * 5 - std::abs(i - 4)}, 9, {.tilt = .9, .towards = pi / 2 + (i - 4) * .1, .spin = i * 1.});
        categoryName(c, category, words, trim);
    });
}

}  // namespace art
