// A roof terrace after rain, with a table of polished wood and green leather. A black cat sits at its head.
#include "media/dominoes/Tiles.h"
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/characters.h"
#include "media/parts/Buttons.h"
#include "media/parts/Cats.h"
#include "media/parts/Eyes.h"
#include "media/parts/Glyphs.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/Chips.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_domino_multiplayer {

// These are plain numbers, so they must become a Colour before they are multiplied, as in
// Colour(coat) * .8.
constexpr std::uint32_t neon = 0x58e0a0, coat = 0x262836;

// A cat's head, 100 wide. `at` is the point between the eyes.
static void cat(Figure& figure, Point at) {
    // Shapes are written around the point between the eyes. They are mirrored at x = 0 first and
    // moved afterwards; the other way round, the second half would land on the far side of the
    // picture's left edge.
    const auto both = [&](const Matter& matter, const Shape& shape,
                          Colour colour) { figure.add(matter, moved(together({shape, mirrored(shape, 0)}), at), colour); };
    figure.add(matter::fur, oval(at + Point{0, 74}, 56, 48), Colour(coat) * .8);
    // The ears come before the head, which covers their roots. The eyes are missing here because
    // catsEyes() draws them, which lets the eye clip use them without a head.
    both(matter::fur, facet("14,-30 48,-62 50,-12"), coat);
    both(matter::skin, facet("26,-31 43,-48 44,-22"), 0x8a4a68);
    figure.add(matter::fur, oval(at + Point{0, 4}, 52, 42), coat);
    both(matter::fur, oval({9, 24}, 11, 8), 0x44485c);
    figure.add(matter::lacquered, moved(facet("-6,13 6,13 0,21"), at), 0xe880a0);
    for (const char* whisker : {"14,22 44,16 70,20", "14,26 42,27 66,36"})
        figure.mark(drawn(moved(together({curve(whisker), mirrored(curve(whisker), 0)}), at), {0xe8f0ff, .75}, 1));
}

// `closed` runs from 0 for open eyes to 1 for shut ones. The corners lie 9 and 37 from the middle,
// so the pair is 74 wide.
static void catsEyes(Figure& figure, Point at, double closed) {
    for (const double side : {-1., 1.})
        eyeIn(figure, {.centre = at + Point{side * 22, 0}, .radius = 11, .bright = 0xd0ff80, .dark = 0x20a860, .lid = coat,
                       .white = 0x58d080, .pupil = .8, .slit = .36, .closed = closed},
              almond(at + Point{side * 9, 5}, at + Point{side * 37, -4}, 10, 9));
}

// club() draws this shape as the wooden rim and hostess() passes it to sitBehind(), so both follow
// the same edge.
static Shape tableRim() { return plate(100, 116, 760, 464, 206); }

