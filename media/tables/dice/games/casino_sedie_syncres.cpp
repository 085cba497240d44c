// A party in a stilt house over a lake, with a brocade on the floor and a bowl of black lacquer.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Bulbs.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Sedie.h"
#include "media/tables/dice/Tableware.h"
#include "media/tables/Felt.h"
#include "media/tables/Hosts.h"
#include "media/tables/SharedTables.h"

namespace art::casino_sedie_syncres {

using namespace dice;

namespace {

// Paints a coin table set at a lakeside party, in two colour variants, together with its lobby
// tile. look() fills a Look with the painters and then derives the second table from a copy with
// other colours. stiltParty() returns a scene painter that remembers its cloth colours and runs
// lake(), veranda(), the brocade and keeper() in that order, so nearer things cover farther ones.
// drumCoin() and lacquerBowl() are used for the table as well as for the tile's hero(), and a
// change to either shows in both places.
constexpr Colour coral = 0xff6a5a, leafGold = 0xf4c860, dusk = 0x281838;
// The line where the lake meets the brocade. The sea is painted 10 further down so that no gap
// shows, and the dealer is placed from this height too. Houses and boats have fixed positions and
// don't follow it.
constexpr double floorAt = 236;
const Tones blackLacquer{0x6a4a5c, 0x2a1824, 0x0c060c};

// A coin with the sun from a bronze drum, between two rings.
void drumCoin(cairo_t* c, int face) {
    const Tones body = face == redFace ? Tones{0xff7a64, 0xe02830, 0x98101c} : Tones{0xffffff, 0xf8f2e6, 0xd0c6b4};
    const Colour relief = face == redFace ? 0xffd098 : 0xbcb0cc;
    Figure coin(c, Size{100, 100});
    // The rings have radii 36 and 30, and the star's points end at 26, so the star stays clear of
    // the inner ring.
    coin.add(matter::lacquer(6), disc({50, 48}, 44), around({40, 34}, 66, body),
             all({drawn(disc({50, 48}, 36), relief, 1.8), drawn(disc({50, 48}, 30), relief, 1.2)}));
    coin.add(matter::enamel, star({50, 48}, 12, 26, 10), relief);
    coin.outline({0x24100c, .8}, 1.6);
    place(c, coin.canvas, 2);
}

// A house on posts in the water, with a thatched roof, lit windows and a lamp.
void stiltHouse(Layer& scene, Point foot, double size) {
    // The canvas extends by the full size to both sides and 1.4 times the size upwards, which
    // leaves room for the eaves at .6 and the roof ends at 1.02.
    Figure house(scene, Area{foot.x - size, foot.y - size * 1.4, size * 2, size * 1.6});
    // The shapes are designed for a house of size 100 with its foot at 0,0. At size 112 the eaves
    // at 60 end up 67.2 from the middle.
    const auto inPlace = [&](const Shape& shape) { return moved(scaled(shape, {}, size / 100, size / 100), foot); };
    for (const double x : {-42., -16., 14., 40.}) house.add(matter::wood, inPlace(plate(x, -30, 4, 34)), 0x4a2c24);
    house.add(matter::wood, inPlace(plate(-40, -62, 80, 32)), along(foot - Point{size * .4, 0}, foot + Point{size * .4, 0}, {0xb87040, 0x8a4c2c, 0x542c28}));
    // Gradients don't pass through inPlace, so they repeat the design heights as shares of the
    // size: the windows reach from -55 to -38, hence .55 and .38.
    for (const double x : {-32., -8., 16.}) house.mark(inPlace(plate(x, -55, 15, 17, 2)), down(foot.y - size * .55, foot.y - size * .38, {0xfffbd0, 0xffc050}));
    house.add(matter::wood, inPlace(plate(-56, -33, 112, 6)), 0x6a4028);
    house.add(matter::fur, inPlace(blob("-60,-56 | -34,-92 -40,-102 | -22,-97 22,-97 | 40,-102 34,-92 | 60,-56 | 0,-62")),
        glazed(foot.y - size, foot.y - size * .5, {0xf0b868, 0xa86c34, 0x5a3020}));
    house.outline({0x1c0c20, .7}, 1);
    house.canvas.put(scene);
    // The glow goes on after the house, so it lies over the walls and windows as well as the air
    // around them.
    glowSpot(scene, foot - Point{0, size * .44}, size * .6, {0xffa040, .35});
}

// A boat with fruit under a lamp, and the person who sells the fruit.
void marketBoat(Layer& scene, Point at, double size, Colour fruit, Colour dress, bool right) {
    Figure boat(scene, Area{at.x - size * 1.8, at.y - size * 2, size * 3.6, size * 2.8});
    // Coordinates are in units of the boat's size. With right set, x is mirrored: the seller moves
    // from the left end to the right, and the lamp the other way.
    const auto inPlace = [&](double x, double y) { return at + Point{right ? -x : x, y} * size; };
    // The turn of the head isn't a position, so it has to change its sign separately when the boat
    // is mirrored.
    const Face face{.centre = inPlace(-.7, -.95), .size = size * .24, .skin = 0xc88858, .smile = .9, .turn = right ? -.2 : .2};
    halfLength(boat, face, {hairHue::black, Haircut::bun}, at.y, {mix(dress, white, .4), dress, dress * .4});
    boat.add(matter::fur, blob({inPlace(-1.2, -1.06), inPlace(-.7, -1.5), inPlace(-.2, -1.06), inPlace(-.7, -1.14)}), 0xf0d088);
    // The fruit lies in a row of six with five more on top. Number 7 has column 1 and row 1, which
    // puts it at .08, -.17. Those whose number divides by 3 are yellower.
    for (int i = 0; i < 11; ++i) boat.add(matter::wax, disc(inPlace(-.1 + i % 6 * .18, -.02 - i / 6 * .15), size * .11),
        i % 3 ? fruit : mix(fruit, 0xffe060, .6));
    // The hull is added after the seller and the fruit because it hides their lower parts.
    boat.add(matter::wood, blob({{inPlace(-1.5, -.2), corner}, inPlace(-.9, .05), inPlace(.9, .05), {inPlace(1.5, -.24), corner}, inPlace(1, .4), inPlace(-1, .4)}),
        down(at.y - size * .2, at.y + size * .4, {0xc07840, 0x5c3020}));
    boat.outline({0x1c0c20, .7}, 1);
    boat.canvas.put(scene);
    // The lamp is painted on the scene once the boat is there, so its glow also lights the boat.
    // The lamp itself follows the glow and stays sharp.
    const Point lamp = inPlace(1, -.62);
    drawn(curve({inPlace(1.1, 0), inPlace(1.1, -.9), lamp - Point{0, size * .16}}), 0x2c1810, 1.6)(scene);
    glowSpot(scene, lamp, size * 1.1, {0xffa040, .7});
    painted(oval(lamp, size * .15, size * .18), around(lamp, size * .2, {0xffffff, 0xffe070, 0xff8a28}))(scene);
}

void lake(Layer& scene) {
    const Point moon{392, 104};
    sky(scene, {{0, 0x1c1854}, {.1, 0x5c348c}, {.17, 0xd86c90}, {1, 0xffa070}}, {moon, 0xffe0b8, .7}, {0x382070, .4, 3.6, 150, 6});
    stars(scene, 50, 120);
    fullMoon(scene, moon, 17);
    ridge(scene, {.y = 140, .height = 44, .width = 90, .crest = {0x5a3c98, .9}, .foot = 0x9c5c9c, .fade = 50, .roughness = .35, .seed = 7});
    mist(scene, 130, 178, 0xe0a0b8, .6);
    Figure temple(scene, Area{780, 80, 170, 110});
    // The tiers go from bottom to top. Each upper body is painted over the peak of the roof below
    // it, and its own roof then covers its top, so the order matters.
    for (const auto& [y, half] : {std::pair{166., 58.}, {144., 42.}, {124., 27.}}) {
        temple.add(matter::lacquer(2), plate(862 - half * .6, y - 4, half * 1.2, 22), down(y - 4, y + 18, {0xffd070, 0xb85030}));
        temple.add(matter::lacquered, moved(blob({{-half - 6, 2, corner}, {-half * .6, -7}, {0, -15, corner}, {half * .6, -7}, {half + 6, 2, corner},
            {0, -1}}), {862, y - 2}), 0xa82c30);
    }
    temple.add(matter::cast(metal::gold), strand("862,110 862,86", 6, 1));
    temple.outline({0x1c0c28, .7});
    temple.canvas.put(scene);
    // The water starts at 176 and hides the foot of the temple, whose lowest wall reaches 184.
    // Houses and boats are drawn afterwards so that they stand on the water.
    sea(scene, {176, floorAt + 10, 0xd07898, 0x241858, moon, 0xffe8c0});
    // The fixed seed puts the glitter in the same places on every redraw.
    SeededRandom chance(8);
    for (double x = 20; x < 960; x += 44) glitter(scene, chance, x + chance.between(-12, 12), 180, floorAt, 9, 0xffc060, 12);
    stiltHouse(scene, {128, 212}, 112);
    stiltHouse(scene, {268, 190}, 56);
    marketBoat(scene, {262, 222}, 24, 0xff7a28, 0x2ca088, false);
    marketBoat(scene, {368, 206}, 17, 0x6ac03c, 0xd83c6c, true);
    marketBoat(scene, {792, 218}, 24, 0xe8304c, 0xf0b030, true);
}

// The dealer: an elephant with a flower behind her ear. Her trunk holds up a coin.
void elephant(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 2};
    constexpr double size = 35;
    // The head is built in units of 35 around a point just below hostsHead, so changing size
    // rescales the outline. Line widths and the jewels are plain numbers and stay as they are.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    const Tones hide{0xe8ecff, 0xa4acdc, 0x585c98};
    // The ears come first because the head has to cover their inner edges.
    for (const double side : {-1., 1.})
        figure.add(matter::hide, blob({at(side * .6, -.7), at(side * 1.3, -1.02), at(side * 1.96, -.6), at(side * 2, .16), at(side * 1.56, .78), at(side * 1.1, .66), at(side * .7, .2)}),
            around(at(side * 1.1, -.3), size * 1.4, hide), painted(blob({at(side * .9, -.46), at(side * 1.34, -.74), at(side * 1.76, -.42), at(side * 1.76, .14), at(side * 1.44, .54), at(side * 1, .2)}), {0xff9cb8, .8}));
    figure.add(matter::hide, blob({at(0, -1.04), at(.56, -.94), at(.92, -.4), at(.86, .2), at(.56, .66), at(0, .8), at(-.56, .66), at(-.86, .2), at(-.92, -.4), at(-.56, -.94)}),
        around(at(-.3, -.5), size * 1.7, hide));
    for (const double side : {-1., 1.}) {
        figure.add(matter::horn, strand({at(side * .42, .5), at(side * .62, .86), at(side * .94, .86)}, 9, 2), 0xfffbe8);
        figure.smudge(oval(at(side * .66, .16), size * .16, size * .11), {0xff6a80, .6}, 2);
    }
    // Luck reaches just the eyes. Trunk, coin and ears look the same whether the player wins or
    // loses.
    hostsEyes(figure, at(0, -.2), size * .44, size * .23, 0x6a3c20, hide[1].colour, luck);
    const Line trunk{at(0, .02), at(-.04, .6), at(-.34, 1.06), at(-.9, 1.08), at(-1.24, .62), at(-1.16, .14)};
    // At .4 the coin's middle is about 20 from its corner, so subtracting 20 centres it above the
    // tip of the trunk. It comes before the trunk, whose end then overlaps the coin's lower edge
    // as if holding it.
    figure.stamp([&](cairo_t* c) { placed([](cairo_t* c) { drumCoin(c, redFace); }, at(-1.14, -.34) - Point{20, 20}, .4)(c); });
    // The wrinkles take the same widths as the trunk, 25 down to 13, and must change with them to
    // end at its edges.
    figure.add(matter::hide, strand(trunk, 25, 13), around(at(-.4, .2), size * 1.6, hide), drawn(rungs(trunk, 25, 13, 13), {0x585c98, .6}, 1.4));
    figure.add(matter::cast(metal::gold), drawn(curve({at(-.7, -.74), at(0, -.56), at(.7, -.74)}), white, 4));
    figure.add(matter::gem, disc(at(0, -.58), 5.5), 0xe02c48);
    const Point heart = at(.98, -.72);
    // Five petals stand 72 degrees apart, each turned by its own angle so that it points away from
    // the heart.
    for (int i = 0; i < 5; ++i) figure.add(matter::petal, oval(polar(heart, i * 2 * pi / 5, 7), 7, 5, i * 2 * pi / 5), 0xfffaf0);
    figure.add(matter::wax, disc(heart, 3.4), 0xffc83c);
}

void sarong(Figure& figure) {
    // The gold line repeats the path of the cloth, so both strings have to change together.
    figure.add(matter::silk, strand("58,86 106,96 158,112", 17, 20), 0x3c2878, drawn(curve("58,86 106,96 158,112"), leafGold, 4));
}

void keeper(Layer& scene) {
    // The second set of tones repeats the hide in elephant(), which keeps the body in the colour
    // of the head.
    const AnimalHost who{{0xff9a84, 0xd83c4c, 0x6a1030}, {0xe8ecff, 0xa4acdc, 0x585c98}, leafGold, elephant, sarong, {}};
    // Subtracting the host's own head and rim positions puts the head at x 684 and the rim 10
    // above the floor line. The dealer is part of the scene and is painted calm.
    placed([&](cairo_t* c) { animalDealer(who)(c, Luck::calm); }, Point{684, floorAt - 10} - Point{hostsHead.x, hostsRim})(scene);
}

// The veranda around the table: posts, the edge of the thatched roof, and light bulbs.
void veranda(Layer& scene) {
    Figure house(scene, Area{0, 60, 960, 200});
    for (const double x : {18., 342., 618., 942.}) house.add(matter::wood, plate(x - 8, 60, 16, 190, 4), down(70, 240, {0x8a5428, 0x4a2410}));
    // The straws are joined into one shape, so a single gradient runs over the whole edge of the
    // roof. Their random ends between 82 and 96 make it ragged.
    std::vector<Shape> straw;
    SeededRandom chance(2);
    for (double x = -4; x < 970; x += 4) straw.push_back(strand({{x, 58}, {x + chance.between(-4, 4), chance.between(82, 96)}}, 6, 1));
    house.add(matter::fur, together(straw), down(66, 96, {0x6a4418, 0xd8a858}));
    house.outline({0x180818, .6});
    place(scene, house.canvas, 2);
    Figure lights(scene, Area{0, 60, 960, 100});
    // The strings hang between the two outer pairs of posts and sag by 24. The opening from 342 to
    // 618 stays free.
    for (const auto& [from, to] : {std::pair{18., 342.}, {618., 942.}})
        bulbString(lights, {{from, 98}, {(from + to) / 2, 122}, {to, 98}}, 30, 4.6, {coral, 0xffd860, 0x6ae0c0, 0xd89aff});
    lights.canvas.put(scene);
}

std::function<void(Layer&)> stiltParty(Colour cloth, Colour shade) {
    // The colours are captured by value because the painter runs after this function has returned.
    return [=](Layer& scene) {
        lake(scene);
        veranda(scene);
        Layer brocade(scene, Area{0, floorAt, 960, 640 - floorAt});
        filled(around({480, 340}, 560, {{0, cloth}, {1, shade}}))(brocade);
        for (double y = floorAt + 32; y < 600; y += 40)
            for (double x = 0; x <= 960; x += 40) {
                // A star with two points and equal radii is a diamond. At a radius of 17 on a grid
                // of 40, neighbours stay 6 apart.
                drawn(star({x, y}, 2, 17, 17), {0xffffff, .13}, 2)(brocade);
                painted(star({x, y}, 2, 6, 6), alpha(coral, .5))(brocade);
            }
        for (const double y : {floorAt, 545.}) {
            painted(plate(0, y, 960, 11), 0x1c0c24)(brocade);
            // Eighty teeth of 12 fill the width of 960 exactly, in alternating colours.
            for (int i = 0; i < 80; i++) painted(facet({{i * 12., y + 10}, {i * 12. + 6, y + 1}, {i * 12. + 12, y + 10}}), i % 2 ? coral : leafGold)(brocade);
        }
        // The weave comes after the diamonds and borders so that its texture covers them as well
        // as the plain cloth.
        weave(brocade);
        place(scene, brocade, 3);
        lamplight(scene);
        keeper(scene);
    };
}

// The sun from a bronze drum in gold thread.
void wovenDrum(cairo_t* c, Point middle, double size) {
    for (int i = 0; i < 24; ++i)
        drawn(leaf(polar(middle, i * pi / 12, .38 * size), polar(middle, i * pi / 12, size * (i % 2 ? .69 : .87)), .07 * size), alpha(leafGold, .5), 1.6)(c);
    for (const double share : {.29, .93, 1.}) drawn(disc(middle, size * share), alpha(leafGold, .5), 2)(c);
}

void betFields(const Board& board) {
    for (const tables::AreaRow& row : board.game.spec.areas) {
        // The first id of a row stands for the whole row: it selects the bet, the box and the
        // odds.
        const std::string& area = row.ids.front();
        const Area box = board.box(area);
        const double x = box.middle().x;
        const SedieBet& bet = sedieBet(area);
        board.field(box, 10, bet.field);
        // The drum can be larger than the field, so it is clipped 4 inside the edge. It comes
        // before the totals and the text, which have to stay readable on top.
        clipped(plate(box.grown(-4), 8), [&](cairo_t* c) { wovenDrum(c, {x, box.y + 92}, bet.coins.empty() ? 90 : 62); })(board.c);
        totalFields(board.c, row.totals, board.game.look);
        if (bet.coins.empty()) {
            clipped(plate(box.grown(-4), 8), [&](cairo_t* c) {
                // The diamonds are 16 wide and start until the right edge is reached, so the last
                // one may stick out. The clip cuts it off.
                for (double at = box.x + 4; at < box.x + box.w; at += 16)
                    for (const double y : {box.y + 58, box.y + box.h - 10}) drawn(facet({{at, y}, {at + 8, y - 7}, {at + 16, y}, {at + 8, y + 7}}),
                        alpha(leafGold, .32), 1.4)(c);
            })(board.c);
            // Four sample coins show the bet. Three have a fixed face and the second depends on
            // the bet: even gives two red and two white, odd gives three red and one white.
            const bool even = bet.area == "even_number";
            for (const auto& [by, red] : {std::pair{Point{54, 74}, true}, {{94, 80}, !even}, {{36, 108}, false}, {{76, 114}, true}})
                board.faces.token(red ? redFace : whiteFace, Point{box.x, box.y} + by, 48);
            // Taking 236 off the width leaves 118 on either side, which is as far as the second
            // sample coin reaches: 94 + 48 / 2.
            board.heading(board.say(bet.name), {x, box.y + 36}, 46, box.w - 236);
            board.faces.token(redFace, {box.x + 26, box.y + 28}, 30);
            // Text is placed by its middle, so half its width is added to make it start at 44,
            // just right of the small coin. The size in widthOf must match the size printed.
            board.print(bet.reds, {box.x + 44 + widthOf(bet.reds, {typeface::heavy, 19}) / 2, box.y + 27}, 19);
            board.odds(area, {box.x + box.w - 45, box.y + 27}, 24, 74);
        } else {
            // The field shows only coins and odds. Chips would cover a name, and the amount won stands at the foot.
            board.odds(area, {box.x + 33, box.y + 30}, 23, 48);
            // The coins are 45 wide but 24 apart, so they overlap and four fit beside the odds.
            board.faces.row(bet.coins, {box.x + 119, box.y + 31}, 45, {24, 0});
        }
    }
}

// The triangle is 10 wide and 9 high before scaling, so size is the width: 18 gives a tooth 18
// wide and 16.2 high.
Drawing tooth(double size, Colour colour) { return placed(painted(facet("-5,4 0,-5 5,4"), colour), {}, size / 10); }

// The height shapes the dome alone. Bands and stand take their rise from the radius, so a new
// height has to suit them: callers pass 172 for a radius of 143 and 42 for 52.
void lacquerBowl(Figure& figure, const Disc& foot, double height) {
    const double size = foot.rx;
    const Disc stand = foot.times(.36, size * .46);
    figure.add(matter::lacquered, foot.dome(height), around(foot.centre - Point{size * .3, size * .6}, size * 1.6, blackLacquer),
               all({drawn(foot.times(.99, size * .04).front(), 0xd8342c, size * .09),
                    foot.times(.86, size * .13).edgePattern(tooth(size * .17, leafGold), 15),
                    drawn(foot.times(.56, size * .36).shape(), leafGold, size * .02)}));
    figure.add(matter::lacquered, stand.shape(), 0xc82828, drawn(stand.shape(), leafGold, size * .07));
    // The star is drawn round and then squashed by the stand's own ratio, so it seems to lie flat
    // on top.
    figure.mark(scaled(star(stand.centre, 12, stand.rx * .74, stand.rx * .28), stand.centre, 1, stand.ry / stand.rx), leafGold);
}

void addOwn(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) {
        const Disc rim{{185, 180}, 177, 168};
        dish(figure, rim, matter::lacquer(7), around({150, 130}, 300, {0xf05844, 0xb82020, 0x6a0c14}), around(rim.centre, 150, {0x4a3060, 0x1c1028}),
             all({rim.times(.89).edgePattern(tooth(18, leafGold), 44, 2 * pi), drawn(rim.times(.975).shape(), leafGold, 3)}));
    });
    addFigure(gallery, "bowl", [](Figure& figure) { lacquerBowl(figure, {{150, 198}, 143, 133}, 172); });
    addSediePieces(gallery, game);
}

