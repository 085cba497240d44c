// A veranda at dusk, with palms and coconut lamps. The chain of tiles lies on a woven mat.
#include "media/dominoes/Tiles.h"
#include "media/multiplayer/MultiplayerLook.h"
#include "media/parts/Actor.h"
#include "media/parts/Beards.h"
#include "media/parts/Coins.h"
#include "media/parts/Flames.h"
#include "media/parts/Ground.h"
#include "media/parts/Scenery.h"
#include "media/parts/Limbs.h"
#include "media/parts/Plants.h"
#include "media/tables/TablePerson.h"
#include "records/multiplayer/MultiplayerSpec.h"

namespace art::p2p_gaple_multiplayer {

// A palm against the sunset. Leaflets hang from each frond's rib.
static void palm(cairo_t* c, Point crown, double lean) {
    Figure tree(c, Area{0, 0, 960, 150});
    // `lean` moves the foot while the crown stays, and .3 of it remains at the middle point, so
    // the trunk bows. For the crown {140, 44} and a lean of -24 the points are {116, 174}, {132.8,
    // 104} and {140, 44}.
    const Line trunk{crown + Point{lean, 130}, crown + Point{lean * .3, 60}, crown};
    tree.add(matter::wood, strand(trunk, 12, 7), along({crown.x - 8, 0}, {crown.x + 12, 0}, {0xc8788a, 0x5c2c58}),
             drawn(rungs(trunk, 12, 7, 20), {0x30103c, .7}, 1.2));
    // The outermost fronds come first, so later ones overlap them. Reach shrinks by 2 per step,
    // from 62 for frond 0 to 54 for frond 4. `frond % 2` is -1 for a negative odd number and still
    // counts as true, so -3 and 3 get the same tones.
    for (const int frond : {-4, 4, -3, 3, 0, -2, 2, -1, 1}) {
        const double angle = frond * .42, reach = 62 - 2. * std::abs(frond);
        const Line rib{crown, crown + dial(angle * .9, reach * .5), crown + dial(angle * 1.12, reach * .84) + Point{0, 8},
                       crown + dial(angle * 1.2, reach) + Point{0, 22}};
        const Line places = placesAlong(rib, 4.2);
        std::vector<Shape> leaflets{strand(rib, 3, 1)};
        // Both ends of the rib stay bare. The direction comes from the place before, so `i` must
        // start at 1; and `i + 1 < size` also works for an empty line, where `size - 1` would wrap
        // round to a huge number.
        for (std::size_t i = 1; i + 1 < places.size(); ++i) {
            // The sine makes leaflets short at the foot, longest a little before the middle and
            // shortest at the tip: an `along` of 0 gives about 8, .425 the full 17, and values
            // near 1 about 2.
            const double along = double(i) / double(places.size()), on = angleOf(places[i - 1], places[i]);
            for (const double side : {-1., 1.})
                leaflets.push_back(leaf(places[i], polar(places[i], on + side * .8, 17 * std::sin(pi * (.16 + .8 * along))) + Point{0, 4}, 1.9));
        }
        tree.add(matter::leaf, together(leaflets), around(crown, reach, frond % 2 ? Tones{0x3c2458, 0x2c6a64, 0xe8886a} : Tones{0x2c1c4c, 0x285450, 0xc86878}));
    }
    for (const double x : {-6., 5.}) tree.add(matter::wood, disc(crown + Point{x, 7}, 5), 0x8a4a3c);
    place(c, tree.canvas, 1);
}

// A frangipani flower, drawn as in batik.
static void batikFlower(cairo_t* c, Point middle, double size) {
    // These narrow leaves reach out to `size`, while the petals end at .74 of it, so their points
    // stay visible round the flower. They stand 36 degrees apart and the petals 72, starting from
    // -90, which puts each petal midway between two leaves.
    for (int i = 0; i < 10; ++i) painted(leaf(polar(middle, i * pi / 5, size * .42), polar(middle, i * pi / 5, size), size * .11), {0xffe49c, .4})(c);
    for (int i = 0; i < 5; ++i) {
        const double angle = i * 2 * pi / 5 - pi / 2;
        const Shape petal = leaf(middle, polar(middle, angle, size * .74), size * .2, size * .08);
        painted(petal, around(middle, size * .74, {{0, {0xffc850, .8}}, {.4, {0xffffff, .42}}, {1, {0xffffff, .24}}}))(c);
        drawn(petal, {0x0c5c64, .35}, 2)(c);
    }
}

// A mat of fine turquoise weave in a border of batik.
static void wovenMat(cairo_t* c, const Area& area) {
    constexpr double strip = 6;
    Layer mat(c, area.grown(20));
    painted(plate(area, 22), 0x1c7c7c, [&](cairo_t* c) {
        for (int row = 0; row * strip < area.h; ++row)
            for (int column = 0; column * strip < area.w; ++column) {
                const double x = area.x + column * strip, y = area.y + row * strip;
                // Integer division makes runs of two cells in one shade, and adding the row shifts
                // them by one cell, which gives a diagonal twill: row 0 begins 0, 0, 1, 1 and row
                // 1 begins 0, 1, 1, 0.
                const bool across = (row + column) / 2 % 2;
                painted(plate(x, y, strip, strip), Colour(across ? 0x3cbcb0 : 0x2ca8a0) * (.95 + .1 * noise(column * .7, row * .6)))(c);
            }
        batikFlower(c, area.middle(), 130);
        for (const double side : {-1., 1.}) batikFlower(c, area.middle() + Point{side * 268, 0}, 74);
        const Area inner = area.grown(-24);
        const auto edge = [&](cairo_t* c) {
            // With the even-odd rule the inner plate cuts a hole in the outer one, so the clip is
            // a frame 24 wide. Under cairo's default winding rule two outlines drawn in the same
            // direction would both count as filled, and the dark border would cover the weave and
            // the flowers.
            cairo_set_fill_rule(c, CAIRO_FILL_RULE_EVEN_ODD);
            plate(area)(c), plate(inner, 8)(c);
        };
        clipped({edge}, [&](cairo_t* c) {
            filled(down(area.y, area.y + area.h, {0x3a3c8c, 0x20205c}))(c);
            // The path runs 12 inside the edge, the middle of the 24 wide border. It names the
            // first corner again at the end, or the left side would get no motifs.
            const Line path{{area.x + 12, area.y + 12, corner}, {area.x + area.w - 12, area.y + 12, corner},
                {area.x + area.w - 12, area.y + area.h - 12, corner}, {area.x + 12, area.y + area.h - 12, corner}, {area.x + 12, area.y + 12, corner}};
            for (int i = 0; const Point at : placesAlong(path, 23)) {
                if (++i % 2) painted(star(at, 4, 10, 4.4), 0xffc85a)(c), painted(disc(at, 2.6), 0xa83028)(c);
                else painted(together({oval(at, 6, 3, .8), oval(at, 6, 3, -.8)}), 0xf4e0b0)(c);
            }
        })(c);
        drawn(plate(inner, 8), 0xffc85a, 2.4)(c);
        filled(around(area.middle(), 60, 460, {{0, {0xffe0a0, .3}}, {.5, {0x200818, 0}}, {1, {0x200818, .14}}}))(c);
    })(mat);
    place(c, mat, 5);
}

// A person in batik trousers who sits on the planks with crossed legs.
static void seated(Figure& figure, const TablePerson& who, const Hue& batik, Luck luck) {
    const auto at = [&](double x, double y) { return who.chest(x, y); };
    const double u = who.unit();
    figure.mark(painted(oval(at(0, 5.1), 54, 9), {0x200c10, .5}));
    tablePerson(figure, who, luck);
    // The ankle takes the opposite sign of hip and knee, which crosses the legs: for side 1 the
    // hip is at .42, the knee at 1.6 and the ankle at -.34. Side -1 comes second, so that leg lies
    // on top. The shoe goes before the trouser leg, whose hem then covers it.
    for (const double side : {1., -1.}) {
        const Point hip = at(side * .42, 4.3), knee = at(side * 1.6, 4.36), ankle = at(-side * .34, 4.84);
        shoe(figure, ankle, side > 0 ? pi : 0, u * 1.1, {0xb87448, 0x7a3c20, 0x3c1810});
        // Thigh, shin and the discs form one shape, so no seam shows at the knee. The disc radii
        // are half the strands' widths there, u and u * .96, and need to change with them.
        figure.add(matter::cloth, together({disc(hip, u * .5), strand({hip, between(hip, knee, .5), knee}, u, u * .96), disc(knee, u * .48),
                                            strand({knee, between(knee, ankle, .5), ankle}, u * .94, u * .66)}),
                   down(hip.y - u * .4, ankle.y + u * .4, {{0, batik.light}, {.5, batik.body}, {1, batik.deep}}), [&](cairo_t* c) {
                       for (const double along : {.15, .5, .85}) {
                           painted(star(between(hip, knee, along), 4, 4.4, 1.6), 0xffe0a0)(c);
                           painted(star(between(knee, ankle, along), 4, 4, 1.5), 0xffe0a0)(c);
                       }
                   });
    }
    for (const double side : {-1., 1.}) {
        if (luck == Luck::glad) armOf(figure, who, side, {1.8, 1.5}, {1.5, .1}, Hold::waves);
        else armOf(figure, who, side, {1.62, 3.1}, {1.3, 3.8}, Hold::rests);
    }
    figure.outline({0x200c10, .8}, 1);
}

static void goldenBuds(Figure& figure, const TablePerson& who) {
    for (const double x : {-.56, 0., .56})
        for (const double y : {2.3, 2.85, 3.4}) figure.mark(star(who.chest(x, y), 4, 4.4, 1.7), 0xffd880);
}

// Serves both as the companion that `dress` sets and as the man in `winner`. His face centre {56,
// 313} is repeated there as plain numbers, so moving him here means changing both places.
static void uncle(Figure& figure, tables::Onlooker::Mood mood) {
    seated(figure,
           {.face = {.centre = {56, 313}, .size = 26, .skin = 0xc08450, .iris = 0x3a2414, .lashes = 0x2c1c18, .smile = .9, .man = true, .skull = Skull::round,
                     .nose = Nose::broad, .jaw = .86, .turn = .3, .frown = -.2},
            .hair = {hairHue::black, Haircut::cropped}, .coat = {0x8ab0ff, 0x4460d0, 0x202c78}, .rim = 414, .dress = goldenBuds,
            .adorn = [](Figure& figure, const TablePerson& who) {
                const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(onHead(who.face, x, y), sharp); };
                figure.add(matter::cloth, blob({at(-1.08, -.5, true), at(-.98, -1.3), at(0, -1.54), at(.98, -1.3), at(1.08, -.5, true), at(0, -.74)}),
                           down(who.at(0, -1.5).y, who.at(0, -.5).y, {0x6a6490, 0x282238}));
                moustache(figure, who);
            },
            .handsFree = false}, {0xffc078, 0xd0702c, 0x6a2c18}, mood);
}