// The hostess: a cat with a collar of diamonds, both paws on the table's rim.
static void hostess(Figure& figure, tables::Onlooker::Mood mood) {
    constexpr Point at{468, 76};
    const bool glad = mood == tables::Onlooker::glad, sorry = mood == tables::Onlooker::sorry;
    // The change to the canvas is never undone, so it holds for all that follows, outline
    // included. It enlarges around x = 468 and from the top: the eyes' height of 76 becomes 1.3 *
    // (76 + 3) = 102.7, while their middle stays at 468.
    if (glad) {  // she leans far over the table
        cairo_translate(figure.canvas, at.x, 0);
        cairo_scale(figure.canvas, 1.3, 1.3);
        cairo_translate(figure.canvas, -at.x, 3);
    }
    // The head is scaled around its own origin before it is moved, so `at` stays the point between
    // the eyes.
    const auto laid = [&](const Shape& shape) { return moved(scaled(shape, {}, 1.24, 1.24), at); };
    const auto both = [&](const Shape& shape) { return laid(together({shape, mirrored(shape, 0)})); };
    figure.add(matter::fur, blob("372,170 | 384,112 430,88 506,88 552,112 564,170 |"), down(84, 170, {0x4c5070, 0x1c1e2c}));
    if (!glad) figure.add(matter::fur, laid(strand("66,44 86,30 80,8 62,4", 13, 8)), 0x343850);
    // Body and tail are drawn before this call and the paws after it, so the paws can rest on the
    // rim. When she is glad she leans over the table, and the step is left out.
    if (!glad) sitBehind(figure, tableRim());
    // In the sorry mood the tips of the ears sink from -61 to -40 and move outwards from 46 to 58.
    figure.add(matter::fur, both(sorry ? facet("14,-26 58,-40 50,-6") : facet("12,-32 46,-61 51,-10")), coat);
    figure.add(matter::skin, both(sorry ? facet("26,-25 50,-33 45,-16") : facet("25,-32 42,-48 44,-20")), 0xa85a80);
    figure.add(matter::fur, laid(oval({0, 4}, 53, 41)), around(at - Point{16, 26}, 96, {0x5c6284, 0x2c3044, 0x14161f}));
    for (const double side : {-1., 1.})
        for (const double fall : {24., 32., 38.}) figure.add(matter::fur, laid(leaf({side * 42, fall - 12}, {side * 60, fall}, 4)), 0x2c3044);
    figure.add(matter::fur, both(oval({10, 25}, 13, 10)), 0x5c6280);
    if (glad) {
        // Tongue and teeth are drawn as details of the open mouth.
        figure.mark(painted(laid(blob("-17,27 | 0,31 17,27 | 11,40 0,43 -11,40")), 0x7a1430,
            all({painted(laid(oval({0, 43}, 9, 6)), 0xff7090), painted(laid(together({facet("-13,27 -7,28 -10,34"), facet("13,27 7,28 10,34")})), white)})));
    } else {
        // Heights grow downwards, so the sorry curve, with its ends at 33 and its middle at 28, is
        // a frown. The calm mouth is made of two curves that part below the nose.
        figure.mark(drawn(laid(sorry ? curve("-12,33 0,28 12,33") : together({curve("0,24 -4,31 -13,29"), curve("0,24 4,31 15,27")})), 0x0c0c18, 2.4));
    }
    figure.add(matter::lacquered, laid(facet("-7,13 7,13 0,22")), 0xff8ab0);
    for (const double side : {-1., 1.}) {
        // When she is sorry, the inner end of the brow rises from -17 to -23 and the outer one
        // drops from -22 to -10, so the brows slope down to the sides.
        figure.mark(strand({at + Point{side * 10, -17 - (sorry ? 6. : 0.)}, at + Point{side * 28, -26 + (sorry ? 4. : 0.)},
            at + Point{side * 46, -22 + (sorry ? 12. : 0.)}}, 2, 4), 0x8088b0);
        for (const char* whisker : {"14,22 44,16 74,20", "14,27 42,28 70,37"})
            figure.mark(drawn(laid(side > 0 ? curve(whisker) : mirrored(curve(whisker), 0)), {0xf0f4ff, .85}, 1.3));
    }
    // The stones follow a curve that rises towards the sides. The five in the middle are left out,
    // which leaves three on each side of the chin.
    for (int stone = -5; stone <= 5; ++stone)
        if (std::abs(stone) > 2) figure.add(matter::gem, disc(at + Point{stone * 11., 49 - .7 * stone * stone + 8}, 4.4), 0xb8fff0);
    // Only the glad face has its eyes drawn here, and they are nearly half closed. In the other
    // moods the head is left without eyes.
    if (glad) {
        for (const double side : {-1., 1.}) eyeIn(figure, {.centre = at + Point{side * 27, 0}, .radius = 13, .bright = 0xd0ff80, .dark = 0x20a860, .lid = coat,
            .white = 0x58d080, .pupil = .8, .slit = .36, .closed = .42}, almond(at + Point{side * 11, 6}, at + Point{side * 46, -5}, 12, 11));
    }
    const auto chips = [&](Point middle, int columns, double radius) {  // the chips that players have bet
        constexpr ChipColour colours[] = {ChipColour::green, ChipColour::red, ChipColour::black, ChipColour::amber, ChipColour::blue};
        // The second row is drawn later, lower and a little to the right, so it stands in front of
        // the first.
        for (int row = 0; row < 2; ++row)
            for (int i = 0; i < columns; ++i) {
                // `across` counts from the middle of the row: seven columns run from -3 to 3.
                const double across = i - (columns - 1) / 2.;
                figure.stamp([=](cairo_t* c) {
                    // The stacks are highest in the middle. With seven columns the back row has 1
                    // + int(7 * .9) = 7 there and 1 + int(2.2 * .9) = 2 at its ends; the front row
                    // has 4 and 2. Steps of two through the five colours keep neighbours
                    // different.
                    chipStack(c, middle + Point{across * radius * 1.7 + row * radius * .7, row * radius * .8}, radius, "", colours[(i * 2 + row) % 5],
                              1 + int((columns - std::abs(across) * 1.6) * (row ? .5 : .9)));
                });
            }
    };
    // The chips come before the paws, which then lie on top of them. The calm mood has none.
    if (glad) chips({468, 164}, 7, 14);
    if (sorry) chips({424, 146}, 3, 12);
    for (const double x : {392., 546.}) {
        // When she is glad, both paws reach out to 156. When she is sorry, only the left one
        // moves, to the small pile around (424, 146), and the right one stays on the rim at 128.
        const Point paw = glad ? Point{x < 468 ? 374. : 562., 156} : Point{sorry && x < 468 ? 432. : x, sorry && x < 468 ? 146. : 128.};
        // The paw that reaches for the pile needs a bent arm from the shoulder; the others get a
        // short oval behind them.
        const Shape arm = sorry && x < 468 ? together({disc({387, 113}, 17), strand({{387, 113}, {400, 130}, paw}, 34, 36)})
                                           : oval(paw + Point{x < 468 ? -8. : 8., -14}, 17, 20);
        figure.add(matter::fur, together({oval(paw, 24, 17), arm}), down(paw.y - 30, paw.y + 16, {0x4c5070, 0x24283a}));
        for (const double toe : {-8., 0., 8.}) figure.mark(drawn(curve({paw + Point{toe, 6}, paw + Point{toe, 15}}), 0x0c0c18, 2));
    }
    figure.outline({0x9aa8e8, .7}, 1.2);
}

