/*
 * Paints the blackjack table with its room, the dealer, and the lit form of the insurance band.
 * The scene grows in one layer from the cloth outwards: light and print lie on the felt, then the
 * arm rest, the wall and the far rail cover the edges of the cloth. The dealer is drawn separately
 * and fits into the scene because both use the same recess line. The printed words follow circles
 * around layoutCentre, and insuranceLight repeats the printed band through the same function, so
 * the lit band lies exactly on the printed one.
 */
#include "media/banker/games/casino_blackjack/Cellar.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/tables/Felt.h"
#include "media/tables/Hosts.h"

namespace art::casino_blackjack {

namespace {

constexpr Texts blackjackPays{"Blackjack pays 3 to 2", "黑杰克 赔率 3:2", "Blackjack trả 3:2", "Blackjack dibayar 3:2", "แบล็กแจ็กจ่าย 3:2"};
constexpr Texts insurance{"INSURANCE", "保险", "BẢO HIỂM", "ASURANSI", "ประกัน"};
constexpr Texts pays2To1{"PAYS 2 TO 1", "赔率 2:1", "TRẢ 2:1", "DIBAYAR 2:1", "จ่าย 2:1"};

constexpr Colour printGold = 0xf4c84a;
// The wall reaches down to 152, a little below this height, and the far rail hides the seam
// between 145 and 161.
constexpr double clothTop = 150;

// ---------------------------------------------------------------- the room

void neon(cairo_t* c, const Shape& tube, Colour colour) {
    // The glows go straight to the canvas, first a wide one that adds light to the wall, then a
    // narrow one. The pale tube comes last, so that it stays crisp on top of them.
    Layer light(c, Area{0, 60, 960, 90});
    painted(tube, mix(colour, white, .8))(light);
    shadow(c, light, colour, {0, 0}, 14, 2.2, CAIRO_OPERATOR_ADD);
    shadow(c, light, colour, {0, 0}, 2, 3);
    light.put(c);
}

// A bear at the piano and a fox at the bass, in their spotlights.
void band(Layer& stage) {
    // The backdrop and the players are cut off at this area, since they are drawn into a layer of
    // its size. The gilded frame runs along its edge and needs the larger figure at the end.
    const Area room{548, 60, 260, 92};
    Layer box(stage, room);
    filled(down(60, 150, {0x1c1048, 0x3c1c6c, 0x5c2450}))(box);
    // The last fold starts at 255 and ends at 263, just past the room's width of 260.
    for (int fold = 0; fold < 18; fold++) painted(plate(room.x + fold * 15, 60, 8, 92), {0x080420, .3})(box);
    for (const auto& [from, to, colour] : {std::tuple{600., 640., Colour(0x6ab8ff)}, {752., 716., Colour(0xff8a70)}})
        painted(facet({{from - 6, 60}, {from + 6, 60}, {to + 40, 150}, {to - 40, 150}}),
            down(60, 150, {{0, alpha(colour, .75)}, {1, alpha(colour, .16)}}))(box);
    // Blurred before the floor and the players are added, so that only the curtain and the beams
    // turn soft.
    blur(box, 2);
    painted(plate(room.x, 141, room.w, 12), down(141, 152, {0xa85c2c, 0x4c2010}))(box);
    Figure players(stage, room);
    const Tones brown{0xe0a870, 0xa86c38, 0x5c3414}, ginger{0xffd090, 0xf08830, 0x9c4410};
    players.add(matter::lacquer(2.4), together({plate(572, 106, 46, 40, 3), blob("568,107 | 566,82 590,78 620,100 | 622,107 |")}), 0x3c3468);
    players.mark(drawn(together({plate(578, 113, 32, 26, 2), curve("571,100 574,87 590,83 614,101")}), 0xffc850, 1.6));
    players.add(matter::paper, facet("594,88 610,92 608,106 592,102"), 0xfffaf0);
    players.add(matter::porcelain, plate(614, 120, 24, 6, 2), white);
    players.add(matter::wood, together({plate(640, 135, 36, 5, 2), plate(645, 137, 4, 10), plate(667, 137, 4, 10)}), 0x8a4c24);
    players.add(matter::cloth, blob("642,100 | 662,97 676,110 673,136 | 644,138 | 641,116"), 0x2c84e0);
    players.add(matter::cloth, strand("656,108 646,118 632,120", 10, 8), 0x58a8f4);
    players.add(matter::fur, disc({630, 119}, 5), brown[0].colour);
    for (const double x : {640., 664.}) players.add(matter::fur, disc({x, 79}, 5), brown[1].colour);
    furryFace(players, {.middle = {652, 90}, .size = 15, .coat = brown, .iris = 0x402010, .nose = 0x30140c}, Luck::glad);
    players.add(matter::cloth, blob("636,80 | 668,80 | 662,76 660,66 644,66 642,76 |"), 0xe8304c);

    // Later parts cover earlier ones: coat, head, bass, then arms and paws, so that the hands lie
    // on the instrument.
    players.add(matter::cloth, blob("700,104 | 716,95 732,104 | 732,128 | 730,148 | 702,148 |"), 0x9040d0);
    for (const double side : {-1., 1.}) players.add(matter::fur, facet({{714 + side * 13, 82}, {714 + side * 14, 66}, {714 + side * 3, 76}}), ginger[1].colour);
    furryFace(players, {.middle = {714, 87}, .size = 15, .coat = ginger, .iris = 0x402010, .nose = 0x30140c}, Luck::glad);
    players.add(matter::wood, blob("734,98 743,92 753,98 751,108 760,118 758,137 743,148 728,137 726,118 736,108"), along({726, 92}, {760, 148}, {0xffb050, 0xc8601c, 0x6a2408}));
    players.add(matter::wood, strand("743,104 749,66", 5, 3.6), 0x3c180c);
    for (const char* arm : {"724,106 736,100 747,86", "708,112 722,126 740,122"}) players.add(matter::cloth, strand(arm, 9, 7), 0xb468f0);
    for (const Point paw : {Point{748, 84}, {742, 121}}) players.add(matter::fur, disc(paw, 4.6), ginger[0].colour);
    players.outline({0x140824, .9}, 1);
    // The shift is given in pixels, so the 9 units are multiplied by the scale: at a scale of 2
    // they are 18 pixels. The coordinates above are therefore 9 units higher than the players
    // appear.
    players.canvas.shift(0, int(9 * players.canvas.scale()));  // the players sit behind the rail
    players.canvas.put(box);
    vapour(box, {.middle = {676, 132}, .halfWidth = 120, .halfHeight = 16, .lit = 0x9c8ae0, .shaded = 0x4c3480, .strength = .4});
    innerShadow(box, {0, .8}, {0, 0}, 7);
    box.put(stage);
    Figure frame(stage, room.grown(12));
    frame.add(matter::cast(metal::gold), drawn(plate(room.x, 50, room.w, 102, 3), white, 4));
    place(stage, frame.canvas, 2);
}

void brickWall(Layer& stage) {
    painted(plate(0, 60, 960, 92), 0x1c0c0c)(stage);
    Figure wall(stage, Area{0, 60, 960, 92});
    wall.add(matter::stone, [](cairo_t* c) {
        // The fixed seed gives the same bricks at each drawing.
        SeededRandom random(3);
        // Odd rows start at -22, half of the step of 44, which sets the joints off from the row
        // above.
        for (int row = 0; row < 7; row++)
            for (double x = row % 2 ? -22 : 0; x < 960; x += 44)
                painted(plate(x + 1, 62 + row * 14., 42, 12, 2), mix(0x4a1c1c, 0x8c4030, random.between(0, 1)))(c);
    });
    wall.canvas.put(stage);
    // The dark wash must come before the lamps and the neon, or it would dim them too.
    painted(plate(0, 60, 960, 92), {0x0c0414, .42})(stage);
    for (const double x : {60., 300., 470.}) glowSpot(stage, {x, 96}, 150, {0xff9a40, .36});
    neon(stage, lettering("Jazz", typeface::romance.at(50), {240, 92}), 0xff3c8c);
    neon(stage, moved(scaled(quavers(), {0, 0}, 15, 15), {408, 92}), 0x28b8ff);
    band(stage);
    Figure bulbs(stage, Area{380, 60, 180, 70});
    bulbString(bulbs, "424,66 480,80 540,66", 28, 4.6, {0xffd070});
    bulbs.canvas.put(stage);
}

// The dealer: a jazz cat with a hat over one ear and a golden hoop in the other.
void jazzCat(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 8};
    constexpr double size = 36;
    // Turns coordinates in units of the head's size into points, with y negative above the middle:
    // at(1, -.5) lies 36 to the right and 18 up. A change of size therefore scales the ears, the
    // hat and the places of all these points together.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    // dealer() repeats these three colours for the rest of the cat, so change both together.
    const Tones coat{0xb8b0e8, 0x7468b4, 0x2c2460};
    for (const double side : {-1., 1.})
        figure.add(matter::fur, blob({at(side * .98, -.2, true), at(side * 1.12, -.8), at(side * 1.04, -1.16, true), at(side * .52, -1), at(side * .12, -.74, true)}),
            coat[1].colour, painted(blob({at(side * .88, -.44, true), at(side * .98, -.8), at(side * .94, -1, true), at(side * .6, -.88), at(side * .44, -.7, true)}), 0xff9cc0));
    furryFace(figure, {.middle = middle, .size = size, .coat = coat, .iris = 0xf0b020, .nose = 0xf0608c}, luck);
    figure.add(matter::cast(metal::gold), ring(at(1.06, -.34), 7, 5));
    figure.add(matter::cloth, blob({at(-.98, -.52, true), at(-.3, -.78), at(.5, -.86), at(1, -.84, true), at(.5, -.6), at(-.3, -.48)}), 0x8c1434);
    // The crown spans from -1.34 to -.62 head sizes, which is about 48 to 22 above the middle. The
    // gradient uses these heights as plain numbers and does not follow a change of size.
    figure.add(matter::cloth, blob({at(-.66, -.62, true), at(-.62, -1.16), at(-.2, -1.3), at(.06, -1.2), at(.4, -1.34), at(.62, -1.22), at(.66, -.8, true), at(0, -.66)}),
        down(middle.y - 48, middle.y - 22, {0xf04868, 0xa81838}));
    figure.add(matter::silk, blob({at(-.67, -.82, true), at(0, -.9), at(.66, -1, true), at(.67, -.8, true), at(0, -.66), at(-.67, -.6, true)}), 0xffd060);
}

void waistcoat(Figure& figure) {
    figure.add(matter::cloth, blob("78,78 | 110,96 142,78 | 152,116 | 68,116 |"), 0x9c1838);
    figure.add(matter::cloth, facet("92,74 128,74 110,108"), 0xfffaf0);
    for (const double side : {-1., 1.}) figure.add(matter::silk, blob({{110, 89}, {110 + side * 15, 82, corner}, {110 + side * 15, 96, corner}}), 0x1c1420);
}

// scene() fills this line as a dark opening and dealer() lays the padded rail along it, so the two
// must share it.
const Line recess{"244,151 | 252,176 282,187 338,189 394,187 424,176 | 432,151"};  // the recess where the dealer stands

// The table's far rim: stitched leather above a line of brass.
void farRail(Layer& stage) {
    Figure rail(stage, Area{-10, clothTop - 14, 980, 40});
    // The ends lie at -20 and 980, outside the stage, so the rounded corners do not show.
    rail.add(matter::silk, plate(-20, clothTop - 5, 1000, 14, 6), down(clothTop - 5, clothTop + 9, {0xa83040, 0x6a1420, 0x38080e}));
    rail.add(matter::cast(metal::gold), plate(-10, clothTop + 8, 980, 3));
    std::vector<Shape> seam;
    for (double x = 4; x < 960; x += 9) seam.push_back(plate(x, clothTop + 4.4, 5, 1.2, .6));
    rail.mark(together(seam), {0xffd8a0, .7});
    shadow(stage, rail.canvas, {0x021408, .7}, {0, 4}, 6);
    rail.canvas.put(stage);
}

// ---------------------------------------------------------------- the cloth

// All lines of the layout are circles around one point behind the banker. They run between the banker's cards, the
// players' hands and the stakes of split hands.
constexpr Point layoutCentre{480, -330};
// On the middle line x = 480 these radii give the heights 264 for the payout text and 298 for the
// band, which covers 283.5 to 312.5. The angle is in radians to each side: the band's ends lie
// about 142 left and right of the middle.
constexpr double paysRadius = 594, bandRadius = 628, bandHalfWidth = 14.5, bandAngle = .228;

// Angle 0 points straight down towards the players, and positive angles go to the right.
Point onLayout(double angle, double radius) { return polar(layoutCentre, pi / 2 - angle, radius); }

// Bends a line of words around layoutCentre. The outline is first set straight at the origin, then
// x becomes a length along the circle and y a change of radius. With radius 628 and aside 65, the
// point {0, 0} gets the angle .1035 and lands near {544.9, 294.6}. The words must stay within 600
// units, the width of the scratch layer; the callers fit theirs to 290 and 104.
Shape bent(const std::string& words, const Font& font, double radius, double aside = 0) {
    return {[=](cairo_t* c) {
        // Cairo traces no letters that lie outside their layer, so the layer is large.
        const Layer straight(Area{-300, -40, 600, 80}, 3);
        lettering(words, font, {0, 0})(straight);
        // The flat copy has its curves broken into short lines, so the loop meets just moves,
        // lines and closings. Bending the end points is then enough.
        cairo_path_t* path = cairo_copy_path_flat(straight);
        for (int i = 0; i < path->num_data; i += path->data[i].header.length) {
            const auto kind = path->data[i].header.type;
            // A closing element consists of its header alone. Reading a point behind it would take
            // the next element's data.
            if (kind == CAIRO_PATH_CLOSE_PATH) {
                cairo_close_path(c);
                continue;
            }
            const Point at = onLayout((path->data[i + 1].point.x + aside) / radius, radius + path->data[i + 1].point.y);
            (kind == CAIRO_PATH_MOVE_TO ? cairo_move_to : cairo_line_to)(c, at.x, at.y);
        }
        // Cairo leaves the copied path to the caller, who must free it.
        cairo_path_destroy(path);
    }};
}

Shape bandLine() { return arc(layoutCentre, bandRadius, pi / 2 - bandAngle, pi / 2 + bandAngle); }

// The band for insurance bets, with a lamp at each end.
void insuranceBand(cairo_t* c, std::string_view language, Colour line, Colour ground, Colour words) {
    // The words of a half are centred 13 + 52 = 65 from the middle, so they stay between 13 and
    // 117 along the arc. The star keeps the gap in the middle, and the lamps begin at about 124.
    constexpr double room = 104, apart = 13;
    drawn(bandLine(), line, 2 * bandHalfWidth)(c);
    // The same arc, narrower by 3.6, leaves a border of 1.8 on both sides.
    drawn(bandLine(), ground, 2 * bandHalfWidth - 3.6)(c);
    for (const auto& [half, side] : {std::pair{&insurance, -1.}, {&pays2To1, 1.}}) {
        const std::string text = in(*half, language);
        painted(bent(text, fitted(text, {typeface::heavy, 19, .4}, room), bandRadius, side * (apart + room / 2)), words)(c);
    }
    painted(star(onLayout(0, bandRadius), 5, 7, 3), line)(c);
    for (const double side : {-1., 1.}) {
        const Point lamp = onLayout(side * bandAngle, bandRadius);
        painted(disc(lamp, 19), line)(c);
        painted(disc(lamp, 17), ground)(c);
        painted(moved(scaled(umbrella(), {0, 0}, 12.5, 12.5), lamp), words)(c);
    }
}

// A stave of music that swings across the players' side.
void stave(cairo_t* c) {
    // One half wave over the full width carries a smaller wave that repeats about every 480 units.
    // The top line lies at 452 at the left edge and at 514 in the middle.
    const auto height = [](double x) { return 436 + 62 * std::sin(pi * x / 960) + 16 * std::sin(x / 76.4 + pi / 2); };
    for (int line = 0; line < 5; line++) {
        Line wave;
        for (double x = -20; x <= 980; x += 20) wave.push_back({x, height(x) + line * 9});
        drawn(curve(wave), alpha(printGold, .22), 1.7)(c);
    }
    SeededRandom random(8);
    // The gaps between the groups of notes lie around 180, 480 and 780, where stageLight puts its
    // pools of light.
    for (const double x : {34., 82., 292., 338., 384., 580., 626., 672., 882., 930.})
        painted(moved(scaled(quavers(), {0, 0}, 16, 16), {x, height(x) + random.between(0, 22)}), alpha(printGold, .32))(c);
}

// The ink is collected in a layer of its own, so that the weave marks the print and not the felt,
// and one shadow serves the whole print.
void print(Layer& cloth, std::string_view language) {
    Layer ink = cloth.blank();
    stave(ink);
    const std::string pays = in(blackjackPays, language);
    painted(bent(pays, fitted(pays, look().face.at(33, 0, language), Size{290, 33}), paysRadius), printGold)(ink);
    insuranceBand(ink, language, printGold, 0x0a4024, 0xf8e8b0);
    weave(ink);
    shadow(cloth, ink, {0x02140a, .8}, {0, 1.6}, 1.2);
    ink.put(cloth, .95);
}

// The oval's lowest point is at 690, below the stage's 640. The edge meets the stage's sides near
// y = 500 and its bottom near x = 216 and 744, so the arm rest shows in the two lower corners.
Shape nearEdge(double outwards) { return oval({480, 130}, 640 + outwards, 560 + outwards); }

void armRest(Layer& stage) {
    Layer floor = stage.blank();
    wooden({0x2c140c, 0x3c1c10, 0x1c0c08})(floor);
    // A stroke 290 wide around 150 keeps the floor from 5 to 295 outside the edge. Its inner
    // border disappears under the padding, which covers 3 to 39.
    fade(floor, clipped(plate(0, 400, 960, 240), drawn(nearEdge(150), white, 290)));
    floor.put(stage);
    Figure rest(stage, Area{-30, 400, 1020, 270});
    rest.add(matter::cast(metal::gold), drawn(nearEdge(0), white, 5));
    rest.add(matter::silk, drawn(nearEdge(21), 0x6a1420, 36));
    rest.mark([](cairo_t* c) {
        const double dashes[] = {7, 5};
        // The saved state keeps the dashes away from the highlight drawn after the restore.
        cairo_save(c);
        cairo_set_dash(c, dashes, 2, 0);
        for (const double out : {8., 33.}) drawn(nearEdge(out), {0xffd8a0, .65}, 1.4)(c);
        cairo_restore(c);
        drawn(nearEdge(17), {0xffa0a0, .3}, 6)(c);
    });
    shadow(stage, rest.canvas, {0x020c06, .7}, {0, 0}, 9);
    rest.canvas.put(stage);
}

// The stage's spotlights fall on the three places for bets.
void stageLight(Layer& stage) {
    // Beams and pools share one layer, so a single blur softens the joint between them. The beams
    // start at 624, 664 and 704, within the width of the band's window.
    Layer beams = stage.blank();
    for (const auto& [from, to] : {std::pair{624., Point{180, 490}}, {664., Point{480, 575}}, {704., Point{780, 490}}}) {
        painted(facet({{from - 9, clothTop}, {from + 9, clothTop}, to + Point{92, 0}, to - Point{92, 0}}),
            down(clothTop, to.y, {{0, {0xfff0b0, .34}}, {1, {0xfff0b0, .07}}}))(beams);
        painted(oval(to, 96, 62), around(to, 96, {{0, {0xfff0b0, .34}}, {.7, {0xfff0b0, .2}}, {1, {0xfff0b0, .05}}}))(beams);
    }
    blur(beams, 6);
    added([&](cairo_t* c) { beams.put(c); })(stage);
}

}  // namespace

