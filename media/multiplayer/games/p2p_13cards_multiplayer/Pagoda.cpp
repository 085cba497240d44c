// Two pagodas at a lake by moonlight. The table is a terrace over the water, with blue cloth.
#include "media/multiplayer/MultiplayerLook.h"
#include "media/multiplayer/pokerWords.h"
#include "media/parts/Cloth.h"
#include "media/parts/Eaves.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Shades.h"
#include "media/tables/Cards.h"
#include "media/tables/TablePerson.h"
#include "media/tables/Felt.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_13cards_multiplayer {

// `gold` also colours the embroidery, the carps' spines and the inner border of the cloth, so a
// change here reaches beyond the tile.
constexpr std::uint32_t violet = 0x5f3296, gold = 0xffd060;

static void pagoda(cairo_t* c, Point foot, double storey, int storeys) {
    // The area must hold the finial, which ends .8 of a storey above the top floor, and the wide
    // lowest roof. For the tower at {112, 190} it begins at {31, 41.5} and measures 162 x 162.
    Figure tower(c, Area{foot.x - 3 * storey, foot.y - (storeys + 1.5) * storey, 6 * storey, (storeys + 2) * storey});
    for (int floor = 0; floor < storeys; ++floor) {
        const double half = storey * (1.25 - .17 * floor), y = foot.y - floor * storey;
        tower.add(matter::wood, plate(foot.x - half * .7, y - storey * .7, half * 1.4, storey * .72), 0x3a1c4c);
        // The outer windows end at .55 of the half width (.42 + .13), inside the wall, which ends
        // at .7.
        for (int window = -1; window <= 1; ++window)
            tower.mark(plate(foot.x + window * half * .42 - half * .13, y - storey * .5, half * .26, storey * .38, 2), 0xffc860);
        tiledRoof(tower, {foot.x, y - storey * .62}, half * 1.35, storey * .4, 0x6a3a9a);
    }
    tower.add(matter::forged(metal::gold, 2), leaf({foot.x, foot.y - storeys * storey}, {foot.x, foot.y - (storeys + .8) * storey}, storey * .09));
    tower.outline({0x180830, .7});
    tower.canvas.put(c);
}

// Opens nine blades around `hand`, from 1.1 radians before `angle` to .91 after it. Each blade is
// .25 wide but the step is only .22, so neighbours overlap and leave no slits. The gold band at
// radius 37 stays within the blades, which are 42 long.
static void foldingFan(Figure& figure, Point hand, double angle) {
    for (int rib = 0; rib < 9; ++rib) {
        const double from = angle - 1.1 + rib * .22;
        figure.add(matter::silk, facet({hand, polar(hand, from, 42), polar(hand, from + .25, 42)}), mix(0x4a5ae0, 0x9ad0ff, rib / 9.));
    }
    figure.mark(drawn(arc(hand, 37, angle - 1.05, angle + .9), 0xffe08a, 3.4));
}

