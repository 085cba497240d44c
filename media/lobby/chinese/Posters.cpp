/*
 * Paints the big buttons of the lobbies: a framed board, a scene that may rise over its upper
 * edge, and a name in outlined letters. Two tables, `kinds` and `plaques`, tie a key to a hue and
 * to a function that paints the scene on a `Figure`. `kindPoster` and `gamePlaque` look up their
 * entry, draw the board with `stage`, let `hero` run the scene's function and outline the result,
 * and write the name last. Scenes are painted from back to front in fixed units, and the two
 * public functions scale or place them.
 */
#include "media/lobby/chinese/Posters.h"

#include "media/lobby/heroes/Cast.h"
#include "media/parts/Shades.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/stacked/RoomDealers.h"
#include "media/lobby/tiles/Board.h"
#include "media/lobby/tiles/Category.h"
#include "media/multiplayer/characters.h"
#include "media/parts/Beards.h"
#include "media/parts/Cloth.h"
#include "media/parts/Coins.h"
#include "media/parts/Folk.h"
#include "media/parts/Plants.h"
#include "media/parts/Water.h"
#include "media/tables/Cards.h"
#include "media/tables/Chips.h"
#include "media/tables/RouletteWheel.h"

#include <algorithm>

namespace art {

namespace poster {

const Matter gilt = matter::cast(metal::gold);

// ---------------------------------------------------------------- kinds of games, on 184 x 170 units

constexpr Size field{184, 170};

// `eaves` is the y of the lower edge, and the ridge lies `height` above it. The tile lines start
// at .7 of their distance from the middle, so they fan out downwards: for `half` 112 the outermost
// runs from 78.4 to 112. The default `x` suits the field of 184 units; a scene on another field
// must pass its own middle.
void sweptRoof(Figure& p, double half, double eaves, double height, Colour colour, double x = field.w / 2) {
    const Drawing tiles = [&](cairo_t* c) {
        for (double from = -half; from <= half; from += 7)
            drawn(curve({{x + from * .7, eaves - height}, {x + from, eaves}}), alpha(colour * .4, .6), 1.4)(c);
    };
    p.add(matter::lacquer(2),
          blob({{x - half - 6, eaves - height * .7, corner}, {x - half * .8, eaves - height * .5}, {x - half * .6, eaves - height, corner},
                {x + half * .6, eaves - height, corner}, {x + half * .8, eaves - height * .5}, {x + half + 6, eaves - height * .7, corner},
                {x + half - 6, eaves, corner}, {x - half + 6, eaves, corner}}),
          down(eaves - height, eaves, {{0, colour * .7}, {1, colour}}), tiles);
}

// Borrows the scene of a category from the tiles and shrinks it to `zoom` with its upper left
// corner at `at`. `key` must be one of `categories()`, because the result of the search is used
// without a check.
void categoryMotif(Figure& p, std::string_view key, Point at, double zoom) {
    const Category& category = *std::ranges::find(categories(), key, &Category::key);
    p.stamp(placed(
        [&](cairo_t* c) {
            // The borrowed scene works in its own units of 190 x 200, so it gets a figure of that
            // size, which is then stamped on the caller's as a whole.
            Figure own(c, Size{190, 200});
            category.motif(own, {});
            own.canvas.put(c);
        },
        at, zoom));
}

void casinoPalace(Figure& p) {  // the palace seen from a seat at its table
    for (const double x : {14., 150.}) p.add(matter::lacquered, plate(x, 16, 20, 120), along({x, 0}, {x + 20, 0}, {0xff8a6a, 0xc81c24, 0x5a0810}));
    for (const double x : {50., 134.}) motif::silkLantern(p, {x, 32}, 13, 0xff3a2a);
    p.stamp(placed([](cairo_t* c) { roomDealer(c, 0, hue::red); }, {22, -4}, 1.08));
    // The table comes after the dealer and hides the lower part of the figure. It runs from -2 to
    // 186, past both sides of the field, so that no end of it shows.
    p.add(matter::cloth, blob("-2,124 | 92,104 186,124 | 186,168 | -2,168 |"), down(104, 168, {0x4ad070, 0x1c8a40, 0x0c4a28}));
    p.add(matter::wood, strand("-2,125 92,105 186,125", 8, 8), 0xc87a34);
    p.stamp([](cairo_t* c) {
        // The wheel is drawn as a circle round the origin and then squeezed to half its height, so
        // that it seems to lie on the table.
        placed([](cairo_t* c) { rouletteWheel(c, {0, 0}, 54, salonRoulette(), .4, 25); }, {56, 138}, 1, .5)(c);
        card(c, {128, 134}, 34, {king, Suit::heart}, -.2);
        card(c, {154, 132}, 34, {ace, Suit::spade}, .16);
    });
}

void arcadeHall(Figure& p) {  // a street of machines by night
    p.mark(facet("92,64 200,170 -16,170"), down(64, 170, {0x6a3cd8, 0x1c0c5a}));
    for (const double side : {-1., 1.}) {
        // Half of a machine's width is subtracted to centre it: .3 * 190 / 2 = 28.5, and .46 * 190
        // / 2 = 43.7 in the next line. The small ones stand at x = 52 and 132, the larger ones
        // before them at 30 and 154.
        categoryMotif(p, "slot", {92 + side * 40 - 28.5, 38}, .3);
        categoryMotif(p, "slot", {92 + side * 62 - 43.7, 44}, .46);
    }
    for (const double x : {20., 56., 92., 128., 164.}) {
        // Each arc reaches 18 units to both sides and the lamps are 36 apart, so the arcs join
        // into one garland.
        p.mark(drawn(curve({{x - 18, 14}, {x, 24}, {x + 18, 14}}), 0x1c0c3a, 1.6));
        p.lamp({x, 26}, 15, {0xff8ae0, .7});
        p.mark(disc({x, 26}, 4.4), int(x) % 3 ? 0xfff0b0 : 0x8af8ff);
    }
    // The front machine comes last and overlaps the others. Its middle is at 24 + .71 * 190 / 2,
    // about 91.5.
    categoryMotif(p, "slot", {24, 30}, .71);
}

void goldCup(Figure& p) {
    for (const Point at : Line{"50,52 60,30 136,60 148,40"}) drop(p, at, 13, 0x9feaff);
    p.add(matter::silk, blob("88,76 | 70,84 62,68 | 78,66 |"), 0xff9a3c);
    p.add(matter::silk, leaf({94, 30}, {72, 26}, 7), 0xffb85a);
    p.add(matter::enamel, blob("84,80 | 82,48 98,22 126,12 136,20 | 128,38 108,52 98,80 |"), along({130, 12}, {86, 80}, {0xfff0d8, 0xff6a1c, 0xe0301c}),
          [](cairo_t* c) {
              for (const Point at : Line{"108,30 112,40 100,38 102,48 92,48 94,58 88,66"}) drawn(arc(at, 5, 1, 3.6), {0xffe8b0, .8}, 1.2)(c);
          });
    p.add(matter::silk, leaf({114, 40}, {124, 58}, 5), 0xffb85a);
    p.add(matter::glass, disc({123, 22}, 3.2), 0x100818);
    // The handles are painted before the bowl, which covers their ends.
    p.addPair(gilt, wire("56,88 34,86 34,106 66,122", 6));
    p.add(gilt, blob("50,78 | 134,78 | 126,112 100,132 98,146 116,156 | 68,156 | 86,146 84,132 58,112"));
    // The leaping body ends at y = 80, just below the edge of the bowl at 78. The foam and then
    // the rim hide that join, so both must follow the bowl.
    foam(p, "52,76 72,72 92,74 112,72 132,76", 7);
    p.add(matter::forged(metal::gold, 3), plate(46, 76, 92, 9, 4));
    p.add(matter::gem, star({92, 106}, 5, 13, 6), 0xf0283c);
    p.add(matter::lacquer(2), plate(60, 154, 64, 13, 3), 0x5a1420);
}

// Fans the cards symmetrically about `angle`, .28 radians apart, with the last card on top. Three
// cards at angle 0 get the turns -.28, 0 and .28. `root` is the point they all turn about, .9 of a
// card's width from their centres, and not the middle of the fan. An empty list draws nothing.
void cardFan(cairo_t* c, Point root, double angle, std::initializer_list<Card> cards, double width) {
    for (double turn = angle - .14 * double(cards.size() - 1); const Card& one : cards) {
        card(c, root + dial(turn, width * .9), width, one, turn);
        turn += .28;
    }
}

// Two rivals, each behind a fan of cards and looking at the other.
void rivals(Figure& p) {
    struct Rival {
        Face face;
        Hair hair;
        Hue shirt;
        double side;
        // Refers to an array that lives as long as `all` below. A copy of a `Rival` kept beyond
        // that would point to cards that are gone.
        std::initializer_list<Card> hand;
    };
    const Rival all[] = {{{.centre = {51, 62}, .size = 22, .skin = 0xffcfa6, .lips = 0xd81c44, .iris = 0x2a9a7a, .lidColour = 0xa05ad0, .eyeSize = .8,
                           .smile = .35, .skull = Skull::slender, .turn = .5, .gaze = {.4, 0}, .frown = .3, .wry = .5, .wing = 1.3},
                          {hairHue::auburn, Haircut::waves, .3}, {0xa8ffc8, 0x14a064, 0x064a34}, -1,
                          {{queen, Suit::club}, {king, Suit::diamond}, {ace, Suit::spade}}},
                         {{.centre = {133, 62}, .size = 23, .skin = 0xb87848, .iris = 0x5a3014, .eyeSize = .7, .smile = .3, .man = true, .skull = Skull::square,
                           .nose = Nose::broad, .turn = -.5, .gaze = {-.4, 0}, .frown = .7, .wry = -.4},
                          {hairHue::black, Haircut::cropped, .2}, {0xa8a0ff, 0x4a3cc0, 0x1a1460}, 1,
                          {{jack, Suit::spade}, {king, Suit::club}, {ace, Suit::heart}}}};
    for (const Rival& one : all) {
        halfLength(p, one.face, one.hair, 170, one.shirt);
        if (one.face.man) beard(p, one.face, one.hair.hue, .05);
        // `side` is -1 on the left and 1 on the right, and mirrors the pose. The left rival has
        // his shoulder at (15, 116) and his grip at (64, 146); the right one has them at (169,
        // 116) and (120, 146).
        const Point shoulder = one.face.centre + Point{one.side * 36, 54}, grip{92 + one.side * 28, 146};
        // The cards come before the arm, so that the hand closes over them.
        p.stamp([&](cairo_t* c) { cardFan(c, grip + Point{0, 4}, one.side * .12, one.hand, 29); });
        holdingArm(p, shoulder, {shoulder.x - one.side * 4, 160}, grip, 17, one.face.skin, along(shoulder, grip, {{0, one.shirt.light}, {1, one.shirt.body}}));
    }
}

void closedGate(Figure& p) {
    p.mark(plate(14, 16, 156, 146), around({92, 90}, 92, {0xffffff, 0xffe890, 0xff9a2a, 0x7a1c3c}));
    p.lamp({92, 84}, 80, {0xffe080, .6});
    p.stamp([](cairo_t* c) {  // the hero in the doorway is only a shadow
        // The figure needs a layer of its own. With ATOP, cairo paints only where the layer
        // already has something, so the fill recolours the figure and keeps its outline. Directly
        // on `c` it would also recolour the light behind it.
        Layer shadow(c, {0, 0, field.w, field.h});
        heroDrawing(greeter::goldenLion, {90, 158}, .27, 0x3a0410)(shadow);
        cairo_set_operator(shadow, CAIRO_OPERATOR_ATOP);
        filled(down(30, 160, {0x8a1c3c, 0x3a0620}))(shadow);
        shadow.put(c);
    });
    // One curtain is described to the right of x = 0. It is mirrored there first and moved to the
    // middle afterwards; the other order would mirror it about the edge of the field. At y = 110
    // the gap reaches from 92 - 44 = 48 to 136.
    for (const double side : {-1., 1.})
        p.add(matter::silk, moved(scaled(blob("18,14 | 84,14 | 84,164 | 26,164 | 44,110 34,60 |"), {0, 0}, side, 1), {92, 0}),
              across({92 - 80, 20}, {92 + 90, 160}, {0xff9a9a, 0xc81c3c, 0x5a0824}),
              folds({92 + side * 60, -80}, .5, 300, 8, {0x4a0418, .6}, {0xff9aa8, .45}));
    // The circles are 26 wide and 20 apart, so they overlap into a scalloped edge. The rod painted
    // next covers the row along its upper part.
    for (const double x : {32., 52., 72., 92., 112., 132., 152.}) p.add(matter::silk, oval({x, 21}, 13, 13), glazed(0, 38, hue::red));
    p.add(gilt, strand("22,12 162,12", 8, 8));
    for (const double x : {21., 163.}) p.add(gilt, disc({x, 12}, 6));
}

// `wallet` is what `kindPoster` searches for and `title` is the key of the words. The first match
// wins, so a wallet may stand in the table once.
struct Kind {
    std::string_view wallet, title;
    Hue hue;
    void (*motif)(Figure&);
};

constexpr Kind kinds[] = {{"online_casino", "hallcasino", hue::green, casinoPalace},
                          {"singleplayer_games", "hallarcade", hue::violet, arcadeHall},
                          {"online_games", "hallcup", hue::teal, goldCup},
                          {"multiplayer_p2p", "title_p2p", hue::amber, rivals},
                          {"", "comingsoon", hue::red, closedGate}};

// Hangs down from `hook` in a figure 74 units high; what goes lower or more than 30 units sideways
// is lost.
void tassel(cairo_t* c, Point hook) {
    Figure p(c, Area{hook.x - 30, hook.y, 60, 74});
    const auto at = [&](double down) { return hook + Point{0, down}; };
    p.add(matter::silk, wire({hook, at(34)}, 2.4), 0xe0242c);
    p.add(matter::silk, star(at(18), 4, 12, 8), 0xf0302c, drawn(star(at(18), 4, 6, 4), 0xffd060, 1.4));
    p.add(matter::silk, strand({at(36), at(68)}, 7, 14), down(hook.y + 36, hook.y + 70, {0xf0302c, 0xb01018}));
    p.add(gilt, disc(at(35), 4.6));
    place(c, p.canvas, 1.4);
}

// `on` must be the field for which the scene was written, since its coordinates are absolute. The
// outline comes after the whole scene, so that it follows the finished silhouette.
void hero(cairo_t* c, void (*motif)(Figure&), const Hue& hue, Size on = field) {
    Figure p(c, on);
    motif(p);
    p.outline(alpha(hue.deep * .3, .9), 1);
    place(c, p.canvas, 3);
}

void name(cairo_t* c, const Words& words, const Typeface& face, const Area& room, const Hue& hue) {
    // Long names get a smaller font until they fit the room. The outline depends on the height of
    // the room instead: 35 units give a line of 2.45.
    const Font font = fitted(words.text, words.in(face, room.h, 2), {room.w, room.h});
    label(c, words.text, font, words.place(font, room.middle()),
          {.fill = {0xffffff, 0xfff4c0, 0xffc840}, .line = hue.deep * .3, .lineWidth = room.h * .07, .shade = {0, .6}, .drop = 2.4});
}

// ---------------------------------------------------------------- posters of games between players

// The field of `dragonGate` and `bigOrSmall`. The other four games use 184 x 170 units.
constexpr Size wideField{280, 146};

void dragonGate(Figure& p) {  // a ball flies between two cards, past their keeper
    const double x = wideField.w / 2;
    p.add(matter::lacquer(2), plate(x - 110, 38, 220, 12), 0xd8202a);
    sweptRoof(p, 112, 40, 26, 0xffc038, x);
    p.stamp(heroDrawing(greeter::goldenLion, {x - 2, 144}, .29, 0x3a0410));
    p.stamp([x](cairo_t* c) {
        card(c, {x - 80, 94}, 68, {2, Suit::spade}, -.09);
        card(c, {x + 80, 94}, 68, {king, Suit::heart}, .09);
    });
    p.lamp({x + 32, 126}, 28, {0xffb040, .7});
    p.add(matter::gem, disc({x + 32, 126}, 14), around({x + 27, 120}, 21, {0xffffff, 0xffc83a, 0xe8381c}));
}

void bigOrSmall(Figure& p) {  // two cards on a see-saw
    p.add(matter::lacquer(4), facet("140,104 164,144 116,144"), glazed(104, 146, hue::red));
    p.stamp([](cairo_t* c) {
        // The tilt follows the beam, which rises 42 units over 236, about .18 radians. Whoever
        // changes the beam's ends must turn both cards too.
        card(c, {76, 70}, 78, {king, Suit::spade}, -.17);
        card(c, {206, 50}, 50, {2, Suit::heart}, -.17);
    });
    p.add(matter::wood, strand("22,129 140,108 258,87", 13, 13), 0xe0a050);
    p.add(matter::cast(metal::gold), disc({140, 108}, 9));
}

void landlord(Figure& p) {
    tablePerson(p, stoutLandlord());
    p.add(matter::cloth, blob("120,170 112,136 132,112 | 156,112 178,136 176,170 |"), across({116, 120}, {176, 170}, {0xffd898, 0xb87838, 0x5a3014}));
    p.add(matter::silk, strand("130,112 144,118 158,112", 7, 7), 0xd8202a);
    p.stamp([](cairo_t* c) {
        for (const Point at : Line{"132,104 146,98 158,106 144,108"}) starCoin(c, at, 12, {.6, at.x, at.y});
        // The root is below the field's lower edge at 170, so the cards rise from behind it and
        // their feet are cut off. Their turns are -.52, -.24, .04 and .32.
        cardFan(c, {62, 194}, -.1, {{2, Suit::club}, {2, Suit::diamond}, {2, Suit::spade}, {2, Suit::heart}}, 40);
    });
}

void goldenFlower(Figure& p) {
    p.lamp({92, 84}, 100, {0xffc040, .6});
    // 22 steps of .2856 make a full turn. The rays end 72, 86 or 100 units from the middle in
    // rotation.
    for (int i = 0; i < 22; ++i) {
        const Point spark = Point{92, 84} + dial(i * .2856, 72 + i % 3 * 14.);
        if (std::abs(spark.x - 92) > 84 || spark.y < 16 || spark.y > 130) continue;  // the frame hides these
        p.mark(strand({Point{92, 84} + dial(i * .2856, 50), spark}, 4, 1), 0xffe890);
        p.mark(star(spark, 4, 8, 2), white);
    }
    // The longer ring of petals goes first and is turned by half a step, so its tips show between
    // those of the shorter ring.
    for (const double turn : {.5, 0.})
        for (int i = 0; i < 10; ++i)
            petal(p, {92, 86}, (i + turn) * pi / 5, {10, turn > 0 ? 82. : 70., 19, {0xc87810, 0xffc838, 0xfff4b0}});
    // The root is .9 * 60 = 54 below the middle card's centre, which puts that card at (92, 86),
    // the centre of the flower.
    p.stamp([](cairo_t* c) { cardFan(c, {92, 140}, 0, {{queen, Suit::heart}, {king, Suit::heart}, {ace, Suit::heart}}, 60); });
}

void holdEm(Figure& p) {  // cards and chips, thrown across the felt
    p.stamp([](cairo_t* c) {
        cardFan(c, {78, 132}, -.04, {{ace, Suit::heart}, {ace, Suit::spade}}, 78);
        chipStack(c, {143, 108}, 22, "100", ChipColour::black, 5);
        chipStack(c, {106, 110}, 19, "25", ChipColour::red, 2);
        chipStack(c, {24, 110}, 18, "", ChipColour::blue, 1);
        chipStack(c, {144, 34}, 17, "", ChipColour::red, 1);
        chipStack(c, {26, 44}, 15, "", ChipColour::blue, 1);
    });
}

// `title` serves both as the key of the search and as the key of the words.
struct Plaque {
    std::string_view title;
    Hue hue;
    void (*motif)(Figure&);
};

// `dragonGate` and `bigOrSmall` are drawn for `wideField`, the rest for `field`. `gamePlaque`
// chooses the field by the button's height alone, so these two need buttons at least 180 high and
// the others lower ones.
constexpr Plaque plaques[] = {{"shelongmen", hue::teal, dragonGate}, {"bidaxiao", hue::violet, bigOrSmall},
                              {"doudizhu", hue::amber, landlord},    {"niuniu", hue::green, bullHead},
                              {"zhajihua", hue::red, goldenFlower},  {"dezhou", hue::blue, holdEm}};

}  // namespace poster

// `wallet` must be in `kinds`, as the search isn't checked. One turn of `phase` takes
// `posterFrames` frames, so the frame after the last would equal frame 0 and the animation closes
// without a jump.
void kindPoster(cairo_t* c, const BrandLook& brand, std::string_view wallet, std::string_view language, int frame, Size size) {
    const auto& kind = *std::ranges::find(poster::kinds, wallet, &poster::Kind::wallet);
    const double phase = 2 * pi * frame / posterFrames;
    fit(c, {184, 296}, size, [&](cairo_t* c) {
        constexpr double top = 16;
        const Board board{.size = {184, 226 - top}, .edge = 6, .corner = 18, .heart = {92, 76}};
        // Drawn before the board, which reaches down to 226 and so covers the hook at 220. The
        // tassel's lower end, at 288, stays within the poster's 296 units.
        poster::tassel(c, {92, 220});
        placed([&](cairo_t* c) { stage(c, board, kind.hue, trimOf(brand)); }, {0, top})(c);
        // The figure may reach over the frame's top, but not over its sides.
        clipped(plate(14, -20, 156, 200), placed([&](cairo_t* c) { poster::hero(c, kind.motif, kind.hue); }, {-1, 2}, 1.01))(c);
        poster::name(c, wordsOf(kind.title, language), brand.face, {18, 177, 148, 35}, kind.hue);
        // Leaves just the drawing function, after the board, figure and name are done. What
        // follows is the one part that depends on `frame`.
        if (wallet.empty()) return;
        for (double ahead = 0; const Point at : Line{"24,26 162,44 20,96"}) {
            // `ahead` grows before it is used, so the three glints run 2.1, 4.2 and 6.3 radians
            // ahead and don't swell together. The size varies between 3.4 and 6.6; the first glint
            // has about 6.4 in frame 0 and 4.2 in frame 1.
            const double glint = 5 + 1.6 * std::sin(phase + (ahead += 2.1));
            added(all({painted(disc(at, glint * 1.6), fading(at, glint * 1.6, {0xfff6d8, .7})), painted(star(at, 4, glint * 1.4, 1), white)}))(c);
        }
    });
}

// A low plaque has the game's name beside the figure. On a high plaque the name covers the figure's foot.
void gamePlaque(cairo_t* c, const BrandLook& brand, std::string_view title, std::string_view language, Size size) {
    // `title` must be one of `plaques`, since the result is used without a check.
    const auto& look = *std::ranges::find(poster::plaques, title, &poster::Plaque::title);
    const bool low = size.h < 180;
    const Size field = low ? poster::field : poster::wideField;
    const double zoom = low ? .86 : 1, wide = field.w * zoom;
    const Point heroAt = low ? Point{8, 2} : Point{(size.w - wide) / 2, 2};
    // `heart` follows the figure. On a low plaque the figure is 184 * .86 = 158 wide, which gives
    // about (87, 73).
    const Board board{.size = size, .edge = 8, .corner = 22, .heart = heroAt + Point{wide / 2, low ? wide * .45 : 82}};
    stage(c, board, look.hue, trimOf(brand));
    // The clip begins at x = 14 and ends at size.h - 15, so the figure stays off the left and
    // lower frame. It starts at -20 to let the figure rise over the upper one.
    clipped(plate(14, -20, size.w, size.h + 5), placed([&](cairo_t* c) { poster::hero(c, look.motif, look.hue, field); }, heroAt, zoom))(c);
    poster::name(c, wordsOf(title, language), brand.face,
                 low ? Area{164, 48, size.w - 194, 46} : Area{30, size.h - 66, size.w - 60, 42}, look.hue);
}

}  // namespace art
