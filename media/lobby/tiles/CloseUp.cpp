/*
 * Places heroes by their heads instead of their feet. A table holds where each head lies when the
 * hero stands at 0,0, and both ways of drawing look a hero up there, work out a zoom and a foot
 * point from it, and hand these to heroDrawing(). A negative zoom stands for a mirrored hero.
 * closeUp() trusts the table alone, while lookingOver() also draws the host and the partner on a
 * hidden sheet to measure them, which makes it the costlier call.
 */
#include "media/lobby/tiles/CloseUp.h"

#include "media/lobby/heroes/Cast.h"
#include "media/lobby/heroes/critters.h"

#include <algorithm>

namespace art {

namespace {

// Measured in the hero's own units, with the feet at 0,0 and y falling upwards, so the middles
// have a negative y. `half` is half the width of the face. `partner` stays null for those who are
// partners themselves.
struct Head {
    greeter::DrawHero* of;
    Point middle;
    double half;
    bool left;  // whether the head looks to the left
    greeter::DrawHero* partner = nullptr;
};

using namespace greeter;

// The hosts come first, each with a partner, and then the partners, which need rows too because
// their heads are looked up the same way. A new host therefore takes two rows.
constexpr Head heads[] = {
    {kiteRunner, {0, -250}, 70, false, waterBuffalo},   {orangeHedgehog, {0, -196}, 60, false, duckling},
    {ringmaster, {0, -308}, 62, false, carouselHorse},  {bulldog, {0, -300}, 80, false, flamingo},
    {snowQueen, {-30, -350}, 35, true, bearCub},        {nileQueen, {-10, -346}, 31, true, palaceCat},
    {carnivalLlama, {0, -330}, 58, false, capybara},    {pearlTurtle, {2, -302}, 68, false, seaSerpent},
    {operaLady, {0, -234}, 43, false, singingBear},     {courtDancer, {-12, -350}, 34, true, monkey},
    {lanternOtter, {-2, -240}, 66, false, leapingKoi},  {maskedLady, {8, -350}, 37, false, maskedFox},
    {dragon, {-10, -342}, 62, true, hatchling},         {moonRabbit, {-20, -276}, 62, false, moonKit},
    {highlandCow, {-48, -228}, 74, true, lamb},         {coinTiger, {-4, -274}, 70, false, lampGenie},
    {witchOwl, {-15, -239}, 76, false, ghost},          {templeElephant, {6, -160}, 50, false, coinThief},
    {stridingPeacock, {-6, -284}, 36, true, nestling},  {goldenLion, {14, -296}, 80, false, greenLion},
    {roofPoodle, {2, -312}, 60, false, whiteKitten},    {lightKeeper, {-6, -310}, 70, true, sealPup},
    {seaKing, {2, -312}, 68, false, raiderWithHorn},    {blueDriver, {30, -312}, 72, false, redDriver},
    {scarletMacaw, {36, -368}, 44, false, goldenMacaw}, {fishingHeron, {78, -356}, 44, false, frogKing},
    {jugglingSeal, {-8, -274}, 58, false, clappingSeal},

    {waterBuffalo, {76, -146}, 54, false},  {duckling, {26, -52}, 25, false},    {carouselHorse, {78, -230}, 44, false},
    {flamingo, {62, -376}, 52, false},      {bearCub, {0, -76}, 34, true},       {palaceCat, {5, -300}, 52, true},
    {capybara, {0, -318}, 56, true},        {seaSerpent, {-20, -106}, 36, true}, {singingBear, {-8, -290}, 66, true},
    {monkey, {0, -76}, 34, true},           {leapingKoi, {-46, -70}, 27, true},  {maskedFox, {-2, -306}, 66, true},
    {hatchling, {0, -80}, 38, true},        {moonKit, {0, -78}, 34, true},       {lamb, {0, -78}, 32, true},
    {lampGenie, {4, -336}, 34, true},       {ghost, {0, -78}, 38, true},         {coinThief, {26, -150}, 42, true},
    {nestling, {0, -68}, 28, true},         {greenLion, {-26, -162}, 78, true},  {whiteKitten, {0, -78}, 36, true},
    {sealPup, {-42, -68}, 36, true},        {raiderWithHorn, {6, -168}, 40, true}, {redDriver, {16, -268}, 56, false},
    {goldenMacaw, {36, -368}, 44, false},   {frogKing, {6, -106}, 40, true},     {clappingSeal, {-86, -86}, 46, true}};

// Compares addresses, and expects the hero to have a row in the table, since the result is used at
// once.
const Head& headOf(greeter::DrawHero& who) { return *std::ranges::find(heads, &who, &Head::of); }

// The area that the hero covers above the height `floor`.
Area reachOf(greeter::DrawHero& who, double floor) {
    // The sheet spans x from -230 to 230 and y from -460 to 30, around feet at 0,0. What a hero
    // has outside it isn't measured.
    const Layer sheet({-230, -460, 460, 490}, .25);
    Figure one(sheet);
    who(one);
    const Plane covered = one.canvas.coverage();
    // The corners start at opposite ends, so the first covered point pulls both in. `to.y` is
    // never changed: the area always ends at `floor`.
    Point from{230, floor}, to{-230, floor};
    for (int y = 0; y < covered.rows && sheet.unitsAt(0, y).y < floor; ++y)
        for (int x = 0; x < covered.columns; ++x) {
            // Faint points are left out, so that soft edges and glows don't make the hero count as
            // larger.
            if (covered.row(y)[x] < .3) continue;
            const Point at = sheet.unitsAt(x, y);
            from = {std::min(from.x, at.x), std::min(from.y, at.y)};
            to.x = std::max(to.x, at.x);
        }
    return {from.x, from.y, to.x - from.x, to.y - from.y};
}

}  // namespace

// The dragon looks left in the table. With half = 34, facing right, its zoom is 34 / 62 = .55 and
// it is mirrored, which turns the sign of its head's x but not of y. Its head at 57,104 puts the
// feet at about 51.5,291.5. `floor` can only lower the feet, and the head sinks with them.
Drawing closeUp(greeter::DrawHero& who, Point middle, double half, bool left, double floor) {
    const Head& head = headOf(who);
    const double zoom = half / head.half, mirror = head.left == left ? 1 : -1;
    const Point foot = middle - Point{mirror * head.middle.x, head.middle.y} * zoom;
    return heroDrawing(who, {foot.x, std::max(foot.y, floor)}, mirror * zoom);
}

// Takes a host; a partner's row has nobody to return.
greeter::DrawHero& partnerOf(greeter::DrawHero& host) { return *headOf(host).partner; }

Drawing lookingOver(greeter::DrawHero& host, Point middle, double half, double chin, const Area& room) {
    struct Pose {
        greeter::DrawHero& who;
        Point foot;
        double zoom, size;  // `size` is the head's size, as a share of its full size
    };
    // Finds the largest pose that fits the room, up to the zoom that gives the face its wanted
    // width. The hero is turned to look right in every case.
    const auto within = [&](greeter::DrawHero& who) -> Pose {
        const Head& head = headOf(who);
        const double mirror = head.left ? -1 : 1, full = half / head.half;
        // The chin's height, turned back into the hero's units, is where measuring stops, as
        // everything below it is hidden.
        const Area reach = reachOf(who, head.middle.y + (chin - middle.y) / full);
        // The smallest of three: the wanted zoom, the one that fits the top of the hat under the
        // room's upper edge, and the one that fits the width. With 33 units of room above the
        // head's middle and a hat reaching 120 above it, the second is .275.
        const double zoom = std::min({full, (middle.y - room.y) / (head.middle.y - reach.y), room.w / reach.w});
        // The left edge seen from the feet. In a mirrored hero the former right edge takes that
        // place.
        const double left = (mirror > 0 ? reach.x : -reach.x - reach.w) * zoom;
        // Puts the head at middle.x, then shifts the hero until both sides are inside the room, so
        // the head may end up beside the middle. The clamp's limits are in order because the zoom
        // has already fitted the width.
        const double x = std::clamp(middle.x - mirror * head.middle.x * zoom, room.x - left, room.x + room.w - left - reach.w * zoom);
        return {who, {x, middle.y - head.middle.y * zoom}, mirror * zoom, zoom / full};
    };
    const Pose own = within(host), other = within(partnerOf(host));
    // The host is preferred unless it had to shrink much more. At .6 against .9 the partner is
    // shown, since .6 is below .63; at .65 the host stays.
    const Pose& seen = own.size > .7 * other.size ? own : other;
    return heroDrawing(seen.who, seen.foot, seen.zoom);
}

}  // namespace art
