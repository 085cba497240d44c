// A stall at the harbour: wet slate on crushed ice.
#include "media/lobby/tiles/GameTile.h"
#include "media/paint/Noise.h"
#include "media/parts/Scenery.h"
#include "media/parts/Water.h"
#include "media/tables/dice/Ware.h"

namespace art::casino_sicbo_fish_prawn_crab {

using namespace dice;

const std::vector<Creature> catchOfTheDay{fish, prawn, gourd, cashCoin, crab, rooster};
const DieLook bone{.hue = {0xffffff, 0xf4f6f0, 0x7a8a90}, .lookDown = 1.16};

static void crushedIce(cairo_t* c, const Shape& heap, const Area& over, int pieces, int seed) {
    clipped(heap, [&](cairo_t* c) {
        filled(down(over.y, over.y + over.h, {0xffffff, 0xc8ecf8, 0x84bcd4}))(c);
        Dice chance(seed);
        for (int i = 0; i < pieces; ++i) {
            const Point at{chance.between(over.x, over.x + over.w), chance.between(over.y, over.y + over.h)};
            Line corners;
            for (int k = 0; k < 5; ++k) corners.push_back(polar(at, k * 2 * pi / 5 + i, chance.between(4, 10)));
            painted(facet(corners), along(at - Point{6, 8}, at + Point{6, 8}, {{0, {0xffffff, .9}}, {1, {0x78b4cc, .55}}}))(c);
        }
    })(c);
}

// Wet slate under an awning, ice heaped along its edges, a lamp at each side.
static void stall(Layer& scene) {
    perPixel(scene, [](double x, double y) {
        const double layers = fractalNoise(x / 180, y / 26, 5, 4), wet = std::pow(fractalNoise(x / 120, y / 70, 3, 9), 3);
        return mix(mix(0x12181e, 0x2c3840, layers), 0x5c7880, wet * .3);
    });
    const Shape bank = blob("-10,472 | 60,462 180,470 300,458 420,468 560,456 700,468 830,458 970,470 | 970,640 | -10,640 |");
    crushedIce(scene, bank, {-10, 456, 980, 130}, 1500, 3);
    glowSpot(scene, {480, 480}, 520, {0xfff0c8, .38});
    Layer shade(scene, Area{0, 60, 960, 120});
    filled(down(90, 170, {{0, {0x021018, .75}}, {1, {0x021018, 0}}}))(shade);
    shade.put(scene);
    Figure awning(scene, Area{-10, 56, 980, 60});
    for (int i = 0; i < 16; ++i) {
        const double x = i * 60;
        awning.add(matter::cloth, blob({{x, 50, corner}, {x + 60, 50, corner}, {x + 60, 88, corner}, {x + 46, 98}, {x + 30, 101}, {x + 14, 98},
            {x, 88, corner}}),
                   along({x, 0}, {x + 60, 0}, i % 2 ? Tones{0xffffff, 0xfff0e0, 0xc8b0b0} : Tones{0xff7a58, 0xe83c28, 0x9c1814}),
                   all({drawn(curve({{x + 18, 50}, {x + 16, 96}}), {0x4a0c14, .25}, 4), drawn(curve({{x + 40, 50}, {x + 42, 96}}), {0xffffff, .3}, 3)}));
    }
    place(scene, awning.canvas, 5);
    for (const double x : {24., 936.}) {
        glowSpot(scene, {x, 122}, 150, {0xffb050, .6});
        Figure lamp(scene, Area{x - 24, 90, 48, 50});
        lamp.add(matter::lacquered, moved(blob("-19,116 | -8,102 8,102 19,116 |"), {x, 0}), 0x1c6c74);
        lamp.add(matter::glass, disc({x, 119}, 9), around({x, 119}, 11, {0xffffff, 0xffeca0, 0xffa030}));
        lamp.canvas.put(scene);
    }
}

// The creature as somebody draws it on slate: only where light and dark meet in it.
static Layer chalked(Creature creature, double pixelsPerUnit, Colour chalk) {
    const Layer figure = drawnOnce(creature, pixelsPerUnit);
    Layer drawing = figure.blank();
    const int reach = std::max(1, figure.columns() / 64);
    const auto light = [&](int x, int y) {
        const std::uint32_t pixel = figure.row(std::clamp(y, 0, figure.rows() - 1))[std::clamp(x, 0, figure.columns() - 1)];
        return (.3 * (pixel >> 16 & 255) + .6 * (pixel >> 8 & 255) + .1 * (pixel & 255) + .8 * (pixel >> 24)) / 255;
    };
    for (int y = 0; y < drawing.rows(); y++)
        for (int x = 0; x < drawing.columns(); x++) {
            const double edge = std::abs(light(x + reach, y) - light(x - reach, y)) + std::abs(light(x, y + reach) - light(x, y - reach));
            const double cover = smooth(.24, .6, edge) * std::min(1., .82 + noise(x / 2.3, y / 2.3, 5) * .6) + .1 * std::min(1., light(x, y));
            const auto channel = [&](double value) { return std::uint32_t(value * std::min(1., cover) * 255); };
            drawing.row(y)[x] = channel(1) << 24 | channel(chalk.r) << 16 | channel(chalk.g) << 8 | channel(chalk.b);
        }
    drawing.changed();
    return drawing;
}

// What is bet on beside them, in chalk; whoever wins turns into flesh and colour.
class Slate {
public:
    explicit Slate(const Board& board) : board(board) {
        constexpr std::uint32_t chalks[] = {0x8cdcff, 0xffac88, 0xb0f48c, 0xffe27c, 0xff9490, 0xffc4f0};
        for (std::size_t i = 0; !board.won && i < catchOfTheDay.size(); i++) drawings.push_back(chalked(catchOfTheDay[i], scaleOf(board.c) * .9, chalks[i]));
    }
    void creature(int face, Point at, double size) const {
        if (board.won) return board.faces.bare(face, at, size);
        stamp(board.c, drawings[std::size_t(face - 1)], at, size);
    }
    Point frame(const Area& area) const {
        painted(plate(area.grown(-2), 5), {0x0a1016, board.won ? .9 : .45})(board.c);
        drawn(plate(area.grown(-2.5), 5), {0xe8f4f4, .6}, 1.5)(board.c);
        return area.middle();
    }

private:
    const Board& board;
    std::vector<Layer> drawings;
};

static void slates(const Board& board) {
    const Slate slate(board);
    for (int face = 1; face <= 6; ++face) {
        const Point twice = slate.frame(board.box(numbered("double_#", face))), thrice = slate.frame(board.box(numbered("triple_#", face)));
        for (const double down : {-40., 40.}) slate.creature(face, twice + Point{0, down}, 64);
        for (const double across : {-44., 0., 44.}) slate.creature(face, thrice + Point{across, 0}, 45);

        const Area round = board.box(numbered("single_#", face));
        const Point dish = Area{round.x + 1, round.y + 1, 84, 84}.middle();
        painted(disc(dish + Point{2, 4}, 42), {0x04202c, .5})(board.c);
        painted(disc(dish, 42), around(dish - Point{12, 16}, 60, {0xffffff, 0xe8f8fc, 0x9cc8d8}))(board.c);
        drawn(disc(dish, 39), {0x2c90b0, .8}, 2)(board.c);
        painted(oval(dish + Point{0, 26}, 32, 9), {0x0c3c50, .4})(board.c);
        board.faces.bare(face, dish - Point{0, 7}, 96);
    }
    for (const std::string& area : board.areas("two_dice_")) {
        const Point middle = slate.frame(board.box(area));
        const auto both = rules::dice::facesOf(area);
        slate.creature(both[0], middle - Point{0, 27}, 52);
        slate.creature(both[1], middle + Point{0, 27}, 52);
    }
    const Area any = board.box("any_triple");
    slate.frame({any.x + 2, any.y + 97, 152, 129});
    board.heading(board.say(anyTripleName), {any.middle().x, any.y + 40}, 22, 134);
    board.odds("any_triple", {any.middle().x, any.y + 71}, 24);
    for (int face = 0; face < 6; ++face) slate.creature(face + 1, {any.x + 30 + face % 3 * 48, any.y + 130 + face / 3 * 62}, 49);

    const auto written = [&](const Texts& name, const char* area, double y,
        double room) { board.caption(name, area, {board.box(area).middle().x, y}, 18, room); };
    for (const char* area : {"double_2", "double_5"}) written(doubleName, area, 307, 200);
    for (const char* area : {"triple_3", "triple_6"}) written(tripleName, area, 309, 138);
    board.caption(twoName, "two_dice_25", {any.middle().x, 317}, 18, 140);
    painted(plate(262, 535, 436, 24, 12), {0x04202c, .75})(board.c);
    board.singleOdds(singleName, {480, 547}, 18, 400);
}

static void enamelBowl(Figure& figure) {
    const Round foot{{190, 397}, 178, 112};
    const Drawing wave = painted(moved(waveScroll(56, 34), {-28, 14}), 0xf4fcff);
    figure.add(matter::porcelain, foot.dome(232), around({140, 270}, 270, {0x6ae8e4, 0x12a0ac, 0x07566c}), foot.times(1, 26).beset(wave, 10));
    figure.add(matter::porcelain, drawn(foot.front(), 0xff5a3c, 11));
    figure.add(matter::porcelain, drawn(oval({190, 204}, 62, 30), 0xf4fcff, 12));
    figure.mark([](cairo_t* c) { stamp(c, drawnOnce(crab, scaleOf(c) * 1.4), {190, 350}, 140); });
    Dice chance(3);
    for (int i = 0; i < 34; ++i) {  // wet
        const Point at{chance.between(60, 320), chance.between(230, 440)};
        figure.mark(oval(at, chance.between(2, 4), chance.between(3, 6)), {0xe0ffff, .6});
    }
    figure.add(matter::cloth, wire("140,196 150,168 190,156 230,168 240,196", 11), 0xd8b070);
    liftingHands(figure, {190, 160}, 40, {0xfff08a, 0xf0b81c, 0x9c6408}, 0xd8946c);
}

static void pieces(Gallery& gallery, const Game& game) {
    addFigure(gallery, "plate", [](Figure& figure) {
        const Round rim{{220, 146}, 212, 136};
        dish(figure, rim, matter::lacquer(8), 0xf0f8f8, around(rim.centre, 180, {0x2a8a9c, 0x0c4458}),
             rim.times(.9).beset(painted(disc({}, 6), 0xff5a3c), 40, 2 * pi));
    });
    addFigure(gallery, "cap", enamelBowl);
    addDice(gallery, game, bone);
}

Look look() {
    return {{"casino_sicbo_fish_prawn_crab", 0x12a0ac, 0x0a4c60, 0xffe08a, &metal::seaSilver, wooden({0x6a9aa4, 0x3a626e, 0x1a343e}), {}, typeface::sweet},
            stall, {0x1478c4, 0x0a4a90, 0x062c60}, slates,
            [](cairo_t* c, int) { blankFace(c, {0xffffff, 0xf4f8f4, 0xd4e4e4}, 0x7a9aa0); }, catchOfTheDay, pieces,
            {howToPlay(shakeRule), {paysTitle, {singleRule(), twoRule(), doubleRule(), anyTripleRule(), tripleRule()}}}};
}

static void juggler(Figure& figure) {
    figure.view({-4, -6}, 188);
    figure.stamp([](cairo_t* c) {
        stamp(c, drawnOnce(crab, scaleOf(c)), {90, 82}, 96);
        const DieLook dice = withPictures(bone, catchOfTheDay, scaleOf(c) * .5);
        die(c, {28, 40}, 29, 1, dice, .4);
        die(c, {90, 24}, 29, 2, dice, -.2);
        die(c, {152, 40}, 29, 3, dice, -.5);
    });
}

GameLook tile() { return {"casino_sicbo_fish_prawn_crab", "Fish Prawn Crab", 0x12a0ac, 0xff5a3c, metal::seaSilver, juggler, typeface::sweet,
                          "鱼虾蟹", "Bầu Cua", "Ikan Udang Kepiting", "น้ำเต้าปูปลา"}; }

}  // namespace art::casino_sicbo_fish_prawn_crab