// A happy kitten in an empty fish box.
static void kittenInBox(cairo_t* c, Point foot, const Cat& kitten) {
    glowSpot(c, foot - Point{0, 60}, 110, {0xffc070, .5});
    // The figure covers only the area around the box. `foot` is the middle of the bottom edge, and
    // the kitten brings its own middle, so the caller has to make the two agree.
    Figure box(c, Area{foot.x - 60, foot.y - 150, 120, 170});
    const auto at = [&](double x, double y) { return foot + Point{x, y}; };
    // Back wall, body, cat and front wall follow in this order, so the kitten sits inside the box.
    // The front paws come last and hang over the edge.
    box.add(matter::paper, facet({at(-42, -58), at(42, -58), at(38, -30), at(-38, -30)}), 0x6a4024);
    box.add(matter::fur, oval(at(0, -42), 27, 32), kitten.coat[1].colour);
    laughingCat(box, kitten);
    box.add(matter::paper, facet({at(-42, -50), at(42, -50), at(38, 0), at(-38, 0)}), down(foot.y - 50, foot.y, {0xf0b878, 0xb87840}));
    for (const double side : {-1., 1.}) {
        box.add(matter::paper, facet({at(side * 42, -50), at(side * 48, -32), at(side * 46, -27), at(side * 40, -44)}), 0xd89858);
        box.add(matter::fur, oval(at(side * 20, -48), 9, 7), kitten.coat[0].colour);
    }
    box.mark(together({oval(at(-4, -22), 13, 7), facet({at(6, -22), at(18, -30), at(18, -14)})}), {0x7a4420, .6});
    box.outline({0x1c1030, .9}, 1.4);
    place(c, box.canvas, 4);
}

