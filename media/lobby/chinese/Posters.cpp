#include "media/lobby/chinese/Posters.h"

#include "media/lobby/Ornaments.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/tiles/Board.h"
#include "media/lobby/tiles/Category.h"
#include "media/multiplayer/characters.h"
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

// ---------------------------------------------------------------- kinds of games, on 184 x 170

constexpr Size field{184, 170};

void sweptRoof(Figure& p, double half, double eaves, double height, Colour colour) {
    const double x = field.w / 2;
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

void hall(Figure& p, double top, Colour wall, Colour inside) {
    p.mark(plate(28, top, 128, 160 - top), around({92, 150}, 80, {{0, inside}, {1, inside * .3}}));
    for (const double x : {26., 50., 125., 149.}) p.add(matter::lacquered, plate(x, top, 9, 160 - top), wall);
    p.add(matter::stone, plate(16, 158, 152, 9, 2), 0xe8dcc8);
}

void categoryMotif(Figure& p, std::string_view key, Point at, double zoom) {
    const Category& category = *std::ranges::find(categories(), key, &Category::key);
    p.stamp(placed(
        [&](cairo_t* c) {
            Figure own(c, Size{190, 200});
            category.motif(own);
            own.canvas.put(c);
        },
        at, zoom));
}

void casinoPalace(Figure& p) {
    p.stamp([](cairo_t* c) { rouletteWheel(c, {92, 66}, 52, salonRoulette(), .4, 25); });
    hall(p, 112, 0xd8202a, 0xffd870);
    sweptRoof(p, 74, 116, 26, 0xffc038);
    p.stamp([](cairo_t* c) {
        card(c, {81, 143}, 28, {king, Suit::heart}, -.2);
        card(c, {102, 142}, 28, {ace, Suit::spade}, .16);
    });
    for (const double x : {42., 142.}) motif::silkLantern(p, {x, 128}, 7, 0xff3a2a);
}

void arcadeHall(Figure& p) {
    hall(p, 52, 0x28c8d8, 0xc878ff);
    sweptRoof(p, 46, 34, 20, 0xff5aa8);
    sweptRoof(p, 74, 58, 24, 0xff5aa8);
    categoryMotif(p, "slot", {33, 48}, .62);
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
    p.twins(gilt, wire("56,88 34,86 34,106 66,122", 6));
    p.add(gilt, blob("50,78 | 134,78 | 126,112 100,132 98,146 116,156 | 68,156 | 86,146 84,132 58,112"));
    foam(p, "52,76 72,72 92,74 112,72 132,76", 7);
    p.add(matter::forged(metal::gold, 3), plate(46, 76, 92, 9, 4));
    p.add(matter::gem, star({92, 106}, 5, 13, 6), 0xf0283c);
    p.add(matter::lacquer(2), plate(60, 154, 64, 13, 3), 0x5a1420);
}

void cardFan(cairo_t* c, Point root, double way, std::initializer_list<Card> cards, double width) {
    for (double turn = way - .14 * double(cards.size() - 1); const Card& one : cards) {
        card(c, root + dial(turn, width * .9), width, one, turn);
        turn += .28;
    }
}

void rivals(Figure& p) {
    halfLength(p, {.centre = {50, 56}, .size = 21, .iris = 0x6a3c1c, .eyeSize = 1.1, .smile = .7, .man = true, .turn = .5, .frown = .5, .wry = .6},
               {hairHue::black, Cut::cropped}, 166, hue::blue);
    halfLength(p, {.centre = {134, 58}, .size = 20, .iris = 0x6a3c1c, .eyeSize = 1.1, .smile = .8, .turn = -.5, .frown = .5, .wry = -.6},
               {hairHue::black, Cut::bun}, 166, hue::red);
    p.stamp([](cairo_t* c) {
        cardFan(c, {54, 160}, .42, {{queen, Suit::club}, {king, Suit::diamond}, {ace, Suit::spade}}, 34);
        cardFan(c, {130, 160}, -.42, {{jack, Suit::spade}, {king, Suit::club}, {ace, Suit::heart}}, 34);
    });
}

void closedGate(Figure& p) {
    hall(p, 52, 0xf0a83c, 0x6a1c4a);
    p.twins(matter::lacquer(2), plate(59, 56, 32.5, 102), 0x8a3cc0);
    for (double y = 68; y < 156; y += 16)
        for (const double x : {67., 82.}) p.twins(matter::cast(metal::gold), disc({x, y}, 2.6));
    sweptRoof(p, 74, 58, 30, 0x3ac8d8);
    p.add(matter::glass, blob("72,96 | 112,96 | 108,114 95,127 108,140 112,158 | 72,158 | 76,140 89,127 76,114"), 0xc8e8ff,
          painted(together({facet("79,112 105,112 92,127"), facet("92,142 112,158 72,158"), plate(91.2, 124, 1.6, 24)}), 0xffc038));
    for (const double y : {90., 157.}) p.add(matter::forged(metal::gold, 2), plate(66, y, 52, 8, 3));
}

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

void tassel(cairo_t* c, Point hook) {
    Figure p(c, Area{hook.x - 30, hook.y, 60, 74});
    const auto at = [&](double down) { return hook + Point{0, down}; };
    p.add(matter::silk, wire({hook, at(34)}, 2.4), 0xe0242c);
    p.add(matter::silk, star(at(18), 4, 12, 8), 0xf0302c, drawn(star(at(18), 4, 6, 4), 0xffd060, 1.4));
    p.add(matter::silk, strand({at(36), at(68)}, 7, 14), down(hook.y + 36, hook.y + 70, {0xf0302c, 0xb01018}));
    p.add(gilt, disc(at(35), 4.6));
    place(c, p.canvas, 1.4);
}

void hero(cairo_t* c, void (*motif)(Figure&), const Hue& hue) {
    Figure p(c, field);
    motif(p);
    p.outline(alpha(hue.deep * .3, .9), 1);
    place(c, p.canvas, 3);
}

void name(cairo_t* c, const Words& words, const Typeface& face, const Area& room, const Hue& hue) {
    const Font font = fitted(words.text, words.in(face, room.h, 2), {room.w, room.h});
    label(c, words.text, font, words.place(font, room.middle()),
          {.fill = {0xffffff, 0xfff4c0, 0xffc840}, .line = hue.deep * .3, .lineWidth = room.h * .07, .shade = {0, .6}, .drop = 2.4});
}

// ---------------------------------------------------------------- games between players, on the same field

void dragonGate(Figure& p) {
    p.stamp([](cairo_t* c) {
        card(c, {42, 112}, 56, {2, Suit::spade});
        card(c, {142, 112}, 56, {king, Suit::heart});
    });
    p.add(matter::lacquer(2), plate(22, 56, 140, 16), 0xd8202a);
    sweptRoof(p, 80, 58, 30, 0xffc038);
    p.add(matter::gem, disc({92, 24}, 10), 0xff4a2c);
    p.stamp([](cairo_t* c) { card(c, {92, 126}, 52, {8, Suit::diamond}, .18); });
}

void bigOrSmall(Figure& p) {
    p.stamp([](cairo_t* c) {
        card(c, {62, 78}, 86, {king, Suit::spade}, -.18);
        card(c, {134, 108}, 56, {2, Suit::heart}, .22);
    });
    p.add(matter::enamel, facet("144,14 168,44 153,44 153,62 135,62 135,44 120,44"), glazed(10, 66, hue::green));
    p.add(matter::enamel, facet("92,168 112,144 100,144 100,128 84,128 84,144 72,144"), glazed(124, 170, hue::red));
}

void landlord(Figure& p) {
    stoutLandlord(p);
    p.stamp([](cairo_t* c) { cardFan(c, {92, 176}, 0, {{2, Suit::club}, {2, Suit::diamond}, {2, Suit::spade}, {2, Suit::heart}}, 38); });
}

void goldenFlower(Figure& p) {
    for (const double turn : {.5, 0.})
        for (int i = 0; i < 10; ++i)
            petal(p, {92, 86}, (i + turn) * pi / 5, {10, turn > 0 ? 82. : 70., 19, {0xc87810, 0xffc838, 0xfff4b0}});
    p.stamp([](cairo_t* c) { cardFan(c, {92, 136}, 0, {{queen, Suit::heart}, {king, Suit::heart}, {ace, Suit::heart}}, 54); });
}

void holdEm(Figure& p) {
    p.stamp([](cairo_t* c) {
        cardFan(c, {86, 146}, -.04, {{ace, Suit::heart}, {ace, Suit::spade}}, 80);
        chipStack(c, {146, 140}, 25, "100", ChipColour::black, 6);
        chipStack(c, {104, 146}, 22, "25", ChipColour::red, 2);
    });
}

struct Plaque {
    std::string_view title;
    Hue hue;
    void (*motif)(Figure&);
};

constexpr Plaque plaques[] = {{"shelongmen", hue::teal, dragonGate}, {"bidaxiao", hue::violet, bigOrSmall},
                              {"doudizhu", hue::amber, landlord},    {"niuniu", hue::green, bullHead},
                              {"zhajihua", hue::red, goldenFlower},  {"dezhou", hue::blue, holdEm}};

}  // namespace poster

