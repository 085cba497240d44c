/*
 * Draws the fixtures of a lobby, from captions, headings and buttons to a banner and small signs.
 * Most functions lay their parts out from the size or area they are given. Solid parts are
 * collected in a Figure and reach the cairo context only when place is called, so whatever must
 * lie on top of them is drawn after that. Flat signs are drawings around the origin, which sign
 * scales and moves to their spot.
 */
#include "media/lobby/chinese/Fixtures.h"

#include "media/lobby/Buttons.h"
#include "media/lobby/marks/WordMark.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/stacked/Cabinet.h"
#include "media/parts/Buttons.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"

namespace art::fixture {

// The font starts at the height of the room and is fitted to its width. The anchor sets both the
// point and the side of the text that meets it: in a room at x = 10, 200 wide, .5 puts the text's
// middle at 110.
void caption(cairo_t* c, const Words& words, const Area& room, double anchor) {
    const Font font = fitted(words.text, {words.heavy, room.h, 1}, {room.w, room.h * 1.1});
    label(c, words.text, font, {room.x + room.w * anchor, words.place(font, room.middle()).y},
          {.fill = {0xffffff, 0xfff1c8}, .line = {0x140808, .85}, .lineWidth = room.h * .07}, anchor);
}

void heading(cairo_t* c, const BrandLook& brand, const Words& words, const Area& at) {
    placed([&](cairo_t* c) { pointedPlate(c, brand, {at.w, at.h}); }, {at.x, at.y})(c);
    // The 110 keeps the words off the pointed ends, so the area must be wider than that; 400
    // leaves 290 for text.
    const Font font = fitted(words.text, words.in(brand.face, at.h * .52, 4), {at.w - 110, at.h * .6});
    label(c, words.text, font, words.place(font, at.middle() - Point{0, 2}),
          {.fill = {0xffffff, 0xfff0b0, 0xffc840}, .line = Colour(brand.panel) * .6, .lineWidth = 2});
}

// The glyph may be null, and then the words start 12 from the left. With a size of 200 x 67 the
// area is 60 high: a glyph is centred 30 from its left edge, and the words begin at 48 with a
// width of 134.
void worded(cairo_t* c, const BrandLook& brand, const Words& words, const Hue& hue, bool pressed, Size size, const Drawing* glyph) {
    const Area area{3, 2, size.w - 6, size.h - 7};
    const Drawing face = [&](cairo_t* c) {
        const double left = glyph ? area.h * .8 : 12, high = area.h * .46;
        if (glyph) sign(c, *glyph, {area.x + area.h * .5, area.middle().y}, area.h * .22);
        wordsWithin(c, words, {area.x + left, area.y + 4, area.w - left - 12, area.h - 8}, high, {.line = hue.deep * .6, .lineWidth = 1.8});
    };
    button(c, area, {.hue = hue, .pressed = pressed, .metal = &brand.metal, .corner = area.h * .36, .sign = face});
}

// The knob and the caption swap sides with the state. At 120 x 48 the knob spans 78 to 114 when
// on, with the caption from 14 to 76; when off, it spans 6 to 42 and the caption 44 to 106. The
// width must exceed the height by more than 10, or no room is left for words.
void toggle(cairo_t* c, const BrandLook& brand, const Words& words, bool on, Size size) {
    const Area track{4, 7, size.w - 8, size.h - 16};
    const Hue& hue = on ? hue::green : hue::steel;
    panel(c, track, track.h / 2, {hue.light, hue.body * (on ? 1 : .6), hue.deep}, {&brand.metal, 2.4});
    const double knob = size.h - 8;
    caption(c, words, {on ? 14 : knob + 4, track.y + 10, size.w - knob - 18, track.h - 20});
    Figure p(c, size);
    p.add(matter::pearl, disc({on ? size.w - knob / 2 - 4 : knob / 2 + 4, track.middle().y}, knob / 2 - 2), on ? 0xfff6e0 : 0xc8ccd8);
    p.outline({0x140808, .6}, .8);
    place(c, p.canvas, 2);
}

// Only the width follows the size. The heights are fixed and the middle tassel ends at 650, so a
// lower picture would lose it.
void banner(cairo_t* c, const BrandLook& brand, Size size) {
    const double x = size.w / 2;
    // The lower corners rise by .6 of the inset and the tip by all of it, which keeps the slanted
    // hem nearly parallel. At a width of 460 it falls 70 over 200; with an inset of 15, 64 over
    // 185.
    const auto cloth = [&](double inset) {
        return facet({{30 + inset, 40 + inset}, {size.w - 30 - inset, 40 + inset}, {size.w - 30 - inset, 530 - inset * .6},
                      {x, 600 - inset}, {30 + inset, 530 - inset * .6}});
    };
    const Hue panelHue = brand.panelHue();
    const Matter trim = matter::cast(brand.metal);
    Figure p(c, size);
    p.addPair(matter::silk, wire({{90, -4}, {70, 36}}, 3.4), 0xe8b040);
    p.add(matter::lacquer(3), cloth(0), down(40, 600, {{0, mix(panelHue.body, brand.ground, .5)}, {.35, panelHue.body}, {1, panelHue.deep}}), [&](cairo_t* c) {
        // Odd rows start half a step further left than even ones, so the clouds are staggered.
        for (int row = 0; row < 9; ++row)
            for (double left = row % 2 ? 40 : 90; left < size.w; left += 100)
                painted(motif::cloudScroll({left, 80 + row * 62.}, 26), alpha(panelHue.light, .07))(c);
    });
    p.add(trim, drawn(cloth(2), white, 5));
    p.add(trim, drawn(cloth(15), white, 1.8));
    p.add(matter::lacquered, plate(16, 28, size.w - 32, 20, 8), 0x6a2410);
    p.addPair(trim, disc({16, 38}, 13));
    p.add(trim, motif::cloudScroll({x - 3, 538}, 40), white, motif::cloudCurls({x - 3, 538}, 40, 0x6a3404));
    // A tassel hangs from each lower corner and from the tip; the disc comes second to cover its
    // upper end.
    for (const Point at : Line{{32, 530}, {size.w - 32, 530}, {x, 598}}) {
        p.add(matter::silk, strand({at + Point{0, 8}, at + Point{0, 52}}, 8, 17), down(at.y, at.y + 54, {0xf0302c, 0xa00c14}));
        p.add(trim, disc(at + Point{0, 4}, 7));
    }
    place(c, p.canvas, 6);
    // The word mark goes straight to the context, so it has to wait until the banner has been
    // placed.
    placed([&](cairo_t* c) { wordMark(c, brand, {390, 138}); }, {x - 195, 86})(c);
}

// The picture gets a square 20 lower than the whole. It reaches 4 into the caption's strip, so the
// words are drawn after it.
void overWords(cairo_t* c, const Words& words, Size size, const std::function<void(cairo_t*, Size)>& picture) {
    const double side = size.h - 20;
    placed([&](cairo_t* c) { picture(c, {side, side}); }, {(size.w - side) / 2, 0})(c);
    caption(c, words, {4, size.h - 24, size.w - 8, 19});
}

void megaphone(cairo_t* c, Size size) {
    fit(c, {44, 40}, size, [](cairo_t* c) {
        Figure p(c, Size{44, 40});
        // The handle comes first, so that the horn covers its upper end.
        p.add(matter::wood, wire("14,22 17,34", 5), 0x8a3c14);
        p.add(matter::cast(metal::brass), blob("4,15 | 18,13 33,4 | 33,34 | 18,25 4,23 |"));
        p.add(matter::cast(metal::gold), oval({34, 19}, 5.4, 16));
        p.mark(oval({35, 19}, 2.8, 12), 0x4a2406);
        p.outline({0x1a0a02, .9}, .8);
        place(c, p.canvas, 1.2);
    });
}

void reconnectTag(cairo_t* c, const Words& words, Size size) {
    const Area tag{3, 2, size.w - 6, size.h - 6};
    panel(c, tag, tag.h / 2, hue::green, {.width = 2});
    // The plug reaches 1.2 to both sides; at a scale of 13 around x = 28 it ends at 43.6, clear of
    // the caption at 48.
    const Drawing plug = painted(together({plate(-1.2, -.1, .4, .2), plate(-.85, -.5, .6, 1, .2), plate(-.3, -.34, .4, .16), plate(-.3, .18, .4, .16),
                                           plate(.28, -.5, .6, 1, .2), plate(.8, -.1, .4, .2)}), white);
    sign(c, plug, {28, tag.middle().y}, 13);
    caption(c, words, {48, tag.y + 7, size.w - 60, tag.h - 14});
}

void chosenRing(cairo_t* c, Size size) {
    const Shape circle = disc({size.w / 2, size.h / 2}, size.w / 2 - 7);
    // The ring is drawn on a layer of its own, because its glow is made from that layer. The glow
    // is laid down first and the sharp ring put over it.
    Layer light(c, {0, 0, size.w, size.h});
    drawn(circle, 0xe8ffc8, 3.4)(light);
    shadow(c, light, hue::green.light, {0, 0}, 2.4, 2);
    light.put(c);
}

const Drawing headset = all({drawn(arc({0, -.05}, .72, pi, 2 * pi), white, .2), drawn(curve(".76,.4 .56,.78 .1,.86"), white, .13),
                             painted(together({plate(-.98, -.15, .42, .72, .18), plate(.56, -.15, .42, .72, .18), oval({0, .86}, .22, .15)}), white)});
// The pencil is built upright, with a gap below its end piece, and then turned by an eighth of a
// circle.
const Drawing pencil = painted(turned(together({plate(-.24, -1.05, .48, .3, .1), plate(-.24, -.66, .48, 1.16),
                                                facet("-.24,.6 .24,.6 0,1.1")}), {0, 0}, pi / 4), white);
const Drawing tick = drawn(curve("-.72,.04 -.22,.56 | .76,-.56"), white, .34);
const Drawing backspace = drawn(together({facet("-1.2,0 -.55,-.7 1.1,-.7 1.1,.7 -.55,.7"), curve("-.1,-.3 .5,.3"), curve("-.1,.3 .5,-.3")}), white, .18);

Drawing fourTiles(double phase) {
    std::vector<Shape> tiles;
    for (int i = 0; i < 4; ++i) {
        const Point at = dial(pi / 4 + i * pi / 2, .68);
        tiles.push_back(plate(Area{at.x, at.y, 0, 0}.grown(.37 + .04 * std::cos(2 * pi * (phase - i / 4.))), .14));
    }
    return painted(together(tiles), white);
}

}  // namespace art::fixture
