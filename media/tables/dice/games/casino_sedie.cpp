// A courtyard with bamboo after rain, a woven mat, and blue and white porcelain.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Plants.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/TablePerson.h"
#include "media/tables/dice/Sedie.h"
#include "media/tables/dice/Tableware.h"

#include <utility>

namespace art::casino_sedie {

using namespace dice;

// Paints one table of a coin game played under an upturned bowl, together with its lobby tile.
// look() draws nothing itself: it returns a Look holding the painters for scene, bet fields, coin
// and extra figures, so their signatures and their order in that list must fit. courtyard() builds
// the backdrop from back to front through bamboo(), pond(), rushMat() and cubs(). lotus() is
// shared by the coin, pond, bowl and plate, while upturnedBowl() serves both the table's bowl
// figure and tiltedBowl() for the tile. The canes take fixed seeds, so a redraw gives the same
// picture.
constexpr Colour cobalt = 0x2450b0;
// Runs from light to dark. Bowl and plate both take it in a gradient whose centre lies up and to
// the left, which keeps their light on the same side.
const Tones glaze{0xffffff, 0xeef4fa, 0xb4c4dc};

// A lotus, drawn from the outer petals to the middle one. A line in the ground's colour separates each petal from those
// behind it.
static Drawing lotus(Point foot, double size, Colour colour, Colour ground) {
    // Later entries cover earlier ones, so the list order is the depth order. The angles below
    // therefore run from the widest pair to 0.
    std::vector<Drawing> petals;
    for (const double angle : {-1.35, 1.35, -.66, .66, 0.}) {
        // Outer petals are a little shorter: at angle 1.35 the factor is 1 - .135 = .865, so size
        // 33 gives about 28.5, while the middle petal keeps the full 33. A negative size gives a
        // negative length, which turns the flower upside down.
        const double length = size * (1 - .1 * std::abs(angle));
        // The outline has its foot at 0,0 and its tip at 0,-1. Scaling and turning about the
        // origin leave the foot where it is, so the move to the real foot has to come last.
        const Shape petal = moved(turned(scaled(blob("0,0 | -.24,-.2 -.31,-.52 -.18,-.82 0,-1 | .18,-.82 .31,-.52 .24,-.2"), {}, length,
                                                length), {}, angle), foot);
        // The line goes under the fill, so its inner half is hidden and about .05 of the size
        // stays visible around the petal. std::abs keeps the line width positive when the flower
        // is drawn with a negative size.
        petals.insert(petals.end(), {drawn(petal, ground, std::abs(size) * .1), painted(petal, colour)});
    }
    return all(petals);
}

// Any face other than redFace gets the white body. The coin is drawn on a canvas of 100 by 100,
// and callers shrink it, as tiltedBowl() does with .42.
static void lotusCoin(cairo_t* c, int face) {
    const Tones body = face == redFace ? Tones{0xff6a5c, 0xe0202c, 0x9c0c1c} : Tones{0xffffff, 0xf6f2e8, 0xcfc8b8};
    const Colour relief = face == redFace ? 0xffc890 : 0xb8c4d4;
    Figure coin(c, Size{100, 100});
    coin.add(matter::lacquer(6), disc({50, 48}, 44), around({40, 34}, 66, body), drawn(disc({50, 48}, 35), relief, 2));
    // The lotus takes a tone of the coin's own body as its ground, so the gaps between petals look
    // like bare coin on either face.
    coin.add(matter::enamel, lotus({50, 62}, 33, relief, toneAt(body, .6)));
    coin.outline({0x24100c, .8}, 1.6);
    place(c, coin.canvas, 2);
}

// A haze of 0 gives a near cane with full colour and a drop of water. Higher values shift the
// greens towards blue and thin the cane out. The seed fixes the height of the joints and the
// leaves.
static void bamboo(Layer& scene, double x, double width, double haze, int seed) {
    // The canvas reaches 110 to both sides of the cane because a leaf can be up to 100 long.
    Figure cane(scene, Area{x - 110, 60, 220, 520});
    SeededRandom chance(seed);
    const Tones green{{0, mix(0xc4dc6a, 0x9cc8a0, haze)}, {1, mix(0x3a7a2c, 0x6aa484, haze)}};
    // The first segment starts between -20 and 40, so joints of neighbouring canes don't line up.
    // Segments are 90 high but 92 apart, and the gap of 2 shows as the joint.
    for (double y = 40 - chance.between(0, 60); y < 580; y += 92) {
        cane.add(matter::leaf, plate(x - width / 2, y, width, 90, width * .2), along({x - width / 2, 0}, {x + width / 2, 0}, green));
        // Leaves grow from the joints of the upper segments. A start at 10 gives segments at 10,
        // 102 and 194 with leaves, and the one at 286 has none. Adding 2.6 radians on alternate
        // turns throws leaves to the left, and the parity of the seed decides which side comes
        // first.
        for (int i = 0; i < 3 && y < 220; ++i)
            greenLeaf(cane, {x, y + 90}, polar({x, y + 90}, chance.between(-.5, .9) + (i + seed) % 2 * 2.6, chance.between(60, 100)), 8,
                      {mix(0x1c5a24, 0x6aa484, haze), mix(0x9ad450, 0x9cc8a0, haze)}, .15);
    }
    if (haze == 0) drop(cane, {x + 4, chance.between(150, 230)}, 16, 0xd8f8ff);
    // The whole cane fades as one picture, so overlapping parts don't show through each other. A
    // haze of .65 leaves 1 - .468 = .532 of its strength.
    cane.canvas.put(scene, 1 - haze * .72);
}

// The dealer: a panda with its chin on the rail, who waves with one paw. It laughs with both paws raised when the
// player wins, and lowers both when the player loses.
static void panda(cairo_t* c, Luck luck) {
    Figure bear(c);
    // All parts are placed relative to this point, so changing it moves the whole panda.
    constexpr Point chin{150, 162};
    const auto at = [&](double x, double y) { return chin + Point{x, y}; };
    const Colour coal = 0x241e28;
    const bool glad = luck == Luck::glad, sorry = luck == Luck::sorry;
    // A side of -1 is the left of the picture. Glad raises both paws, sorry raises none, and
    // otherwise just the left one is up.
    const auto raised = [=](double side) { return glad || (side < 0 && !sorry); };
    // A raised paw is upright and shows its pads; a lowered one is wide and flat. The toes of a
    // raised paw form an arc: toe 18 sits at -13 + 5.4 = -7.6, and toe 6 higher up at -11.2.
    const auto foot = [&](Point paw, bool raised) {
        bear.add(matter::fur, oval(paw, raised ? 25 : 34, raised ? 29 : 20), coal);
        if (raised) bear.add(matter::fur, oval(paw + Point{0, 5}, 12, 10), 0x74606c);
        for (const double toe : {-18., -6., 6., 18.})
            bear.add(matter::fur, oval(paw + (raised ? Point{toe * .8, -13 + std::abs(toe) * .3} : Point{toe, 11}), 6.4, 6), raised ? 0x74606c : 0x443a44);
    };
    bear.add(matter::fur, blob({{at(-118, 16), corner}, at(-104, -40), at(-50, -76), at(50, -76), at(104, -40), {at(118, 16), corner}}), 0x2c2630);
    // Arms and ears come before the head, so the head covers their inner ends.
    for (const double side : {-1., 1.}) {
        if (raised(side)) bear.add(matter::fur, strand({at(side * 92, -10), at(side * 116, -50), at(side * 112, -100)}, 46, 36), coal);
        bear.add(matter::fur, disc(at(side * 62 - 6, -130), 25), coal);
        bear.add(matter::fur, disc(at(side * 60 - 6, -126), 12), 0x4c4048);
    }
    bear.add(matter::fur, blob({at(-92, -52), at(-72, -116), at(-6, -142), at(60, -116), at(82, -52), at(56, -4), at(-6, 8), at(-68, -4)}),
             around(at(-36, -104), 160, {0xffffff, 0xfcf8f2, 0xd0c8cc, 0x9c94a4}));
    for (const double side : {-1., 1.}) {
        // The eyes lie around -18, not 0, so the face looks slightly to the left.
        const Point eye = at(-18 + side * 32, -68);
        bear.add(matter::fur, oval(at(-16 + side * 36, -66), 21, 27, side * .5), coal);
        if (glad) {
            bear.mark(drawn(curve({eye + Point{-11, 5}, eye + Point{0, -7}, eye + Point{11, 5}}), 0xfffaf0, 4.6));
            // Laughing eyes are closed arcs, so the eyeball, pupil and lid below are skipped.
            continue;
        }
        bear.add(matter::pearl, disc(eye, 11.5), 0xfffaf0);
        bear.mark(disc(eye + Point{-4, sorry ? 4. : 2.}, 8), 0x140c10);
        bear.mark(disc(eye + Point{-7, -2}, 3), white);
        // The sorry lid has the colour of the patch around the eye and hangs lower at the outer
        // end: on the right eye it ends at -1 outside and at -9 inside.
        if (sorry) bear.mark(facet({eye + Point{-14, -14}, eye + Point{14, -14}, eye + Point{14, side > 0 ? -1. : -9.},
            eye + Point{-14, side > 0 ? -9. : -1.}}), coal);
    }
    bear.add(matter::fur, oval(at(-18, -30), 30, 22), 0xfffcf8);
    if (glad) bear.mark(painted(blob({{at(-40, -27), corner}, at(-18, -22), {at(4, -27), corner}, at(-4, -4), at(-18, 1), at(-32, -4)}), 0x6a0c1c,
        painted(oval(at(-18, -1), 13, 8), 0xff7a8a)));
    else bear.mark(drawn(sorry ? curve({at(-32, -12), at(-18, -20), at(-4, -12)}) : curve({at(-38, -22), at(-28, -14), at(-18, -24), at(-8, -14),
        at(2, -22)}), coal, 3.4));
    bear.add(matter::wax, blob({at(-34, -42), at(-18, -46), at(-2, -42), at(-18, -28)}), 0x1c1418);
    for (const double side : {-1., 1.}) bear.smudge(disc(at(-16 + side * 58, -30), 12), {0xff8a80, .45}, 4);
    // The paws come after everything they overlap: a raised one covers the end of its arm, a
    // lowered one lies over the body.
    for (const double side : {-1., 1.}) raised(side) ? foot(at(side * 112, -112), true) : foot(at(-6 + side * 104, 7), false);
    bear.outline({0x0c1814, .85}, 1.4);
    place(c, bear.canvas, 4);
}

// A bank of moss with a lotus pond and a lit stone lantern.
static void pond(Layer& scene) {
    // The glow goes straight onto the scene before the garden does, so it shines from behind the
    // lantern. Its centre shares x 74 with the middle of the lit window.
    glowSpot(scene, {74, 140}, 110, {0xffe080, .7});
    Figure garden(scene, Area{-20, 60, 400, 200});
    garden.add(matter::fur, blob("-20,260 | -20,188 60,180 170,186 270,206 330,260 |"), down(180, 240, {0xb4dc78, 0x5ca458, 0x2c6c40}));
    garden.add(matter::glass, oval({196, 218}, 100, 17), down(200, 236, {0xc8f8f0, 0x58c0bc, 0x1c7c88}));
    // A height of .28 of the width makes the leaves look flat on the water. The flowers below
    // stand on the first two, so their feet should move along with these points.
    for (const auto& [at, wide] : {std::pair{Point{140, 212}, 21.}, {{246, 216}, 24.}, {{190, 227}, 19.}})
        garden.add(matter::leaf, oval(at, wide, wide * .28), along(at - Point{wide, 0}, at + Point{wide, 0}, {0x9ce070, 0x2c8c44}));
    for (const auto& [foot, size] : {std::pair{Point{150, 212}, 27.}, {{238, 216}, 33.}}) garden.add(matter::petal, lotus(foot, size, 0xffb0cc, 0xe05c90));
    const Paint stone = along({44, 0}, {106, 0}, {0xf0f0e8, 0xb4b8b0, 0x707c7c});
    garden.add(matter::stone, together({plate(52, 192, 44, 11, 3), plate(66, 158, 16, 36), plate(50, 152, 48, 9, 3)}), stone);
    garden.add(matter::stone, plate(53, 122, 42, 31, 3), stone);
    garden.mark(plate(61, 126, 26, 24, 3), around({74, 138}, 18, {0xffffff, 0xffe890, 0xffb040}));
    garden.add(matter::stone, blob("28,120 | 48,112 66,94 | 82,94 | 100,112 120,120 | 108,127 | 40,127 |"), stone);
    garden.add(matter::stone, disc({74, 90}, 6), stone);
    garden.outline({0x143024, .6}, 1);
    place(scene, garden.canvas, 3);
}

// A pale rush mat with a blue hem, which lies under all bets.
static void rushMat(Layer& table) {
    constexpr Area rush{90, 255, 781, 288};
    Layer mat = table.blank();
    painted(plate(rush, 20), down(rush.y, rush.y + rush.h, {0xfffae4, 0xf0dca4}), [=](cairo_t* c) {
        // The rushes are 1.4 wide and 5 apart, and they are drawn before the hem so that it stays
        // unbroken on top.
        for (double x = rush.x; x < rush.x + rush.w; x += 5) painted(plate(x, rush.y, 1.4, rush.h), {0xb08438, .22})(c);
        // The hem lies 5 inside the edge, and its corner radius of 15 is the mat's 20 less the
        // same 5, which keeps the distance equal around the corners.
        drawn(plate(rush.grown(-5), 15), cobalt, 4)(c);
    })(mat);
    place(table, mat, 5);
}

// Panda cubs that climb bamboo canes beside the bets.
static void cubs(Layer& scene) {
    for (const bool left : {true, false}) {
        const double x = left ? 40 : 920, y = left ? 352 : 452;
        // The thinner cane stands 22 nearer the middle of the table and is drawn first, so the
        // cub's own cane passes in front. The flag doubles as the seed, 0 or 1 here and 2 or 3
        // below.
        bamboo(scene, x + (left ? 22 : -22), 15, 0, left);
        bamboo(scene, x, 21, 0, left + 2);
        Figure cub(scene, Area{x - 50, y - 60, 100, 150});
        // Positive values of across point to the middle of the table for both cubs, so the right
        // one is a mirror image. Angles and gradients that don't go through this function must be
        // mirrored by hand where needed, as the tilt of the eye patches is.
        const auto at = [&](double across, double down, bool sharp = false) { return LinePoint(x + (left ? across : -across), y + down, sharp); };
        const Colour coal = 0x241e28;
        cub.add(matter::fur, blob({at(-14, 20), at(10, 14), at(30, 26), at(32, 52), at(14, 64), at(-10, 58)}), around(at(0, 30), 44, {0xffffff, 0xf4eef0, 0xb0a8b4}));
        // The cane is already on the scene and the body has just covered it, so a piece of it is
        // painted again over the belly. Legs and arms follow later and close around it.
        cub.add(matter::leaf, plate(x - 9, y + 18, 18, 60, 4), along({x - 9, 0}, {x + 9, 0}, {0xc4dc6a, 0x3a7a2c}));
        for (const double side : {-1., 1.}) {  // legs around the cane, with their soles outwards
            cub.add(matter::fur, strand({at(8 + side * 14, 50), at(6 + side * 27, 60), at(4 + side * 17, 73)}, 19, 16), coal);
            cub.add(matter::fur, oval(at(4 + side * 15, 74), 10, 9), coal);
            cub.add(matter::fur, oval(at(4 + side * 15, 75), 5, 4.4), 0x8a7480);
        }
        for (const double side : {-1., 1.}) cub.add(matter::fur, disc(at(6 + side * 23, -22), 10), coal);
        cub.add(matter::fur, oval(at(6, 0), 32, 27), around(at(0, -10), 46, {0xffffff, 0xfcf8f2, 0xc0b8c0}));
        for (const double side : {-1., 1.}) {
            cub.add(matter::fur, oval(at(5 + side * 13, -1), 8.5, 10.5, side * (left ? .5 : -.5)), coal);
            cub.add(matter::pearl, disc(at(4 + side * 12, -2), 4.6), 0xfffaf0);
            cub.mark(disc(at(5.5 + side * 12, -1.4), 3), 0x140c10);
            cub.smudge(disc(at(6 + side * 23, 11), 4.5), {0xff8a80, .5}, 1.5);
        }
        cub.add(matter::wax, oval(at(5, 8), 4.4, 3), 0x1c1418);
        cub.mark(drawn(curve({at(-2, 13), at(1.5, 16), at(5, 12.5), at(8.5, 16), at(12, 13)}), coal, 1.7));
        for (const double side : {-1., 1.}) {  // arms around the cane
            cub.add(matter::fur, strand({at(6 + side * 22, 26), at(6 + side * 26, 42), at(4 + side * 8, 44 + side * 3)}, 15, 13), coal);
            cub.add(matter::fur, disc(at(4 + side * 7, 44 + side * 3), 7.4), coal);
        }
        cub.outline({0x0c1814, .85}, 1.2);
        place(scene, cub.canvas, 3);
    }
}

// Bamboo in mist, and a slanting beam of sunlight on the bowl.
static void courtyard(Layer& scene) {
    filled(down(70, 250, {0x9cd0a0, 0x4c9070, 0x1c5044}))(scene);
    // The canes alternate between two depths and cycle through three widths. For i = 4, x is 16 +
    // 308 + 9 = 333, the width is 17 and the haze is .65.
    for (int i = 0; i < 13; ++i) bamboo(scene, 16 + i * 77 + i % 3 * 9, 12 + i % 3 * 5, i % 2 ? .3 : .65, i);
    mist(scene, 150, 250, 0xd8f4d8, .4);
    // The beam has a layer of its own so that the blur softens it and not the bamboo behind it.
    Layer beam = scene.blank();
    painted(facet("120,60 330,60 640,250 300,250"), along({200, 60}, {470, 240}, {{0, {0xfffbd0, .9}}, {1, {0xffe890, .3}}}))(beam);
    blur(beam, 9);
    beam.put(scene);
    // The garden reaches down to 260, and the mat laid from 236 on covers its lower edge, so the
    // pond has to come first.
    pond(scene);
    Layer mat(scene, Area{0, 236, 960, 404});
    wooden({0xe0bc74, 0xc89c54, 0xa07434})(mat);
    // A faint warm light in the middle fades to nothing halfway out and then turns into a shadow
    // at the rim.
    filled(around({480, 330}, 620, {{0, {0xffe8a0, .16}}, {.5, {0x1c0c02, 0}}, {1, {0x3c1c04, .2}}}))(mat);
    painted(plate(0, 238, 960, 12), down(238, 250, {0x3c7c48, 0x0c3018}))(mat);
    painted(plate(0, 249, 960, 2), 0xffd878)(mat);
    rushMat(mat);
    place(scene, mat, 3);
    lamplight(scene);
    cubs(scene);
}

// Chips lie in the ring. The chips won lie to its left, on the bet's name and odds.
static void betFields(const Board& board) {
    for (const std::string& area : board.areas("")) {
        const SedieBet& bet = sedieBet(area);
        const Area box = board.box(area);
        const Point chips{box.x + 151, box.y + 92}, words{box.x + 59, box.y + 76};
        board.field(box, 12, bet.field);
        for (const auto& [radius, strength] : {std::pair{31., .5}, {26., .25}}) drawn(disc(chips, radius), {0xfff0c0, strength}, 1.6)(board.c);
        // A bet without a list of coins has no coins to show, so its name is set large beside a
        // single red coin and the text of bet.reds. Other bets show their coins in a row across
        // the top, with a smaller name under them.
        if (bet.coins.empty()) {
            board.heading(board.say(bet.name), {words.x, box.y + 37}, 40, 98);
            board.faces.token(redFace, {box.x + 142, box.y + 32}, 38);
            board.print(bet.reds, {box.x + 198, box.y + 31}, 24, 66);
            board.odds(area, {words.x, box.y + 88}, 32, 96);
        } else {
            board.faces.row(bet.coins, {box.middle().x, box.y + 33}, 54, {58, 0});
            board.heading(board.say(bet.name), words, 25, 100);
            board.odds(area, words + Point{0, 26}, 28, 90);
        }
    }
}

static void upturnedBowl(Figure& figure, const Disc& foot) {
    // Pattern, line widths and dome height derive from this radius, so the bowl keeps its look at
    // any size: the dome is 171.6 high for a radius of 143 and 62.4 for 52.
    const double size = foot.rx;
    const Disc stand = foot.times(.36, size * .46);
    // The bands are smaller shares of the foot with a growing rise, .99 to .53, which lets them
    // follow the dome up to the stand.
    figure.add(matter::porcelain, foot.dome(size * 1.2), around(foot.centre - Point{size * .3, size * .6}, size * 1.7, glaze),
               all({drawn(foot.times(.99, size * .04).front(), cobalt, size * .05),
                    foot.times(.82, size * .1).edgePattern(lotus({}, size * .26, cobalt, 0xe4ecf8), 5),
                    foot.times(.53, size * .38).edgePattern(fret(size * .12, cobalt), 24, 2 * pi)}));
    figure.add(matter::porcelain, drawn(stand.shape(), 0xf4f0e4, size * .08));
    // The flower is sized by the stand's short radius so that it fits the flat ellipse. It runs
    // from .4 below the centre to .45 above it.
    figure.mark(lotus(stand.centre + Point{0, stand.ry * .4}, stand.ry * .85, cobalt, white));
}

static void addOwn(Gallery& gallery, const Game& game) {
    // The game's view must hold a ShakerSpec, or std::get throws. Its host supplies the place for
    // the panda.
    addOnlooker(gallery, *std::get<tables::ShakerSpec>(game.dice.view).host, panda);
    addFigure(gallery, "plate", [](Figure& figure) {
        const Disc rim{{185, 180}, 177, 168};
        dish(figure, rim, matter::lacquer(7), around({150, 130}, 300, glaze), around(rim.centre, 150, {0x4a78c8, 0x1c3c8c}),
             all({rim.times(.84).edgePattern(lotus({}, -20, cobalt, 0xeef4fa), 22, 2 * pi), drawn(rim.times(.975).shape(), cobalt, 3)}));
    });
    addFigure(gallery, "bowl", [](Figure& figure) { upturnedBowl(figure, {{150, 198}, 143, 133}); });
    addSediePieces(gallery, game);
}

Look look() {
    // The same sentence in five languages. look() puts it on the first help page, and the payouts
    // follow on the second.
    const Texts round{"Press START. The bowl is lifted from four coins, each white or red.", "按“开始”揭碗，四枚钱币各为白面或红面。",
                      "Nhấn BẮT ĐẦU. Bát được mở, bốn đồng xu ngửa mặt trắng hoặc đỏ.",
                      "Tekan MULAI. Mangkuk diangkat dari empat koin, masing-masing putih atau merah.", "กด “เริ่ม” เพื่อเปิดถ้วย เหรียญสี่อัน ออกขาวหรือแดง"};
    return {{"casino_sedie", 0x5a8a34, 0x1c4424, 0xffe07a, &metal::gold, wooden({0xa8a04c, 0x78742c, 0x484818}), {}, typeface::history},
            courtyard, {0x2c8c50, 0x0f5430}, betFields, lotusCoin, {}, addOwn, {howToPlay(round), {paysTitle, sedieRules()}}};
}

static void tiltedBowl(Figure& figure) {
    figure.view({-4, -7}, 192);
    figure.mark([](cairo_t* c) {
        cairo_translate(c, 72, 58);
        // The bowl is turned about 26 degrees to the left around a point near the middle of its
        // rim, so it tips without leaving its place.
        cairo_rotate(c, -.45);
        Figure bowl(c, Area{-64, -72, 128, 112});
        upturnedBowl(bowl, {{0, 6}, 52, 24});
        bowl.canvas.put(c);
    });
    int face = 0;
    // The capture copies a number into each painter while the counter moves on, so the four coins
    // get faces 1, 2, 1 and 2.
    for (const Point at : {Point{112, 50}, {128, 82}, {90, 84}, {52, 86}})
        figure.stamp(placed([face = 1 + face++ % 2](cairo_t* c) { lotusCoin(c, face); }, at, .42));
}

TileLook tile() { return {"casino_sedie", "Sedie", 0xa4b84c, 0xe8303a, metal::gold, tiltedBowl, typeface::poster, "色碟", "Xóc Đĩa"}; }

}  // namespace art::casino_sedie
