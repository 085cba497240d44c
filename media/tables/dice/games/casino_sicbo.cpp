// A hall of red lacquer with gold fretwork.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Cheering.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Beasts.h"
#include "media/tables/cards/CardScenery.h"
#include "media/tables/dice/Tableware.h"

namespace art::casino_sicbo {

using namespace dice;

// Tones for the plate's body only. The plate is drawn in the gallery and again on the tile, so a
// change here shows in both.
const Tones lacquer{0xf0485a, 0xb01c34, 0x560816};
// Shared by the gallery dice, the pips of the token faces and, through a changed copy, the dice on
// the tile.
const DieLook ivory{.hue = {0xffffff, 0xf8f0dc, 0x8a7a5a}, .pip = 0x16204a, .luckyPip = 0xd81428, .lookDown = 1.08};

static void hall(Layer& scene) {
    filled(around({480, 260}, 620, {0x7a1020, 0x4c0814, 0x24030a}))(scene);
    // The offsets run from 12 to 948 across and from 82 to 634 down, in steps of 24. The low
    // opacity of .13 keeps the pattern behind the board that is drawn later.
    for (int row = 0; row < 24; ++row)
        for (int column = 0; column < 40; ++column) placed(fret(22, {0xffd25a, .13}), {12 + column * 24., 82 + row * 24.})(scene);
}

// Every size comes from `rim.rx`, because the gallery draws this with a radius of 210 and the tile
// with about 74. The gold edge, for example, is 5.9 wide in the first and 2.1 in the second. A
// fixed width here would look wrong in one of them.
static void plateOfGold(Figure& figure, const Disc& rim) {
    dish(figure, rim, matter::lacquer(rim.rx * .04), around(rim.centre, rim.rx * 1.3, lacquer),
         around(rim.centre, rim.rx * .8, {0x1c9a68, 0x0a4a34}), rim.times(.9).edgePattern(fret(rim.rx * .1, 0xffd25a), 48, 2 * pi));
    // The first ring lies on the rim itself, the second at .8 of it, where the green middle of the
    // dish has its gradient radius.
    for (const double share : {1., .8}) figure.add(matter::cast(metal::gold), drawn(rim.times(share).shape(), white, rim.rx * .028));
}

// The lid, with a golden dragon around it.
static void cap(Figure& figure) {
    // Lacquer, fretwork, mask and front edge are all built from this disc. The dragon's points,
    // the gem and the hands have fixed coordinates and must be moved by hand if it changes.
    const Disc foot{{190, 397}, 176, 110};
    figure.add(matter::lacquered, foot.dome(236), around({130, 250}, 290, {0xff5a64, 0xb4142c, 0x5c0414, 0x2c0208}),
               all({foot.times(1, 24).edgePattern(fret(32, 0xffd25a), 16), drawn(foot.times(.98, 46).front(), 0xffd25a, 3),
                    painted(strand("70,330 74,270 112,216", 16, 4), {0xffffff, .38})}));
    // The points run from the tail to the neck: the strand below starts 5 wide at 288,262 and ends
    // 44 wide at 212,262. Reversing them would put the thick end at the tail and turn the spikes
    // to the other side.
    const Line body{"288,262 306,326 298,396 250,434 176,440 100,414 58,366 84,326 136,334 180,322 207,294 212,262"};
    const Matter gold = matter::cast(metal::gold);
    std::vector<Shape> spikes;
    const Line along = placesAlong(body, 17);
    // Two places at each end get no spike. The bound is written as `i + 2 < size` because the size
    // is unsigned: `size - 2` would wrap round to a huge number for a list of fewer than two
    // places.
    for (std::size_t i = 2; i + 2 < along.size(); i++) {
        // The line between the two neighbours gives the body's direction at this place, and a
        // quarter turn from it points out of the body, on the same side all the way along.
        const double back = angleOf(along[i - 1], along[i + 1]) - pi / 2;
        spikes.push_back(leaf(along[i], polar(along[i], back, 23), 6));
    }
    // The dragon gets a layer of its own, so that the mask and the shadow below apply to body and
    // head as one piece and leave the lid alone.
    Layer dragon(figure.canvas);
    Figure relief(dragon);
    // Spikes go first, since they start on the body's middle line and the strand then covers their
    // roots.
    relief.add(gold, together(spikes));
    relief.add(gold, strand(body, 5, 44), white, drawn(rungs(body, 5, 42, 46), {0x6a3404, .55}, 1.8));
    for (const Point paw : {Point{104, 424}, {286, 410}}) for (const double claw : {.9, 1.5, 2.1}) relief.add(gold,
        strand({paw, polar(paw, claw, 26)}, 9, 1.5));
    relief.outline({0x3c0a04, .9}, 1.4);
    // The outline is already on the relief when it is put down, and the head follows on top, so no
    // body line crosses the head.
    relief.canvas.put(dragon);
    // The stops run from dark brown to pale cream to bring the head to the gold of the body. The
    // negative factor mirrors it, while its height keeps the scale of .86.
    placed(toned(dragonIn(Luck::calm), {{0, 0x3c1404}, {.3, 0x9a5a10}, {.55, 0xf0b030}, {.8, 0xffe890}, {1, 0xfffbe8}}), {262, 146}, -.86, .86)(dragon);
    fade(dragon, painted(foot.dome(250), white));
    // Must come before the dragon is put on the figure, or the shadow would fall on the dragon
    // itself.
    shadow(figure.canvas, dragon, {0x2c0004, .7}, {2, 5}, 4);
    dragon.put(figure.canvas);
    figure.add(matter::cast(metal::gold), drawn(foot.front(), white, 13));
    figure.add(matter::chased(metal::gold, 8), scaled(star({190, 172}, 12, 50, 38), {190, 172}, 1, .5));
    figure.add(matter::gem, disc({190, 148}, 24), around({182, 138}, 36, {0xb8ffd8, 0x24b070, 0x0a5a3c}));
    // Centred on the gem above, so the two positions must change together.
    liftingHands(figure, {190, 148}, 42, {0xffb060, 0xd0401c, 0x6a0c14}, 0xf0b890);
}

// A dancing lion behind a gold disc: an old one that laughs if `big` is set, otherwise a young one that smiles.
static void lion(cairo_t* c, bool big) {
    // Drawn around the origin, which is the middle of the gold disc; the caller sets where that
    // lies. The area must hold the widest parts: the big lion's ear tips reach about 51 of the 60
    // to each side.
    Figure beast(c, Area{-60, -98, 120, 144});
    const Hue silk = big ? Hue{0x8ad0ff, 0x2468e0, 0x0c2a80} : Hue{0x8af0c0, 0x10a078, 0x04503c};
    const Point head{0, big ? -46. : -43.};
    const double u = big ? 29 : 26;
    // Turns face units into points, so one set of numbers serves both sizes. For the big lion
    // `at(0, .32)` is 0, -46 + .32 * 29, or about 0, -36.7.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(head + Point{x, y} * u, sharp); };
    const auto tufts = [&](Point middle, double across, double high, int count, double size) {
        for (int i = 0; i < count; ++i) {
            const double angle = i * 2 * pi / count;
            const Point tuft = middle + Point{std::cos(angle) * across, std::sin(angle) * high};
            beast.add(matter::fur, disc(tuft, size), around(tuft - Point{size, size} * .3, size * 1.3, {0xffffff, 0xfff4e8, 0xd8b8a8}));
        }
    };
    for (const double side : {-1., 1.}) {
        beast.add(matter::silk, leaf(at(side * .8, -.3), at(side * 1.66, -.74), u * .27, side * -3), along(at(side * .8, -.3), at(side * 1.66, -.74), {{0, silk.body}, {1, silk.light}}));
        beast.add(matter::fur, disc(at(side * 1.6, -.72), u * .17), 0xffd040);
    }
    // The 18 tufts stand 20 degrees apart on the head's edge. They are drawn before the head,
    // which hides their inner halves and leaves a fringe.
    tufts(head, u * 1.02, u * .88, 18, u * .25);
    beast.add(matter::silk, oval(head, u * 1.02, u * .9), around(at(-.3, -.5), u * 1.6, {{0, silk.light}, {.5, silk.body}, {1, silk.deep}}));
    beast.add(matter::cast(metal::gold), strand({at(0, -.72), at(.02, -1), at(.14, -1.2)}, u * .34, u * .1));
    beast.add(matter::forged(metal::gold, 1.6), disc(at(0, -.68), u * .18));
    for (const double side : {-1., 1.}) {
        beast.add(matter::fur, strand({at(side * .1, -.52), at(side * .46, -.76), at(side * .92, -.42)}, u * .2, u * .1), 0xffd040);
        // The sideways offset has the opposite sign to the side, +.15 for the left eye and -.15
        // for the right, so the pair stays symmetrical.
        livelyEye(beast, at(side * .45, -.26), u * .3, 0x30180c, 0xffd040, {side * -.15, .15}, big ? .02 : .08);
    }
    laughingMouth(beast, at(0, .32), u * .48, big ? .62 : .2);
    beast.add(matter::fur, together({oval(at(-.2, .18), u * .28, u * .14), oval(at(.2, .18), u * .28, u * .14)}), 0xfff8f0);
    beast.add(matter::lacquered, blob({at(-.22, .02), at(0, -.05), at(.22, .02), at(.12, .19), at(-.12, .19)}), 0x5a1c14);
    // Comes after the head to hide its chin: the big head ends at about y -20, while the disc's
    // top is at -31. The paws follow, so they lie over the disc's edge.
    beast.add(matter::forged(metal::gold, 4), disc({}, 31));
    beast.mark(disc({}, 26.5), around({-8, -9}, 38, {0xffffff, 0xfff0b8, 0xf0b848}));
    for (const double side : {-1., 1.}) {
        beast.add(matter::fur, disc({side * 33, 0}, 9.5), 0xffffff);
        for (const double toe : {-7., -2., 3.}) beast.mark(drawn(curve({{side * 28, toe + 2}, {side * 33, toe + 2}}), {0x8a4030, .8}, 1.3));
    }
    beast.outline({0x2c0804, .95}, 1.4);
    place(c, beast.canvas, 4);
}

static void addOwn(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) { plateOfGold(figure, {{220, 148}, 210, 132}); });
    addFigure(gallery, "cap", cap);
    addDice(gallery, game, ivory);
}

