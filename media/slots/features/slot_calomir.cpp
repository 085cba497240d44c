#include "records/slots/games/slot_calomir.h"

#include "media/parts/Motion.h"
#include "media/parts/Scenery.h"
#include "media/slots/Meters.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_calomir/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_calomir {

using namespace art::slot_calomir;
namespace record = slots::calomir;

constexpr Texts levelWord{"BET LEVEL", "投注等级", "MỨC CƯỢC", "LEVEL BET", "ระดับเดิมพัน"};
constexpr Texts stakeWord{"STAKE", "单注", "CƯỢC", "TARUHAN", "เดิมพัน"};
constexpr Texts goldWord{"GOLD", "黄金图案", "VÀNG", "EMAS", "ทองคำ"};
constexpr Texts jackpotWord{"JACKPOT", "彩金", "JACKPOT", "JACKPOT", "แจ็คพอต"};
constexpr Texts matchThree{"MATCH 3 COINS FOR A JACKPOT", "翻出3枚相同金币赢得彩金", "LẬT 3 XU GIỐNG NHAU ĐỂ TRÚNG JACKPOT",
                           "COCOKKAN 3 KOIN UNTUK JACKPOT", "เปิดเหรียญให้ตรงกัน 3 เหรียญ รับแจ็คพอต"};
constexpr Texts ruleWays{"Equal symbols on neighbouring reels pay from the left, in any row. Each way through them pays its prize times the stake.",
                         "相同图案自左起出现在相邻转轴的任意位置即中奖。每条路径的奖金为赔率乘以单注。",
                         "Các biểu tượng giống nhau trên các cột liền kề từ trái sang đều thắng, ở bất kỳ hàng nào. Mỗi cách nối trả thưởng nhân với tiền cược.",
                         "Simbol sama pada gulungan bersebelahan membayar dari kiri, di baris mana pun. Tiap jalur membayar hadiahnya dikali taruhan.",
                         "สัญลักษณ์เหมือนกันบนวงล้อที่ติดกันจากซ้ายจ่ายได้ทุกแถว แต่ละทางจ่ายรางวัลคูณด้วยเงินเดิมพัน"};
constexpr Texts ruleLevels{"Bet levels 2 to 5 turn the ingot, the tortoise, the ship and the phoenix into gold, one after another. Gold pays # times as much as jade.",
                           "投注等级2至5依次将元宝、神龟、宝船和凤凰变为黄金。黄金图案的奖金是翡翠的#倍。",
                           "Mức cược 2 đến 5 lần lượt biến thỏi, rùa, thuyền và phượng hoàng thành vàng. Vàng trả gấp # lần ngọc.",
                           "Level 2 sampai 5 berturut-turut mengubah batangan, kura-kura, kapal, dan foniks menjadi emas. Emas membayar # kali giok.",
                           "ระดับเดิมพัน 2 ถึง 5 เปลี่ยนก้อนเงิน เต่า เรือ และหงส์เป็นทองตามลำดับ ทองจ่าย # เท่าของหยก"};

// ---------------------------------------------------------------- on the reels

void cellPlate(cairo_t* c, Size size, const Hue& hue) {
    const Area cell = Area{0, 0, size.w, size.h}.grown(-2);
    painted(plate(cell, 10), around(cell.middle(), size.w * .7, {{0, hue.body}, {1, hue.deep}}),
            painted(star(cell.middle(), 16, size.w, 20), alpha(hue.light, .25)))(c);
    Figure rim(c, size);
    rim.add(matter::cast(metal::gold), drawn(plate(cell.grown(-1), 10), white, 4.4));
    rim.canvas.put(c);
}

