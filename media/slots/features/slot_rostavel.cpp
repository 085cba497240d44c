// The wheel of fortune, its pointer, and the sign that hangs before it.
#include "records/slots/games/slot_rostavel.h"

#include "media/parts/Bulbs.h"
#include "media/parts/Buttons.h"
#include "media/parts/Fittings.h"
#include "media/parts/Gems.h"
#include "media/parts/Motion.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

#include <utility>

namespace art::features::slot_rostavel {

namespace record = slots::rostavel;

constexpr Texts fortune{"WHEEL OF FORTUNE", "幸运转盘", "VÒNG QUAY MAY MẮN", "RODA KEBERUNTUNGAN", "วงล้อนำโชค"};
constexpr Texts youWin{"YOU WIN", "恭喜获得", "BẠN THẮNG", "ANDA MENANG", "คุณได้รับ"};
constexpr Texts invitation{"Win free games and their multiplier", "赢取免费游戏及奖金倍数", "Thắng lượt miễn phí và hệ số nhân",
                           "Menangkan game gratis dan pengalinya", "ลุ้นเกมฟรีและตัวคูณ"};
// The ranges 5 to 25 and 2 to 5 are written out in every language, with no # to fill, so they must
// be changed by hand whenever record::fields changes.
constexpr Texts ruleWheel{"Three scatters turn the wheel, which gives 5 to 25 free games and multiplies their wins by 2 to 5.",
                          "三个分散图案开启转盘，赢得5至25次免费游戏，奖金乘以2至5倍。",
                          "Ba Scatter mở vòng quay, thưởng 5 đến 25 lượt miễn phí với tiền thắng nhân 2 đến 5.",
                          "Tiga Scatter memutar roda yang memberi 5 sampai 25 game gratis dengan pengali 2 sampai 5.",
                          "สแคตเตอร์สามตัวได้หมุนวงล้อ รับเกมฟรี 5 ถึง 25 ครั้ง พร้อมตัวคูณ 2 ถึง 5"};

constexpr double degree = pi / 180, rim = 222;

// A field of the wheel, as it lies under the pointer. The most valuable field is gold.
static void wheelField(cairo_t* c, int number) {
    const auto [games, multiplier] = record::fields[number];
    constexpr std::uint32_t paints[] = {0xf0307c, 0x14a8c8, 0x7c38e0, 0xf07818};
    // Ordinary fields take the four colours in turn, so fields with successive numbers differ:
    // field 6 gets the third colour, field 7 the fourth.
    const Colour paint = games == 25 ? 0xe8b410 : paints[number % 4];
    // The wedge is ten degrees wide and ends at radius 224, beneath the enamel ring that wheel()
    // lays from 219 to 236, so its outer edge stays hidden.
    const Shape wedge = facet({{0, 0}, polar({0, 0}, -5 * degree, rim + 2), polar({0, 0}, 5 * degree, rim + 2)});
    // The stops at .78 and .79 nearly coincide, which makes a sharp step at a radius of about 174.
    // The number of games, at 201, stands on the brighter band outside it.
    painted(wedge, around({0, 0}, rim, {{0, paint * .35}, {.55, paint * .8}, {.78, paint * .8}, {.79, mix(paint, white, .12)}, {1, paint}}))(c);
    drawn(wedge, 0xfff0d8, 1.1)(c);
    const Ink ink{.line = paint * .25, .lineWidth = 1.5, .drop = 0};
    label(c, std::to_string(games), {typeface::figures, 27}, {201, 0}, ink);
    label(c, std::string("×").append(std::to_string(multiplier)), {typeface::figures, 24}, {170, 0},
          {.fill = {0xffffff, 0xfff0a0}, .line = ink.line * .4, .lineWidth = 2, .drop = 0});
    painted(star({134, 0}, 5, 6, 2.6, pi / 2), {0xfff0d8, .85})(c);
}

static void wheel(cairo_t* c, Size size) {
    const Point hub{size.w / 2, size.h / 2};
    for (int number = 0; number < int(std::size(record::fields)); number++)
        placed([&](cairo_t* c) {
            // Turned back by the field's angle of rest, in degrees. When the finished picture is
            // turned forward by restOf(number), that field comes to lie on the positive x axis.
            cairo_rotate(c, -record::restOf(number) * degree);
            wheelField(c, number);
        }, hub)(c);
    // The fittings go over the finished fields and cover the wedges' tips at the hub and their
    // ends at the rim.
    Figure fittings(c, size);
    fittings.add(matter::enamel, art::ring(hub, rim + 14, rim - 3), 0xd01c60);
    for (const double radius : {rim + 13.5, rim - 3.}) art::ring(fittings, hub, radius, 3.4, metal::gold);
    // The bulbs stand ten degrees apart, at 4, 14 and so on up to 354 degrees, about midway
    // between the two gold rings.
    for (int peg = 0; peg < 36; peg++) bulb(fittings, polar(hub, (10 * peg + 4) * degree, rim + 5), 4, 0xffd84a);
    fittings.add(matter::chased(metal::gold, 8), star(hub, 12, 78, 52));
    fittings.add(matter::enamel, disc(hub, 44), around(hub - Point{10, 14}, 60, {0xff78b0, 0xb0104c}));
    fittings.add(matter::chased(metal::gold, 10), star(hub, 5, 34, 15));
    place(c, fittings.canvas, 1);
}

constexpr int pointerFrames = 4;

static void pointer(cairo_t* c, const Wanted& wanted) {
    const Point pivot{wanted.size.w - 16, wanted.size.h / 2};
    // The phase takes the values 0, .25, .5 and .75. It stops short of 1, which would only repeat
    // the first picture when the clip loops.
    const double flick = .1 * swing(double(wanted.frame) / pointerFrames);
    Figure figure(c, wanted.size);
    // The hand turns about the same pivot on which the jewel is set next, so the jewel stays still
    // and covers the axis.
    figure.add(matter::chased(metal::gold, 5), turned(blob("1,14 | 34,2 | 32,8 | 68,7 | 68,21 | 32,20 | 34,26 |"), pivot, flick));
    cabochon(figure, pivot, 10, 10, 0xff2c78, metal::gold);
    figure.outline(0x2a0830);
    figure.canvas.put(c);
}

// A sign over the wheel's hub, laid out in the stage's coordinates. It leaves the fields' numbers in sight.
static void sign(cairo_t* c, const SlotLook& look, const Texts& title, std::string_view language) {
    constexpr Area board{330, 150, 276, 214};
    // The shift stays in force after the return, so callers go on drawing in stage coordinates.
    // Both signs are shifted by the place of startSign, so resultSign has to lie at the same
    // place.
    cairo_translate(c, -record::startSign.at.x, -record::startSign.at.y);
    panel(c, board, 26, look.panelHue(), {&metal::gold, 11});
    Figure bulbs(c);
    // The path ends at its first point, so the row of bulbs closes around the board.
    for (const Point at : placesAlong("354,155 582,155 | 601,174 | 601,340 | 582,359 | 354,359 | 335,340 | 335,174 | 354,155", 23))
        bulb(bulbs, at, 3.6, 0xffd84a);
    bulbs.canvas.put(c);
    headline(c, look, in(title, language), {record::hub.x, 156}, 34, 226, language);
}

static void startSign(cairo_t* c, const SlotLook& look, std::string_view language) {
    sign(c, look, fortune, language);
    const auto lines = wrapped(in(invitation, language), {typeface::heavy, 21}, 230);
    // Keeps the block of lines centred on 232, whatever the language needs: two lines stand at 218
    // and 246, three at 204, 232 and 260.
    double y = 232 - 14 * double(lines.size() - 1);
    for (const std::string& line : lines) valueName(c, look, line, 21, {record::hub.x, std::exchange(y, y + 28)}, 240);
}

static void resultSign(cairo_t* c, const SlotLook& look, std::string_view language) {
    sign(c, look, youWin, language);
    // The field that the pointer has chosen.
    const Point hub{record::hub.x, record::hub.y};
    const auto edge = [&](double out, double half) { return polar(hub, half * degree, out); };
    // The outline begins at 146, beyond the star that wheelField puts at 134, and so encloses just
    // the two figures of the field.
    const Shape field = facet({edge(146, -5), edge(rim, -5), edge(rim, 5), edge(146, 5)});
    // The strokes go from wide to narrow, 20, 12, 7 and 3.4, so that each leaves the edge of the
    // one before visible as a glow.
    for (const double width : {20., 12.}) added(drawn(field, {0xffd860, .28}, width))(c);
    drawn(field, 0xffe070, 7)(c);
    drawn(field, white, 3.4)(c);
    // The boxes follow the places in the record, but the names keep a fixed x of 528 and have to
    // be moved separately.
    for (const auto& [name, at] : {std::pair{words::freeGames, record::games.at}, {words::multiplier, record::multiplier.at}}) {
        valueBox(c, look, {at.x + 76, at.y + 4, 48, at.height - 8}, 0);
        valueName(c, look, in(name, language), 20, {528, at.y + at.height / 2}, 116);
    }
    valueName(c, look, "×", 34, {378, 271}, 40);
}

static void addWheel(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    // The callbacks that hold look refer into game, so game must live for as long as the gallery
    // may call them.
    gallery.add(record::back.key, [&look](cairo_t* c, const Wanted&) { bonusBackground(c, look); });
    gallery.add(record::wheel.key, [](cairo_t* c, const Wanted& wanted) { wheel(c, wanted.size); });
    gallery.addClip(record::pointer.art.key, pointerFrames, pointer);
    gallery.add(record::startSign.art.key, [&look](cairo_t* c, const Wanted& wanted) { startSign(c, look, wanted.language); });
    gallery.add(record::resultSign.art.key, [&look](cairo_t* c, const Wanted& wanted) { resultSign(c, look, wanted.language); });
    addWordedButton(gallery, look, record::start.art.key, words::spin, act::start);
    // Both buttons send act::start; they differ in their words and in the key of their art.
    addWordedButton(gallery, look, record::goOn.art.key, words::goOn, act::start);
    addGoldenDigits(gallery, look, record::figures);
}

SlotFeatures describe() {
    return {.rules = {{slots::scatter, ruleWheel}, {slots::scatter, words::ruleFreeAgain, record::moreGames}}, .pictures = addWheel};
}

}  // namespace art::features::slot_rostavel