// The scene after the rain: neon signs over wet roofs, and the moon.
static void club(cairo_t* c) {
    Layer city(c);
    sky(city, {{0, 0x141c4c}, {.16, 0x3c2c78}, {.3, 0x8a3c88}, {1, 0x1c1034}}, {{468, 60}, 0xe8e0ff, .7}, {0x5a4898, .4, 4, 150});
    stars(city, 60, 90);
    fullMoon(city, {468, 66}, 96);  // the moon stands behind the hostess's ears
    filled(fading({468, 66}, 230, {0xc8d4ff, .35}))(city);
    // The fixed seed keeps the skyline the same. A window takes a second random number only when
    // it is lit, so a change to the chance of .38 also changes the later windows and houses.
    SeededRandom random(11);
    // The second row is nearer: it stands 40 lower, is wider and darker, and covers the feet of
    // the first. Houses are 50 or 72 wide at steps of 58 or 80, which leaves gaps of 8 in both
    // rows.
    for (int row = 0; row < 2; ++row)
        for (double x = -10; x < 960; x += 58 + 22 * row) {
            const double top = random.between(52, 96) + 40 * row, wide = 50 + 22 * row;
            const Colour wall = row ? 0x2a2658 : 0x443a80;
            painted(plate(x, top, wide, 300), down(top, top + 190, {{0, mix(wall, 0xc04a98, .2)}, {1, wall}}))(city);
            // The number is split into four columns and six floors: window 9 is in column 1 on
            // floor 2. Every fifth window has the bluish light.
            for (int window = 0; window < 24; ++window)
                if (random.between(0, 1) < .38) painted(plate(x + 6 + window % 4 * 11, top + 10 + window / 4 * 17, 7, 10, 1),
                    {window % 5 ? 0xffd080u : 0x7af0ffu, random.between(.4, 1)})(city);
        }
    // Neon signs, each in its own glow.
    const auto sign = [&](const Shape& shape, Colour colour, Point at) {
        // The tube is drawn on its own layer so that its shape can cast a glow: a shadow in the
        // sign's colour without any shift. The glow goes down before the tube, which stays bright
        // on top.
        Layer tube(city);
        drawn(shape, mix(colour, white, .6), 3)(tube);
        shadow(city, tube, colour, {0, 0}, 6, 3);
        tube.put(city);
        glowSpot(city, at, 100, alpha(colour, .4));
    };
    // The first sign is a fish bone: spine, head and tail, to which the loop adds three ribs.
    std::vector<Shape> bones{curve("24,186 78,186"), facet("78,186 96,172 96,200"), curve("14,172 24,186 14,200")};
    for (const double x : {38., 51., 64.}) bones.push_back(curve({{x - 5, 170}, {x, 186, corner}, {x - 5, 202}}));
    sign(together(bones), 0xff4aa8, {56, 186});
    // The second sign is a domino, parted at its middle, 136 + 42 = 178, with one pip above and
    // four below.
    sign(together({plate(884, 136, 42, 84, 7), curve("884,178 926,178"), disc({905, 157}, 3), disc({895, 190}, 3), disc({915, 190}, 3), disc({895, 208}, 3),
                   disc({915, 208}, 3)}), 0x4ae8ff, {905, 178});
    // The wet roof starts at 236 and hides the lower ends of the houses, which reach further down.
    painted(plate(0, 236, 960, 404), down(236, 640, {0x4c2c8c, 0x281a5c}))(city);
    // The reflection comes after houses, signs and roof because it works on what the layer already
    // holds. The bulbs are drawn later on `c` and have no part in it.
    reflect(city, 236, .6, 5);
    city.put(c);
    for (double x = 20; x < 340; x += 38)  // a string of bulbs
        for (const double side : {0., 1.}) {
            const Point at{side > 0 ? 960 - x : x, 108 + 16 * std::sin(x / 320 * pi)};
            painted(disc(at, 4.4), 0xfff0b0)(c), glowSpot(c, at, 22, {0xffb850, .6});
        }

    // The gold line and the leather share this shape, which lies 24 inside the rim on all sides.
    const Shape top = plate(124, 140, 712, 416, 184);
    Figure table(c);
    table.add(matter::wood, tableRim(), down(116, 580, {0xb86a44, 0x6a3224, 0x3a1820}), [](cairo_t* c) {
        // The corner radius shrinks along with the inset, so the lines stay parallel to the edge.
        // The numbers repeat those of tableRim() and must change with them.
        for (double inset = 2; inset < 26; inset += 4) drawn(plate(Area{100, 116, 760, 464}.grown(-inset), 206 - inset), {0x2c0c10, .3}, 1.2)(c);
    });
    // The line is 7 wide and centred on the edge of the leather. The leather is painted next and
    // covers the inner half, so 3.5 stays visible.
    table.add(matter::cast(metal::gold), drawn(top, white, 7));
    table.mark(painted(top, around({480, 300}, 420, {{0, 0x48b890}, {.45, 0x247c64}, {1, 0x10463a}}), [](cairo_t* c) {
        // The pattern has a layer of its own, so weave() works on the print alone before it is
        // laid on the leather.
        Layer print(c, Area{120, 130, 720, 440});  // a pattern stamped into the leather: a cat in front of the moon
        drawn(disc({480, 346}, 128), {0xffe08a, .6}, 3)(print);
        painted(disc({480, 346}, 118), around({480, 330}, 118, {0xffeeb0, 0xfac85c, 0xe09838}))(print);
        painted(together({oval({476, 420}, 46, 58), disc({476, 346}, 34), facet("446,336 446,296 474,320"), facet("506,336 506,296 478,320"),
            strand("516,452 560,440 566,396 548,372", 13, 8)}), 0x1c2850)(print);
        drawn(plate(146, 162, 668, 372, 162), {0xffe08a, .5}, 2.4)(print);
        weave(print);
        print.put(c);
        // This light comes after the print and falls on it too: warm near the top middle, nothing
        // halfway, darker towards the edges.
        filled(around({480, 250}, 60, 430, {{0, {0xffe8b0, .3}}, {.5, {0, 0}}, {1, {0x02100c, .25}}}))(c);
    }));
    place(c, table.canvas, 8);
    // For both kittens the middle lies 82 above the foot of the box.
    kittenInBox(c, {49, 566}, {.middle = {49, 484}, .size = 31, .coat = {0xffd890, 0xf0a040, 0xa85c14}, .leftEar = 0xf0a040, .rightEar = 0xf0a040});
    kittenInBox(c, {911, 566}, {.middle = {911, 484}, .size = 31, .coat = {0xffffff, 0xf0ecf8, 0xb0a8d0}, .leftEar = 0x8a88a8, .rightEar = 0xf0ecf8,
                                .iris = 0x2f9ae8, .winks = 1});
}