// He takes no mood: `veranda` paints him into the scene, so he stays calm whatever happens in the
// game. His turn is -.3 against the uncle's .3, since they sit on opposite sides of the mat.
static void grandfather(Figure& figure) {
    seated(figure,
           {.face = {.centre = {905, 313}, .size = 26, .skin = 0xe8b488, .iris = 0x4a2c18, .lashes = 0x6a6060, .smile = .9, .man = true,
                     .skull = Skull::square, .nose = Nose::hooked, .jaw = .86, .turn = -.3},
            .hair = {hairHue::silver, Haircut::cropped, .3}, .coat = {0xffb0b0, 0xf05478, 0x9a2450}, .rim = 414, .dress = goldenBuds,
            .adorn = [](Figure& figure, const TablePerson& who) {
                laughLines(figure, who.face);
                moustache(figure, who);
            },
            .handsFree = false, .lean = -.07}, {0x9af0d0, 0x1c9a88, 0x0c5450}, Luck::calm);
}

// The rack for a player's tiles, beside the mat.
static void stand(cairo_t* c, double left, double top) {
    constexpr double width = 96;
    contactShade({left + width / 2, top + 20}, width * .54, 6, {0x2c0c08, .6})(c);
    Figure rack(c, Area{left - 6, top - 10, width + 12, 40});
    for (const double x : {10., width - 22}) rack.add(matter::wood, plate(left + x, top + 4, 12, 16, 3), 0x6a3824);
    rack.add(matter::lacquer(3), plate(left, top - 4, width, 14, 5), down(top - 4, top + 10, {0xd8884c, 0x6a3420}));
    rack.add(matter::cast(metal::gold), wire({{left + 5, top - 2}, {left + width - 5, top - 2}}, 2.4));
    place(c, rack.canvas, 1);
}