// The tile's picture: many hands lift the bowl.
void hero(Figure& figure) {
    figure.mark([](cairo_t* c) {
        Figure bowl(c, Area{20, -10, 140, 110});
        lacquerBowl(bowl, {{90, 52}, 52, 19}, 42);
        bowl.canvas.put(c);
    });
    // The coins follow the bowl, so they lie in front of its rim. Each painter keeps its own copy
    // of the face, which alternates between 1 and 2.
    for (int face = 0; const Point at : {Point{52, 84}, {108, 84}, {69, 74}, {90, 76}})
        figure.stamp(placed([face = 1 + face++ % 2](cairo_t* c) { drumCoin(c, face); }, at - Point{4, 0}, .3));
    // Wrist and fingertips of each hand. The pairs mirror each other around x 90, the middle of
    // the bowl, such as 20 and 160 or 48 and 132. The position in the list is also the player
    // number given to playersHand.
    const std::pair<Point, Point> hands[] = {{{20, 56}, {48, 50}}, {{160, 56}, {132, 50}}, {{28, 90}, {48, 66}}, {{152, 90}, {132, 66}},
                                             {{32, 22}, {58, 34}}, {{148, 22}, {122, 34}}};
    for (int player = 0; const auto& [wrist, tips] : hands) playersHand(figure, wrist, tips, player++);
}

}  // namespace

