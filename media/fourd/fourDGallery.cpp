// The pictures of the lottery's theme, drawn in either of its two looks.
#include "media/fourd/FourDLook.h"
#include "media/parts/Buttons.h"
#include "media/parts/Coins.h"
#include "media/parts/Glyphs.h"
#include "records/fourd/FourDSkin.h"

namespace art {

namespace {

Area whole(const Wanted& wanted) { return {0, 0, wanted.size.w, wanted.size.h}; }

// ---------------------------------------------------------------- emblems, on 128 x 128 units

void cloverEmblem(Figure& figure) {
    figure.add(matter::enamel, disc({64, 64}, 54), 0xf4ffe0);
    // The stem comes before the leaves, which cover its upper end. Each leaf is the same heart
    // above (64, 62), turned by 45, 135, 225 or 315 degrees.
    figure.add(matter::leaf, strand("64,66 68,90 80,108", 7, 5), 0x1a7a2c);
    for (int i = 0; i < 4; ++i) figure.add(matter::leaf, turned(heart({64, 41}, 21), {64, 62}, pi / 4 + i * pi / 2), 0x2cb440);
}

void cometEmblem(Figure& figure) {
    figure.add(matter::enamel, disc({64, 64}, 54), 0x3a1c8c);
    // The middle tail, i = 0, is yellow and the outer two are orange. All start at (48, 80), where
    // the star drawn afterwards covers their joint.
    for (int i = -1; i <= 1; ++i)
        figure.add(matter::silk, strand({{48, 80}, {72. + 7 * i, 56. + 7 * i}, {98. + 12 * i, 32. + 14 * i}}, 22, 2), i ? 0xff7a2a : 0xffd23c);
    figure.add(matter::gem, star({47, 81}, 5, 27, 13, .3), 0xfff4b0);
}

void crownEmblem(Figure& figure) {
    figure.add(matter::enamel, disc({64, 64}, 54), 0xb81830);
    figure.add(matter::forged(metal::gold, 4), facet("32,86 24,44 46,62 64,32 82,62 104,44 96,86"));
    figure.add(matter::forged(metal::gold, 3), plate(31, 84, 66, 13, 4));
    for (const Point tip : {Point{24, 43}, {64, 30}, {104, 43}}) figure.add(matter::pearl, disc(tip, 6), white);
    figure.add(matter::gem, disc({64, 70}, 8), 0x2a8af4);
}

void addEmblems(Gallery& gallery, const FourDLook& look) {
    constexpr void (*signs[])(Figure&) = {cloverEmblem, cometEmblem, crownEmblem};
    // Signs and names are matched by index. The check catches a missing or extra one, but not a
    // changed order, which would put a sign under another brand's key.
    static_assert(std::size(signs) == std::size(fourd::emblems));
    // These pictures keep a reference to `look`, as many below do, so the look must outlive the
    // gallery. The two looks in fourDGallery() are static and do.
    for (std::size_t i = 0; i < std::size(signs); ++i)
        gallery.add(std::string("brand/").append(fourd::emblems[i]), [&look, draw = signs[i]](cairo_t* c, const Wanted& wanted) {
            Figure figure(c, wanted.size);
            draw(figure);
            // The finish changes the sign but not the metal ring, which is added later and hides
            // the rim of the enamel.
            if (look.finish) look.finish(figure.canvas);
            figure.add(matter::cast(*look.metal), ring({64, 64}, 60, 52));
            place(c, figure.canvas, 2);
        });
}

// ---------------------------------------------------------------- the screen

// Beams of light behind the tables, framed by the ornament of the screen's look.
void festiveGround(cairo_t* c, const FourDLook& look, const Area& area, bool list) {
    const Area inner = area.grown(-3);
    const Point lamp{inner.x + inner.w / 2, inner.y - 40};
    Layer ground(c, area);
    painted(plate(inner, 16), around(lamp, inner.h * 1.35, {{0, look.panelHue.body * 1.5}, {.5, look.panelHue.body}, {1, look.panelHue.deep}}), [&](cairo_t* c) {
        // 13 beams fan out around pi / 2, which is straight down. Each is .1 radians wide and the
        // next starts .1 further on, so the gaps are as wide as the beams. The outermost lean 1.2
        // radians to either side.
        for (int beam = -6; beam <= 6; ++beam)
            painted(facet({lamp, polar(lamp, pi / 2 + beam * .2 - .05, 1000), polar(lamp, pi / 2 + beam * .2 + .05, 1000)}),
                    fading(lamp, inner.h * 1.2, alpha(look.panelHue.light, .22)))(c);
    })(ground);
    // The show gets fixed heights, y = 290 to 552, and just its width follows the board. A lower
    // board would cut it off.
    if (list) look.show(ground, {inner.x + 14, 290, inner.w - 28, 262});
    // The finish works on ground, beams and show together, before they reach the canvas. The metal
    // edge and the border come later and stay as drawn.
    if (look.finish) look.finish(ground);
    ground.put(c);
    drawn(plate(inner.grown(-1), 16), toneAt(*look.metal, .8), 3)(c);
    look.border(c, area.grown(-8));
}

// The golden ticket with a punched edge, on the board where players choose numbers. Beside the ticket stand the choices
// that apply to all of its lines.
void goldenSlip(cairo_t* c, const FourDLook& look, const Area& board) {
    // This already draws the border, but the ticket begins 9 units from the left and 7 from the
    // top and covers part of it. So the border is drawn once more at the end.
    festiveGround(c, look, board, false);
    const Area paper{9, 7, 590, 458};
    const double right = paper.x + paper.w, foot = paper.y + paper.h;
    Layer sheet(c);
    painted(plate(paper, 13), along({paper.x, paper.y}, {right, foot}, {0xfff2c0, 0xffd566, 0xffe9a4, 0xf4b43a}), [&](cairo_t* c) {
        // A line swings 7 units up and down, so some that start below the foot still reach the
        // paper: the one at y = 466 rises to 459, above the foot at 465.
        for (double y = paper.y; y < foot + 20; y += 9) {  // wavy lines, as on banknotes
            Line wave;
            for (double x = paper.x; x <= right; x += 12) wave.push_back({x, y + 7 * std::sin(x / 38 + y / 60)});
            drawn(curve(wave), {0xb8640c, .16}, 1.2)(c);
        }
    })(sheet);
    // Only the opacity of these discs matters, since DEST_OUT removes the sheet wherever the punch
    // is opaque. Their centres lie on the right edge, so half circles are cut out. This needs the
    // sheet's own layer; on `c` it would cut the ground as well.
    Layer punch = sheet.blank();
    for (double y = paper.y + 14; y < foot - 6; y += 20) painted(disc({right, y}, 5), white)(punch);
    sheet.merge(punch, CAIRO_OPERATOR_DEST_OUT);
    place(c, sheet, 4);
    look.border(c, board.grown(-8));
}

void addBoards(Gallery& gallery, const FourDLook& look) {
    const auto bar = [&look](cairo_t* c,
                             const Area& area) { painted(plate(area), down(area.y, area.y + area.h, {{0, look.panelHue.body * 1.25}, {1, look.panelHue.deep}}))(c); };
    const auto framed = [&](const Picture& picture, double corner, double rim, double opacity) {
        gallery.add(picture.key, [=, &look](cairo_t* c,
                                            const Wanted& wanted) { panel(c, whole(wanted).grown(-3), corner, look.panelHue, {look.metal, rim}, opacity); });
    };
    gallery.add(fourd::background.key, [&look](cairo_t* c, const Wanted&) {
        look.scene(c);
    });
    gallery.add(fourd::host.key, [&look](cairo_t* c, const Wanted& wanted) {
        // Hosts are drawn in the background's units. The shift puts the middle of the background
        // at the middle of the picture: with widths of 960 and 400, x moves by -280 and 480 lands
        // at 200.
        cairo_translate(c, (wanted.size.w - fourd::background.size.width) / 2, 0);
        look.host(c);
    });
    gallery.add(fourd::topBanner.key, [&look, bar](cairo_t* c, const Wanted& wanted) {
        bar(c, whole(wanted));
        look.band(c, {0, wanted.size.h - 9, wanted.size.w, 9});
    });
    gallery.add(fourd::btmBar.key, [&look, bar](cairo_t* c, const Wanted& wanted) {
        bar(c, whole(wanted));
        painted(plate(0, 0, wanted.size.w, 4), down(0, 4, {{0, toneAt(*look.metal, .95)}, {1, toneAt(*look.metal, .5)}}))(c);
    });
    gallery.add(fourd::board.key, [&look](cairo_t* c, const Wanted& wanted) {
        const Area all = whole(wanted), middle{all.x + 11, all.y + 4, all.w - 22, all.h - 8};
        panel(c, middle, 20, {look.panelHue.light, mix(look.panelHue.body, look.panelHue.deep, .1), mix(look.panelHue.body, look.panelHue.deep, .7)}, {look.metal, 3}, .96);
        clipped(plate(middle.grown(-6), 16), [&](cairo_t* c) {  // light from above falls on the three prizes
            const double x = all.w / 2;
            Layer cone(c);
            painted(facet({{x - 60, 0}, {x + 60, 0}, {x + 350, 215}, {x - 290, 215}}), down(0, 215, {{0, {0xfff0b0, .45}}, {.6, {0xfff0b0, .2}}, {1,
                {0xfff0b0, 0}}}))(cone);
            blur(cone, 7);
            cone.put(c);
        })(c);
        look.border(c, middle.grown(-11));
    });
    gallery.add(fourd::slipBoard.key, [&look](cairo_t* c, const Wanted& wanted) { goldenSlip(c, look, whole(wanted)); });
    gallery.add(fourd::drum.key, [&look](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        // The horizontal middle follows the wanted width, but the heights are fixed. The stand
        // comes first, and the drum, which reaches y = 72, sinks 10 units into it.
        const Point middle{wanted.size.w / 2, 39};
        figure.add(matter::forged(*look.metal, 2), facet({{middle.x - 14, 62}, {middle.x + 14, 62}, {middle.x + 27, 74}, {middle.x - 27, 74}}));
        glassDrum(figure, middle, 32, *look.metal);
        numberedBall(figure, {13, 22}, 11, 4), numberedBall(figure, {wanted.size.w - 13, 20}, 11, 2);
        figure.outline({0x0c0420, .8}, 1);
        place(c, figure.canvas, 2);
    });
    for (const Picture& wide : {fourd::historyBoard, fourd::questionBoard})
        gallery.add(wide.key, [&look, list = wide.key == fourd::historyBoard.key](cairo_t* c, const Wanted& wanted) {
            festiveGround(c, look, whole(wanted), list);
        });
    framed(fourd::profile, 26, 2, 1);
    gallery.add(fourd::packageBg.key, [&look](cairo_t* c, const Wanted& wanted) {
        painted(plate(whole(wanted).grown(-2), 14), look.paper.body)(c);
        drawn(plate(whole(wanted).grown(-2), 14), toneAt(*look.metal, .8), 3)(c);
    });
    gallery.add(fourd::coinBar.key, [&look](cairo_t* c, const Wanted& wanted) { field(c, whole(wanted).grown(-1), 17, look.panelHue); });
    gallery.add(fourd::coinIcon.key, [](cairo_t* c, const Wanted& wanted) { coin(c, whole(wanted).middle(), wanted.size.h / 2 - 3); });
}

// ---------------------------------------------------------------- the tickets of a slip

// One line of the ticket: a stub for the number, which ends at a row of holes, a tick, three stakes and the price.
void ticket(cairo_t* c, const FourDLook& look, const Wanted& wanted, bool blank, bool current) {
    const Area line = whole(wanted).grown(-3);
    const double foot = line.y + line.h, tear = fourd::numberWidth + 1, middle = line.middle().y;
    const Shape row = plate(line, 8), stub = plate(line.x, line.y, tear - line.x, line.h);
    std::vector<Shape> wells;
    // Each well is 5 units inside its stake column on both sides. In a column 60 wide that starts
    // at 200, it runs from 205 to 255. The permute column before the first stake gets no well.
    for (int stake = 0; stake < 3; ++stake)
        wells.push_back(plate(fourd::numberWidth + fourd::permuteWidth + stake * fourd::stakeWidth + 5, 9, fourd::stakeWidth - 10, wanted.size.h - 18, 6));
    const Colour ink = mix(look.panelHue.body, look.panelHue.deep, .4);

    if (current) {
        // The row goes on a layer so that its glow can be made from it and put on the canvas
        // before the row itself.
        Layer lit(c);
        painted(row, white)(lit);
        shadow(c, lit, alpha(look.accent.body, .9), {0, 0}, 3, 2);
        lit.put(c);
    } else painted(row, alpha(white, blank ? .22 : .95))(c);
    // The stub has square corners, but on the left it must follow the rounded row. The clip sees
    // to that.
    clipped(row, all({painted(stub, blank ? Paint(Colour{0xc87414, .16}) : down(line.y, foot, {0xfff4b8, 0xffcf40, 0xf8a420})),
                      painted(together(wells), alpha(white, blank ? .5 : 1))}))(c);
    // Circles at x = 28, 54, 80 and 106 with a radius of 11 leave gaps of 4. They end at 117, so a
    // narrower number column would let them cross the tear.
    if (blank && !current)  // a place for each digit
        for (int digit = 0; digit < 4; ++digit) {
            const Shape place = disc({28. + digit * 26, middle}, 11);
            painted(place, alpha(white, .75))(c), drawn(place, alpha(ink, .35), 1.3)(c);
        }
    drawn(together(wells), alpha(ink, blank ? .28 : .5), 1.3)(c);
    for (double y = line.y + 5; y < foot - 2; y += 7) painted(disc({tear, y}, 1.7), alpha(ink, .45))(c);
    drawn(row, current ? Paint(look.accent.body) : Paint(alpha(ink, blank ? .22 : .5)), current ? 3 : 1.3)(c);
}

void addTickets(Gallery& gallery, const FourDLook& look) {
    const auto add = [&](const Picture& kind, bool blank, bool current) {
        gallery.add(kind.key, [=, &look](cairo_t* c, const Wanted& wanted) { ticket(c, look, wanted, blank, current); });
    };
    add(fourd::blankTicket, true, false);
    add(fourd::writtenTicket, false, false);
    add(fourd::currentTicket, false, true);
}

// ---------------------------------------------------------------- the theme

void addButtons(Gallery& gallery, const FourDLook& look) {
    using namespace fourd::style;
    const auto add = [&](const fourd::Style& style, Hue up, Hue down, double corner, const Drawing* glyph = nullptr) {
        // Adds two pictures for each style, one at rest and one pressed. They differ in key and
        // hue alone, so the face keeps its place when the pictures are swapped.
        for (const bool pressed : {false, true})
            gallery.add(pressed ? style.down : style.up.key, [=, &look](cairo_t* c, const Wanted& wanted) {
                // At least 3 units stay free under the face. A picture 50 high without bottom
                // padding gets a face 43 high that ends at y = 45.
                const double foot = std::max(3., style.padding.bottom);  // the label is centred above it
                const Area area{2, 2, wanted.size.w - 4, wanted.size.h - 4 - foot};
                Button face{.hue = pressed ? down : up, .metal = look.metal, .corner = corner};
                // The sign refers to locals of this call, which last until button() returns. The
                // picture itself keeps the pointer `glyph`, so that must point to something as
                // lasting as the glyphs below.
                if (glyph) face.sign = [&](cairo_t* c) { sign(c, *glyph, area.middle(), area.h * .3); };
                button(c, area, face);
            });
    };
    for (const fourd::Style& style : {btn1, subBtn, mainType}) add(style, look.button, look.accent, 20);
    add(match, look.panelHue, look.accent, 10);
    add(brandCheck, look.panelHue, look.accent, 22);
    add(btn2, look.button, look.accent, 7);
    // Green here and red below are the same in both looks, but when pressed these buttons take the
    // look's accent like the others.
    add(betBtn, hue::green, look.accent, 7);
    add(close, hue::red, look.accent, 24, &glyph::cross);
    add(setting, look.button, look.accent, 25, &glyph::gear);
}

void addBoxes(Gallery& gallery, const FourDLook& look) {
    using namespace fourd::style;
    const auto add = [&](std::string_view key, Colour fill, Colour edge, Colour behind = {0, 0}) {
        gallery.add(key, [=](cairo_t* c, const Wanted& wanted) {
            // Fills the whole picture, corners included, before the rounded box. The default is
            // fully transparent and changes nothing.
            filled(behind)(c);
            painted(plate(whole(wanted).grown(-1), 3.5), down(0, wanted.size.h, {{0, fill * 1.3}, {1, fill * .85}}))(c);
            drawn(plate(whole(wanted).grown(-1), 3.5), edge, 1.2)(c);
        });
    };
    const Hue& panelHue = look.panelHue;
    const Colour line = mix(panelHue.body, panelHue.light, .5);
    // The player's bets are a table of these boxes in front of a scene, which mustn't show between them.
    add(value.up.key, look.paper.body, look.paper.deep, look.paper.deep);
    add(valueInput.down, look.paper.light, look.accent.body);
    const Colour heading = mix(panelHue.body, panelHue.deep, .3);
    add(title.up.key, heading, heading);
    add(box.up.key, 0xffc43c, 0x8a4a08);  // golden, since the box shows money
    add(blackTitle.up.key, panelHue.deep * .35, line);
    add(blackValue.up.key, panelHue.deep * .9, line);
    add(search.up.key, 0xe8eef4, line);
    add(search.down, white, look.accent.body);
    add(fourd::scrollBar.key, look.accent.light, look.accent.deep);
    gallery.add(prizeItem.up.key, [&look](cairo_t* c, const Wanted& wanted) {
        painted(plate(whole(wanted).grown(-1.5), 8), down(0, wanted.size.h, {0xfffbe0, 0xffd860, 0xf0a828}))(c);
        drawn(plate(whole(wanted).grown(-1.5), 8), look.accent.deep, 2)(c);
    });
}

void addIcons(Gallery& gallery, const FourDLook& look) {
    const auto add = [&](const Picture& icon, Drawing draw) { gallery.add(icon.key, [draw](cairo_t* c, const Wanted&) { draw(c); }); };
    const auto box = [&](Colour fill) { return all({painted(plate(3, 3, 26, 26, 6), fill), drawn(plate(3, 3, 26, 26, 6), mix(look.panelHue.body, look.panelHue.light, .3), 2)}); };
    const auto lens = [](Colour colour) { return drawn(together({disc({11, 11}, 7.5), curve("17,17 23,23")}), colour, 3); };
    add(fourd::arrow, painted(facet("1,2 17,2 9,13"), white));
    // This one points up, with its tip at y = 1; the one before points down, with its tip at y =
    // 13.
    add(fourd::arrowDown, painted(facet("1,12 17,12 9,1"), white));
    add(fourd::searchIcon, lens(0x8a94a0));
    add(fourd::searchIconDown, lens(look.accent.body));
    add(fourd::tickBox, box(white));
    add(fourd::tick, all({box(look.accent.body), drawn(curve("9,16 14,22 | 24,9"), white, 4)}));
    add(fourd::tickBoxX, all({box(0x40464e), drawn(together({curve("10,10 22,22"), curve("22,10 10,22")}), 0x9aa0a8, 3)}));
}

}  // namespace

Gallery fourDGallery(const fourd::FourDSkin& skin) {
    // Built at the first call and kept until the program ends, since the pictures refer to them
    // afterwards.
    static const FourDLook studio = studioLook(), mosaic = mosaicLook();
    // Compares addresses, not contents: a copy of FourD_Screen would get the mosaic look, as would
    // any other skin.
    const FourDLook& look = &skin == &fourd::FourD_Screen ? studio : mosaic;
    Gallery gallery;
    for (const auto add : {addBoards, addTickets, addButtons, addBoxes, addIcons, addEmblems}) add(gallery, look);
    gallery.addText(fourd::words, fourDWords());
    return gallery;
}

}  // namespace art