void kindPoster(cairo_t* c, const BrandLook& brand, std::string_view wallet, std::string_view language, int frame, Size size) {
    const auto& kind = *std::ranges::find(poster::kinds, wallet, &poster::Kind::wallet);
    const double phase = 2 * pi * frame / posterFrames;
    fit(c, {184, 296}, size, [&](cairo_t* c) {
        constexpr double top = 16;
        const Board board{.size = {184, 226 - top}, .edge = 6, .corner = 18, .heart = {92, 76}};
        poster::tassel(c, {92, 220});
        placed([&](cairo_t* c) { stage(c, board, kind.hue, {brand.metal, pieceOf(brand)}); }, {0, top})(c);
        placed([&](cairo_t* c) { poster::hero(c, kind.motif, kind.hue); }, {-1, 2}, 1.01)(c);
        poster::name(c, wordsOf(kind.title, language), brand.face, {18, 177, 148, 35}, kind.hue);
        if (wallet.empty()) return;
        for (double ahead = 0; const Point at : Line{"24,26 162,44 20,96"}) {
            const double glint = 5 + 1.6 * std::sin(phase + (ahead += 2.1));
            added(all({painted(disc(at, glint * 1.6), fading(at, glint * 1.6, {0xfff6d8, .7})), painted(star(at, 4, glint * 1.4, 1), white)}))(c);
        }
    });
}

// A low one has its name beside the hero, a high one across its foot.
void gamePlaque(cairo_t* c, const BrandLook& brand, std::string_view title, std::string_view language, Size size) {
    const auto& look = *std::ranges::find(poster::plaques, title, &poster::Plaque::title);
    const bool low = size.h < 180;
    const double zoom = low ? .72 : .82, wide = poster::field.w * zoom;
    const Point heroAt = low ? Point{14, 10} : Point{(size.w - wide) / 2, 12};
    const Board board{.size = size, .edge = 8, .corner = 22, .heart = heroAt + Point{wide / 2, wide * .45}};
    stage(c, board, look.hue, {brand.metal, pieceOf(brand)});
    placed([&](cairo_t* c) { poster::hero(c, look.motif, look.hue); }, heroAt, zoom)(c);
    poster::name(c, wordsOf(title, language), brand.face,
                 low ? Area{152, 48, size.w - 176, 46} : Area{30, size.h - 70, size.w - 60, 40}, look.hue);
}

}  // namespace art
