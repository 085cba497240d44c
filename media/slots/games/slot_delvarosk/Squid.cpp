// The squid, who is larger than the trawler.
#include "media/parts/Cheering.h"
#include "media/parts/Creatures.h"
#include "media/parts/Labels.h"
#include "media/parts/Motion.h"
#include "media/parts/Water.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"

namespace art::slot_delvarosk {

// Pink is used for the suckers and violet for the skin, whose finish is shared by arms and head so
// that they look like one animal.
static constexpr Colour violet = 0xb048ff, pink = 0xffa8e8;
static constexpr Finish wetSkin{.gloss = .6, .focus = 30, .fuzz = .3, .flesh = .5};

// Suckers sit along one side, and shrink towards the tip.
static void tentacle(Sculpture& sculpture, const Line& line, double width, double z = 0) {
    // The radius falls from half the width at the root to .08 of it at the tip: 9.5 to 1.52 for a
    // width of 19.
    const auto radius = [&](double share) { return width * (.5 - .42 * share); };
    std::vector<Mass::Bead> beads;
    for (std::size_t i = 0; i < line.size(); i++) {
        // The line needs at least two points, because share divides by the number of points less
        // one.
        const double share = double(i) / double(line.size() - 1);
        beads.push_back({{line[i].x, line[i].y, z + share * width * .8}, radius(share)});
    }
    sculpture.mass(wetSkin, 2).chain(beads, violet);
    Mass& suckers = sculpture.mass(finish::wet, 0);
    const Line places = placesAlong(line, width * .4);
    for (std::size_t i = 1; i + 1 < places.size(); i++) {
        const double share = double(i) / double(places.size() - 1), r = radius(share), way = angleOf(places[i], places[i + 1]);
        const Point at = polar(places[i], way + pi / 2, r * .5);
        // The suckers follow the same rise in z as the arm and stand out by .8 of its radius
        // there, so they sit partly sunk in the skin. Changing the slope of the arm means changing
        // it here.
        suckers.ball({at.x, at.y, z + share * width * .8 + r * .8}, {r * .36, r * .36, r * .3}, pink);
    }
}

static void squidHead(Sculpture& sculpture, const Joint& eyesAt, double size, double closed, double stern, double laugh) {
    const auto at = [&](double x, double y, double z) { return Vec{x, y, z} * size; };
    Mass& skin = sculpture.mass(wetSkin, 7 * size).on(eyesAt);
    skin.ball(at(0, 4, 0), Vec{29, 22, 24} * size, violet).limb(at(0, -18, 0), 25 * size, at(0, -62, -4), 5 * size, violet);
    for (const double side : {-1., 1.}) skin.blend(3 * size).limb(at(side * 8, -46, -4), 11 * size, at(side * 36, -42, -8), 3 * size, violet);
    // Spots appear just above -20 * size, which keeps them off the face. They show where the
    // product of the two sine waves passes .68.
    skin.pattern([size](Vec p, Colour before) { return p.y < -20 * size && std::sin(p.x / size * .5 + 1) * std::sin(p.y / size * .44) > .68 ? mix(before, 0xffd8ff, .7) : before; });
    if (laugh > 0) grin(sculpture, skin, eyesAt, {.at = {0, 13 * size}, .half = 12 * size, .open = .8 * laugh});
    // The opening runs from .86 with closed at 0, through .23 at .5, to -.4 at 1; going below zero
    // carries the lids past the point of meeting.
    eyes(sculpture, skin, eyesAt, {.at = at(13.5, -1, 14), .radius = 12 * size, .iris = 0xffa010, .lid = 0x8c2ce0, .open = .86 * (1 - closed) - .4 * closed, .lower = .7, .stern = stern, .size = .74});
}

void tentacle(Figure& figure, const Line& line, double width) {
    Sculpture sculpture;
    tentacle(sculpture, line, width);
    sculpture.put(figure);
}

void squidHead(Figure& figure, Point eyes, double size, double closed, double frown) {
    Sculpture sculpture;
    // Any positive frown removes the grin, since a laugh of 0 skips the mouth; otherwise the squid
    // laughs at .7.
    squidHead(sculpture, Joint({eyes.x, eyes.y, 0}, {.turn = .14}), size, closed, .3 * frown, frown > 0 ? 0 : .7);
    sculpture.put(figure);
}

void squid(Figure& figure, double phase) {
    Sculpture sculpture;
    int number = 0;
    for (const char* path : {"62,84 34,84 18,62 22,36 12,22", "62,86 40,98 16,94 8,78", "68,88 54,104 32,108"})
        for (const double side : {-1., 1.}) {
            Line arm(path);
            for (std::size_t i = 1; i < arm.size(); i++) arm[i].y += double(i) * 1.3 * swing(phase, 2) * (number % 3 ? 1 : -1);
            // Each arm lies 2 further forward than the one before, from 0 to 10, and the head at z
            // 16 stays in front of their roots.
            tentacle(sculpture, side < 0 ? arm : mirrored(arm, 75), 19, number * 2.);
            number++;
        }
    squidHead(sculpture, Joint({75, 74, 16}, {.turn = .16, .tilt = -.04 + .05 * swing(phase)}), 1.06, moment(phase, .5, .25), .2, .8);
    // The sculpture must be put on the figure before the nameplate, which has to cover the arms,
    // and the outline.
    sculpture.put(figure);
    nameplate(figure, "WILD", wildGreen, metal::silver, {75, 118});
    figure.outline({0x1c0638, .95});
}

// It lifts the trawler out of the sea.
void squidWithItsCatch(Figure& figure) {
    // The view is widened for this larger drawing and set back by the call without arguments at
    // the end.
    figure.view({-24, -2}, 392);
    // The boat and the drops are drawn before the sculpture, so the arm that ends at (62, 66)
    // wraps over the hull.
    boat(figure, {88, 72}, .8, -.14);
    for (const Point at : Line("40,84 70,90 108,84 132,76")) drop(figure, at, 15, 0x9feaff);
    Sculpture sculpture;
    for (const char* arm : {"70,250 20,262 -4,220 10,176", "64,264 40,296 50,330", "92,268 88,300 96,336", "62,262 12,236 6,170 16,110 44,76 62,66"}) {
        tentacle(sculpture, arm, 38);
        // Arms are mirrored about x 92, the middle of the head. The one starting at 92 already
        // hangs from the middle and is left single, which makes seven arms.
        if (Line(arm).front().x < 80) tentacle(sculpture, mirrored(Line(arm), 92), 38);
    }
    squidHead(sculpture, Joint({92, 216, 40}, {.turn = .14, .nod = -.06, .tilt = -.04}), 1.9, 0, -.04, 1);
    sculpture.put(figure);
    figure.view();
}

}  // namespace art::slot_delvarosk
