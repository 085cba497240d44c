// Building blocks for the panels and signs of free games and bonus stages.
#include "media/paint/Noise.h"
#include "media/parts/Coins.h"
#include "media/parts/Scenery.h"
#include "media/slots/Celebration.h"
#include "media/slots/FreeBar.h"
#include "media/slots/Meters.h"

namespace art {

// The size is fitted to `room`, so that long translations stay within their box. Fill and outline
// are derived from the look's colours.
void valueName(cairo_t* c, const SlotLook& look, const std::string& text, double size, Point at, double room) {
    label(c, text, fitted(text, {typeface::heavy, size, .6}, room), at,
          {.fill = {{0, white}, {1, mix(look.panelHue().light, white, .4)}},
           .line = look.base * .08,
           .lineWidth = 2.4,
           .drop = 1.4});
}

::Area onPicture(const ::Area& at, Spot middle, Size picture) {
    // Moves a place from the stage into a picture whose middle lies at `middle` there. With `at.x`
    // = 500, a middle of 480 and a picture 200 wide, x becomes 120. The size stays the same.
    return {at.x - middle.x + picture.w / 2, at.y - middle.y + picture.h / 2, at.width, at.height};
}

// The box is 9 units wider than the value on either side and `above` units higher at both top and
// foot. With `above` = 0 it keeps the value's height.
void valueBox(cairo_t* c, const SlotLook& look, const ::Area& at, double above) {
    const Area box{at.x - 9, at.y - above, at.width + 18, at.height + 2 * above};
    litWindow(c, box, 12, look);
    drawn(plate(box, 12), alpha(toneAt(*look.metal, .8), .8), 1.4)(c);
}

void numberPlate(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    panel(c, {3, 3, wanted.size.w - 6, wanted.size.h - 7}, 18, look.fieldHue(), look.rim(3));
}

void counterPlate(cairo_t* c, const SlotLook& look, const slots::FreeCounterSpec::Sign& sign, const Texts& name, const Hue& hue,
                  const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    // The record places sign and number in the same coordinates, so subtracting the sign's corner
    // gives the number's place within this picture.
    const ::Area at{sign.number.at.x - sign.at.x, sign.number.at.y - sign.at.y, sign.number.at.width, sign.number.at.height};
    const double beyond = width - at.x - at.width - 9;  // room for the corner, right of the number
    // The corner follows the room beside the number but is at least 14, unless 34% of the height
    // is less. With 11 units of room and a height of 60 it is 17.6, below the limit of 20.4.
    const double corner = std::min(height * .34, std::max(14., beyond * 1.6)), left = at.x - 7;
    const Area whole{3, 3, width - 6, height - 9}, inside = whole.grown(-4.6);
    panel(c, whole, corner, counterHue(look, hue), look.rim(3.4));
    // The window lies 4.6 inside the panel, and its corner is smaller by the same amount, so the
    // two curves run parallel.
    litWindow(c, {left, inside.y, inside.x + inside.w - left, inside.h}, corner - 4.6, look);
    // The name's room ends 17 units before the number. That is 10 before the window, which starts
    // at `left`.
    goldenName(c, look, in(name, wanted.language), 30, {at.x / 2 + 2, at.y + at.height / 2}, at.x - 38, wanted.language);
}

void amountBoard(cairo_t* c, const SlotLook& look, Size size) {
    // `above` keeps space over the board for a heading that straddles its upper edge. For a
    // picture of 400 x 300 the board's field starts at (23, 47.5) and is 354 x 229.
    constexpr double rim = 23, above = 36;
    look.winScenery.board(c, {rim, above + rim / 2, size.w - 2 * rim, size.h - above - 12 - rim});
}

// The heading's middle at y = 44 lies just above the field's top at 47.5, so the words sit across
// the edge.
void titledBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted) {
    amountBoard(c, look, wanted.size);
    headline(c, look, title, {wanted.size.w / 2, 44}, 46, std::min(400., wanted.size.w - 110), wanted.language);
}

// The scenery goes between board and heading, so it can't hide the words. The heading is lower
// than on a titled board, inside the field.
void awardBoard(cairo_t* c, const SlotLook& look, const std::string& title, const Wanted& wanted, const Drawing& scenery) {
    amountBoard(c, look, wanted.size);
    scenery(c);
    headline(c, look, title, {wanted.size.w / 2, 62}, 32, std::min(400., wanted.size.w - 110), wanted.language);
}

void coinBurst(cairo_t* c, Size size, const SlotLook& look, double t) {
    const Point middle{size.w / 2, size.h / 2};
    // The fixed seed gives each piece the same direction, size and spin in every frame, so only
    // `t` moves it. Adding, removing or reordering a draw changes the whole burst.
    SeededRandom random(11);
    for (int i = 0; i < 26; i++) {
        // A piece starts at a quarter of its final distance from the middle and reaches it at t =
        // 1.
        const double angle = random.between(0, 2 * pi), far = random.between(.45, 1) * (.25 + .75 * t),
                     size2 = random.between(7, 15), spin = random.between(0, 3);
        const Point at = middle + Point{std::cos(angle) * far * size.w * .47, std::sin(angle) * far * size.h * .44};
        // Every third piece, from the first on, is a coin: 9 of the 26. The others are lights that
        // shrink to half their size.
        if (i % 3)
            glowSpot(c, at, size2 * 1.6 * (1 - .5 * t), alpha(mix(look.accent, white, .3), .9));
        else
            starCoin(c, at, size2, {spin + t * 4, angle, t * 3});
    }
}

}  // namespace art