// Paints back to front: landscape, planks and railing, mat, racks, petals, the old man, and the
// lamplight over everything. The landscape layer is 150 high because the planks begin at 124 and
// hide what lies below.
static void veranda(cairo_t* c) {
    Layer landscape(c, Area{0, 0, 960, 150});
    sky(landscape, {0x6a3a9a, 0xe86a9a, 0xffc890}, {{300, 112}, 0xfff0b0}, {0xffd8e0, .3, 3.4, 110});
    ridge(landscape, {.y = 112, .height = 26, .crest = 0x8a3c7c, .foot = 0x5a2460});
    landscape.put(c);
    palm(c, {140, 44}, -24), palm(c, {790, 30}, 26), palm(c, {350, 72}, 12);
    Figure house(c);
    Matter board = matter::wood;
    board.relief = Relief::bevelled, board.edge = 4;
    for (int plank = 0; plank < 9; ++plank)
        house.add(board, plate(-10, 124 + plank * 58, 980, 57, 2), Colour(0xc07c4c) * (.86 + .24 * noise(plank * 5.3, 1)));
    for (double x = 12; x < 960; x += 39) house.add(matter::wood, together({plate(x - 3, 96, 6, 30, 2), oval({x, 112}, 6, 7)}), 0x6a3824);
    house.add(matter::wood, plate(-10, 88, 980, 10, 3), 0x8a4c2c);
    // The lamps at {44, 482} and {916, 482} must agree with the glow spots at the end, which use
    // the same x and lie 34 higher, about at the flame.
    for (const Point at : {Point{44, 482}, {916, 482}}) {
        house.add(matter::fur, blob({{at.x - 34, at.y, corner}, {at.x + 34, at.y, corner}, {at.x + 22, at.y + 28}, {at.x - 22, at.y + 28}}), 0x6a3c1c);
        house.add(matter::wax, oval(at, 33, 8), 0xfff4e0);
        flame(house, at, 40);
    }
    house.canvas.put(c);
    wovenMat(c, {86, 140, 788, 352});
    stand(c, 2, 246), stand(c, 862, 246);
    Figure petals(c);  // petals that the wind has blown in
    // The first entry spells out `std::tuple` so that the type of the list can be deduced; the
    // others are converted to it. A size above 13 makes a cream flower, 13 or less a pink one.
    for (const auto& [x, y, size, turn] : {std::tuple{262., 604., 17., .3}, {318., 530., 11., 1.1}, {448., 616., 12., 2.}, {590., 524., 13., .7},
        {668., 598., 18., 1.6},
                                           {30., 180., 12., .5}, {926., 186., 14., 1.9}, {20., 600., 12., 2.2}, {906., 548., 11., .9}})
        blossom(petals, {x, y}, size, size > 13 ? 0xfffbf0 : 0xffb8cc, 5, turn);
    place(c, petals.canvas, 2);
    Figure guest(c, Area{850, 240, 110, 220});
    grandfather(guest);
    place(c, guest.canvas, 3);
    for (const double x : {44., 916.}) glowSpot(c, {x, 448}, 170, {0xffa040, .4});
}

