// A canal at midnight, with boats and paper lights. The dice lie in a silk lantern.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Tableware.h"

namespace art::casino_sicboa {

using namespace dice;

// Runs from light to dark, and colours both the small lanterns and the pattern on the raft's edge.
const Tones litPaper{0xfff6c8, 0xffb648, 0xe0581c};
const DieLook oiledPaper{.hue = {0xfffad8, 0xffb848, 0xd0501a}, .pip = 0x40160c, .luckyPip = 0xb80c14, .lookDown = 1.08, .glow = .9};

// The dark plate is 2.5 radii high and the paper 2.2, so painting the paper second leaves a cap of
// .15 radius at each end. For a radius of 8 that is 1.2 units above and below. The glow spreads
// over four radii and must come first to stay behind both.
static void lantern(cairo_t* c, Point at, double radius) {
    glowSpot(c, at, radius * 4, {0xff7a2a, .5});
    painted(plate(at.x - radius * .4, at.y - radius * 1.25, radius * .8, radius * 2.5, 1), 0x2a120c)(c);
    painted(oval(at, radius, radius * 1.1), around(at, radius * 1.1, litPaper))(c);
}

// The fixed seed gives the same row at every drawing. Each house takes three values in turn, its
// eaves and then the light of two windows, so an extra draw from the generator would alter the
// houses after it.
static void houses(Layer& scene) {
    SeededRandom chance(3);
    for (double x = -30; x < 960; x += 118) {
        const double eaves = chance.between(170, 230);
        painted(plate(x + 8, eaves, 108, 310 - eaves), 0x241a34)(scene);
        painted(blob({{x - 10, eaves - 8, corner}, {x + 22, eaves - 16}, {x + 34, eaves - 38, corner}, {x + 90, eaves - 38, corner},
                      {x + 102, eaves - 16}, {x + 134, eaves - 8, corner}, {x + 112, eaves + 5, corner}, {x + 12, eaves + 5, corner}}),
                0x120c20)(scene);
        for (const double across : {28., 72.}) painted(plate(x + across, eaves + 26, 24, 34, 3), {0xff9a3a, chance.between(.25, .8)})(scene);
    }
}

static void canal(Layer& scene) {
    sky(scene, {0x140e30, 0x4a2c62, 0x7a3c5a}, {{760, 110}, 0x8a78c8, .5}, {0x5a4478, .3});
    stars(scene, 90, 200);
    houses(scene);
    // The water starts at 300 while the walls end at 310, so it has to follow the houses to hide
    // their lower edge.
    sea(scene, {300, 640, 0x40285a, 0x0e0a24, {480, 200}, 0xff8a3a, .6});
    SeededRandom chance(8);
    for (const Point at : {Point{30, 392}, {190, 450}, {400, 372}, {610, 470}, {800, 400}, {300, 520}, {930, 500}}) {
        // The reflection starts 16 below the boat's middle, while the hull reaches down to 22. The
        // hull is painted next and hides the overlap, and the lantern comes last because it stands
        // before the hull.
        glitter(scene, chance, at.x, at.y + 16, at.y + 90, 20, 0xff9a3a, 26);
        painted(moved(blob("-44,4 | -20,12 20,12 44,4 | 26,22 -26,22"), at), 0x120a14)(scene);
        lantern(scene, at, 11);
    }
    // Seventeen lanterns at steps of 60 reach from 0 to 960. The absolute sine makes each group of
    // four steps sag like a cord: 128, 142, 148, 142 and again 128. Without std::abs every second
    // stretch would rise instead.
    for (int i = 0; i < 17; ++i) lantern(scene, {i * 60., 128 + 20 * std::abs(std::sin(i * pi / 4))}, 8);
    // Darkens the lights between the bets to a faint glow.
    painted(plate(0, 60, 960, 520), down(60, 580, {{0, {0x0c1c54, .5}}, {1, {0x081440, .6}}}))(scene);
    // Petals and motes come after the darkening plate, so it does not dim them.
    for (int i = 0; i < 34; ++i) {
        const Point petal{chance.between(0, 960), chance.between(110, 560)};
        painted(leaf(petal, polar(petal, chance.between(0, 6), 9), 3, .3), mix(0xff8aa8, 0xfff0f4, chance.between(0, 1)))(scene);
    }
    motes(scene, 60, {0, 110}, {960, 560}, {0xffe890, 0xfff8c0}, 4);
}

// A silk lantern, painted with the moon and a plum branch. The dice inside appear as shadows on the silk.
static void lampshade(Figure& figure) {
    // The silk's outline follows these two discs: the foot spans 14 to 366 at y 397 and ends at
    // 397 + 110 = 507, and the top spans 106 to 274 at y 196. If a disc moves, the outline's
    // points must move with it.
    const Disc foot{{190, 397}, 176, 110}, top{{190, 196}, 84, 36};
    const Shape silk = blob("14,397 | 6,330 40,244 106,196 | 274,196 | 340,244 374,330 366,397 | 320,476 190,507 60,476");
    std::vector<Drawing> print;
    print.push_back(painted(disc({244, 296}, 52), around({232, 284}, 60, {{0, {0xffffff, .95}}, {1, {0xfff0b0, .75}}})));
    // Each shadow is seven squares, from 64 units wide down to 40, at an opacity of .075. Only the
    // largest reaches the edge, but where all seven overlap the darkness builds up to about .42,
    // which makes the edge look soft.
    for (const auto& [at, turn] : {std::pair{Point{128, 436}, .2}, {{190, 452}, -.3}, {{250, 434}, .4}})
        for (double soft = 0; soft < 7; soft++)  // the shadows of the dice on the silk
            print.push_back(painted(turned(plate(at.x - 32 + soft * 2, at.y - 32 + soft * 2, 64 - soft * 4, 64 - soft * 4, 18), at, turn), {0x7a2c0c, .075}));
    // Ribs stand 15 degrees apart around the front. Those at 0 and 180 degrees are left out
    // because they would fall on the silk's own edge. The negative share in lerp pushes the middle
    // point 4% outwards, so a rib bulges: a foot at x 360 gives 366.8.
    for (int rib = 1; rib < 12; ++rib) print.push_back(drawn(curve({foot.at(rib * pi / 12), {lerp(foot.at(rib * pi / 12).x, 190, -.04), 320},
        top.at(rib * pi / 12)}), {0xa8440c, .4}, 2.4));
    print.push_back(painted(strand("58,413 90,404 150,360 200,344 300,330", 13, 3), 0x4a1c10));
    print.push_back(painted(strand("110,394 130,350 120,306", 7, 2), 0x4a1c10));
    print.push_back(painted(strand("170,354 220,372 262,368", 6, 2), 0x4a1c10));
    for (const Point at : {Point{92, 392}, {124, 330}, {118, 300}, {160, 346}, {214, 334}, {258, 322}, {300, 326}, {238, 374}, {268, 366}, {140, 366},
        {60, 412}}) {
        for (int i = 0; i < 5; ++i) print.push_back(painted(disc(polar(at, i * 2 * pi / 5, 9), 7.4), {0xd81c2c, .95}));
        print.push_back(painted(disc(at, 4), 0xffe070));
    }
    // The foot's ring and the cap follow the silk because they cover its lower and upper edges.
    figure.add(matter::silk, silk, around({190, 380}, 230, {0xffffff, 0xffeca0, 0xffa83c, 0xd0500c}), all(print));
    figure.add(matter::lacquered, drawn(foot.front(), 0x4a2014, 13));
    figure.add(matter::lacquer(4), top.upTo(top.times(.82, 20)), down(150, 232, {0x8a3c20, 0x3c1408}));
    figure.add(matter::cast(metal::copper), drawn(curve("136,176 150,118 190,100 230,118 244,176"), white, 8));
}

// A white fox that holds the sign "small" or "big". The first is young and has a small lantern; the other laughs and
// has many tails.
static void lanternFox(cairo_t* c, bool big) {
    // The glow goes straight onto the target before the figure, so it lies behind the fox, stays
    // free of the outline and can spread beyond the figure's area: 74 units to a side against 60.
    added(filled(fading({0, -8}, 74, {0xffb040, .7})))(c);
    // No body is drawn. The lantern, added after tail and head, fills its place.
    Figure fox(c, Area{-60, -96, 120, 146});
    const Tones coat{0xffffff, 0xfaf0f0, 0xd0b4cc};
    const Colour paint = 0xe0203c;
    if (big)
        for (const double angle : {-2.9, -2.45, -.24, -.69}) {
            // Turns a distance along the tail and one across it into a point, so a single outline
            // serves all four directions.
            const auto at = [angle](double far, double aside) { return polar(polar({0, 4}, angle, far), angle + pi / 2, aside); };
            const Shape tail = blob({{at(8, -4)}, at(34, -11), at(50, -7), {at(63, 3), corner}, at(48, 11), at(32, 9), {at(8, 5)}});
            fox.add(matter::fur, tail, along(at(10, 0), at(62, 0), {{0, 0xf8ecf0}, {.62, 0xffffff}, {.74, 0xff8a50}, {1, 0xe0203c}}));
        }
    else fox.add(matter::fur, blob("14,14 | 40,26 52,8 48,-14 | 56,6 54,34 34,42 | 14,34 |"), along({20, 20}, {50, -14}, {{0, 0xffffff}, {.7, 0xffffff}, {1, 0xff8a50}}));
    const double half = big ? 31 : 27;  // half the width of the head
    const Point head{0, big ? -42. : -40.};
    // Measures the face in halves of the head's width, which lets one set of numbers serve both
    // sizes: (.6, -.66) becomes (18.6, -62.5) for the big fox and (16.2, -57.8) for the other.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(head + Point{x, y} * half, sharp); };
    for (const double side : {-1., 1.}) {
        fox.add(matter::fur, blob({at(side * .98, -.1, true), at(side * 1.06, -.8), at(side * .92, -1.28, true), at(side * .5, -1), at(side * .14, -.66, true)}), coat[1].colour,
            painted(blob({at(side * .88, -.4, true), at(side * .92, -.8), at(side * .86, -1.06, true), at(side * .6, -.86), at(side * .42, -.66, true)}), paint));
    }
    fox.add(matter::fur, blob({at(0, -.78), at(.6, -.66), at(.94, -.16), at(1.22, .42, true), at(.66, .58), at(.2, .92), at(-.2, .92), at(-.66, .58), at(-1.22, .42, true),
        at(-.94, -.16), at(-.6, -.66)}), around(head - Point{8, 12}, half * 1.7, coat));
    fox.mark(leaf(at(0, -.3), at(0, -.72), half * .09), paint);
    for (const double side : {-1., 1.}) {
        fox.mark(leaf(at(side * .2, -.46), at(side * .5, -.66), half * .07), paint);
        fox.smudge(oval(at(side * .74, .26), half * .17, half * .11), {0xff5060, .6}, 1.2);
        if (big) {
            fox.mark(drawn(curve({at(side * .24, 0), at(side * .48, -.24), at(side * .76, -.06)}), 0x40101c, half * .11));
        } else {
            livelyEye(fox, at(side * .46, -.06), half * .25, 0xf08a20, 0xe8c8d4, {side * -.1, .2}, .1);
            fox.mark(drawn(curve({at(side * .22, -.1), at(side * .5, -.33), at(side * .8, -.2)}), paint, half * .08));
        }
    }
    if (big) laughingMouth(fox, at(0, .42), half * .24, .8);
    else fox.mark(drawn(curve({at(-.2, .46), at(-.1, .54), at(0, .44), at(.1, .54), at(.2, .46)}), 0x70202c, 1.6));
    fox.add(matter::wax, oval(at(0, .24), half * .12, half * .09), 0x30101c);

    const double wide = big ? 42 : 35, high = 33;
    const auto rib = [&](double x, double y, bool sharp = false) { return LinePoint(x * wide, y * high + 4, sharp); };
    fox.add(matter::paper, blob({rib(-.55, -1, true), rib(.55, -1, true), rib(1, -.4), rib(1, .4), rib(.55, 1, true), rib(-.55, 1, true), rib(-1, .4), rib(-1, -.4)}),
        around({0, 2}, wide * 1.1, {0xffffff, 0xfff4b0, 0xffc04c, 0xf0780c}), drawn(together({oval({0, 4}, wide * .4, high), oval({0, 4}, wide * .76, high)}), {0xb8480c, .35}, 1.6));
    // The bars sit at y -29 and 37, where the paper ends flat. They reach .6 of the width to each
    // side against the paper's .55, so they cover its cut edges.
    for (const double y : {4 - high, 4 + high}) fox.add(matter::lacquered, plate(-wide * .6, y - 4, wide * 1.2, 8, 4), 0x8c1428);
    // The paws must follow the lantern, or its paper would hide most of them.
    for (const double side : {-1., 1.}) fox.add(matter::fur, oval({side * wide * .9, -12}, 9, 7.5, side * .5), coat[0].colour);
    fox.outline({0x2a0818, .85}, 1.4);
    place(c, fox.canvas, 2);
}

static void raft(Figure& figure) {
    const Disc rim{{220, 148}, 210, 132};
    // The leaf is drawn around 0,0 so that the pattern can set it down 36 times around the edge,
    // one every 10 degrees.
    dish(figure, rim, matter::lacquer(8), around(rim.centre, 260, {0x6a3a24, 0x381a12}), around(rim.centre, 170, {0x8a4a3a, 0x3a2450, 0x1c1438}),
         rim.times(.9).edgePattern(painted(leaf({0, -14}, {0, 14}, 10), down(-14, 14, litPaper)), 36, 2 * pi));
    figure.add(matter::cast(metal::copper), drawn(rim.shape(), white, 5));
}

static void addOwn(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", raft);
    addFigure(gallery, "cap", lampshade);
    addDice(gallery, game, oiledPaper);
}

Look look() {
    // The pips come last because the blank face would cover them, and the glow's radius of 60 lets
    // it show around the face.
    const auto token = [](cairo_t* c, int face) {
        painted(disc({50, 50}, 60), fading({50, 50}, 60, 0xff8a3a))(c);
        blankFace(c, {0xffffff, 0xffeca8, 0xffb44c}, 0x8a3410);
        pips(c, face, oiledPaper.pip, oiledPaper.luckyPip);
    };
    return {{"casino_sicboa", 0x2c4c94, 0x101c44, 0xffa848, &metal::gold, wooden({0x2c3c70, 0x182248, 0x0a1028}), {}, typeface::brush},
            canal, {{0, {0x3058a8, .92}}, {.5, {0x1c3878, .92}}, {1, {0x10204c, .94}}}, [](const Board& board) { sicBoBoard(board, lanternFox); }, token,
            {}, addOwn, sicBoPages()};
}

static void afloat(Figure& figure) {
    figure.add(matter::glass, oval({90, 104}, 82, 20), down(84, 124, {0x5a3c88, 0x1c1444}));
    // Three ripples under each die grow narrower downwards: half widths of 18, 13 and 8, each 4
    // units lower.
    for (const Point at : {Point{46, 110}, {134, 111}, {90, 118}})
        for (int i = 0; i < 3; ++i) figure.shine(drawn(curve({at + Point{-18. + 5 * i, i * 4.}, at + Point{18. - 5 * i, i * 4.}}), 0xff9a3a, 2));
    // Only lookDown differs from the dice on the table, .55 instead of 1.08; the shared constant
    // stays as it is.
    const DieLook seen = copyWith(oiledPaper, [](DieLook& look) { look.lookDown = .55; });
    figure.stamp([&](cairo_t* c) {
        die(c, {90, 44}, 42, 1, seen, .7);
        die(c, {46, 84}, 35, 5, seen, .4);
        die(c, {134, 85}, 35, 3, seen, -.5);
    });
    figure.lamp({90, 60}, 64, {0xff8a3a, .25});
}

TileLook tile() { return {"casino_sicboa", "Paper-Lantern Sic Bo", 0x2c2236, 0xff8a3a, metal::copper, afloat, typeface::brush, "灯笼骰宝",
                          "Tài Xỉu Đèn Lồng", {}, "ไฮโล โคมกระดาษ"}; }

}  // namespace art::casino_sicboa