Look look() {
    const auto token = [](cairo_t* c, int face) {
        // Pips use the colours of `ivory`, which keeps the token faces in step with the dice.
        blankFace(c, {0xffffff, 0xfaf2e0, 0xe4d6b4}, 0xa8946a);
        pips(c, face, ivory.pip, ivory.luckyPip);
    };
    return {{"casino_sicbo", 0xc82840, 0x78101f, 0xffd25a, &metal::gold, wooden({0x8a2018, 0x50100c, 0x280606}), {}},
            hall, {0xd82c44, 0xb01834, 0x8a0e28}, [](const Board& board) { sicBoBoard(board, lion); }, token, {}, addOwn, sicBoPages()};
}

static void underGlass(Figure& figure) {
    figure.view({-6, -6}, 192);
    const Disc foot{{90, 100}, 62, 20};
    figure.mark(foot.dome(86), down(14, 110, {0xf8a8a8, 0xc8485c}));
    plateOfGold(figure, foot.times(1.2));
    // A copy, because the gallery's dice keep their steeper view of 1.08; here the plate is seen
    // flatter, 62 by 20.
    const DieLook seen = copyWith(ivory, [](DieLook& look) { look.lookDown = .6; });
    figure.stamp([&](cairo_t* c) {
        die(c, {90, 58}, 30, 4, seen, .7);
        die(c, {65, 90}, 30, 6, seen, .4);
        die(c, {114, 91}, 30, 1, seen, -.5);
    });
    // The same dome as the pink one behind the dice, now laid over them. Its opacity grows from
    // .04 in the middle to .5 at the edge, which makes it read as glass.
    figure.mark(foot.dome(86), around({80, 66}, 30, 70, {{0, {0xd8f4ff, .04}}, {1, {0xd8f4ff, .5}}}));
    figure.mark(drawn(curve("42,74 50,44 72,25"), {0xffffff, .8}, 4));
    figure.add(matter::cast(metal::gold), disc({90, 10}, 7));
}

// The empty braces hold the place of the Indonesian name, so that the Thai one stays in its own
// position.
TileLook tile() { return {"casino_sicbo", "Sic Bo", 0xb01c34, 0xffd25a, metal::gold, underGlass, typeface::history, "骰宝", "Tài Xỉu", {}, "ไฮโล"}; }

}  // namespace art::casino_sicbo