// A lady in a boat who watches the game. Her fan shows whether the player wins.
static void boatingLady(Figure& figure, tables::Onlooker::Mood mood) {
    figure.add(matter::wood, wire({{30, 470}, {12, 300}, {14, 258}, {30, 244}}, 5), 0x5a2c1c);  // a lantern on its pole
    figure.add(matter::glass, oval({30, 268}, 15, 18), around({30, 270}, 20, {0xfffbd0, 0xffb040, 0xe0481c}),
        drawn(rungs({{30, 250}, {30, 286}}, 30, 30, 4, 0), {0x8a2010, .5}, 1.2));
    for (const double y : {250., 284.}) figure.add(matter::forged(metal::gold, 1.5), plate(22, y, 16, 5, 2));
    figure.lamp({30, 268}, 40, 0xffb850);
    const TablePerson lady{.face = {.centre = {86, 330}, .size = 28, .skin = 0xffe4d0, .iris = 0x5a3a8a, .lidColour = 0xe0608a, .eyeSize = .65, .smile = .6,
                                    .skull = Skull::slender, .nose = Nose::straight, .chin = .18, .slant = .05, .turn = .3, .wry = .4, .wing = 1.4},
                           .hair = {hairHue::black, Haircut::bun, .1}, .coat = {0xffa0c8, 0xe0458a, 0x7a185c}, .rim = 470, .cuff = 0xffe08a,
                           .dress = [](Figure& figure, const TablePerson& who) { crossedRobe(figure, who, 0xffe8b0, 0x6a50d8); },
                           .adorn = [](Figure& figure, const TablePerson& who) {
                               // A hairpin on each side, mirrored through `side`. The gem sits
                               // just beyond the end of the wire.
                               for (const double side : {-1., 1.}) {
                                   figure.add(matter::cast(metal::gold), wire({who.at(side * .3, -1.46), who.at(side * 1.1, -1.76)}, 3));
                                   figure.add(matter::gem, disc(who.at(side * 1.16, -1.78), 4.6), 0x3ce0c0);
                               }
                               earrings(figure, who, 0x3ce0c0);
                               blossom(figure, onHead(who.face, -.66, -1.1), 13, 0xffa0d0);
                           },
                           .handsFree = false};
    // The order from here on makes the picture: the lady, the robe over her knees, her resting
    // arm, the fan, the hand that holds it, and last the boat in front of her.
    tablePerson(figure, lady, mood);
    // `lap` returns a point of the lady's body. Her robe covers her knees.
    const auto lap = [&](double x, double y, bool sharp = false) { return lady.chest(x, y, sharp); };
    figure.add(matter::silk, blob({lap(-2.7, 5.3), lap(-2.4, 4.5), lap(-1.4, 3.9), lap(0, 4.1), lap(1.5, 3.9), lap(2.6, 4.5), lap(2.8, 5.3)}),
               across(lap(-2.4, 3.8), lap(2.6, 5.4), lady.coat), folds(lap(0, 3.2), 2.4, 70, 9, {0x7a185c, .35}, {0xffc8e0, .2}));
    armOf(figure, lady, -1, {1.6, 3.3}, {.8, 4.3}, Hold::rests);
    // The mood picks the elbow, the grip and the tilt of the fan. Greater y is lower on the body,
    // so a glad lady lifts the fan to .7. A sorry one brings it inwards to x = .7 and tips it to
    // the left, and otherwise it rests lower, at 2.5, leaning right.
    const bool glad = mood == Luck::glad, sorry = mood == Luck::sorry;
    const Point elbow = glad ? Point{1.9, 2.1} : sorry ? Point{1.8, 3.2} : Point{1.8, 3.6};
    const Point grip = glad ? Point{1.95, .7} : sorry ? Point{.7, 2.1} : Point{1.6, 2.5};
    // The fan turns about a point .36 above the grip, and the arm is added afterwards so that the
    // hand closes over the ribs.
    foldingFan(figure, lady.chest(grip.x, grip.y - .36), sorry ? -1.9 : glad ? -1.25 : -1);
    armOf(figure, lady, 1, elbow, grip, Hold::grips);
    // The hull covers the lower hem of the robe and the foot of the lantern pole, which ends at
    // {30, 470}, just below the hull's edge there.
    figure.add(matter::wood, blob("2,446 | 30,462 90,468 140,460 170,424 | 176,428 | 168,478 140,500 40,500 14,484 |"),
        down(430, 500, {0xc0603c, 0x7a2c24, 0x3a1020}), [](cairo_t* c) {
        drawn(curve("8,462 40,474 100,478 148,468 174,436"), 0xffd060, 4)(c);
        for (double x = 30; x < 150; x += 22) painted(star({x, 488}, 4, 6, 2.4), 0xffd060)(c);
    });
    figure.outline({0x140830, .8}, 1);
    // These ripples follow the outline so that they get no dark rim. They cross the bottom of the
    // hull and set it into the water.
    for (const double y : {500., 506.}) figure.mark(drawn(curve({{10, y}, {60, y + 4}, {120, y}, {168, y + 3}}), {0xe0c8ff, .6}, 2));
}

