// An old tea house with a carved counter. The bets are painted on a silk scroll.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scenery.h"
#include "media/parts/Smoke.h"
#include "media/tables/dice/Tableware.h"
#include "media/tables/Felt.h"
#include "media/tables/Hosts.h"

namespace art::casino_fantan {

using namespace dice;

// Draws the tea house, the scroll with the bets, the dealer's tools and the lobby tile of a game
// in which buttons are counted off in fours. look() hands the shared gallery code the scene, the
// board and addOwn. bands paints the betting fields and has two uses: scroll puts them on the
// silk, and the look passes them on as the board from which lit fields are cut. Both must
// therefore give the same fields in the same places. Numbers run from 1 to 4, and hueOf ties each
// to one colour.
const Tones celadon{0xf0fff6, 0x9fe0c0, 0x4a9a80}, teak{0xa8703c, 0x7a4a22, 0x40220e};

// One of the buttons that the dealer counts: a polished piece of jade.
static void button(Figure& figure, Point at, double radius) {
    // Everything in the button is a share of the radius, so one drawing serves the small ones on
    // the tile and the larger ones in the bowls.
    figure.add(matter::gem, disc(at, radius), around(at - Point{.35, .45} * radius, radius * 1.7, {0xffffff, 0xb8f4d4, 0x58bc94, 0x1c6c54}));
    figure.mark(clipped(disc(at, radius * .94), drawn(curve({at + Point{-.9, .3} * radius, at + Point{-.2, -.1} * radius, at + Point{.3, .35} * radius,
        at + Point{.95, -.1} * radius}),
                                                      {0xe8fff4, .5}, radius * .1)));
    // A dark ring and a fainter light one, moved slightly down and right, together look like a
    // groove cut into the jade.
    figure.mark(drawn(disc(at, radius * .6), {0x0c4c3c, .45}, radius * .1));
    figure.mark(drawn(disc(at + Point{.04, .06} * radius, radius * .6), {0xe8fff4, .4}, radius * .05));
    // The shine lies at the upper left, on the same side as the bright centre of the gradient. It
    // comes last, so the rings do not cross it.
    figure.mark(oval(at - Point{.4, .52} * radius, radius * .26, radius * .14, -.6), {0xffffff, .95});
}

// Each number has a colour of its own.
static const Hue& hueOf(int number) {
    // Valid for 1 to 4 only, as the number is used as an index without a check. The list is
    // static, so the returned reference stays valid.
    static constexpr Hue hues[] = {hue::blue, hue::green, hue::amber, hue::red};
    return hues[number - 1];
}

static void plaque(cairo_t* c, int number) {
    const Hue& hue = hueOf(number);
    painted(disc({51, 53}, 46), {0x000000, .4})(c);
    // The gold disc has radius 46 and the coloured one 40, which leaves a rim of 6.
    painted(disc({50, 49}, 46), down(3, 95, {0xfff0b0, 0xb07a20}))(c);
    painted(disc({50, 49}, 40), around({42, 30}, 66, {{0, mix(hue.body, hue.light, .4)}, {.5, hue.body}, {1, hue.deep}}))(c);
    label(c, std::to_string(number), {typeface::heavy, 60}, {50, 49}, {.line = hue.deep * .6, .lineWidth = 3, .drop = 2});
}

// The number on a carved gold plate.
static void carved(cairo_t* c, int number) {
    Figure gold(c, Area{0, 0, 100, 100});
    gold.add(matter::chased(metal::gold, 4), star({50, 49}, 16, 49, 43));
    gold.add(matter::cast(metal::gold), ring({50, 49}, 43, 36));
    // Sixteen beads, pi / 8 apart, go once around. Their radius of 39.5 is the middle of the ring
    // between 36 and 43.
    for (int i = 0; i < 16; ++i) gold.add(matter::cast(metal::gold), disc(polar({50, 49}, i * pi / 8, 39.5), 2.6));
    gold.mark(disc({50, 49}, 36), around({42, 36}, 46, {0xe04030, 0x9c101c, 0x4c0410}));
    gold.outline({0x2a0c04, .95}, 1.6);
    place(c, gold.canvas, 3);
    // The number is painted after the plate has been placed, so the figure's outline does not run
    // around it as well.
    metalLabel(c, std::to_string(number), {typeface::heavy, 58}, {50, 49}, {.line = 0x2a0408, .lineWidth = 3});
}

// The wand grows from .6 of the width at the tip to the full width at the end, so callers must
// give the tip first.
static void wand(Figure& figure, Point tip, Point end, double width) {
    figure.add(matter::lacquered, strand({tip, end}, width * .6, width), along(tip, end, {0xf0dca0, 0xb88a44}),
               drawn(rungs({tip, end}, width, width, 6), 0x6a4418, 2));
    // The brass covers the last 6 percent. On the wand from y 414 to 12 that is about 24, so it
    // begins near y 36. It is a little wider than the stick, to look like a sleeve.
    figure.add(matter::cast(metal::brass), wire({between(tip, end, .94), end}, width * 1.15));
}

// The dealer: an old goat in a silk cap.
static void goat(Figure& figure, Luck luck) {
    const Point middle = hostsHead + Point{0, 6};
    constexpr double size = 34;
    // Turns head units into picture points: with size 34, one unit to the right is 34. Sharp
    // points become corners in the outline.
    const auto at = [=](double x, double y, bool sharp = false) { return LinePoint(middle + Point{x, y} * size, sharp); };
    const Tones coat{0xffffff, 0xf4ece4, 0xb8a8a0};
    // Each pair is drawn once and mirrored by side. The bend of the ears is multiplied by it too,
    // or both would curve the same way.
    for (const double side : {-1., 1.}) {
        const Line horn{at(side * .44, -.76), at(side * .86, -1.22), at(side * 1.34, -1.02), at(side * 1.42, -.6)};
        figure.add(matter::horn, strand(horn, 15, 3), 0xc89c68, drawn(rungs(horn, 15, 4, 9), {0x5a3410, .6}, 1.5));
        figure.add(matter::fur, leaf(at(side * .84, -.3), at(side * 1.6, .14), 8.5, side * 4), coat[1].colour, painted(leaf(at(side * .96, -.22), at(side * 1.48, .1), 4, side * 2), 0xffb0b0));
    }
    // Horns, ears and beard come before the face, so that it covers their roots. The brows and the
    // cap come after it, as they lie on top.
    for (const double aside : {-.26, 0., .26})
        figure.add(matter::fur, strand({at(aside * .9, .7), at(aside * 1.2, 1.1), at(aside * .3, 1.66)}, 14, 1), 0xfffdfa);
    furryFace(figure, {.middle = middle, .size = size, .coat = coat, .iris = 0xc88a20, .nose = 0x8c5058}, luck);
    for (const double side : {-1., 1.}) figure.add(matter::fur, strand({at(side * .2, -.42), at(side * .5, -.56), at(side * .86, -.3)}, 6, 2), white);
    // The cap's two lower ends are sharp, and the other points are rounded.
    figure.add(matter::silk, blob({at(-.76, -.6, true), at(-.66, -1), at(0, -1.2), at(.66, -1), at(.76, -.6, true), at(0, -.78)}), 0x1c1c3c);
    figure.add(matter::gem, disc(at(0, -.84), 4.4), 0x2fb890);
    figure.add(matter::lacquered, disc(at(0, -1.2), 4), 0xd82838);
}

static void mastersRobe(Figure& figure) {
    // The second strand lies over the first, so the collar is crossed.
    figure.add(matter::silk, strand("130,74 112,94 84,116", 12, 12), 0xf0e0b0);
    figure.add(matter::silk, strand("90,74 108,94 136,116", 12, 12), 0xf0e0b0);
}

static void host(Layer& scene) {
    const AnimalHost master{{0x6a8cc8, 0x24407c, 0x0c1c40}, {0xffffff, 0xf4ece4, 0xb8a8a0}, 0xf0e8d0, goat, mastersRobe,
        [](Figure& figure, Point grip) { wand(figure, grip + Point{20, -52}, grip + Point{-8, 26}, 7); }};
    // Taking off hostsHead.x and hostsRim puts the head at x 484 and the rim at y 202, just below
    // the mat's upper edge at 196.
    placed([&](cairo_t* c) { animalDealer(master)(c, Luck::calm); }, {484 - hostsHead.x, 202 - hostsRim})(scene);
}

// The brass cup, which lies tilted on the mat's left edge.
static void cupAside(Layer& scene) {
    Figure cup(scene, Area{60, 180, 130, 130});
    const Matter brass = matter::cast(metal::brass);
    // The body is turned as a whole, but the place and slant of the opening below are set by hand.
    // If this angle changes, both ovals must be fitted again.
    cup.add(brass, turned(blob("92,214 | 156,214 | 150,262 124,274 98,262 |"), {124, 244}, -.9));
    cup.add(brass, oval({96, 254}, 17, 32, .68));
    // The dark oval is 4 and 5 smaller than the brass one, and what remains is the cup's lip.
    cup.mark(oval({96, 254}, 13, 27, .68), {0x2c1404, .9});
    cup.outline({0x180808, .8});
    place(scene, cup.canvas, 5);
}

static void teapot(Layer& scene, Point foot) {
    Figure pot(scene, Area{foot.x - 90, foot.y - 110, 180, 120});
    // One gradient for the whole pot, placed by its foot, so the light passes from part to part
    // without a break.
    const Paint clay = around(foot - Point{14, 52}, 70, {0xc8704a, 0x7a3420});
    // The handle and the spout come first, and the body then covers where they join it.
    pot.add(matter::wax, drawn(moved(curve("36,-52 62,-54 64,-28 38,-16"), foot), clay, 8));
    pot.add(matter::wax, moved(strand("-34,-22 -54,-34 -66,-60", 18, 8), foot), clay);
    pot.add(matter::wax, oval(foot - Point{0, 34}, 46, 35), clay);
    pot.add(matter::wax, together({oval(foot - Point{0, 66}, 24, 8), disc(foot - Point{0, 77}, 7)}), clay);
    place(scene, pot.canvas, 3);
    // The steam starts beside the end of the spout, which lies at -66, -60 from the foot. If the
    // spout moves, this point has to move too.
    plume(scene, {.foot = foot - Point{66, 58}, .height = 62, .width = 34, .drift = -12, .lit = white, .shaded = 0xd0b898, .strength = .6});
}

// A large embroidered flower on the mat, where the buttons are counted.
static void flowerOfThread(cairo_t* c, Point middle, double radius, Colour thread) {
    for (int petal = 0; petal < 16; ++petal) {
        // Long and short petals take turns. With a radius of 108 they reach to about 103 and 80.
        const bool small = petal % 2;
        const double angle = petal * pi / 8, reach = radius * (small ? .74 : .95);
        painted(leaf(polar(middle, angle, radius * .27), polar(middle, angle, reach), radius * (small ? .07 : .13)), alpha(thread, small ? .1 : .16))(c);
    }
    for (const double ring : {.19, .24, 1.}) drawn(disc(middle, radius * ring), alpha(thread, .2), 2)(c);
}

// Painted from back to front: wall, windows, counter, mat, then the dealer and the things on the
// mat. The lamplight comes last and falls on them all.
static void teaHouse(Layer& scene) {
    filled(down(70, 170, {0x2c1a0c, 0x4a2c14}))(scene);
    for (int window = 0; window < 5; ++window) {
        const Area pane{26 + window * 186., 60, 164, 88};
        painted(plate(pane, 6), around(pane.middle(), 110, {0xffe8b0, 0xc88a40}), [&](cairo_t* c) {
            // Six columns and three rows of lattice. The remainder gives the column and the whole
            // division the row: 13 is column 1, row 2, at 42, 74 inside the window.
            for (int i = 0; i < 18; ++i) placed(fret(30, 0x40220e), {pane.x + 14 + i % 6 * 28, pane.y + 18 + i / 6 * 28})(c);
        })(scene);
        drawn(plate(pane, 6), 0x24120a, 5)(scene);
    }
    Layer counter(scene, Area{0, 160, 960, 480});
    wooden(teak)(counter);
    painted(plate(0, 160, 960, 22), down(160, 182, {0x5a3014, 0x2c1608}))(counter);
    for (int i = 0; i < 44; ++i) placed(fret(17, 0xc8904c), {10 + i * 22., 171})(counter);
    place(scene, counter, 3);
    // The mat has a layer of its own, so that the weave and the patterns are placed on the counter
    // as one piece.
    Layer mat(scene, Area{60, 186, 840, 330});
    painted(plate(70, 196, 820, 308, 28), around({420, 320}, 520, {0x2a6a58, 0x0e342c}))(mat);
    weave(mat);
    drawn(plate(80, 206, 800, 288, 20), {0xe8c870, .8}, 2)(mat);
    for (int i = 0; i < 30; ++i)
        for (const double y : {221., 479.}) placed(fret(17, {0xe8c870, .6}), {102 + i * 26., y})(mat);
    // The dark round, the flower and the two rings share the centre 300, 330 and must be moved
    // together.
    painted(disc({300, 330}, 114), {0x04140e, .3})(mat);
    flowerOfThread(mat, {300, 330}, 108, 0xf4d88a);
    for (const double radius : {114., 121.}) drawn(disc({300, 330}, radius), {0xe8c870, .7}, 2)(mat);
    place(scene, mat, 3);
    host(scene);
    cupAside(scene);
    teapot(scene, {838, 212});
    lamplight(scene);
}

// ---------------------------------------------------------------- the scroll

// The buttons that are left over at the end.
static void heap(cairo_t* c, int count, Point middle) {
    constexpr double radius = 17;
    // An empty area grown by 48 gives a square of 96. Buttons reach at most 26 + 17 = 43 from the
    // middle, so 5 are left for the outline.
    Figure buttons(c, Area{middle.x, middle.y, 0, 0}.grown(48));
    // The distances keep buttons 34 wide from overlapping: three at 20 are about 34.6 apart, and
    // four at 26 about 36.8. A single button lies in the middle. Two start at a slant, so they do
    // not stand exactly above each other.
    const double first = count == 2 ? .5 : -pi / 2, away = count == 1 ? 0 : count == 4 ? 26 : 20;
    for (int i = 0; i < count; ++i) button(buttons, polar(middle, first + i * 2 * pi / count, away), radius);
    buttons.outline({0x08201a, .8});
    place(c, buttons.canvas, 3);
}

// A field with one part for each number that wins the bet, in the number's colour.
static void shares(const Board& board, const Area& field, const std::vector<int>& numbers, bool upright, double size) {
    // The field's edge of 2.4 stays free around the colours.
    const Area inner = field.grown(-2.4);
    // Upright puts the parts below each other, otherwise they stand side by side. An inner width
    // of 96 with three numbers gives parts of 32.
    const double count = double(numbers.size()), wide = upright ? inner.w : inner.w / count, high = upright ? inner.h / count : inner.h;
    // The parts have square corners. This cut rounds the outer ones, so the inner borders meet
    // without gaps.
    clipped(plate(inner, 5), [&](cairo_t* c) {
        for (std::size_t i = 0; i < numbers.size(); ++i) {
            const Area share{inner.x + (upright ? 0 : wide * double(i)), inner.y + (upright ? high * double(i) : 0), wide, high};
            const Hue& hue = hueOf(numbers[i]);
            painted(plate(share), down(share.y, share.y + share.h, {{0, mix(hue.body, hue.light, .12)}, {1, mix(hue.body, hue.deep, .6)}}))(c);
            if (i > 0) painted(upright ? plate(share.x, share.y - .8, share.w, 1.6) : plate(share.x - .8, share.y, 1.6, share.h), {0x140408, .55})(c);
            label(c, std::to_string(numbers[i]), {typeface::heavy, size}, share.middle(), {.line = mix(hue.deep, black, .45), .lineWidth = 2.4, .drop = 1.2});
        }
    })(board.c);
}

static void numbersOf(const Board& board, const std::string& area) {
    const Area box = board.box(area);
    const auto named = rules::dice::facesOf(area);
    // The winning numbers come first in the list and a number that only pushes comes after them.
    // For nim_12 this gives 1 as the winner and leaves 2.
    const std::vector<int> winning(named.begin(), named.begin() + rules::dice::winningFaces(area));
    const Tones hero{0xf0583c, 0xb81c24, 0x640814}, ground{0x2c2438, 0x181020};
    // Fields for one number without a push get the red ground, a heavier edge and a bowl. The
    // others share the dark ground.
    const bool outright = area.starts_with("fan_");
    board.field(box, outright ? 12 : 6, outright ? &hero : &ground, outright ? 4 : 1.2);
    if (outright) {
        const Point numeral = box.middle() - Point{56, 0}, bowl = box.middle() + Point{40, 4};
        metalLabel(board.c, std::to_string(winning.front()), {typeface::heavy, 82}, numeral, {.line = 0x1c0408, .lineWidth = 3.4, .edge = 3.4});
        Figure brass(board.c, Area{bowl.x, bowl.y, 0, 0}.grown(54));
        brass.add(matter::forged(metal::brass, 4), oval(bowl, 48, 41));
        brass.mark(oval(bowl, 41, 34.5), around(bowl - Point{0, 14}, 50, {0x2c1004, 0x6a3c10, 0xb87c2c}));
        place(board.c, brass.canvas, 3);
        // The bowl holds as many buttons as the number that wins, so the bet can also be read
        // without the numeral.
        return heap(board.c, winning.front(), bowl);
    }
    // Without a push the numbers stand side by side and take the whole field.
    if (winning.size() == named.size()) return shares(board, box, winning, false, 52);
    constexpr double foot = 27;
    // The lowest 27 are kept free for the push number. In a field 100 high the colours get 73, and
    // the ring's centre is at 85.5.
    shares(board, {box.x, box.y, box.w, box.h - foot}, winning, true, winning.size() == 1 ? 54 : 40);
    const Point push{box.middle().x, box.y + box.h - foot / 2 - 1};
    drawn(disc(push, 11.6), {0xffd878, .9}, 1.2)(board.c);
    // Only the last number is shown in the ring, so a bet of this kind may have just one push.
    board.print(std::to_string(named.back()), push, 20);
}

static void bands(const Board& board) {
    const struct {
        const char* beginning;
        Texts name;
    } kinds[] = {{"fan_", {"1 NUMBER", "番", "1 SỐ", "1 ANGKA", "1 เลข"}},     {"kwok_", {"ANY OF 2", "角", "1 TRONG 2", "1 DARI 2", "1 ใน 2"}},
                 {"nim_", {"1 NUMBER", "念", "1 SỐ", "1 ANGKA", "1 เลข"}},     {"nga_", {"ANY OF 2", "丫", "1 TRONG 2", "1 DARI 2", "1 ใน 2"}},
                 {"sam_", {"ANY OF 3", "三门", "1 TRONG 3", "1 DARI 3", "1 ใน 3"}}};
    const Tones plain{0x8a1820, 0x54080e};
    for (const auto& [beginning, name] : kinds) {
        // The first field stands for its whole row: it gives the height, the odds and the question
        // whether there is a push. So a kind needs at least one field, and its fields must be
        // alike in these.
        const auto areas = board.areas(beginning);
        const Area first = board.box(areas.front());
        const bool pushes = rules::dice::winningFaces(areas.front()) < std::ssize(rules::dice::facesOf(areas.front()));
        // With a push there are three lines of text instead of two, so they start 10 higher.
        const double y = first.middle().y - (pushes ? 10 : 0);
        board.field({28, first.y, 120, first.h}, 7, &plain);
        board.heading(board.say(name), {88, y - 11}, 21, 98);
        board.odds(areas.front(), {88, y + 15}, 21, 108);
        if (pushes) board.print("○ " + board.say({"PUSH", "和", "HÒA", "SERI", "เสมอ"}), {88, y + 38}, 18, 108);
        for (const std::string& area : areas) numbersOf(board, area);
    }
}

static void scroll(cairo_t* c, const Game& game, std::string_view language) {
    Layer silk(c, Area{0, 80, 960, 480});
    // The silk is placed before the bands, so its weave does not run over the numbers.
    painted(plate(14, 84, 894, 480), around({480, 260}, 600, {0xe04838, 0xac2024, 0x6c0c14}))(silk);
    weave(silk);
    place(c, silk, 3);
    bands(Board(c, game, language));
    Figure roller(c, Area{0, 64, 960, 130});
    // The rod covers y 75 to 98 and so hides the silk's upper edge at 84.
    roller.add(matter::lacquered, plate(26, 75, 866, 23, 6), down(73, 100, teak));
    for (const double x : {12., 880.}) {
        // The left cap moves in by 8, so that both ends mirror each other about x 459: the caps
        // begin at 20 and end at 898, and the knobs sit at 16 and 902.
        roller.add(matter::cast(metal::brass), plate(x + (x < 480 ? 8 : 0), 72, 18, 29, 5));
        roller.add(matter::cast(metal::brass), disc({x < 480 ? 16. : 902., 86.5}, 9));
    }
    roller.outline({0x180808, .8});
    place(c, roller.canvas, 3);
}

static void brassCup(Figure& figure) {
    // The cup is seen from above, and its rings are made from this one disc. The fret runs between
    // the .9 and .72 copies, 24 times around.
    const Disc foot{{125, 130}, 118, 112};
    figure.add(matter::cast(metal::brass), foot.shape());
    figure.add(matter::cast(metal::brass), foot.times(.9, 8).shape(), white, foot.times(.72, 10).edgePattern(fret(20, 0x6a4410), 24, 2 * pi));
    figure.add(matter::chased(metal::brass, 6), star({125, 114}, 12, 52, 40));
    figure.add(matter::gem, disc({125, 106}, 24), around({118, 98}, 36, celadon));
}

static void addOwn(Gallery& gallery, const Game& game) {
    // The game's view must be a FanTanSpec, or std::get throws.
    const auto& dealer = std::get<tables::FanTanSpec>(game.dice.view);
    // The language is handed on at drawing time, because the scroll carries words. The game is
    // copied into the function and does not depend on the caller's object.
    addBelowHeader(gallery, dealer.cloth.key, [game](cairo_t* c, std::string_view language) { scroll(c, game, language); });
    addFigure(gallery, dealer.button.key, [](Figure& figure) { button(figure, {18.5, 17.5}, 15); });
    addFigure(gallery, dealer.cup.key, brassCup);
    // The tip is at the bottom and the brass end at the top of this upright picture.
    addFigure(gallery, dealer.wand.key, [](Figure& figure) { wand(figure, {30, 414}, {30, 12}, 15); });
    for (int number = 1; number <= 4; ++number)
        gallery.add(numbered("result_#", number), [number](cairo_t* c, const Wanted& wanted) {
            // carved draws in a square of 100, so the width alone sets the scale: a picture 250
            // wide is drawn at 2.5. The picture should be square.
            placed([=](cairo_t* c) { carved(c, number); }, {}, wanted.size.w / 100)(c);
        });
}

Look look() {
    // The languages follow each other as English, Chinese, Vietnamese, Indonesian and Thai, here
    // and in the lists below.
    const Texts round{"Press DEAL. The buttons under the cup are counted off in fours; the last 1 to 4 win.", "按“开”揭盅，摊子每四粒一组拨开，最后剩下的1至4粒即为结果。",
                      "Nhấn MỞ. Các hạt dưới chén được gạt từng bốn hạt; 1 đến 4 hạt cuối là kết quả.",
                      "Tekan BUKA. Kancing di bawah cawan dihitung empat-empat; sisa 1 sampai 4 menang.",
                      "กด “เปิด” กระดุมใต้ถ้วย ถูกนับออกทีละสี่ ที่เหลือ 1 ถึง 4 คือผล"};
    // Here all the numbers in the example field win, so kwok_12 goes with 1 and 2.
    const std::vector<Rule> outright{
        {{"One number: only this one wins.", "番：押一个数字。", "Một số: chỉ số này thắng.",
          "Satu angka: hanya angka ini menang.", "เลขเดียว: เลขนี้เท่านั้นชนะ"}, {"fan_1"}, {1}},
        {{"Any of 2: either number wins.", "角：两个数字任中其一。", "1 trong 2: một trong hai số thắng.", "1 dari 2: salah satu dari dua angka menang.",
          "1 ใน 2: ออกหนึ่งในสองเลข ชนะ"}, {"kwok_12"}, {1, 2}},
        {{"Any of 3: each of the three numbers wins.", "三门：三个数字任中其一。", "1 trong 3: một trong ba số thắng.", "1 dari 3: salah satu dari tiga angka menang.",
          "1 ใน 3: ออกหนึ่งในสามเลข ชนะ"}, {"sam_123"}, {1, 2, 3}}};
    // The last list names only the numbers that win. For nga_123 these are 1 and 2; the 3 is the
    // push and is left out, in line with numbersOf.
    const std::vector<Rule> withPush{
        {{"One number wins. The small number in the ring is a push: your stake comes back.", "念：一个数字赢；开出圈内的小数字为和，退回本金。",
          "Một số thắng. Số nhỏ trong vòng tròn là hòa: bạn nhận lại tiền cược.",
          "Satu angka menang. Angka kecil dalam lingkaran berarti seri: taruhan kembali.",
          "เลขเดียวชนะ เลขเล็กในวงกลมคือเสมอ ได้เงินเดิมพันคืน"}, {"nim_12"}, {1}},
        {{"Two numbers win, and the one in the ring is a push.", "丫：两个数字赢，圈内的数字为和。", "Hai số thắng, số trong vòng tròn là hòa.",
          "Dua angka menang, angka dalam lingkaran berarti seri.", "สองเลขชนะ เลขในวงกลมคือเสมอ"}, {"nga_123"}, {1, 2}}};
    // The empty braces after plaque stand where a game with creatures lists them. This one shows
    // plain numbers.
    return {{"casino_fantan", 0x7a5230, 0x40240e, 0xffdc8c, &metal::gold, wooden(teak), {}, typeface::saloon},
            teaHouse, {0x146a50, 0x063c2e}, bands, plaque, {}, addOwn, {howToPlay(round), {paysTitle, outright}, {paysTitle, withPush}}};
}

static void parting(Figure& figure) {
    figure.add(matter::cloth, oval({90, 78}, 84, 46), around({80, 70}, 90, {0x2a6a58, 0x0e342c}));
    // A spiral: each button turns 2.4 radians further and lies 11 times the root of i from the
    // centre, which spreads them evenly. The last is 33 away. Counting down paints the inner ones
    // on top.
    for (int i = 9; i >= 0; --i) button(figure, polar({56, 72}, i * 2.4, 11 * std::sqrt(i)), 12);
    // A group of four set apart in two rows of two, at x 126 and 152, y 66 and 92.
    for (int i = 0; i < 4; ++i) button(figure, {126 + i % 2 * 26., 66 + i / 2 * 26.}, 12.5);
    wand(figure, {94, 118}, {122, 14}, 9);
}

// The id is the same as the one in look(), and the two should be changed together.
TileLook tile() { return {"casino_fantan", "Fan Tan", 0x7a5230, 0x9fe0c0, metal::brass, parting, typeface::saloon, "番摊", {}, {}, "กำถั่ว"}; }

}  // namespace art::casino_fantan