// The winner lays his last tile.
static void winner(Figure& figure) {
    // Each tile is written with its smaller number first, yet touching ends must match: 6-2, 2-3,
    // 3-5, 5-1. That is why the first and the last are turned by half a circle against the two
    // between them. A change to the chain has to be matched in that condition.
    constexpr rules::domino::Tile chain[] = {{2, 6}, {2, 3}, {3, 5}, {1, 5}};
    figure.stamp([](cairo_t* c) {
        constexpr double size = 1.42;
        // The offset puts the uncle's face centre {56, 313} at {90, 62} whatever the scale: 56 *
        // 1.42 + 90 - 56 * 1.42 = 90.
        cairo_translate(c, 90 - 56 * size, 62 - 313 * size);
        cairo_scale(c, size, size);
        Figure man(c, Area{0, 250, 120, 190});
        uncle(man, Luck::glad);
        man.canvas.put(c);
    });
    for (int i = 0; i < 4; ++i) {
        const double angle = pi + (1.5 - i) * .56;
        figure.stamp([&](cairo_t* c) { domino(c, Point{90, 28} + dial(angle, 92), 27, chain[i], angle + (i == 0 || i == 3 ? -pi : pi) / 2); });
    }
}

// After English the names follow the order of the texts in `dress`: Chinese, Vietnamese,
// Indonesian, Thai. The empty braces hold the Indonesian place; without them the Thai name would
// slide into it.
TileLook tile() { return {"p2p_gaple_multiplayer", "Gaple", 0xa8486e, 0xffcf5a, metal::gold, winner, typeface::romance, "骨牌接龙", "Cờ Domino", {}, "โดมิโน"}; }