// Gold embroidery: the moon in a halo, and a lotus.
static void moonAndLotus(cairo_t* c, Point at) {
    // `at` is the middle of the whole motif: the moon and its halos share a centre 62 above it,
    // and the lotus petals spring from a point 96 below.
    constexpr Colour thread{0xffdc90, .34};
    painted(crescent(at - Point{0, 62}, 66, .5, .42), thread)(c);
    for (const double halo : {86., 94.}) drawn(disc(at - Point{0, 62}, halo), alpha(gold, .2), 2)(c);
    // Seven directions with two petals each. `size` shrinks the angle as well as the length, so
    // the long petals spread to 1.26 radians on either side and the short ones, 69 long, only to
    // about .78.
    for (int petal = -3; petal <= 3; ++petal)
        for (const double size : {1., .62}) {
            const Point root = at + Point{0, 96}, tip = root + dial(petal * .42 * size, 112 * size);
            painted(leaf(root, tip, 21 * size), {0xffb8e0, .15})(c);
            drawn(leaf(root, tip, 21 * size), {0xffdc90, .34}, 1.6)(c);
        }
    for (const double side : {-1., 1.})
        for (const double y : {104., 116., 128.}) drawn(curve({at + Point{side * 14, y}, at + Point{side * 90, y - 7}, at + Point{side * 170, y}}), thread,
            2)(c);
}

// An embroidered carp, seen from above, that swims in an arc. It is 200 long, and points to the right if `turn` is 0.
static void carp(cairo_t* c, Point middle, double turn, bool white) {
    // Everything below is measured from the fish's own middle, with the head towards positive x.
    // The restore at the end is needed, or the next carp would be placed and turned within this
    // one's frame.
    cairo_save(c);
    cairo_translate(c, middle.x, middle.y);
    cairo_rotate(c, turn);
    // The two kinds exchange their scheme: the white carp has orange patches and the orange one
    // has cream patches.
    const Colour scale = white ? 0xfff4ec : 0xff8a4c, patch = white ? 0xff6a4c : 0xfff0e0;
    const Line spine{{78, 4}, {54, -5}, {10, -10}, {-40, 0}, {-74, 22}};
    // Fins go under the body so that it hides their roots. The shifts of -8 and 20 in y follow the
    // bend of the spine, which lies off the axis at those places.
    for (const double side : {-1., 1.}) {
        painted(leaf({40, side * 14 - 8}, {14, side * 46 - 6}, 11, side * 4), alpha(scale, .75))(c);
        painted(leaf({-70, 20}, {-112, 38 + side * 20}, 10, side * 4), alpha(scale, .8))(c);
    }
    painted(strand(spine, 42, 12), scale, [=](cairo_t* c) {
        for (const auto& [at, size] : {std::pair{Point{56, -10}, 15.}, {{10, -2}, 19.}, {{-34, -6}, 13.}}) painted(oval(at, size, size * .7, .3), patch)(c);
        // The half circles run from pi / 2 through pi, so each scale bulges towards the tail.
        for (const Point at : placesAlong(spine, 9)) drawn(arc(at, 15, pi / 2, 3 * pi / 2), {0x8a2c1c, .25}, 1.2)(c);
    })(c);
    painted(oval({80, 6}, 23, 20, .4), scale)(c);
    for (const double side : {-1., 1.}) painted(disc({88, 6 + side * 11}, 3.2), 0x1c1030)(c);
    drawn(curve(spine), {gold, .6}, 1.6)(c);
    cairo_restore(c);
}

// Waves like scales, each with rings of gold thread.
static void brocade(cairo_t* c, const Area& area) {
    // The rows go from top to bottom, 13 apart, with discs of radius 26, so each row covers much
    // of the one above and leaves only its upper arcs to be seen. Odd rows move by half of the 52
    // between columns. Both loops run 26 past the area so that the far edges are filled too: a
    // height of 400 takes 33 rows.
    for (int row = 0; row * 13 < area.h + 26; ++row)
        for (double x = area.x + row % 2 * 26; x < area.x + area.w + 26; x += 52) {
            const Point at{x, area.y + row * 13.};
            painted(disc(at, 26), around(at, 26, {0x2450b8, 0x3c7cf0}))(c);
            for (const double ring : {25., 18., 11.}) drawn(disc(at, ring), {gold, .6}, 1.5)(c);
        }
}

