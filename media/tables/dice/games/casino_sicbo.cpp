// A hall of red lacquer with gold fretwork.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/BeastHead.h"
#include "media/parts/RiverDragon.h"
#include "media/parts/Scenery.h"
#include "media/tables/cards/Props.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicbo {

using namespace dice;

const Tones lacquer{0xf0485a, 0xb01c34, 0x560816};
const DieLook ivory{.hue = {0xffffff, 0xf8f0dc, 0x8a7a5a}, .pip = 0x16204a, .luckyPip = 0xd81428, .lookDown = 1.08};

static void hall(Layer& scene) {
    filled(around({480, 260}, 620, {0x7a1020, 0x4c0814, 0x24030a}))(scene);
    for (int row = 0; row < 24; ++row)
        for (int column = 0; column < 40; ++column) placed(fret(22, {0xffd25a, .13}), {12 + column * 24., 82 + row * 24.})(scene);
}

static void plateOfGold(Figure& figure, const Round& rim) {
    dish(figure, rim, matter::lacquer(rim.rx * .04), around(rim.centre, rim.rx * 1.3, lacquer),
         around(rim.centre, rim.rx * .8, {0x1c9a68, 0x0a4a34}), rim.times(.9).beset(fret(rim.rx * .1, 0xffd25a), 48, 2 * pi));
    for (const double share : {1., .8}) figure.add(matter::cast(metal::gold), drawn(rim.times(share).shape(), white, rim.rx * .028));
}

// A golden dragon winds around it.
static void cap(Figure& figure) {
    const Round foot{{190, 397}, 176, 110};
    figure.add(matter::lacquered, foot.dome(236), around({130, 250}, 290, {0xff5a64, 0xb4142c, 0x5c0414, 0x2c0208}),
               all({foot.times(1, 24).beset(fret(32, 0xffd25a), 16), drawn(foot.times(.98, 46).front(), 0xffd25a, 3),
                    painted(strand("70,330 74,270 112,216", 16, 4), {0xffffff, .38})}));
    Sculpture dragon;
    std::vector<Mass::Bead> spine;
    const Line body = placesAlong("270,236 306,300 300,372 252,416 176,424 100,400 62,358 88,326 140,330 184,318 208,290 214,258", 26);
    for (std::size_t i = 0; i < body.size(); ++i) spine.push_back({{body[i].x, body[i].y, 20}, lerp(23, 4, std::pow(double(i) / double(body.size() - 1), 1.6))});
    const RiverDragon golden{.hide = 0xffc430, .edge = 0xb46808, .belly = 0xfff0b0, .flame = 0xff6a20, .ember = 0xffd860};
    riverBody(dragon, golden, spine, 1);
    for (const double side : {-1., 1.})
        paw(dragon, {}, {.from = {side < 0 ? 118. : 284, side < 0 ? 404. : 392, 30}, .elbow = {side < 0 ? 150. : 246, 380, 52}, .to = {side < 0 ? 168. : 222, 364, 54}, .width = 22, .coat = golden.hide, .foot = golden.hide,
                         .way = {-side * .8, -.4, .3}, .claws = true}, golden.skin);
    riverHead(dragon, golden, Joint({228, 236, 60}, {.turn = -.36, .nod = .04, .tilt = .08}), 44, .36);
    dragon.put(figure);
    figure.add(matter::cast(metal::gold), drawn(foot.front(), white, 13));
    figure.add(matter::chased(metal::gold, 8), scaled(star({190, 172}, 12, 50, 38), {190, 172}, 1, .5));
    figure.add(matter::gem, disc({190, 148}, 24), around({182, 138}, 36, {0xb8ffd8, 0x24b070, 0x0a5a3c}));
    liftingHands(figure, {190, 148}, 42, {0xffb060, 0xd0401c, 0x6a0c14}, 0xf0b890);
}