static void catWithTiles(Figure& figure) {
    cat(figure, {90, 60});
    catsEyes(figure, {90, 60}, 0);
    // The counter isn't part of the range, so the body has to raise it at its end. The four tiles
    // have six pips each.
    for (int i = 0; const rules::domino::Tile tile : {rules::domino::Tile{0, 6}, {1, 5}, {2, 4}, {3, 3}}) {
        // The tiles stand at 48, 76, 104 and 132, evenly around the cat's middle at 90, and tilt
        // from -.21 to .21 like a fan.
        figure.stamp([&](cairo_t* c) { domino(c, {48. + 28 * i, 122}, 27, tile, (i - 1.5) * .14); });
        ++i;
    }
    // The paw comes after the tiles so that it lies on the last one.
    figure.add(matter::fur, oval({136, 102}, 16, 12, -.5), coat);
}

TileLook tile() { return {"p2p_domino_multiplayer", "Domino Poker", 0x26364e, neon, metal::silver, catWithTiles, typeface::poster, "骨牌扑克",
                          "Poker Domino", "Domino QiuQiu", "โป๊กเกอร์ โดมิโน"}; }

static void bowTie(cairo_t* c, const Wanted& wanted) {
    Figure tie(c, wanted.size);
    tie.add(matter::porcelain, disc({22, 22}, 20), 0xf4f4f8);
    tie.addPair(matter::silk, blob("22,22 | 7,12 | 5,22 7,32 |"), 0xc8203c);
    // The knot comes last and covers the place where the two wings meet at x = 22.
    tie.add(matter::silk, plate(18, 17, 8, 10, 3), 0xe8405c);
    place(c, tie.canvas, 1);
}

