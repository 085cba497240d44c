// A fish stall at the harbour, with wet slate on crushed ice.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/dice/Tableware.h"

namespace art::casino_sicbo_fish_prawn_crab {

using namespace dice;

// The order is the face number: fish is 1, prawn 2, up to rooster 6. Look and tile both use this
// list, so moving an entry changes the animal that stands for a bet.
const std::vector<Creature> catchOfTheDay{fish, prawn, gourd, cashCoin, crab, rooster};
// No pip colour is set, since these dice show the creatures.
const DieLook bone{.hue = {0xffffff, 0xf4f6f0, 0x7a8a90}, .lookDown = 1.16};

// Fills `heap` with loose pieces of ice. Pieces are scattered over `over` only, so that area
// should cover the whole heap; elsewhere in the heap just the blue ground would show.
static void crushedIce(cairo_t* c, const Shape& heap, const Area& over, int pieces, int seed) {
    clipped(heap, [&](cairo_t* c) {
        filled(down(over.y, over.y + over.h, {0xe8fcff, 0x98d0e0, 0x5c9cb8}))(c);
        // A fixed seed gives the same ice at each redraw. The pieces draw their numbers in turn,
        // so one more call in the loop changes all pieces after it.
        SeededRandom chance(seed);
        for (int i = 0; i < pieces; ++i) {
            const Point at{chance.between(over.x, over.x + over.w), chance.between(over.y, over.y + over.h)};
            Line corners;
            // Five corners stand 72 degrees apart, each at its own distance of 4 to 10, which
            // gives uneven splinters. Adding `i` radians turns each piece differently.
            for (int k = 0; k < 5; ++k) corners.push_back(polar(at, k * 2 * pi / 5 + i, chance.between(4, 10)));
            painted(facet(corners), along(at - Point{6, 8}, at + Point{6, 8}, {{0, {0xffffff, .9}}, {1, {0x78b4cc, .55}}}))(c);
        }
    })(c);
}

// The stall: wet slate under an awning, ice along its edges, a lamp at each side.
static void stall(Layer& scene) {
    perPixel(scene, [](double x, double y) {
        // Dividing x by 180 but y by 26 stretches the noise sideways into flat layers of stone.
        // The third power keeps the wet shine to the peaks: .5 becomes .125 and .9 becomes .73,
        // before the factor of .6.
        const double layers = fractalNoise(x / 180, y / 26, 5, 4), wet = std::pow(fractalNoise(x / 120, y / 70, 3, 9), 3);
        return mix(mix(0x1c6c88, 0x4ca8bc, layers), 0xc8f4f8, wet * .6);
    });
    for (const bool right : {false, true}) {
        // Mirrored at x 480, the middle of the scene: the heap's inner edge at 44 lands on 916,
        // inside the right area that starts at 900.
        const Shape heap = blob("-10,440 | -10,150 30,190 24,260 44,330 30,440 |"), there = right ? mirrored(heap, 480) : heap;
        // `right` is also the seed, 0 or 1, so the two heaps share an outline but not their
        // pieces.
        crushedIce(scene, there, right ? Area{900, 150, 70, 300} : Area{-10, 150, 70, 300}, 160, right);
    }
    SeededRandom chance(5);
    for (int i = 0; i < 70; ++i) {
        const Point at{chance.between(0, 960), chance.between(110, 560)};
        painted(oval(at, chance.between(1.5, 5), chance.between(1, 3)), around(at - Point{1, 1}, 5, {{0, {0xffffff, .8}}, {1, {0x8cd0e0, .1}}}))(scene);
    }
    // The awning's shadow on the slate, from half dark at y 90 to nothing at 170. It goes down
    // before the awning, which would otherwise be darkened too.
    Layer shade(scene, Area{0, 60, 960, 120});
    filled(down(90, 170, {{0, {0x043048, .5}}, {1, {0x043048, 0}}}))(shade);
    shade.put(scene);
    Figure awning(scene, Area{-10, 56, 980, 60});
    // Sixteen strips of 60 fill the width of 960. Odd ones are white and even ones red.
    for (int i = 0; i < 16; ++i) {
        const double x = i * 60;
        // Points marked `corner` stay sharp; the three between them round off the scallop, which
        // hangs from 88 down to 101.
        awning.add(matter::cloth, blob({{x, 50, corner}, {x + 60, 50, corner}, {x + 60, 88, corner}, {x + 46, 98}, {x + 30, 101}, {x + 14, 98},
            {x, 88, corner}}),
                   along({x, 0}, {x + 60, 0}, i % 2 ? Tones{0xffffff, 0xfff0e0, 0xc8b0b0} : Tones{0xff7a58, 0xe83c28, 0x9c1814}),
                   all({drawn(curve({{x + 18, 50}, {x + 16, 96}}), {0x4a0c14, .25}, 4), drawn(curve({{x + 40, 50}, {x + 42, 96}}), {0xffffff, .3}, 3)}));
    }
    place(scene, awning.canvas, 5);
    for (const double x : {24., 936.}) {
        // The glow lies under its lamp, but over the awning that has already been placed.
        glowSpot(scene, {x, 122}, 150, {0xffb050, .6});
        Figure lamp(scene, Area{x - 24, 90, 48, 50});
        lamp.add(matter::lacquered, moved(blob("-19,116 | -8,102 8,102 19,116 |"), {x, 0}), 0x1c6c74);
        lamp.add(matter::glass, disc({x, 119}, 9), around({x, 119}, 11, {0xffffff, 0xffeca0, 0xffa030}));
        lamp.canvas.put(scene);
    }
}

// A price tag, as fishmongers stick it into the ice.
static void tag(cairo_t* c, const Area& area) {
    // Three units wider than the tag on each side, for what is drawn at its edge.
    Layer enamel(c, area.grown(3));
    painted(plate(area, 7), down(area.y, area.y + area.h, {0xff6a44, 0xd43a20}))(enamel);
    // The border is inset by 2 and its corner radius is smaller too, 5.5 against 7, to follow the
    // tag's corners evenly.
    drawn(plate(area.grown(-2), 5.5), {0xfff4e4, .8}, 1.2)(enamel);
    place(c, enamel, 2);
}

// Takes only the horizontal middle from the bet; the height comes from the caller, so a name can
// sit on the edge between rows. The text may use the width less `aside` at both ends: 152 of 170
// for doubles.
static void nameplate(const Board& board, const Texts& name, const char* area, double y, double width, double aside = 9) {
    const Point at{board.box(area).middle().x, y};
    tag(board.c, {at.x - width / 2, y - 12.5, width, 25});
    board.caption(name, area, at, 18, width - 2 * aside);
}

// A boat of red lacquer full of ice, in which the six single faces lie.
static void boat(cairo_t* c) {
    const Shape hull = blob("2,456 | 240,466 720,466 958,456 | 950,520 920,559 | 40,559 10,520");
    Figure wood(c, Area{-10, 440, 980, 130});
    wood.add(matter::lacquer(6), hull, down(452, 560, {0xff7850, 0xd42c1c, 0x8c1010}), [](cairo_t* c) {
        // Twenty-five scrolls 40 apart, from -20 to 940, so the row runs past both ends of the
        // boat.
        for (int i = 0; i < 25; ++i) placed(painted(waveScroll(40, 20), {0xffe8c0, .8}), {i * 40. - 20, 556})(c);
    });
    wood.outline({0x2c0404, .9}, 1.2);
    place(c, wood.canvas, 3);
    const Shape ice = blob("20,468 | 240,476 720,476 940,468 | 930,520 | 700,529 260,529 30,520 |");
    // The area reaches a little past the ice shape on all sides, so no part of it stays without
    // pieces. It comes after the wood, and so lies in the hull.
    crushedIce(c, ice, {16, 466, 928, 66}, 900, 12);
    drawn(ice, {0x0c3c50, .5}, 2)(c);
}

static void slates(const Board& board) {
    // The boat must come first, as the bowls of the single faces stand on it.
    boat(board.c);
    // Colours of other bets; pairs have the blue of the sea.
    const Tones violet{0xa060e0, 0x6c34b4, 0x401c78}, green{0x38b888, 0x148060, 0x08503c};
    // Paints a bet's field in its group's colour and returns the middle, around which the caller
    // sets the faces.
    const auto inColour = [&](const char* area, int face, const Tones& tones) {
        const Area box = board.box(numbered(area, face));
        board.field(box, 7, &tones);
        return box.middle();
    };
    for (int face = 1; face <= 6; ++face) {
        const Point twice = inColour("double_#", face, violet), thrice = inColour("triple_#", face, green);
        // Doubles stack their two faces 80 apart; triples set three side by side, 44 apart at a
        // size of 43, so they just clear each other.
        for (const double down : {-40., 40.}) board.faces.bare(face, twice + Point{0, down}, 62);
        for (const double across : {-44., 0., 44.}) board.faces.bare(face, thrice + Point{across, 0}, 43);

        const Area round = board.box(numbered("single_#", face));
        // A square of 84 with a corner radius of 42 makes a full circle. The ice has a radius of
        // 36, which leaves 6 of white enamel as the rim.
        const Area bowl{round.x + 1, round.y + 1, 84, 84};
        const Tones enamel{0xffffff, 0xdcf0ee};
        board.field(bowl, 42, &enamel);
        // The face number is the seed, so the six bowls hold different ice.
        crushedIce(board.c, disc(bowl.middle(), 36), bowl, 46, face);
        painted(oval(bowl.middle() + Point{0, 24}, 28, 8), {0x0c3c50, .4})(board.c);
        board.faces.bare(face, bowl.middle() - Point{0, 2}, 90);  // the creature reaches over the bowl's rim
    }
    // One tray for all pairs, with their name.
    painted(together({plate(1, 327, 958, 124, 10), plate(396, 305, 168, 40, 10)}), {0x06303c, .92})(board.c);
    for (const std::string& area : board.areas("two_dice_")) {
        const Point middle = board.field(area).middle();
        // The two faces come from the bet's name, so `two_dice_25` shows 2 above and 5 below. They
        // are 54 apart at a size of 50.
        const auto both = rules::dice::facesOf(area);
        board.faces.bare(both[0], middle - Point{0, 27}, 50);
        board.faces.bare(both[1], middle + Point{0, 27}, 50);
    }
    const Area any = board.box("any_triple");
    const Tones plain{0x0c4c5c, 0x06303c};  // the background of the name keeps its colour when the bet below has lost
    // Two fields share the box of this bet: the name's ends at y + 93 and this one begins at y +
    // 97, leaving a gap of 4.
    board.field({any.x + 2, any.y + 97, 152, 129});
    board.field({any.x + 2, any.y + 14, 152, 79}, 7, &plain);
    board.heading(board.say(anyTripleName), {any.middle().x, any.y + 40}, 22, 134);
    board.odds("any_triple", {any.middle().x, any.y + 71}, 24);
    // Counts from 0 for the grid of three columns and two rows, and adds 1 for the face. Index 5
    // gives column 2 and row 1, so face 6 stands at x + 126, y + 192. The division by 3 must stay
    // a whole-number one.
    for (int face = 0; face < 6; ++face) board.faces.bare(face + 1, {any.x + 30 + face % 3 * 48, any.y + 130 + face / 3 * 62}, 48);

    // Each name appears once for a group rather than on every bet, centred on the bet listed here.
    // The plates come after the fields and the tray, so that these don't cover them.
    for (const char* area : {"double_2", "double_5"}) nameplate(board, doubleName, area, 307, 170);
    for (const char* area : {"triple_3", "triple_6"}) nameplate(board, tripleName, area, 309, 140);
    // Sits in the raised tab of the tray, which spans y 305 to 345.
    board.caption(twoName, "two_dice_25", {any.middle().x, 317}, 18, 140);
    // Spans x 270 to 690 around the caption's middle at 480; the caption's limit of 400 leaves 10
    // free at each end.
    tag(board.c, {270, 535, 420, 24});
    board.singleOdds(singleName, {480, 547}, 18, 400);
}

static void enamelBowl(Figure& figure) {
    const Disc foot{{190, 397}, 178, 112};
    // Moved left by half its width of 56, so that each scroll is centred on its place along the
    // edge.
    const Drawing wave = painted(moved(waveScroll(56, 34), {-28, 14}), 0xf4fcff);
    figure.add(matter::porcelain, foot.dome(232), around({140, 270}, 270, {0x6ae8e4, 0x12a0ac, 0x07566c}), foot.times(1, 26).edgePattern(wave, 10));
    figure.add(matter::porcelain, drawn(foot.front(), 0xff5a3c, 11));
    figure.add(matter::porcelain, drawn(oval({190, 204}, 62, 30), 0xf4fcff, 12));
    // The picture is made for the canvas's present scale, raised by 1.4 because it is stamped 140
    // wide; otherwise it could look soft on large screens.
    figure.mark([](cairo_t* c) { stamp(c, creaturePicture(crab, scaleOf(c) * 1.4), {190, 350}, 140); });
    SeededRandom chance(3);
    // The seed is fixed, so the drops stay put between redraws.
    for (int i = 0; i < 34; ++i) {  // drops of water
        const Point at{chance.between(60, 320), chance.between(230, 440)};
        figure.mark(oval(at, chance.between(2, 4), chance.between(3, 6)), {0xe0ffff, .6});
    }
    figure.add(matter::cloth, wire("140,196 150,168 190,156 230,168 240,196", 11), 0xd8b070);
    liftingHands(figure, {190, 160}, 40, {0xfff08a, 0xf0b81c, 0x9c6408}, 0xd8946c);
}

static void addOwn(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) {
        const Disc rim{{220, 146}, 212, 136};
        // Forty dots go round the whole rim, hence the full turn of 2 * pi.
        dish(figure, rim, matter::lacquer(8), 0xf0f8f8, around(rim.centre, 180, {0x2a8a9c, 0x0c4458}),
             rim.times(.9).edgePattern(painted(disc({}, 6), 0xff5a3c), 40, 2 * pi));
    });
    addFigure(gallery, "cap", enamelBowl);
    addDice(gallery, game, bone);
}