Look look() {
    Page together{tableWords::roundTitle, {}};
    for (const Texts& step : tableWords::roundSteps) together.rules.push_back({step});
    Page pays{paysTitle, sedieRules()};
    // The extra rule becomes the third one, so sedieRules() must supply at least two rules for
    // this position to exist.
    pays.rules.insert(pays.rules.begin() + 2,
                      {{"Two coins are red and two are white.", "两枚红面、两枚白面。", "Hai đồng đỏ và hai đồng trắng.",
                        "Dua koin merah dan dua koin putih.", "แดงสอง ขาวสอง"}, {"double_double"}, {2, 1, 2, 1}});
    Look first{{"casino_sedie_syncres", 0x8a54b8, 0x38205c, 0xffd890, &metal::gold, wooden({0xa86a34, 0x6a3818, 0x381a08}), {}, typeface::history},
               stiltParty(0x7a4aa4, 0x38205c), {0x7440b0, 0x40206c}, betFields, drumCoin, {}, addOwn, {together, pays}};
    // The copy is made before otherTables is assigned, so the second table has no further tables
    // of its own. What the function leaves alone stays as in the first.
    first.otherTables = {copyWith(first, [](Look& second) {
        second.cloth = 0x3a946c, second.shade = 0x123c30;
        // The painter has its colours fixed inside, so a new cloth colour needs a new scene.
        // Without this line the second table would keep the purple brocade.
        second.scene = stiltParty(0x2f7a5c, 0x123c30);
        second.field = {0x1ca46c, 0x0a5a3e};
    })};
    return first;
}

TileLook tile() { return {"casino_sedie_syncres", "Sedie Together", 0x7a4aa4, 0xff6a5a, metal::gold, hero, typeface::sweet, "多人色碟",
                          "Xóc Đĩa Chung Bàn", "Sedie Bersama", "Sedie ร่วมโต๊ะ"}; }

}  // namespace art::casino_sedie_syncres