// Paints the whole scene from far to near: sky and lake, pagodas, terrace, cloth, and then the
// lamps, boats and lotuses around the table. Those last things are drawn over the table, so their
// places must keep clear of it: x below 178 or above 782, or y below the terrace's edge at 530.
static void lake(cairo_t* c) {
    // The sky's glow, the moon's disc and the light on the sea all take this point, so the moon
    // can be moved here alone.
    constexpr Point moon{748, 62};
    Layer landscape(c);
    sky(landscape, {0x140a3c, 0x3c1c78, 0x8a4ca8, 0xc07ab8}, {moon, 0xf0e0ff, .7}, {0xc8a0e8, .3, 4, 170});
    stars(landscape, 90, 130);
    fullMoon(landscape, moon, 34);
    ridge(landscape, {.y = 168, .height = 34, .crest = 0x4a2a7a, .foot = 0x2c1858});
    sea(landscape, {.horizon = 190, .bottom = 640, .far = 0x7a50c0, .near = 0x3c2488, .lamp = moon, .light = 0xc8a0e8, .strength = .4});
    mist(landscape, 180, 420, 0x7a50b0, .45);
    landscape.put(c);
    // The feet stand at the horizon of 190, or just above it. The second tower has the same four
    // storeys on a smaller unit, which makes it look farther off.
    pagoda(c, {112, 190}, 27, 4), pagoda(c, {874, 188}, 20, 4);
    glowSpot(c, {112, 140}, 130, {0xffb050, .3});

    // The cloth lies 12 inside the terrace on every side, from {190, 118} to {770, 518}. The
    // carved corners below spell out these same points as numbers, so they must be changed along
    // with the terrace.
    const Area terrace{178, 106, 604, 424}, cloth = terrace.grown(-12);
    Figure table(c);
    table.add(matter::lacquer(6), plate(terrace, 40), 0x8a2c3c);
    table.add(matter::forged(metal::gold, 3), plate(cloth.grown(3), 32));
    for (const Point corner : Line{"190,118 770,118 190,518 770,518"}) {  // carved clouds at the terrace's corners
        // The comparisons with the middle, 480 and 300, send the two smaller discs along the edges
        // towards the inside. At {190, 118} they lie at {212, 115} and {187, 140}.
        table.add(matter::forged(metal::gold, 3), together({disc(corner, 19), disc(corner + Point{corner.x < 480 ? 22. : -22., corner.y < 300 ? -3. : 3.}, 11),
            disc(corner + Point{corner.x < 480 ? -3. : 3., corner.y < 300 ? 22. : -22.}, 11)}));
        table.add(matter::gem, disc(corner, 8), 0x3ce0c0);
    }
    // The table goes down before the silk, which then covers its middle and leaves the lacquer and
    // a gold rim 3 wide in view.
    place(c, table.canvas, 9);
    Layer silk(c, cloth);
    felt(silk, cloth, 0x3c84f8, 0x1c40b8);
    // The waves and the embroidery get layers of their own, because each is woven by itself and
    // then laid on the silk with its own strength: .26 for the waves, .92 for the print.
    Layer waves = silk.blank(), print = silk.blank();
    brocade(waves, cloth);
    weave(waves);
    waves.put(silk, .26);
    // The borders come after the waves so that the pattern does not run over them. The red line is
    // 7 wide and centred 3 inside the cloth, so it reaches 6.5 inwards; the gold one covers 6 to 8
    // and hides the seam.
    drawn(plate(cloth.grown(-3), 28), 0xb82048, 7)(silk);  // the red border ends above the upper cards
    drawn(plate(cloth.grown(-7), 25), gold, 2)(silk);
    moonAndLotus(print, cloth.middle());
    // The carp lie between the columns in which the hands are compared.
    carp(print, cloth.middle() + Point{-142, 10}, -1.4, false), carp(print, cloth.middle() + Point{138, -46}, 1.74, true);
    // The weave comes after the motifs, so that moon, lotus and carp all take on the texture of
    // the thread.
    weave(print);
    print.put(silk, .92);
    // Brightens the middle and darkens the rim. It lies over the print, so cloth and embroidery
    // are shaded alike.
    filled(around(cloth.middle(), 40, 360, {{0, {0xfff0d0, .14}}, {.6, {0xfff0d0, 0}}, {1, {0x0c0c48, .3}}}))(silk);
    // Cuts the layer to the cloth's rounded corners. It has to follow everything painted on the
    // silk, since the felt, the waves and the light do not heed the rounding.
    fade(silk, painted(plate(cloth, 30), white));
    silk.put(c);

    for (const double x : {820., 930.}) {  // lamps over the water
        Figure lamp(c, Area{x - 30, 40, 60, 110});
        lamp.add(matter::glass, oval({x, 96}, 15, 18), around({x, 98}, 20, {0xfffbd0, 0xff8a40, 0xd0281c}));
        lamp.canvas.put(c);
        // The glow reaches 90, far beyond the lamp's own area of 60 x 110, so it is painted on the
        // scene itself and not in the figure.
        glowSpot(c, {x, 96}, 90, {0xff8a40, .5});
    }
    // Paper boats with candles that drift across the lake.
    Figure paperBoats(c);
    // Listed as places on the field; y also sets the size, as lower on the picture means nearer.
    constexpr Point boats[] = {{824, 226}, {908, 262}, {866, 312}, {934, 350}, {816, 398}, {902, 410}, {842, 520}, {214, 566}, {300, 606}, {664, 574},
        {746, 612}, {30, 222}, {938, 612}};
    for (std::size_t i = 0; const Point at : boats) {
        // Grows from 7 at y = 200 to 17 at y = 620: the boat at y = 222 gets about 7.5, the one at
        // 612 about 16.8.
        const double size = lerp(7, 17, (at.y - 200) / 420);
        // `i` advances here and nowhere else, before the test, so the third, sixth, ninth and
        // twelfth boats are pink.
        const Colour paper = ++i % 3 ? 0xffb84a : 0xff7aa8;
        // The boat's reflection, a faint streak below the hull in the colour of its paper.
        paperBoats.mark(painted(leaf(at + Point{0, size * .8}, at + Point{0, size * 3.4}, size * .5), alpha(paper, .4)));
        paperBoats.add(matter::paper, facet({at + Point{-1.5, -.1} * size, at + Point{1.5, -.1} * size, at + Point{.9, .8} * size, at + Point{-.9, .8} * size}),
            0xe85a3c);
        paperBoats.add(matter::glass, plate(at.x - size * .8, at.y - size * 1.4, size * 1.6, size * 1.4, size * .3), around(at - Point{0, size * .5},
            size * 1.3, {{0, 0xfffbe0}, {1, paper}}));
    }
    paperBoats.canvas.put(c);
    // A second pass, so that the glows fall over the finished boats and the water around them.
    for (const Point at : boats) glowSpot(c, at, lerp(26, 60, (at.y - 200) / 420), {0xffa040, .55});
    Figure water(c);
    for (const auto& [x, y, size] : {std::tuple{150., 540., 17.}, {874., 470., 24.}, {920., 540., 30.}, {830., 590., 18.}}) {
        water.add(matter::leaf, oval({x, y}, size * 1.5, size * .5), 0x2c6a6a);
        // The loop variable hides the function of the same name, hence `art::leaf` in the body.
        // The petals darken from the middle one outwards.
        for (int leaf = -2; leaf <= 2; ++leaf)
            water.add(matter::petal, art::leaf({x, y}, Point{x, y} + dial(leaf * .5, size * 1.1), size * .24), mix(0xffb0e0, 0xd860b8, std::abs(leaf) * .4));
    }
    water.canvas.put(c);
}