void addLevels(Gallery& gallery, const SlotGame& game) {
    const auto addIcon = [&](int level, const SymbolArt& art) {
        gallery.add(numbered(record::levelIcon.key, level), [art](cairo_t* c, const Wanted& wanted) { symbolAt(c, art, 0, wanted.size); });
    };
    addIcon(1, batCoin);
    for (const record::Treasure& each : record::treasures) {
        const SymbolArt art = treasure(each.code, inGold);
        addSymbol(gallery, each.at(record::levels), art);
        addIcon(each.goldFrom, art);
        gallery.add(record::goldPlate(each), [](cairo_t* c, const Wanted& wanted) { cellPlate(c, wanted.size, hue::red); });
    }
    gallery.add("bgActiveSymbols", [&look = game.look](cairo_t* c, const Wanted& wanted) {
        panel(c, {2, -12, wanted.size.w + 12, wanted.size.h + 10}, 10, look.panelHue(), look.rim(2));
        valueName(c, look, in(goldWord, wanted.language), 16, {43, 19}, 66);
        for (int level = 0; level < record::levels; level++) field(c, {82 + level * record::levelIconPitch, 3, 31, 32}, 6, look.fieldHue());
    });
    addWordedButton(gallery, game.look, "btnActive", levelWord, hue::amber);
    gallery.add("bgBet", [&look = game.look](cairo_t* c, const Wanted& wanted) {
        panel(c, {24, 1, 132, 57}, 8, look.panelHue(), look.rim(2.2));
        field(c, {36, 24, 108, 30}, 7, look.fieldHue());
        valueName(c, look, in(stakeWord, wanted.language), 13, {90, 14}, 100);
    });
}

void addWins(Gallery& gallery, const SlotGame& game) {
    gallery.add(record::wonPlate.key, [](cairo_t* c, const Wanted& wanted) { cellPlate(c, wanted.size, {0xfff8b0, 0xe8a020, 0x7c3404}); });
    for (const record::Flourish& flourish : record::flourishes)
        gallery.addClip(flourish.clip, 8, [art = game.artOf({flourish.code, {}}), at = flourish.at](cairo_t* c, const Wanted& wanted) {
            const double phase = wanted.frame / 8., size = 136 + 18 * pulse(phase);
            const Point middle{66 - at.x, 66 - at.y};
            painted(star(middle, 14, 84, 40, phase * fullTurn / 14), fading(middle, 86, 0xffe070))(c);
            placed([&](cairo_t* c) { symbolAt(c, art, phase, {size, size}); }, middle - Point{size, size} * .5)(c);
        });
    gallery.add(record::freeBanner.key, [&look = game.look](cairo_t* c, const Wanted& wanted) {
        coinBurst(c, wanted.size, look, 1);
        headline(c, look, in(words::freeGames, wanted.language), {wanted.size.w / 2, wanted.size.h / 2}, 72, 490, wanted.language);
    });
}

// ---------------------------------------------------------------- above the reels

void addBowl(Gallery& gallery) {
    const auto bowl = [](cairo_t* c, Size size, int fullness, double closed, double tilt) {
        Figure figure(c, size);
        wishingBowl(figure, fullness, closed, tilt);
        place(c, figure.canvas, 2);
    };
    for (int fullness = 1; fullness <= 3; fullness++)
        gallery.add(numbered(record::bowl.key, fullness), [=](cairo_t* c, const Wanted& wanted) { bowl(c, wanted.size, fullness, 0, 0); });
    gallery.addClip(record::bowlCloses.prefix, 7, [=](cairo_t* c, const Wanted& wanted) { bowl(c, wanted.size, 3, (wanted.frame + 1) / 7., 0); });
    gallery.addClip(record::bowlShakes.prefix, 8, [=](cairo_t* c, const Wanted& wanted) { bowl(c, wanted.size, 3, 1, wanted.frame % 2 ? .08 : -.08); });
    gallery.addClip(record::bat.prefix, 4, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        flyingBat(figure, {32, 23}, 29, swing(wanted.frame / 4.));
        figure.outline({0x300408, .95});
        figure.canvas.put(c);
    });
}

void addMeters(Gallery& gallery, const SlotGame& game) {
    for (const slots::Meter& meter : game.spec.meters)
        gallery.add(meter.plate.key, [&look = game.look, role = meter.role](cairo_t* c, const Wanted& wanted) {
            const double wide = wanted.size.w;
            meterPlate(c, {{2, 2, wide - 4, wanted.size.h - 3}, {8, 28, wide - 16, 25}, {wide / 2, 16}, wide - 20}, role, look);
        });
}

// ---------------------------------------------------------------- the coins

