/*
 * Draws the boards, ribbons and plates of the bonus promotions. Most pieces gather their shapes in
 * a Figure, outline it, place it and write their words on top, so that lettering is never under
 * metal or lacquer. Larger pieces are built from smaller ones: backdrop() lays festiveGround()
 * first and winnersBoard() last, and prizeBoard() adds coins, treasure, bulbs and a ribbon. Darker
 * shades come from multiplying the look's own hues, so a new look needs no extra colours.
 */
#include "media/lobby/places/Treasure.h"
#include "media/lobby/promotions/pieces.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "records/skins/promotions.h"

namespace art::promo {

namespace {

void goldWords(cairo_t* c, const Words& words, Point middle, Size room, Colour line) {
    // In Chinese and Thai, the line around the letters would fill the gaps in serif letters.
    const bool latin = words.language != "zh-cn" && words.language != "th";
    // Latin letters start 15% taller than the room, and fitted() then settles the size. A language
    // other than the two above counts as Latin here. Line and drop are shares of the fitted size,
    // so at size 20 they are 2 and 1.4, and small words aren't choked by their outline.
    const Font font = fitted(words.text, latin ? words.in(typeface::sport, room.h * 1.15, 1) : Font{words.heavy, room.h}, room);
    const Ink gold{.fill = {{0, white}, {.45, 0xfff0a0}, {1, 0xffb82a}}, .line = line, .lineWidth = font.size * .1, .drop = font.size * .07};
    label(c, words.text, font, words.place(font, middle), gold);
}

void festiveGround(Layer& ground, const Look& look) {
    const Point lamp{bonusArt::centre.x, bonusArt::centre.y - 20};
    const Hue& hue = look.hue;
    filled(around(lamp, 620, {{0, hue.light}, {.3, hue.body}, {.75, hue.deep}, {1, hue.deep * .55}}))(ground);
    // Twenty beams stand pi / 10 apart and are pi / 20 wide, so light and gap are equal and the
    // circle closes. They fade out at 640, well before their cut ends at 900.
    for (int i = 0; i < 20; ++i)
        painted(facet({lamp, lamp + dial(i * pi / 10, 900), lamp + dial(i * pi / 10 + pi / 20, 900)}),
                fading(lamp, 640, alpha(hue.light, .34)))(ground);
    motes(ground, 60, {0, 0}, {860, 500}, {hue.light, 0xffe08a}, 7);
}

void winnersBoard(cairo_t* c, const Look& look, const Words& heading) {
    // `y` is the top of the first row and `high` is the height of one row, not of the list. The
    // heading stands above, from y - 50.
    const auto [x, y, wide, high] = bonusArt::winners;
    const Colour deep = look.hue.deep;
    panel(c, {x - 4, y - 50, wide + 8, 44}, 12, look.trim, {.width = 1.6});
    goldWords(c, heading, {x + wide / 2, y - 28}, {wide - 30, 27}, look.trim.deep * .5);
    const Tones* medals[] = {&metal::gold, &metal::silver, &metal::copper};
    for (int row = 0; row < bonusArt::winnerRows; ++row) {
        const Point at{x + 16, y + (row + .5) * high};
        // Only rows 0, 2, 4 and so on get a band, which stops 2 short of the row's limits above
        // and below.
        if (row % 2 == 0) painted(plate(x - 2, at.y - high / 2 + 2, wide + 4, high - 4, 9), alpha(look.hue.light, .13))(c);
        Figure p(c, Area{at.x, at.y, 0, 0}.grown(20));
        // This test also guards the index, since there are three medals and the number of rows is
        // set elsewhere.
        if (row < 3)
            p.add(matter::forged(*medals[row], 2.4), star(at, 12, 16, 13.5));
        else
            p.add(matter::lacquer(2), disc(at, 12.5), look.hue.body * .8);
        place(c, p.canvas, 1);
        label(c, std::to_string(row + 1), {typeface::heavy, 15}, at, {.line = deep * .4, .lineWidth = 1.5, .drop = .6});
    }
}

void bulbBorder(cairo_t* c, const Area& area) {
    Figure p(c, area.grown(14));
    // Rounding down makes the spacing 24 or a little more, never less, for a side of at least 24.
    // The loops leave out both ends, so the corners have no bulb. For prizeBoard(), an area of 408
    // x 202 gives 16 bulbs along the top, 24 apart, and 7 up each side, 25.25 apart.
    const int across = int(area.w / 24), high = int(area.h / 24);
    const auto bulb = [&](Point at) {
        p.add(matter::gem, disc(at, 4), 0xfffbe0);
        p.lamp(at, 11, {0xffd060, .8});
    };
    for (int i = 1; i < across; ++i)
        for (double y : {area.y, area.y + area.h}) bulb({area.x + area.w * i / across, y});
    for (int i = 1; i < high; ++i)
        for (double x : {area.x, area.x + area.w}) bulb({x, area.y + area.h * i / high});
    p.outline({0x3a0412, .6}, .5);
    p.canvas.put(c);
}

}  // namespace

void glint(cairo_t* c, Point at, double size) {
    // Callers may pass a size that grows from zero, as flyingCoins() does, so tiny sizes draw
    // nothing.
    if (size < 1) return;
    painted(disc(at, size), fading(at, size, {0xfff6d8, .85}))(c);
    painted(star(at, 4, size * 1.4, size * .13), white)(c);
}

void plainWords(cairo_t* c, const Words& words, Point middle, Size room, Colour line) {
    const Font font = fitted(words.text, {words.heavy, room.h}, room);
    label(c, words.text, font, words.place(font, middle), {.line = line, .lineWidth = font.size * .09});
}

void backdrop(cairo_t* c, const Look& look, const Words& heading) {
    const Area whole{3, 3, bonusArt::size.width - 6, bonusArt::size.height - 6};
    Layer ground(c, whole);
    festiveGround(ground, look);
    // The list of winners has the whole side beside the hall, since the rays and coins in there end at its edge.
    panel(ground, {bonusArt::hall.x + bonusArt::hall.width, -20, 400, 600}, 0, {look.hue.light, look.hue.deep * .6, look.hue.deep * .3});
    // Rays, motes and the side panel run out to the layer's square corners, so the rounding comes
    // after them. The inner shadow then follows the rounded edge, and the gold frame, 7 wide,
    // covers the cut.
    fade(ground, painted(plate(whole.grown(-2), 28), white));
    innerShadow(ground, alpha(look.hue.deep * .3, .9), {0, 0}, 14);
    ground.put(c);
    Figure p(c, whole.grown(3));
    p.add(matter::cast(metal::gold), drawn(plate(whole.grown(-3), 28), white, 7));
    p.outline({0x1a0a04, .9});
    p.canvas.put(c);
    winnersBoard(c, look, heading);
}

void titleRibbon(cairo_t* c, const Hue& hue, const Words& words, Size size) {
    const double w = size.w, top = size.h * .14, foot = size.h * .74, drop = size.h * .15;
    Figure p(c, size);
    // The tail hangs lower than the band by `drop` and ends at .89 of the height, so it stays
    // within `size`. It is added first, because the band starts at x = 40 and has to cover the
    // tail's inner end at 70.
    const Shape tail = facet({{4, top + drop}, {70, top + drop}, {70, foot + drop}, {4, foot + drop}, {26, (top + foot) / 2 + drop}});
    p.addPair(matter::forged(metal::gold, 2), tail);
    // The same tail at .86 of its size leaves a gold rim around the cloth.
    p.addPair(matter::cloth, scaled(tail, {48, (top + foot) / 2 + drop}, .86, .86), down(top, size.h, {{0, hue.body}, {1, hue.deep}}));
    // A dark triangle between the band's lower edge and the tail looks like the fold behind the
    // ribbon.
    p.markPair(painted(facet({{42, foot}, {70, foot}, {70, foot + drop}}), hue.deep * .5));
    p.add(matter::forged(metal::gold, 3), plate(40, top, w - 80, foot - top, 10));
    p.add(matter::lacquer(3), plate(45, top + 5, w - 90, foot - top - 10, 6), glazed(top - 22, foot + 8, hue));
    p.outline(alpha(hue.deep * .3, .95), 1.3);
    place(c, p.canvas, 3);
    goldWords(c, words, {w / 2, (top + foot) / 2}, {w - 116, (foot - top) * .68}, hue.deep * .45);
    glint(c, {50, top + 2}, 9);
    glint(c, {w - 62, foot - 2}, 7);
}

void noticeBoard(cairo_t* c, const Hue& hue, const Words& words, Size size) {
    const Area board{12, 16, size.w - 24, size.h - 36};
    panel(c, board, 26, hue, {.width = 11});
    // 5.5 is half of the frame's width of 11, as 6 is half of 12 in prizeBoard(). Change the two
    // together, or the bulbs leave the middle of the frame.
    bulbBorder(c, board.grown(-5.5));
    goldWords(c, words, board.middle(), {board.w - 60, 50}, hue.deep * .4);
}

// A winner appears above the board, and gold pours out.
void prizeBoard(cairo_t* c, const Look& look, const Words& words, Size size) {
    const Hue& hue = look.hue;
    const Point middle{size.w / 2, size.h / 2};
    // The other pieces are set from `middle` or from this board, 420 x 214. The winner is placed
    // before the panel, which therefore hides the lower part of the figure.
    const Area board{middle.x - 210, middle.y - 104, 420, 214};
    for (const double reach : {2.8, 1.3}) placed(painted(disc({0, 0}, 80), fading({0, 0}, 80, {0xfffbe0, .95})), {middle.x, 80}, reach, 1)(c);
    Figure winner(c, Size{size.w, 340});
    look.winner(winner);
    winner.outline({0x2a0c08, .95}, 1.4);
    place(c, winner.canvas, 4);
    // Coins that fly up and over in arcs; the nearest are the largest.
    for (const auto& [x, y, radius] : {std::tuple{-196., -158., 17.}, {-232., -112., 21.}, {-244., -50., 28.}, {-236., 24., 20.}, {200., -158., 18.},
                                       {232., -118., 22.}, {246., -62., 25.}, {238., 12., 29.}}) {
        // The remainder varies the coins by their radius and stays below .8: 17 gives .2, so that
        // coin gets .5.
        const Point at = middle + Point{x, y};
        starCoin(c, at, radius, {.3 + std::fmod(radius, .8), x, y});
        glint(c, at + Point{radius, -radius}, radius * .4);
    }
    panel(c, board, 30, {hue.light, hue.body * .8, hue.deep * .7}, {.width = 12});
    bulbBorder(c, board.grown(-6));
    // The heap is drawn around its own origin and then made smaller: a half width of 330 becomes
    // 205, just inside the board's 210.
    placed([&](cairo_t* c) { treasure(c, {{0, 0}, 330, 100, 7}); }, {middle.x, board.y + board.h - 14}, .62)(c);
    for (const auto& [x, y, radius] : {std::tuple{-226., -6., 33.}, {218., -20., 38.}, {-170., 34., 26.}, {150., 36., 29.}})
        starCoin(c, {middle.x + x, board.y + board.h + y}, radius, {.4, x, y});
    // The ribbon is 430 wide, so an offset of 215 centres it. Its band covers y -127 to -69 from
    // the middle and so lies across the board's top edge at -104.
    placed([&](cairo_t* c) { titleRibbon(c, hue::red, words, {430, 96}); }, {middle.x - 215, middle.y - 140})(c);
}

void prizeTicket(cairo_t* c, Size size) {
    const double w = size.w, h = size.h;
    // `in` is the distance from the edge. The two points at h / 2 aren't corners and lie 13
    // further in, which makes a rounded bite in each side. Insets of 4 and 10 leave a gold rim 6
    // wide.
    const auto ticket = [&](double in) {
        return blob({{in, in, corner}, {w - in, in, corner}, {w - in, h * .34, corner}, {w - in - 13, h / 2}, {w - in, h * .66, corner},
                     {w - in, h - in, corner}, {in, h - in, corner}, {in, h * .66, corner}, {in + 13, h / 2}, {in, h * .34, corner}});
    };
    Figure p(c, size);
    p.add(matter::forged(metal::gold, 3), ticket(4));
    p.mark(ticket(10), down(0, h, {0x14040e, 0x4a0c28}));
    p.outline({0x1a0a04, .9});
    place(c, p.canvas, 2);
}

void darkPlate(cairo_t* c, const Hue& hue, Size size) {
    // The radius is half of the plate's height, so the ends are half circles: a size.h of 40 gives
    // a height of 32 and a radius of 16.
    panel(c, {3, 2, size.w - 6, size.h - 8}, size.h / 2 - 4, {hue.light, hue.deep * .6, hue.deep * .3});
}

void tokenPlate(cairo_t* c, const Look& look, Size size) {
    // The plate starts 14 to the right, so that the token overlaps its left end. The token has a
    // fixed radius of 29 and needs a size.h of at least 60 to fit.
    placed([&](cairo_t* c) { darkPlate(c, look.hue, {size.w - 14, size.h - 10}); }, {14, 7})(c);
    const Point at{size.h / 2, size.h / 2 - 1};
    Figure p(c, size);
    p.add(matter::forged(metal::gold, 3), star(at, 14, 29, 26));
    p.add(matter::enamel, disc(at, 21), glazed(at.y - 21, at.y + 21, look.trim));
    p.add(matter::chased(metal::gold, 6), star(at, 5, 16, 7));
    p.outline({0x1a0a04, .9});
    place(c, p.canvas, 2);
}

}  // namespace art::promo