// A house of cards: three cards above five above five, each row under a roof.
static void houseOfCards(Figure& figure) {
    // The cards in the order of the rows: the first three for the top, the next five for the
    // middle and the last five for the bottom.
    constexpr Card shown[] = {{ace, Suit::spade}, {ace, Suit::heart}, {ace, Suit::club}, {9, Suit::heart}, {10, Suit::heart},
                              {jack, Suit::heart}, {queen, Suit::heart},
                              {king, Suit::heart}, {6, Suit::spade}, {7, Suit::spade}, {8, Suit::spade}, {9, Suit::spade}, {10, Suit::spade}};
    constexpr double width = 21, height = width * cardHeight;
    double foot = 133;
    // Builds upwards from the bottom row. `next` is the row's first card: 8, then 3, then -2,
    // which `std::max` raises to 0 for the top row of three. Each step lifts `foot` by a card's
    // height and 10 more for the roof.
    for (int row = 2, next = 8; row >= 0; next -= 5, --row, foot -= height + 10) {
        const int count = row == 0 ? 3 : 5;
        // Centres the row on x = 92 with a pitch of 22: five cards lie at -44 to 44 from it, three
        // at -22 to 22.
        for (int i = 0; i < count; ++i)
            figure.stamp([&](cairo_t* c) { card(c, {92 + (i - (count - 1) / 2.) * (width + 1), foot - height / 2}, width, shown[std::max(0, next) + i]); });
        tiledRoof(figure, {92, foot - height + 4}, count * 13. + 10, 12, 0xd8304c);
    }
    // After the loop `foot` has already moved past the top row, so this gold ball lands near the
    // tip of the highest roof.
    figure.add(matter::forged(metal::gold, 2), disc({92, foot + 4}, 5));
}