// A coin. At `width` 1 it is seen from the front, at 0 from the edge. Without a `meter` the coin's side is blank.
void pickCoin(cairo_t* c, const SlotLook& look, std::optional<slots::Role> meter, double width, double glint = 0) {
    const Point middle{75, 75};
    Figure coin(c, Size{150, 150});
    if (meter) {
        const auto [name, hue] = meterLook(*meter);
        coin.add(matter::forged(metal::gold, 6), disc(middle, 66));
        coin.add(matter::enamel, disc(middle, 56), around(middle, 60, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
        coin.mark(star(middle, 14, 56, 22, glint), alpha(hue.light, .4));
        coin.add(matter::cast(metal::gold), together({batShape({75, 42}, 30, glint), cloudScroll({75, 114}, 20)}));
        coin.stamp([&](cairo_t* c) {
            metalLabel(c, name, fitted(name, look.face.at(34), 92), {75, 80}, {.line = hue.deep * .35, .lineWidth = 5, .edge = 1.6});
        });
    } else {
        batMedal(coin, middle, 66);
    }
    coin.outline({0x301004, .95});
    coin.shine({50, 46}, 60, {0xffffff, .4 * glint});
    placed([&](cairo_t* c) { coin.canvas.put(c); }, {75 * (1 - width), 0}, width, 1)(c);
}

void jackpotBoard(cairo_t* c, const SlotLook& look, slots::Role meter, const Wanted& wanted) {
    const ::Area at = record::wonAmount.at;
    const Point corner = Point{480, 325} - Point{wanted.size.w, wanted.size.h} * .5;
    titledBoard(c, look, in(jackpotWord, wanted.language), wanted);
    placed([&](cairo_t* c) { pickCoin(c, look, meter, 1); }, {36, 94}, 1.5)(c);
    metalLabel(c, meterLook(meter).name, look.face.at(86, 2), {at.x + at.width / 2 - corner.x, 152}, {.line = look.base * .1, .lineWidth = 5, .edge = 5});
    valueBox(c, look, {at.x - corner.x + 6, at.y - corner.y, at.width - 12, at.height}, 0);
}

void addCoins(Gallery& gallery, const SlotLook& look) {
    const slots::RevealSpec& stage = record::bonusGame;
    gallery.add(stage.back.key, [&look](cairo_t* c, const Wanted&) { bonusBackground(c, look); });
    gallery.add(record::coinsTitle.key, [&look](cairo_t* c, const Wanted& wanted) {
        headline(c, look, in(matchThree, wanted.language), {wanted.size.w / 2, wanted.size.h / 2 - 2}, 36, wanted.size.w - 70, wanted.language);
    });
    gallery.add(stage.covers.front().look, [&look](cairo_t* c, const Wanted&) { pickCoin(c, look, {}, 1); });
    gallery.addClip(record::coinFlips, 4, [&look](cairo_t* c, const Wanted& wanted) { pickCoin(c, look, {}, std::cos((wanted.frame + 1) * .37)); });
    for (const record::Jackpot& jackpot : record::jackpots()) {
        const slots::Role meter = jackpot.meter;
        gallery.addClip(jackpot.turns, 4, [&look, meter](cairo_t* c, const Wanted& wanted) { pickCoin(c, look, meter, std::sin((wanted.frame + 1) * .36)); });
        gallery.addClip(jackpot.lies, 6, [&look, meter](cairo_t* c, const Wanted& wanted) { pickCoin(c, look, meter, 1, .4 * pulse(wanted.frame / 6.)); });
        gallery.addClip(jackpot.wins, 6, [&look, meter](cairo_t* c, const Wanted& wanted) {
            painted(star({75, 75}, 18, 75, 62, wanted.frame * fullTurn / 108), 0xfff4b0)(c);
            pickCoin(c, look, meter, 1, 1.4 * pulse(wanted.frame / 6.));
        });
        gallery.add(jackpot.board.key, [&look, meter](cairo_t* c, const Wanted& wanted) { jackpotBoard(c, look, meter, wanted); });
    }
}

SlotFeatures describe() {
    return {.rules = {{"E", ruleWays}, {"A", ruleLevels, record::goldPays}, {slots::wild, words::ruleMoreWilds}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                addLevels(gallery, game);
                addWins(gallery, game);
                addBowl(gallery);
                addMeters(gallery, game);
                addCoins(gallery, game.look);
            }};
}

}  // namespace art::features::slot_calomir