// The order matters. The print lies over the spotlights but under the lamplight and the darkening
// towards the edges. The recess comes after the far rail, since it has to cut through it.
void scene(cairo_t* c, std::string_view language) {
    Layer stage(c);
    felt(stage, {0, clothTop, 960, 490}, look().cloth, look().shade);
    filled(around({480, 330}, 600, {{0, alpha(look().cloth, .6)}, {1, alpha(look().shade, .6)}}))(stage);
    stageLight(stage);
    print(stage, language);
    lamplight(stage);
    filled(around({480, 300}, 620, {{0, {0xfff0b0, .16}}, {.4, {0xfff0b0, .03}}, {.55, {0, 0}}, {1, {0x00140a, .62}}}))(stage);
    armRest(stage);
    brickWall(stage);
    farRail(stage);
    // The two added points close the recess along y = 140, above the rail's upper edge at 145, so
    // that the rail is interrupted over the full width of the opening.
    painted(blob(joined({recess, "432,140 | 244,140"})), down(140, 190, {0x3c1a14, 0x140808}))(stage);
    stage.put(c);
}

void dealer(cairo_t* c, Luck luck) {
    Figure rail(c);
    rail.add(matter::silk, wire(recess, 13), down(150, 196, {0xa83040, 0x6a1420, 0x38080e}));
    rail.add(matter::cast(metal::gold), wire("236,152 | 244,182 280,195 338,197 396,195 432,182 | 440,152", 3));
    place(c, rail.canvas, 3);
    const AnimalHost cat{{0xfffaf0, 0xf0e4d8, 0xa08c98}, {0xb8b0e8, 0x7468b4, 0x2c2460}, 0xffd060, jazzCat, waistcoat, fanOfCards(backOfCards)};
    // Moves the host so that the head's x comes to 338, the middle of the recess between 244 and
    // 432, and the host's rim to 180. Drawn after the rail, the cat lies over it.
    placed([&](cairo_t* c) { animalDealer(cat)(c, luck); }, Point{338, 180} - Point{hostsHead.x, hostsRim})(c);
}

void insuranceLight(cairo_t* c, std::string_view language) {
    Layer band(c);
    insuranceBand(band, language, 0xfffbe0, 0xffc83c, 0x5a1408);
    shadow(c, band, {0xffd860, .9}, {0, 0}, 7, 1.5);
    band.put(c);
}

}  // namespace art::casino_blackjack