static void knockingFist(cairo_t* c, const Wanted& wanted) {
    Figure fist(c, wanted.size);
    fist.add(matter::enamel, star({44, 56}, 12, 40, 30), 0xffcf5a);
    fist.add(matter::wood, plate(6, 76, 84, 12, 5), 0xa05c2c);
    fist.add(matter::skin, art::fist({{62, 30}, 2.05, 56, 0xe8ac78}));
    fist.add(matter::cloth, strand({{84, 0}, {74, 14}, {64, 29}}, 38, 31), 0xa8486e, drawn(curve({{50, 24}, {64, 26}, {76, 38}}), 0xf8c8d8, 4));
    fist.outline({0x40140c, .9});
    place(c, fist.canvas, 2);
}

static void leaderMark(cairo_t* c, const Wanted& wanted) {
    Figure mark(c, wanted.size);
    mark.add(matter::forged(metal::gold, 3), disc({18, 18}, 16));
    mark.add(matter::gem, star({18, 18}, 5, 12, 5.4), 0xd8306a);
    mark.canvas.put(c);
}

// `look.panelHue` has to be set before this call, because the gallery painter takes a copy of it
// here and does not look at `look` again.
void dress(MultiplayerLook& look) {
    look.scene = veranda;
    look.companion = uncle;
    look.more = [panelHue = look.panelHue](Gallery& gallery) {
        addDominoes(gallery, panelHue);
        gallery.add("pass", knockingFist);
        gallery.add("dealer", leaderMark);
        // Two tumbling coins in one picture, since a row of single coins would look like a string of beads.
        gallery.add("coin", [](cairo_t* c, const Wanted&) {
            starCoin(c, {21, 22}, 19, {.5, .6, .4});
            starCoin(c, {46, 47}, 15, {1.1, 2.2});
        });
    };
    look.words["winner"] = {"Winner", "赢家", "Người thắng", "Pemenang", "ผู้ชนะ"};
    // Neighbouring literals join into one text, and a comma starts the next language. A lost comma
    // would merge two languages and shift the rest.
    look.words["rules"] = {
        "Everyone gets seven dominoes. The last winner leads; in the first round the lot decides.\n"
        "In turn, lay a tile to either end of the chain so that equal pips meet. Whoever has no such tile is passed over.\n"
        "The first to have no tiles wins. If nobody can go on, the fewest pips win, and equals share. Each loser pays one stake.",
        "每人七张骨牌。上局赢家先出，首局抽签决定。\n轮流把骨牌接在牌链任意一端，点数须相同。无牌可接则自动跳过。\n"
        "最先出完者获胜。若无人能接，手中点数最少者获胜，相同则平分。每位输家付一倍底注。",
        "Mỗi người nhận bảy quân domino. Người thắng ván trước đi đầu; ván đầu thì bốc thăm.\n"
        "Lần lượt nối một quân vào một trong hai đầu sao cho số chấm bằng nhau. Ai không có quân phù hợp sẽ bị bỏ qua.\n"
        "Ai hết quân trước sẽ thắng. Nếu không ai đi được, người ít chấm nhất thắng, bằng nhau thì chia. Mỗi người thua trả một mức cược.",
        "Setiap pemain mendapat tujuh kartu domino. Pemenang terakhir jalan dulu; ronde pertama diundi.\n"
        "Bergiliran, sambungkan kartu ke salah satu ujung dengan mata yang sama. Yang tidak punya kartu cocok dilewati.\n"
        "Yang pertama habis kartunya menang. Jika buntu, mata paling sedikit menang; jika sama, dibagi. Setiap yang kalah membayar satu taruhan.",
        "ผู้เล่นได้โดมิโนคนละเจ็ดตัว ผู้ชนะตาก่อนลงก่อน ตาแรกใช้การสุ่ม\nผลัดกันต่อโดมิโนที่ปลายด้านใดด้านหนึ่งให้แต้มตรงกัน ผู้ที่ไม่มีตัวต่อจะถูกข้าม\n"
        "ผู้ที่หมดมือก่อนชนะ ถ้าไม่มีใครต่อได้ ผู้ที่แต้มน้อยที่สุดชนะ เท่ากันให้แบ่งกัน ผู้แพ้จ่ายคนละหนึ่งเท่าของเดิมพัน"};
}

}  // namespace art::p2p_gaple_multiplayer