// Two dancing lions behind golden discs: a slim one that smiles, and a stout one that laughs out loud.
static void lion(cairo_t* c, bool big) {
    const Colour silk = big ? 0x2c7cf8 : 0x10c08c, gold = 0xffc830;
    const double u = big ? 25 : 23;
    const Joint head({0, big ? -53. : -51., 0}, {.turn = big ? .2 : -.2, .tilt = big ? .06 : -.06});
    Sculpture beast;
    Mass& tufts = beast.mass(finish::wool, 1).on(head);
    for (int i = 0; i < 15; ++i) tufts.ball(Vec{std::cos(i * .419) * 1.06, std::sin(i * .419) * .98, -.1} * u, .27 * u, i % 2 ? Colour(white) : Colour(0xffe0c0));
    Mass& cloth = beastHead(beast, {.joint = head, .size = u, .coat = silk, .mask = white, .nose = 0xf03048, .iris = 0x7a3c14, .muzzle = .2, .broad = 1.3, .cheeks = 0, .ears = Ears::none, .eye = 1.3, .laugh = big ? 1.2 : .6,
                                    .fur = finish::silk});
    for (const double side : {-1., 1.}) {
        cloth.blend(2).limb(Vec{side * .7, -.6, -.1} * u, .3 * u, Vec{side * 1.36, -.96, -.2} * u, .14 * u, silk);
        tufts.ball(Vec{side * 1.44, -1, -.2} * u, .2 * u, gold);
        beast.mass(finish::wool, 1).on(head).chain({{Vec{side * .12, -.46, .86} * u, .1 * u}, {Vec{side * .42, -.62, .78} * u, .13 * u}, {Vec{side * .78, -.44, .6} * u, .08 * u}}, gold);
    }
    Mass& metal = beast.mass(finish::metal, 1).on(head).limb(Vec{0, -.76, .5} * u, .2 * u, Vec{0, -1.08, .5} * u, .06 * u, gold).ball(Vec{0, -.62, .74} * u, .16 * u, gold);
    metal.on(Joint({0, 0, 34})).ring({}, 28.6, 3.4, gold).plate(disc({}, 29), -2, 5, 1, gold);
    beast.mass({.gloss = .3, .focus = 20, .glow = .15}, 0).on(Joint({0, 0, 34})).plate(disc({}, 26.4), 0, 4, 1, 0xfff4cc);
    for (const double side : {-1., 1.}) toes(beast.mass(finish::wool, 1), {side * 35, 2, 36}, {-side, 0, .2}, 8, white);
    Figure figure(c, Area{-60, -98, 120, 144});
    beast.put(figure);
    figure.outline({0x2c0804, .95}, 1.4);
    place(c, figure.canvas, 4);
}

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) { plateOfGold(figure, {{220, 148}, 210, 132}); });
    addFigure(gallery, "cap", cap);
    addDice(gallery, game, ivory);
}

Look look() {
    const auto token = [](cairo_t* c, int face) {
        blankFace(c, {0xffffff, 0xfaf2e0, 0xe4d6b4}, 0xa8946a);
        pips(c, face, ivory.pip, ivory.luckyPip);
    };
    return {{"casino_sicbo", 0xc82840, 0x78101f, 0xffd25a, &metal::gold, wooden({0x8a2018, 0x50100c, 0x280606}), {}},
            hall, {0xd82c44, 0xb01834, 0x8a0e28}, [](const Board& board) { sicBoBoard(board, lion); }, token, {}, pieces, sicBoPages()};
}

static void hero(Figure& tile) {
    constexpr double zoom = 1.84;
    tile.stamp(placed([](cairo_t* c) { lion(c, true); }, Point{90, 58} - Point{0, -51} * zoom, zoom));
}

GameLook tile() { return {"casino_sicbo", "Sic Bo", 0xb01c34, 0xffd25a, metal::gold, hero, typeface::history, "骰宝", "Tài Xỉu", {}, "ไฮโล"}; }

}  // namespace art::casino_sicbo