TileLook tile() { return {"p2p_13cards_multiplayer", "Thirteen Cards", violet, gold, metal::gold, houseOfCards, typeface::brush, "十三张",
                          "Mậu Binh", "Capsa Susun", "ไพ่สิบสามใบ"}; }

// Fits the ledge to the width asked for; the height is fixed. The plate in the middle is 224 wide,
// so `w` must be larger than that.
static void rack(cairo_t* c, const Wanted& wanted) {
    Figure ledge(c, wanted.size);
    const double w = wanted.size.w, middle = w / 2;
    // The three points at each end keep their distance from that end and only the straight part
    // between them stretches, so the curled tips look alike at any width. For w = 600 the x values
    // are 5, 24, 60, 300, 540, 576 and 595. The gold wire reuses this line and so traces the lip
    // exactly.
    const Line edge{{5, 4}, {24, 11}, {60, 12}, {middle, 12}, {w - 60, 12}, {w - 24, 11}, {w - 5, 4}};
    ledge.add(matter::lacquer(4), blob(joined({edge, {{w - 14, 25}, {w - 50, 34}, {middle, 34}, {50, 34}, {14, 25}}})), glazed(0, 40, hue::red));
    ledge.add(matter::lacquer(2), plate(middle - 112, 13, 224, 20, 9), 0x2c0c20);
    ledge.add(matter::cast(metal::gold), wire(edge, 2.6));
    place(c, ledge.canvas, 2);
}

static void seal(Gallery& gallery, const char* name, Colour colour) {
    // The painter holds its own copy of `colour`, so it does not depend on this call's arguments
    // still being there when it is run. The seal keeps its place and size around {20, 19} whatever
    // size is wanted.
    gallery.add(name, [=](cairo_t* c, const Wanted& wanted) {
        Figure wax(c, wanted.size);
        wax.add(matter::wax, star({20, 19}, 12, 18, 15.5), colour);
        wax.add(matter::lacquer(2), disc({20, 19}, 12.5), colour * .7);
        place(c, wax.canvas, 1);
    });
}

