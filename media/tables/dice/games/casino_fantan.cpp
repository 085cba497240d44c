// An old tea house with a carved counter. The bets are painted on a scroll of silk.
#include "media/lobby/tiles/GameTile.h"
#include "media/parts/Scenery.h"
#include "media/tables/dice/Ware.h"
#include "media/tables/Felt.h"

namespace art::casino_fantan {

using namespace dice;

const Tones celadon{0xf0fff6, 0x9fe0c0, 0x4a9a80}, teak{0xa8703c, 0x7a4a22, 0x40220e};

// A polished piece of jade.
static void button(Figure& figure, Point at, double radius) {
    figure.add(matter::gem, disc(at, radius), around(at - Point{.35, .45} * radius, radius * 1.7, {0xffffff, 0xb8f4d4, 0x58bc94, 0x1c6c54}));
    figure.mark(clipped(disc(at, radius * .94), drawn(curve({at + Point{-.9, .3} * radius, at + Point{-.2, -.1} * radius, at + Point{.3, .35} * radius,
        at + Point{.95, -.1} * radius}),
                                                      {0xe8fff4, .5}, radius * .1)));
    figure.mark(drawn(disc(at, radius * .6), {0x0c4c3c, .45}, radius * .1));
    figure.mark(drawn(disc(at + Point{.04, .06} * radius, radius * .6), {0xe8fff4, .4}, radius * .05));
    figure.mark(oval(at - Point{.4, .52} * radius, radius * .26, radius * .14, -.6), {0xffffff, .95});
}

// Each number has a colour of its own.
static void plaque(cairo_t* c, int number) {
    constexpr Hue hues[] = {hue::blue, hue::green, hue::amber, hue::red};
    const Hue& hue = hues[number - 1];
    painted(disc({51, 53}, 46), {0x000000, .4})(c);
    painted(disc({50, 49}, 46), down(3, 95, {0xfff0b0, 0xb07a20}))(c);
    painted(disc({50, 49}, 40), around({42, 30}, 66, {{0, mix(hue.body, hue.light, .4)}, {.5, hue.body}, {1, hue.deep}}))(c);
    label(c, std::to_string(number), {typeface::heavy, 60}, {50, 49}, {.line = hue.deep * .6, .lineWidth = 3, .drop = 2});
}

// The number in a carved plaque of gold.
static void carved(cairo_t* c, int number) {
    Figure gold(c, Area{0, 0, 100, 100});
    gold.add(matter::chased(metal::gold, 4), star({50, 49}, 16, 49, 43));
    gold.add(matter::cast(metal::gold), ring({50, 49}, 43, 36));
    for (int i = 0; i < 16; ++i) gold.add(matter::cast(metal::gold), disc(polar({50, 49}, i * pi / 8, 39.5), 2.6));
    gold.mark(disc({50, 49}, 36), around({42, 36}, 46, {0xe04030, 0x9c101c, 0x4c0410}));
    gold.outline({0x2a0c04, .95}, 1.6);
    place(c, gold.canvas, 3);
    castLabel(c, std::to_string(number), {typeface::heavy, 58}, {50, 49}, {.line = 0x2a0408, .lineWidth = 3});
}

// Wide, of midnight silk, from above; the hand stays in it.
static void silkSleeve(Layer& scene, Point shoulder, Point hem) {
    Figure sleeve(scene, Area{0, 60, 960, 240});
    const double way = angleOf(shoulder, hem);
    const auto at = [&](double along, double aside) { return polar(polar(shoulder, way, along * distance(shoulder, hem)), way + pi / 2, aside); };
    sleeve.mark(oval(at(1, 0), 20, 58, way), 0x040410);
    sleeve.add(matter::silk, blob({{at(-.2, -46), corner}, at(.5, -58), {at(1, -68), corner}, at(.93, 0), {at(1, 68), corner}, at(.5, 56),
        {at(-.2, 46), corner}}),
               along(at(.5, -70), at(.5, 70), {0x4c5cb8, 0x1c2664, 0x0a0e30}), [&](cairo_t* c) {
                   for (const double aside : {-38., -14., 12., 34.})
                       drawn(curve({at(-.3, aside * .7), at(.5, aside * 1.05), at(.95, aside * .9)}), {0x04061c, .6}, 6)(c);
                   for (const double aside : {-27., 24.}) drawn(curve({at(-.3, aside * .7), at(.9, aside)}), {0x8c9cf0, .35}, 4)(c);
               });
    sleeve.add(matter::cast(metal::gold), strand({at(1, -68), at(.93, 0), at(1, 68)}, 11, 11));
    sleeve.outline({0x02020c, .9}, 1.4);
    place(scene, sleeve.canvas, 9);
}

// A dark table, and one pool of lamplight where the buttons are counted.
static void darkTable(Layer& scene) {
    wooden({0x3c2412, 0x241409, 0x140a05})(scene);
    constexpr Point pool{300, 330};
    filled(around(pool, 640, {{0, {0x040206, 0}}, {.25, {0x040206, .1}}, {.5, {0x040206, .62}}, {1, {0x040206, .86}}}))(scene);
    Layer cloth = scene.blank();
    painted(disc(pool, 165), around(pool - Point{20, 30}, 190, {0x5cc898, 0x2c8c68, 0x0c4434, 0x062018}))(cloth);
    weave(cloth);
    cloth.put(scene);
    drawn(disc(pool, 165), 0xe8c060, 2.4)(scene);
    glowSpot(scene, pool - Point{0, 20}, 250, {0xffd890, .42});
    Figure robe(scene, Area{500, 60, 420, 120});  // whoever counts sits in the dark
    robe.add(matter::silk, blob("560,50 | 640,118 710,128 780,118 860,50 |"), down(60, 130, {0x1c2664, 0x0a0e30}));
    robe.add(matter::silk, blob("672,50 | 710,104 748,50 | 734,50 | 710,84 686,50 |"), 0xd8b050);
    place(scene, robe.canvas, 5);
    silkSleeve(scene, {640, 66}, {478, 206});
    silkSleeve(scene, {780, 66}, {922, 196});
}

// ---------------------------------------------------------------- the scroll

// So many buttons as are left over.
static void heap(cairo_t* c, int count, Point middle) {
    constexpr double radius = 17;
    Figure buttons(c, Area{middle.x, middle.y, 0, 0}.grown(48));
    const double first = count == 2 ? .5 : -pi / 2, away = count == 1 ? 0 : count == 4 ? 26 : 20;
    for (int i = 0; i < count; ++i) button(buttons, polar(middle, first + i * 2 * pi / count, away), radius);
    buttons.outline({0x08201a, .8});
    place(c, buttons.canvas, 3);
}

static void numbersOf(const Board& board, const std::string& area) {
    const Area box = board.box(area);
    const auto named = rules::dice::facesOf(area);
    const std::vector<int> winning(named.begin(), named.begin() + rules::dice::winningFaces(area));
    const Tones hero{0xd8402c, 0x98141c, 0x4c0410}, calm{0x14443c, 0x0a2c2a};
    const bool outright = area.starts_with("fan_");
    board.field(box, outright ? 12 : 6, outright ? &hero : &calm, outright ? 4 : 1.2);
    if (winning.size() == named.size()) {
        const double size = std::min(78., box.h - 18);
        if (winning.size() > 1) return board.faces.row(winning, box.middle(), size, {size + 2, 0});
        const Point numeral = box.middle() - Point{44, 0}, bowl = box.middle() + Point{40, 4};
        castLabel(board.c, std::to_string(winning.front()), {typeface::heavy, 82}, numeral, {.line = 0x1c0408, .lineWidth = 3.4, .edge = 3.4});
        Figure brass(board.c, Area{bowl.x, bowl.y, 0, 0}.grown(54));
        brass.add(matter::forged(metal::brass, 4), oval(bowl, 48, 41));
        brass.mark(oval(bowl, 41, 34.5), around(bowl - Point{0, 14}, 50, {0x2c1004, 0x6a3c10, 0xb87c2c}));
        place(board.c, brass.canvas, 3);
        return heap(board.c, winning.front(), bowl);
    }
    const double size = winning.size() == 1 ? 46 : 35;
    board.faces.row(winning, {box.middle().x, box.y + (box.h - 29) / 2 + 1}, size, {0, size - 2});
    const Point push{box.middle().x, box.y + box.h - 17};
    painted(disc(push, 11.6), {0x04140e, .7})(board.c);
    drawn(disc(push, 11), {0xffd878, .9}, 1.2)(board.c);
    board.print(std::to_string(named.back()), push, 19);
}

static void bands(const Board& board) {
    const struct {
        const char* beginning;
        Texts name;
    } kinds[] = {{"fan_", {"1 NUMBER", "番", "1 SỐ", "1 ANGKA", "1 เลข"}},     {"kwok_", {"ANY OF 2", "角", "1 TRONG 2", "1 DARI 2", "1 ใน 2"}},
                 {"nim_", {"1 NUMBER", "念", "1 SỐ", "1 ANGKA", "1 เลข"}},     {"nga_", {"ANY OF 2", "丫", "1 TRONG 2", "1 DARI 2", "1 ใน 2"}},
                 {"sam_", {"ANY OF 3", "三门", "1 TRONG 3", "1 DARI 3", "1 ใน 3"}}};
    const Tones plain{0x5c1014, 0x30060a};
    for (const auto& [beginning, name] : kinds) {
        const auto areas = board.areas(beginning);
        const Area first = board.box(areas.front());
        const bool pushes = rules::dice::winningFaces(areas.front()) < std::ssize(rules::dice::facesOf(areas.front()));
        const double y = first.middle().y - (pushes ? 10 : 0);
        board.field({28, first.y, 120, first.h}, 7, &plain);
        board.heading(board.say(name), {88, y - 11}, 21, 98);
        board.odds(areas.front(), {88, y + 15}, 21, 108);
        if (pushes) board.print("○ " + board.say({"PUSH", "和", "HÒA", "SERI", "เสมอ"}), {88, y + 38}, 18, 108);
        for (const std::string& area : areas) numbersOf(board, area);
    }
}

static void wand(Figure& figure, Point tip, Point end, double width) {
    figure.add(matter::lacquered, strand({tip, end}, width * .6, width), along(tip, end, {0xf0dca0, 0xb88a44}),
               drawn(rungs({tip, end}, width, width, 6), 0x6a4418, 2));
    figure.add(matter::cast(metal::brass), wire({between(tip, end, .94), end}, width * 1.15));
}

static void scroll(cairo_t* c, const Game& game, std::string_view language) {
    Layer silk(c, Area{0, 80, 960, 480});
    painted(plate(14, 84, 894, 480), around({480, 260}, 600, {0xb42c28, 0x7c1418, 0x40060c}))(silk);
    weave(silk);
    place(c, silk, 3);
    bands(Board(c, game, language));
    Figure roller(c, Area{0, 64, 960, 130});
    roller.add(matter::lacquered, plate(26, 75, 866, 23, 6), down(73, 100, teak));
    for (const double x : {12., 880.}) {
        roller.add(matter::cast(metal::brass), plate(x + (x < 480 ? 8 : 0), 72, 18, 29, 5));
        roller.add(matter::cast(metal::brass), disc({x < 480 ? 16. : 902., 86.5}, 9));
    }
    roller.outline({0x180808, .8});
    place(c, roller.canvas, 3);
}

static void brassCup(Figure& figure) {
    const Round foot{{125, 130}, 118, 112};
    figure.add(matter::cast(metal::brass), foot.shape());
    figure.add(matter::cast(metal::brass), foot.times(.9, 8).shape(), white, foot.times(.72, 10).beset(fret(20, 0x6a4410), 24, 2 * pi));
    figure.add(matter::chased(metal::brass, 6), star({125, 114}, 12, 52, 40));
    figure.add(matter::gem, disc({125, 106}, 24), around({118, 98}, 36, celadon));
}

static void pieces(Gallery& gallery, const Game& game) {
    const auto& dealer = std::get<tables::FanTanSpec>(game.dice.view);
    addBelowHeader(gallery, dealer.cloth.key, [game](cairo_t* c, std::string_view language) { scroll(c, game, language); });
    addFigure(gallery, dealer.button.key, [](Figure& figure) { button(figure, {18.5, 17.5}, 15); });
    addFigure(gallery, dealer.cup.key, brassCup);
    addFigure(gallery, dealer.wand.key, [](Figure& figure) { wand(figure, {30, 414}, {30, 12}, 15); });
    for (int number = 1; number <= 4; ++number)
        gallery.add(numbered("result_#", number), [number](cairo_t* c, const Wanted& wanted) {
            placed([=](cairo_t* c) { carved(c, number); }, {}, wanted.size.w / 100)(c);
        });
}

Look look() {
    const Texts round{"Press DEAL. The buttons under the cup are counted off in fours; the last 1 to 4 win.", "按“开”揭盅，摊子每四粒一组拨开，最后剩下的1至4粒即为结果。",
                      "Nhấn MỞ. Các hạt dưới chén được gạt từng bốn hạt; 1 đến 4 hạt cuối là kết quả.",
                      "Tekan BUKA. Kancing di bawah cawan dihitung empat-empat; sisa 1 sampai 4 menang.",
                      "กด “เปิด” กระดุมใต้ถ้วย ถูกนับออกทีละสี่ ที่เหลือ 1 ถึง 4 คือผล"};
    const std::vector<Rule> outright{
        {{"One number: only this one wins.", "番：押一个数字。", "Một số: chỉ số này thắng.",
          "Satu angka: hanya angka ini menang.", "เลขเดียว: เลขนี้เท่านั้นชนะ"}, {"fan_1"}, {1}},
        {{"Any of 2: either number wins.", "角：两个数字任中其一。", "1 trong 2: một trong hai số thắng.", "1 dari 2: salah satu dari dua angka menang.",
          "1 ใน 2: ออกหนึ่งในสองเลข ชนะ"}, {"kwok_12"}, {1, 2}},
        {{"Any of 3: each of the three numbers wins.", "三门：三个数字任中其一。", "1 trong 3: một trong ba số thắng.", "1 dari 3: salah satu dari tiga angka menang.",
          "1 ใน 3: ออกหนึ่งในสามเลข ชนะ"}, {"sam_123"}, {1, 2, 3}}};
    const std::vector<Rule> withPush{
        {{"One number wins. The small number in the ring is a push: your stake comes back.", "念：一个数字赢；开出圈内的小数字为和，退回本金。",
          "Một số thắng. Số nhỏ trong vòng tròn là hòa: bạn nhận lại tiền cược.",
          "Satu angka menang. Angka kecil dalam lingkaran berarti seri: taruhan kembali.",
          "เลขเดียวชนะ เลขเล็กในวงกลมคือเสมอ ได้เงินเดิมพันคืน"}, {"nim_12"}, {1}},
        {{"Two numbers win, and the one in the ring is a push.", "丫：两个数字赢，圈内的数字为和。", "Hai số thắng, số trong vòng tròn là hòa.",
          "Dua angka menang, angka dalam lingkaran berarti seri.", "สองเลขชนะ เลขในวงกลมคือเสมอ"}, {"nga_123"}, {1, 2}}};
    return {{"casino_fantan", 0x7a5230, 0x40240e, 0xffdc8c, &metal::gold, wooden(teak), {}, typeface::saloon},
            darkTable, {0x146a50, 0x063c2e}, bands, plaque, {}, pieces, {howToPlay(round), {paysTitle, outright}, {paysTitle, withPush}}};
}

static void parting(Figure& figure) {
    figure.add(matter::cloth, oval({90, 78}, 84, 46), around({80, 70}, 90, {0x2a6a58, 0x0e342c}));
    for (int i = 9; i >= 0; --i) button(figure, polar({56, 72}, i * 2.4, 11 * std::sqrt(i)), 12);
    for (int i = 0; i < 4; ++i) button(figure, {126 + i % 2 * 26., 66 + i / 2 * 26.}, 12.5);
    wand(figure, {94, 118}, {122, 14}, 9);
}

GameLook tile() { return {"casino_fantan", "Fan Tan", 0x7a5230, 0x9fe0c0, metal::brass, parting, typeface::saloon, "番摊", {}, {}, "กำถั่ว"}; }

}  // namespace art::casino_fantan