Look look() {
    return {{"casino_sicbo_fish_prawn_crab", 0x12a0ac, 0x0a4c60, 0xffe08a, &metal::seaSilver, wooden({0x6a9aa4, 0x3a626e, 0x1a343e}), {}, typeface::sweet},
            stall, {0x2490e0, 0x1060b4, 0x083c80}, slates,
            [](cairo_t* c, int) { blankFace(c, {0xffffff, 0xf4f8f4, 0xd4e4e4}, 0x7a9aa0); }, catchOfTheDay, addOwn,
            {howToPlay(shakeRule), {paysTitle, {singleRule(), twoRule(), doubleRule(), anyTripleRule(), tripleRule()}}}};
}

static void juggler(Figure& figure) {
    figure.view({-4, -6}, 188);
    figure.stamp([](cairo_t* c) {
        stamp(c, creaturePicture(crab, scaleOf(c)), {90, 82}, 96);
        // Half the canvas scale is enough for pictures on dice only 29 wide. Faces 1, 2 and 3
        // below are fish, prawn and gourd in the order of `catchOfTheDay`.
        const DieLook dice = withPictures(bone, catchOfTheDay, scaleOf(c) * .5);
        die(c, {28, 40}, 29, 1, dice, .4);
        die(c, {90, 24}, 29, 2, dice, -.2);
        die(c, {152, 40}, 29, 3, dice, -.5);
    });
}

TileLook tile() { return {"casino_sicbo_fish_prawn_crab", "Fish Prawn Crab", 0x12a0ac, 0xff5a3c, metal::seaSilver, juggler, typeface::sweet,
                          "鱼虾蟹", "Bầu Cua", "Ikan Udang Kepiting", "น้ำเต้าปูปลา"}; }

}  // namespace art::casino_sicbo_fish_prawn_crab