// Paints nothing itself: it hands over the functions above and the words, to be used later by
// whoever holds the look.
void dress(MultiplayerLook& look) {
    look.scene = lake;
    look.companion = boatingLady;
    look.more = [](Gallery& gallery) {
        // Both racks share one painter, which takes its width from the request.
        gallery.add("rack/front", rack);
        gallery.add("rack/row", rack);
        seal(gallery, "seal/won", 0x2fa84a);
        seal(gallery, "seal/even", 0x7a7698);
        seal(gallery, "seal/lost", 0xd0283c);
    };
    // The assignment replaces whatever `look.words` held, so the game's own words must be inserted
    // after it. Each entry gives its texts in the same order: English, Chinese, Vietnamese,
    // Indonesian, Thai.
    look.words = pokerWords();
    look.words.insert({
        {"lay", {"DONE", "完成", "XONG", "SELESAI", "เสร็จ"}},
        {"allrows", {"All three × 2", "三道全胜 × 2", "Cả ba chi × 2", "Ketiganya × 2", "ครบสามแถว × 2"}},
        {"others", {"Waiting for the others", "等待其他玩家", "Chờ người khác", "Menunggu yang lain", "รอผู้เล่นอื่น"}},
        {"rules",
         {"Everyone gets thirteen cards and lays them within 60 seconds in three rows: three in front, five in the middle, five at the back. No row may beat the one behind it.\n"
          "Tap two cards to exchange them, or drag one onto the other.\n"
          "Rows rank as in poker: straight flush, four of a kind, full house, flush, straight, three of a kind, two pairs, pair, high card. The front knows only three of a kind, pair and high card.\n"
          "Every two players compare row by row, for one stake each. Whoever wins all three gets double.",
          "每人十三张牌，须在60秒内摆成三道：头道三张，中道五张，尾道五张。前一道不得大于后一道。\n点选两张牌即可互换，也可将一张拖到另一张上。\n"
          "各道按扑克牌型比较：同花顺、四条、葫芦、同花、顺子、三条、两对、一对、高牌。头道只有三条、对子和高牌。\n每两位玩家逐道比较，每道一倍底注。三道全胜则加倍。",
          "Mỗi người nhận mười ba lá và xếp trong 60 giây thành ba chi: ba lá trước, năm lá giữa, năm lá sau. Chi trước không được lớn hơn chi sau.\n"
          "Chạm hai lá để đổi chỗ, hoặc kéo lá này lên lá kia.\n"
          "So bài như poker: thùng phá sảnh, tứ quý, cù lũ, thùng, sảnh, bộ ba, hai đôi, một đôi, bài cao. Chi trước chỉ có bộ ba, đôi và bài cao.\n"
          "Từng cặp người chơi so từng chi, mỗi chi một mức cược. Ai thắng cả ba chi được gấp đôi.",
          "Setiap pemain mendapat tiga belas kartu dan menyusunnya dalam 60 detik menjadi tiga baris: tiga di depan, lima di tengah, lima di belakang. Baris depan tidak boleh mengalahkan baris di belakangnya.\n"
          "Ketuk dua kartu untuk menukarnya, atau seret satu ke atas yang lain.\n"
          "Urutannya seperti poker: straight flush, four of a kind, full house, flush, straight, three of a kind, dua pasang, satu pasang, kartu tinggi. "
          "Baris depan hanya mengenal three of a kind, pasangan, dan kartu tinggi.\n"
          "Setiap dua pemain membandingkan baris demi baris, masing-masing satu taruhan. Yang menang ketiganya mendapat dua kali lipat.",
          "ผู้เล่นได้ไพ่คนละสิบสามใบ จัดเป็นสามแถวใน 60 วินาที แถวหน้าสามใบ แถวกลางห้าใบ แถวหลังห้าใบ แถวหน้าต้องไม่ชนะแถวที่อยู่หลัง\n"
          "แตะไพ่สองใบเพื่อสลับที่ หรือลากใบหนึ่งไปวางบนอีกใบ\n"
          "ลำดับไพ่เหมือนโป๊กเกอร์ สเตรทฟลัช โฟร์การ์ด ฟูลเฮาส์ สี เรียง ตอง สองคู่ หนึ่งคู่ ไพ่สูง แถวหน้ามีเพียงตอง คู่ และไพ่สูง\n"
          "ผู้เล่นทุกคู่เทียบกันทีละแถว แถวละหนึ่งเท่าของเดิมพัน ผู้ชนะทั้งสามแถวได้สองเท่า"}}});
}

}  // namespace art::p2p_13cards_multiplayer