static void addPictures(Gallery& gallery, const Hue& panelHue) {
    constexpr Texts waiting{"Waiting for the next hand", "等待牌局开始", "Chờ ván mới bắt đầu", "Menunggu ronde dimulai", "รอเริ่มตาใหม่"};
    addDominoes(gallery, {0xff9a80, 0xc82c3c, 0x5c0c24});
    gallery.add("player/banker", bowTie);
    // Frame 0 has open eyes, frame 1 shut ones and frame 2 half shut ones.
    gallery.addClip("eye/", 3, [](cairo_t* c, const Wanted& wanted) {
        Figure eyes(c, wanted.size);
        // The drawing is 84 units wide and the scale brings it to 104, with the middle at 52. That
        // is about 1.24, the scale of the hostess's head, so the eyes fit her.
        cairo_scale(eyes.canvas, 104. / 84, 104. / 84);
        catsEyes(eyes, {42, 15}, wanted.frame == 0 ? 0 : wanted.frame == 1 ? 1 : .5);
        eyes.canvas.put(c);
    });
    for (const bool pressed : {false, true})
        gallery.add(pressed ? "button/add/2" : "button/add/1", [pressed](cairo_t* c, const Wanted&) {
            // The plus at (29, 27) is the exact middle of the button, which starts at (3, 2) and
            // is 52 by 50.
            button(c, {3, 2, 52, 50}, {.hue = hue::green, .pressed = pressed, .metal = &metal::silver, .corner = 25,
                                       .sign = [](cairo_t* c) { sign(c, glyph::plus, {29, 27}, 14); }});
        });
    // The function copies both the texts and the hue, though `panelHue` is a reference here, so it
    // doesn't depend on this call.
    gallery.add("notice/wait_match_start_notice", [=](cairo_t* c, const Wanted& wanted) {
        const std::string text = in(waiting, wanted.language);
        panel(c, {4, 4, wanted.size.w - 8, wanted.size.h - 10}, 23, panelHue, {&metal::silver, 2}, .9);
        // The font is fitted to the width less 50, so a long translation keeps about 25 free on
        // each side.
        label(c, text, fitted(text, {typeface::heavy, 24}, wanted.size.w - 50), {wanted.size.w / 2, 27}, {.fill = {{0, white}, {1, neon}}});
    });
    gallery.add("chip", [](cairo_t* c, const Wanted& wanted) {
        Figure chip(c, wanted.size);
        // The small disc in the colour of the chip covers the middle of the white star, so only
        // its outer parts remain as marks on the edge.
        chip.add(matter::lacquer(3), disc({17, 17}, 15), 0x1c9a68, all({painted(star({17, 17}, 6, 20, 6), white), painted(disc({17, 17}, 9), 0x1c9a68)}));
        place(c, chip.canvas, 1);
    });
}

