/*
 * Draws the tabs, the jackpot's sign and the smaller fittings of a lobby of tabs. Both kinds of
 * tab share one plate and one ink, which decide how a selected tab differs from the others. The
 * sign comes in two parts that must match: jackpotSign paints the board with its bulbs unlit, and
 * signBulbs lays lit bulbs over some of them. Both take the places from signBulbPlaces, which
 * follows the board and the plate on its rim, so a change of layout there moves both. Nothing is
 * kept from one call to the next.
 */
#include "media/lobby/tabbed/Tabs.h"

#include "media/lobby/Bars.h"
#include "media/lobby/Buttons.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"

#include <algorithm>

namespace art {

namespace {

// A tab that isn't selected keeps its own colour, but darker. In the brand's colour it would look disabled.
void tabPlate(cairo_t* c, const BrandLook& brand, const Hue& hue, bool selected, const Area& area, double corner) {
    // An unselected tab ends here, with a thinner rim and without the glow below. Its body is
    // darkened most, to .52, and its light tone least, to .8.
    if (!selected) return panel(c, area, corner, {hue.light * .8, hue.body * .52, hue.deep * .6}, {&brand.metal, 2.4}, .96);
    // The layer reaches 8 beyond the plate at all sides, which leaves room for the glow. The glow
    // goes down before the panel, so the panel covers its middle.
    Layer glow(c, area.grown(8));
    painted(plate(area, corner), white)(glow);
    shadow(c, glow, alpha(hue.light, .9), {0, 0}, 2.4, 1.4);
    panel(c, area, corner, {hue.light, hue.body, hue.deep}, {&brand.metal, 3});
}

Ink tabInk(const Hue& hue, bool selected) {
    // A selected tab's words run from white to gold, the others stay nearly white. The outline is
    // a dark form of the tab's own hue, so it suits both plates.
    return {.fill = selected ? Tones{0xffffff, 0xfff8e0, 0xffd060} : Tones{0xffffff, 0xf0ece8}, .line = hue.deep * .4, .lineWidth = 1.8};
}

Size signSize(const JackpotSign& look) {
    // A sign without a picture of its own is as large as the area of its lights, because it is
    // then drawn into the frames of the lights.
    return look.sign.picture ? Size{look.sign.picture.size.width, look.sign.picture.size.height}
                             : Size{look.lightsAt.width, look.lightsAt.height};
}

// The area of the jackpot's sign, without the shadow at its bottom.
Area signBoard(const JackpotSign& look) {
    const Size size = signSize(look);
    // The board ends above the sign's shadow and within the lights, whichever is higher. A sign of
    // 400 by 130 with lights 110 high gets min(124, 109) = 109; without a picture, lights of 400
    // by 100 give min(94, 99) = 94.
    return {3, 2, size.w - 6, std::min(size.h - 6, look.lightsAt.height - 1)};
}

// Whether the digits fill the sign, so that its title stands on a plate on the rim.
bool namedOnRim(const JackpotSign& look) { return look.digits.at.x - look.lightsAt.x <= 100 && look.digits.at.y - look.lightsAt.y <= 30; }

Area rimPlate(const JackpotSign& look) {
    const Area board = signBoard(look);
    // The plate is centred on the board and straddles its lower rim: 22 of its height lie on the
    // board and 3 hang below.
    return {board.middle().x - 78, board.y + board.h - 22, 156, 25};
}

// Returns the bulbs clockwise from the upper left corner. The running light in signBulbs counts
// along this order, so a new bulb must be inserted where it stands on the way round.
std::vector<Point> signBulbPlaces(const JackpotSign& look) {
    const Area bulbLine = signBoard(look).grown(-7.5);
    constexpr double round = 14;
    const int across = 4 * int(bulbLine.w / 72) + 1, down = std::max(1, int(bulbLine.h / 24));
    std::vector<Point> places;
    for (int i = 0; i < across; ++i) places.push_back({lerp(bulbLine.x + round, bulbLine.x + bulbLine.w - round, i / (across - 1.)), bulbLine.y});
    // The bulbs at the side divide the height into down + 1 equal parts, which leaves the corners
    // free: three bulbs stand at 1/4, 1/2 and 3/4.
    for (int i = 0; i < down; ++i) places.push_back({bulbLine.x + bulbLine.w, lerp(bulbLine.y, bulbLine.y + bulbLine.h, (i + 1.) / (down + 1))});
    // Mirrors the upper row and the right side through the middle, which gives the lower row from
    // right to left and the left side from bottom to top. `half` is fixed beforehand because the
    // list grows in the loop.
    for (std::size_t i = 0, half = places.size(); i < half; ++i) places.push_back(bulbLine.middle() * 2 - places[i]);
    // Takes out the bulbs that the title's plate would cover, with a margin of 3. Doing this here
    // keeps the unlit and the lit bulbs in step.
    if (const Area plate = rimPlate(look).grown(3); namedOnRim(look))
        std::erase_if(places, [&](Point at) { return at.y > plate.y && at.x > plate.x && at.x < plate.x + plate.w; });
    return places;
}

}  // namespace

void menuTab(cairo_t* c, const BrandLook& brand, const Category& category, const Words& words, bool selected, Size size) {
    tabPlate(c, brand, category.hue, selected, {3, 4, size.w - 6, size.h - 8}, 14);
    categoryMotif(c, category, {6, 0}, {47, 49}, 1.5);
    // The words begin at 57, right of the motif that ends at 53, and stop 14 before the tab's
    // right edge.
    wordsWithin(c, words, {57, 8, size.w - 71, size.h - 16}, 22, tabInk(category.hue, selected));
}

void footTab(cairo_t* c, const BrandLook& brand, const Hue& hue, const Words& words, bool selected, Size size) {
    // The plate starts 30 down but has the picture's full height, so its lower round corners fall
    // outside the picture and the tab seems to rise from the screen's edge.
    tabPlate(c, brand, hue, selected, {3, 30, size.w - 6, size.h}, 20);
    if (!words.text.empty()) wordsWithin(c, words, {12, size.h - 32, size.w - 24, 28}, 20, tabInk(hue, selected));
}

void homeMotif(cairo_t* c, const Category& category, Point corner, Size size) {
    // Points of the house are given as fractions of `size`. The roof goes from -.04 to 1.04, so
    // its ends stick out a little past the area.
    const auto at = [&](double x, double y) { return corner + Point{x * size.w, y * size.h}; };
    Figure p(c);
    const Shape house = facet({at(.5, .06), at(.94, .42), at(.94, .96), at(.06, .96), at(.06, .42)});
    p.add(matter::forged(metal::gold, 2.4), house);
    // The coloured front is the house's own outline at .86 of its size, which leaves a rim of gold
    // around it.
    p.mark(scaled(house, at(.5, .58), .86, .86), glazed(corner.y - size.h, corner.y + size.h, category.hue));
    p.add(matter::lacquer(2), drawn(curve({{at(-.04, .48), true}, {at(.5, .06), true}, {at(1.04, .48), true}}), 0xe0283a, size.w * .11));
    place(c, p.canvas, 1.5);
    categoryMotif(c, category, at(.16, .24), {size.w * .68, size.h * .7}, 1);
}

void tabFlash(cairo_t* c, int frame, Size size) {
    if (frame == flashFrames - 1) return;
    // The middle of the streak in this frame. With 6 frames and a width of 200 it stands at 20,
    // 60, 100, 140 and 180, and the sixth frame has returned above.
    const double at = size.w * (frame + .5) / (flashFrames - 1);
    painted(plate(5, 32, size.w - 10, size.h, 18),
            along({at - 34, 40}, {at + 34, 64}, {{0, {0xffffff, 0}}, {.5, {0xfffbe8, .55}}, {1, {0xffffff, 0}}}))(c);
    // The red lamps at both sides blink: they show in frames 0, 2 and 4.
    if (frame % 2 != 0) return;
    for (const double x : {24., size.w - 24}) {
        painted(disc({x, 52}, 18), fading({x, 52}, 18, {0xff5a4a, .9}))(c);
        painted(disc({x, 52}, 5), around({x, 52}, 5, {0xffffff, 0xff4030}))(c);
    }
}

void menuBand(cairo_t* c, const BrandLook& brand, Size size) {
    const Hue panelHue = brand.panelHue();
    painted(plate(0, 1, size.w, size.h - 2), down(0, size.h, {{0, mix(panelHue.body, panelHue.light, .25)}, {.4, panelHue.body * .9}, {1, panelHue.deep * .8}}))(c);
    // The two metal strips run 10 past either side, so their bevelled ends lie outside the picture
    // and the band has no visible ends.
    Figure p(c, {-10, 0, size.w + 20, size.h});
    for (const double y : {.2, size.h - 3.4}) p.add(matter::cast(brand.metal), plate(-10, y, size.w + 20, 3.2));
    p.canvas.put(c);
}

void menuLight(cairo_t* c, const BrandLook& brand, Size size) {
    field(c, {5, 7, size.w - 10, size.h - 14}, 20, brand.fieldHue());
    drawn(plate(5, 7, size.w - 10, size.h - 14, 20), toneAt(brand.metal, .78), 2)(c);
}

// The title stands in the room that the digits leave: above the digits, or to their left.
void jackpotSign(cairo_t* c, const BrandLook& brand, const JackpotSign& look, const Words& title) {
    const Area board = signBoard(look), inner = board.grown(-13);
    panel(c, board, 22, {0xffb0a0, 0xe0203a, 0x7a0a24}, {&brand.metal, 3.4});
    // Where the digits begin within the sign. Values up to 100 and 30 mean that they fill it; the
    // title then goes onto the rim and the meter takes the whole inner area.
    const double left = look.digits.at.x - look.lightsAt.x, top = look.digits.at.y - look.lightsAt.y;
    Area meter = inner;
    // The meter stops 46 before the inner right edge, and the coin is centred in that gap. With
    // left = 120 and the inner edge at 384 it spans 116 to 338, and the coin stands at 362.
    if (left > 100) meter = {left - 4, inner.y + 1, inner.x + inner.w - left - 42, inner.h - 2};
    if (top > 30) meter = {left - 2, top + 6, board.w + 6 - 2 * (left + 22) + 24, inner.y + inner.h - top - 7};
    field(c, meter, 11, {0xffb0a0, 0x2a0610, 0x0c0206});
    drawn(plate(meter, 11), toneAt(brand.metal, .7), 1.6)(c);

    for (const Point at : signBulbPlaces(look)) showBulb(c, at, 3, false);
    // A sign named on its rim is finished here and has no coin. The plate comes after the bulbs so
    // that it lies on top.
    if (namedOnRim(look)) return meterTitle(c, title, rimPlate(look));
    const Area room = left > 100 ? Area{inner.x + 6, inner.y, meter.x - inner.x - 12, inner.h} : Area{inner.x, inner.y, inner.w, meter.y - inner.y};
    // Script letters would be too thin here.
    const Font font = fitted(title.text, {title.heavy, 32, 3}, {room.w - 6, room.h - 5});
    label(c, title.text, font, title.place(font, room.middle()), {.fill = {{0, white}, {.45, 0xffe890}, {1, 0xffb020}}, .line = 0x3a0412, .lineWidth = 2.4});
    coin(c, {(meter.x + meter.w + inner.x + inner.w) / 2 + 1, meter.middle().y}, 13);
}

void signBulbs(cairo_t* c, const JackpotSign& look, int step) {
    for (int i = 0; const Point at : signBulbPlaces(look)) {
        // Two neighbouring bulbs of every bulbSteps are lit, and the pair moves on by one place
        // with each step: at step 1 these are bulbs 1 and 2. Adding bulbSteps keeps the remainder
        // from being negative for the first bulbs.
        if ((i++ + bulbSteps - step) % bulbSteps < 2) showBulb(c, at, 3, true);
    }
}

void bannerFrame(cairo_t* c, const BrandLook& brand, Size size) {
    panel(c, {1, 1, size.w - 2, size.h - 2}, 8, brand.fieldHue(), {&brand.metal, 6});
    Figure p(c, size);
    // Players see this ornament until the banner has been loaded.
    putOrnament(p, brand, {size.w / 2, size.h / 2}, 1, 3);
    place(c, p.canvas, 2);
}

void megaphone(cairo_t* c, const BrandLook&, Size size) {
    // Drawn on a field of 40 by 40 and fitted to the size wanted. The handle goes first so that
    // the horn covers its upper end, and the outline last so that it runs around all parts.
    fit(c, {40, 40}, size, [](cairo_t* c) {
        Figure p(c, Size{40, 40});
        p.add(matter::wood, wire("12,24 14,34", 5), 0x8a4a1c);
        p.add(matter::cast(metal::brass), blob("4,16 | 16,13 28,4 | 28,34 | 16,26 4,24 |"));
        p.add(matter::enamel, oval({28.5, 19}, 4, 15), 0x8a3c06);
        p.mark(drawn(together({curve("35,11 38,9"), curve("36,19 39,19"), curve("35,27 38,29")}), 0xfff0b0, 1.8));
        p.outline({0x1a0a08, .9}, 1);
        p.canvas.put(c);
    });
}

}  // namespace art
