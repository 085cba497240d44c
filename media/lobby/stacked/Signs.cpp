/*
 * Draws the lobby's small signs: buttons, coins for the kinds of games, seals and a pill. The
 * buttons share asButton, which gives them their pressed look, while each one passes in a drawing
 * made for a field of 84 x 84. The coins choose emblem and hue by the wallet's name and have a
 * fallback for names they don't know. Animated signs get a frame number, and frame 0 is the
 * picture at rest, without any gleam.
 */
#include "media/lobby/stacked/Signs.h"

#include "media/lobby/Bars.h"
#include "media/lobby/stacked/RoomDealers.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/tables/Cards.h"

namespace art {

namespace {

const Size buttonField{84, 84};

// Draws a button, smaller and darker when it is pressed.
void asButton(cairo_t* c, bool pressed, Size size, const std::function<void(Figure&)>& draw) {
    // A pressed button shrinks to .94, so 84 becomes 78.96 and 5.04 units are free. Shifting by
    // 2.5 centres it across, and 3.5 sets it a little low, as if pushed down. The tint follows the
    // outline, so it darkens both.
    fit(c, buttonField, size, [&](cairo_t* c) {
        placed(
            [&](cairo_t* c) {
                Figure p(c, buttonField);
                draw(p);
                p.outline({0x1a0a08, .9}, 1.2);
                if (pressed) tint(p.canvas, filled(Colour{0x100408, .25}));
                place(c, p.canvas, pressed ? 1 : 2.4);
            },
            pressed ? Point{2.5, 3.5} : Point{}, pressed ? .94 : 1)(c);
    });
}

void glint(Figure& p, Point at, int frame) {
    // Half a sine wave lets the glint grow to 15 in the middle of the frames and shrink again, so
    // the sequence can repeat without a jump. The star also turns by .12 with each frame.
    const double size = 15 * std::sin(frame * pi / glintFrames);
    if (frame == 0) return;
    p.lamp(at, size * 1.3, {0xfff6d8, .9});
    p.mark(star(at, 4, size, size * .14, frame * .12), white);
}

void coinEmblem(Figure& p, std::string_view wallet) {
    const Matter gold = matter::chased(metal::gold, 3.4);
    const Point middle{42, 41};
    if (wallet == "singleplayer_games") return p.add(gold, lettering("7", {typeface::heavy, 52}, middle));
    if (wallet == "online_casino") return p.add(gold, suitShape(Suit::spade, middle, 21));
    if (wallet == "multiplayer_p2p") {
        p.addPair(gold, blob("19,56 | 21,48 29,45 37,48 40,56 |"));
        return p.addPair(gold, blob("29,24 36,27 37,32 | 40,36 | 36,37 | 34,42 27,42 21,34 23,27"));
    }
    if (wallet == "online_games") {
        p.add(gold, together({blob("29,41 | 39,29 53,29 65,41 | 53,53 39,53"), facet("32,41 19,29 22,41 19,53")}));
        return p.mark(disc({55, 38}, 2.4), 0x06303c);
    }
    // Any name not handled so far gets a star, except number_games, which goes on to the ball with
    // a number below. A new kind of wallet needs its branch above this line, and an entry in
    // coinHue.
    if (wallet != "number_games") return p.add(matter::chased(metal::gold, 7), star(middle, 5, 24, 10.5));
    p.add(matter::pearl, disc(middle, 19), 0xfff4f8);
    p.mark(lettering("4", {typeface::heavy, 30}, middle), 0x6e0e52);
}

const Hue& coinHue(std::string_view wallet) {
    // The table holds pointers to the shared hues, not copies, so the reference returned stays
    // valid after the call. Its names must match those in coinEmblem, or a coin gets its emblem
    // with the violet fallback.
    constexpr std::pair<std::string_view, const Hue*> hues[] = {{"singleplayer_games", &hue::red},
                                                                {"online_casino", &hue::green},
                                                                {"multiplayer_p2p", &hue::blue},
                                                                {"online_games", &hue::teal},
                                                                {"number_games", &hue::pink}};
    for (const auto& [name, hue] : hues)
        if (name == wallet) return *hue;
    return hue::violet;
}

}  // namespace

void purse(cairo_t* c, int frame, bool pressed, Size size) {
    asButton(c, pressed, size, [&](Figure& p) {
        // The coins come before the bag, whose upper edge at 30 covers their lower parts, so they
        // seem to stick out of it.
        p.stamp([](cairo_t* c) {
            coin(c, {26, 22}, 12);
            coin(c, {59, 20}, 12);
        });
        p.add(matter::hide, blob("17,30 | 67,30 | 77,52 74,72 42,78 10,72 7,52"),
              down(28, 78, {0xe08a44, 0xb4561e, 0x6a2a0c}), [](cairo_t* c) {
                  for (const char* fold : {"27,32 20,50 21,66", "57,32 64,50 63,66"})
                      drawn(curve(fold), {0x4a1a06, .55}, 1.8)(c);
                  for (const Point at : placesAlong("13,58 18,70 42,73 66,70 71,58", 5)) painted(disc(at, .9), 0xffd8a0)(c);
              });
        p.add(matter::cast(metal::gold), wire("12,42 17,31 42,27 67,31 72,42", 6));
        p.addPair(matter::cast(metal::gold), disc({37, 21}, 5.6));
        p.add(matter::chased(metal::gold, 4), star({42, 54}, 5, 13, 5.8));
        glint(p, {48, 19}, frame);
    });
}

void topUpArrow(cairo_t* c, int frame, bool pressed, Size size) {
    asButton(c, pressed, size, [&](Figure& p) {
        p.add(matter::forged(metal::gold, 3), facet("42,5 75,40 58,40 58,76 26,76 26,40 9,40"));
        p.add(matter::enamel, facet("42,10 67,36.5 54.5,36.5 54.5,72.5 29.5,72.5 29.5,36.5 17,36.5"),
              glazed(8, 74, hue::green));
        p.add(matter::lacquer(2), together({plate(39, 23, 6, 20, 2), plate(32, 30, 20, 6, 2)}));
        p.stamp([frame](cairo_t* c) {
            for (int i = 0; const Point at : Line{"19,66 65,66 33,69 51,69 42,59"}) {
                // Only coins with an odd index hop, by up to 5 units. They follow the same half
                // wave as the glint, so they are back in their places whenever it vanishes.
                starCoin(c, at - Point{0, 5 * std::sin(frame * pi / glintFrames) * (i % 2)}, 10.5, {.tilt = .3, .towards = i * 1.3});
                ++i;
            }
        });
        glint(p, {52, 17}, frame);
    });
}

void liveLens(cairo_t* c, const Words& words, bool pressed, Size size) {
    asButton(c, pressed, size, [&](Figure& p) {
        const Point middle{42, 38};
        p.add(matter::forged(metal::gold, 4), disc(middle, 35));
        p.add(matter::glass, disc(middle, 30), around({36, 28}, 42, {0x8ad8ff, 0x1f5ac0, 0x0a1648}));
        // At .69 the dealer's face lands at 65 x .69 - 3 = 41.9 and 42 x .69 + 4 = 33, which is in
        // the middle of the lens and a little high. The hands, near 74, disappear behind the plate
        // with the words, which must therefore follow.
        p.mark(clipped(disc(middle, 30), placed([](cairo_t* c) { roomDealer(c, 0, hue::red); }, {-3, 4}, .69)));
        p.add(matter::forged(metal::gold, 2), plate(6, 57, 72, 22, 10));
        p.mark(plate(8, 59, 68, 18, 8), glazed(58, 78, hue::red));
        const Font font = fitted(words.text, {words.heavy, 15, 1}, {60, 15});
        p.mark(lettering(words.text, font, words.place(font, {42, 68})), white);
        p.add(matter::gem, disc({67, 14}, 6), 0xff2030);
        p.lamp({67, 14}, 11, {0xff4040, .7});
    });
}

void categoryCoin(cairo_t* c, std::string_view wallet, Size size) {
    fit(c, buttonField, size, [&](cairo_t* c) {
        const Point middle{42, 41};
        Figure p(c, buttonField);
        // A star with 36 points and nearly equal radii, 39 and 37.4, gives the coin its milled
        // edge.
        p.add(matter::forged(metal::gold, 5.4), star(middle, 36, 39, 37.4));
        p.add(matter::enamel, disc(middle, 29), glazed(2, 80, coinHue(wallet)));
        coinEmblem(p, wallet);
        place(c, p.canvas, 2);
    });
}

void coinGleam(cairo_t* c, int frame, Size size) {
    if (frame == 0) return;
    // The bright band travels along the diagonal: halfway through the frames, a coin 84 wide has
    // it at 42. The gradient is transparent at both ends, so the disc adds nothing but the band
    // and can lie over a finished coin.
    const double at = size.w * frame / glintFrames;
    painted(disc({size.w / 2, size.h / 2 - 1}, size.w * .45),
            along({at - 14, at - 14}, {at + 14, at + 14}, {{0, {0xffffff, 0}}, {.5, {0xfffbe8, .75}}, {1, {0xffffff, 0}}}))(c);
}

// The seal keeps away from the picture's upper edge and left edge, since a list cuts these off.
void scallopedSeal(cairo_t* c, const Words& words, const Hue& hue, bool flame, Size size) {
    // Seals with a flame lie lower than others; if both are shown, they just touch.
    const Point middle{size.w * .52, size.h * (flame ? .66 : .35)};
    // These shares keep the seal clear of the left edge: at a width of 100, one with a flame
    // begins at 52 - 33 = 19, and one without at 52 - 29 = 23. The label's room follows from the
    // radius too.
    const double radius = size.w * (flame ? .33 : .29);
    Figure p(c, size);
    p.add(matter::forged(metal::gold, 2), star(middle, 16, radius, radius * .86));
    p.add(matter::enamel, disc(middle, radius * .8), glazed(middle.y - radius, middle.y + radius, hue));
    if (flame) p.mark(moved(blob("0,16 -11,9 -10,-4 | -5,0 | 1,-17 | 7,-3 | 10,-7 | 11,9"), middle), {0xe0301a, .75});
    place(c, p.canvas, 2);
    const Font font = fitted(words.text, {words.heavy, 15}, {radius * 1.5, 17});
    label(c, words.text, font, words.place(font, middle + Point{0, flame ? 4. : 0}),
          {.line = hue.deep * .6, .lineWidth = 1.4, .drop = 1});
}

// Only the figure at the left is drawn; the rest of the pill stays empty.
void playersPill(cairo_t* c, Size size) {
    panel(c, {1, 1, size.w - 2, size.h - 2}, 11, nightBlue, {.width = 1.4}, .9);
    placed([](cairo_t* c) { playerFigure(c, hue::green, {16, 18}); }, {6, 5})(c);
}

}  // namespace art