void dress(MultiplayerLook& look) {
    look.scene = club;
    look.companion = hostess;
    // The hue is copied when dress() runs, so it must be set in `look` before; a later change
    // doesn't reach the pictures.
    look.more = [panelHue = look.panelHue](Gallery& gallery) { addPictures(gallery, panelHue); };
    // This assignment replaces the whole map, so words that were in it before are gone. Other
    // words have to be added after this call. The limits of 9 and 39 pips in the rules are plain
    // text in all five languages.
    look.words = {
        {"timeup", {"Your time ran out", "操作超时，已弃牌", "Bạn đã hết giờ", "Waktu Anda habis", "หมดเวลาแล้ว"}},
        {"sixes", {"Four sixes", "六点神", "Bốn sáu", "Enam dewa", "หกสี่ตัว"}},
        {"doubles", {"Four doubles", "四对子", "Bốn đôi", "Empat balak", "เบิ้ลสี่ตัว"}},
        {"small", {"Small", "纯小", "Xỉu", "Murni kecil", "ต่ำ"}},
        {"big", {"Big", "纯大", "Tài", "Murni besar", "สูง"}},
        {"rules",
         {"Everyone antes one stake and gets three dominoes. Check, call, raise or fold; then comes a fourth tile, and a second round of bets.\n"
          "Your tiles make two pairs, each worth the last figure of its pips. The higher pair is compared first, then the lower, then the highest double, then the heaviest tile.\n"
          "Above all pairs stand, from the top: four tiles of six pips, four doubles, at most 9 pips, at least 39 pips. Who is all in can win from each only what he has bet himself.",
          "每人下一倍底注，发三张骨牌。可过牌、跟注、加注或弃牌；随后发第四张，再投注一轮。\n四张牌分成两组，各取点数的个位。先比大的一组，再比小的一组，再比最大的对子牌，最后比最重的一张。\n"
          "以下牌型大于所有点数，依次为：四张六点、四张对子牌、总点数不超过9、总点数不少于39。全下者从每家最多赢得自己所下的数额。",
          "Mỗi người đặt một mức cược và nhận ba quân. Xem, theo, tố hoặc úp; sau đó chia quân thứ tư và cược vòng hai.\n"
          "Bốn quân chia thành hai cặp, mỗi cặp tính theo hàng đơn vị của tổng chấm. So cặp lớn trước, rồi cặp nhỏ, rồi quân đôi lớn nhất, rồi quân nặng nhất.\n"
          "Trên mọi cặp, từ cao xuống: bốn quân sáu chấm, bốn quân đôi, tối đa 9 chấm, ít nhất 39 chấm. Ai tất tay chỉ thắng mỗi người bằng số mình đã cược.",
          "Setiap pemain memasang satu taruhan dan mendapat tiga kartu. Cek, ikut, naikkan, atau tutup; lalu kartu keempat dan putaran taruhan kedua.\n"
          "Kartu dibagi dua pasang, nilainya angka terakhir jumlah matanya. Pasangan tinggi dibandingkan dulu, lalu yang rendah, balak tertinggi, lalu kartu terberat.\n"
          "Di atas semua pasangan, dari tertinggi: enam dewa, empat balak, paling banyak 9 mata, paling sedikit 39 mata. Yang all-in hanya menang sebesar taruhannya dari tiap lawan.",
          "ทุกคนวางเดิมพันหนึ่งเท่าและได้โดมิโนสามตัว เลือกผ่าน ตาม เกทับ หรือหมอบ จากนั้นแจกตัวที่สี่และเดิมพันอีกรอบ\n"
          "แบ่งเป็นสองคู่ นับหลักหน่วยของแต้มรวม เทียบคู่สูงก่อน แล้วคู่ต่ำ ตัวเบิ้ลที่สูงที่สุด และตัวที่แต้มมากที่สุด\n"
          "มือที่เหนือทุกคู่ จากสูงสุด ได้แก่ หกแต้มสี่ตัว เบิ้ลสี่ตัว รวมไม่เกิน 9 แต้ม รวมตั้งแต่ 39 แต้ม ผู้เทหมดหน้าตักชนะจากแต่ละคนได้เท่าที่ตนลง"}}};
}

}  // namespace art::p2p_domino_multiplayer
