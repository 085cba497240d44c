/*
 * Draws the bonus of a slot in which the player touches ninjas to win free games and a multiplier.
 * pictures() first lets addRevealStage register the common pictures, then wraps two of them with
 * paper patches and adds lanterns for the prizes, smoke signs, the start panel, titles and a font
 * for the numbers. describe() pairs this function with the rules. Numbers in the rules and on the
 * panel come from the record, so they follow it when it changes.
 */
#include "records/slots/games/slot_emberlund.h"

#include "media/paint/Text.h"
#include "media/parts/Treasure.h"
#include "media/slots/RevealStage.h"
#include "media/slots/words.h"

#include <utility>

namespace art::features::slot_emberlund {

namespace record = slots::emberlund;

constexpr Texts magic{"MAGIC", "魔法", "PHÉP THUẬT", "AJAIB", "เวทมนตร์"};
constexpr Texts evil{"EVIL", "邪恶", "TÀ ÁC", "JAHAT", "ตัวร้าย"};
constexpr Texts more{"# MORE FREE GAMES", "再得#次免费游戏", "THÊM # LƯỢT MIỄN PHÍ", "TAMBAH # GAME GRATIS", "เกมฟรีเพิ่ม # ครั้ง"};
// Serves both as the start panel's text and as a rule. Both places fill the `#` with
// record::conjured.
constexpr Texts howToPlay{"Touch ninjas until you meet an evil one. A magic one uncovers # more.", "点击忍者，直到遇到邪恶忍者为止。魔法忍者会再揭开#名。",
                          "Chạm vào các ninja cho đến khi gặp kẻ tà ác. Ninja phép thuật mở thêm # người.",
                          "Sentuh ninja sampai bertemu yang jahat. Ninja ajaib membuka # lagi.",
                          "แตะนินจาจนกว่าจะเจอตัวร้าย นินจาเวทมนตร์เปิดเพิ่มอีก # ตัว"};
constexpr Texts ruleSwords{"Three bonus symbols anywhere start the bonus.", "任意位置三个奖励图案开启奖励游戏。", "Ba biểu tượng Bonus ở bất kỳ đâu mở vòng thưởng.",
                           "Tiga simbol Bonus di mana saja membuka bonus.", "สัญลักษณ์โบนัสสามตัวที่ใดก็ได้เริ่มโบนัส"};
constexpr Texts ruleFirstGame{"You have one free game, and a pick may add more.", "起始为1次免费游戏，选择可增加次数。",
                              "Bạn có một lượt miễn phí, mỗi lần chọn có thể thêm lượt.", "Anda mendapat satu game gratis, dan pilihan bisa menambahnya.",
                              "เริ่มที่เกมฟรี 1 ครั้ง และการเลือกอาจเพิ่มได้อีก"};
constexpr Texts ruleMore{"In free games two bonus symbols win # more.", "免费游戏中两个奖励图案再赢得#次。", "Trong lượt miễn phí, hai Bonus thưởng thêm # lượt.",
                         "Dalam game gratis, dua Bonus memberi # game lagi.", "ในเกมฟรี โบนัสสองตัวได้เพิ่มอีก # ครั้ง"};

// A paper lantern, lit for a prize that was won, dark for a prize that was missed. The client writes the number.
void prizeTag(cairo_t* c, const Texts& name, bool won, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const std::string text = in(name, wanted.language);
    const Point middle{width / 2, height / 2};
    // Maps -1 to 1 onto the picture less a margin of 5, so that the lantern keeps its shape in any
    // size. With a width of 150, x = 1 gives 75 + 70 = 145.
    const auto at = [&](double x, double y, bool sharp = false) { return LinePoint(middle.x + x * (width / 2 - 5), middle.y + y * (height / 2 - 5), sharp); };
    const Shape paper = blob({at(-.82, -.84, true), at(0, -.88), at(.82, -.84, true), at(1, -.3), at(1, .3), at(.82, .84, true), at(0, .88),
                              at(-.82, .84, true), at(-1, .3), at(-1, -.3)});
    Figure lantern(c, wanted.size);
    lantern.add(matter::paper, paper, won ? around(middle, width * .62, {0xfffef0, 0xfff0b8, 0xffc060, 0xf07820}) : Paint(0x5c3448), [&](cairo_t* c) {
        // Draws seven ribs, from -.66 to .66. The bound of .8 lies well between the last rib and
        // the next step at .88, so rounding errors in the sum can't add or drop one. The factor
        // 1.05 bows the ribs outwards, away from the middle.
        for (double rib = -.66; rib < .8; rib += .22) drawn(curve({at(-1, rib), at(0, rib * 1.05), at(1, rib)}), {0xb04010, won ? .22 : .4}, 1.2)(c);
    });
    for (const double side : {-1., 1.})
        lantern.add(matter::lacquer(2), plate(at(-.78, 0).x, at(0, side * .9).y - 4, at(.78, 0).x - at(-.78, 0).x, 8, 3), 0x70181c);
    for (const double side : {-1., 1.}) silkTassel(lantern, {middle.x + side * width * .34, height - 15}, 13, won ? 0xff4828 : 0x58283c, side * .2);
    lantern.outline({0x200810, .95});
    if (won) lantern.halo(middle, width * .56, {{0, {0xffc050, .9}}, {.7, {0xff9030, .5}}, {1, {0xff8020, 0}}});
    place(c, lantern.canvas, 2);
    // The name sits at .74 of the height, which leaves the lantern's middle free for the client's
    // number.
    label(c, text, fitted(text, {typeface::heavy, 18}, width - 34), {middle.x, height * .74},
          {.fill = won ? Tones{0x7c1408, 0x58080c} : Tones{0xfff4c6, 0xfff4c6}, .line = won ? Colour(0xfff0c0) : Colour(0x200810), .lineWidth = 1.6,
           .drop = 0});
}

// The word stands in the smoke in which the ninja has disappeared.
void ninjaSign(cairo_t* c, const SlotLook& look, const Texts& name, const Hue& hue, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const Point middle{width / 2, height / 2};
    const std::string text = in(name, wanted.language);
    Figure smoke(c, wanted.size);
    std::vector<Shape> puffs{oval(middle, width * .36, height * .3)};
    // Nine puffs, 40 degrees apart, close the ring around the oval. Their radii alternate between
    // .15 and .2 of the height, except that the last and the first are both small.
    for (int i = 0; i < 9; i++) {
        const double angle = i * pi / 4.5 + .2;
        puffs.push_back(disc(middle + Point{std::cos(angle) * width * .33, std::sin(angle) * height * .27}, height * (i % 2 ? .2 : .15)));
    }
    // The puffs are joined into one shape first, so that the shading and the outline run around
    // the whole cloud and not around each disc.
    smoke.add(matter::pearl, together(puffs), around(middle - Point{0, height * .1}, width * .5, {{0, hue.light}, {.5, hue.body}, {1, hue.deep}}));
    smoke.outline(hue.deep * .35);
    place(c, smoke.canvas, 2);
    metalLabel(c, text, fitted(text, look.face.at(34, 1, wanted.language), width - 16), middle, {.line = hue.deep * .3, .lineWidth = 4, .edge = 1.4});
}

void startPanel(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    const double middle = wanted.size.w / 2;
    amountBoard(c, look, wanted.size);
    // The shift of 480 * .64 puts x = 480 of the scaled stage on the panel's middle.
    stageInWindow(c, look, {25, 50, wanted.size.w - 50, 172}, {middle - 480 * .64, 18}, .64);
    constexpr Size ninja{106, 95};
    // The row is centred for five covers, at -268, -134, 0, 134 and 268 from the middle, plus 14.
    // The 2. must stay a double: with an integer, i - 2 would wrap around for the first two
    // covers.
    for (std::size_t i = 0; i < look.covers.size(); i++)
        placed([&](cairo_t* c) { symbolAt(c, look.covers[i].closed, 0, ninja); }, {middle + (i - 2.) * 134 + 14, 77})(c);
    headline(c, look, in(words::bonus, wanted.language), {middle, 44}, 46, 400, wanted.language);
    const Font font{typeface::text, 21};
    const auto lines = wrapped(in(howToPlay, wanted.language, record::conjured), font, wanted.size.w - 130);
    // Centres the lines on y = 209 with 25 between them: one line stands at 209, three at 184, 209
    // and 234.
    double y = 209 - 12.5 * double(lines.size() - 1);
    for (const std::string& line : lines) label(c, line, font, {middle, std::exchange(y, y + 25)}, {.line = look.base * .2, .lineWidth = 4});
}

// Adds patches of paper to a picture, behind numbers that the client writes in red.
void paperFields(Gallery& gallery, std::string_view picture, const std::vector<::Area>& fields) {
    // `before` takes the present drawing while the closure is built, ahead of the add under the
    // same key. The picture must already be in the gallery, since the result of find is used
    // unchecked.
    gallery.add(picture, [before = gallery.find(picture)->draw, fields](cairo_t* c, const Wanted& wanted) {
        before(c, wanted);
        for (const ::Area& at : fields) painted(plate(at.x - 6, at.y + 3, at.width + 12, at.height - 6, 9),
                                                around({at.x + at.width / 2, at.y + at.height / 2}, at.width * .6, {0xfffef0, 0xffe8a8, 0xffb048}))(c);
    });
}

void pictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    const slots::RevealSpec& stage = record::bonusGame;
    // Must come before paperFields, which looks up the back and the result panel of this stage.
    addRevealStage(gallery, game, stage, {});
    // Both kinds of prize must exist in the record, because the pointers from kindOf are
    // dereferenced at once.
    const slots::PrizeKind &games = *stage.kindOf(slots::winsGames), &times = *stage.kindOf(slots::winsTimes);
    paperFields(gallery, stage.back.key, {games.tally.at, times.tally.at});
    paperFields(gallery, stage.result.panel.key, {games.result.at, times.result.at});
    // Makes four pictures, a lit and a dark lantern for either kind. `text` is a copy, as the
    // pairs of this list are gone by the time the gallery draws.
    for (const auto& [kind, name] : {std::pair{slots::winsGames, words::freeGames}, {slots::winsTimes, words::multiplier}})
        for (const bool won : {true, false})
            gallery.add(won ? stage.kindOf(kind)->picture.key : stage.kindOf(kind)->missed.key,
                        [text = name, won](cairo_t* c, const Wanted& wanted) { prizeTag(c, text, won, wanted); });
    gallery.add("MAGIC", [&look](cairo_t* c, const Wanted& wanted) { ninjaSign(c, look, magic, hue::violet, wanted); });
    gallery.add("EVIL", [&look](cairo_t* c, const Wanted& wanted) { ninjaSign(c, look, evil, hue::red, wanted); });
    gallery.add(record::startPanel.key, [&look](cairo_t* c, const Wanted& wanted) { startPanel(c, look, wanted); });
    for (const auto& [art, name] : {std::pair{record::title, words::bonus}, {game.spec.free.more, more}})
        gallery.add(art.key, [&look, text = name](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            // Both titles receive moreGames, which matters to a text with a `#`, such as `more`.
            // Half the height stays free at either end of the line.
            headline(c, look, in(text, wanted.language, record::moreGames), {width / 2, height / 2}, height * .56, width - height, wanted.language);
        });
    // The digits are grey, since the client colours them. On the paper they become dark red.
    const Font figures{typeface::figures, 80};
    gallery.addFont(stage.number.font, {figures, [=](cairo_t* c, const std::string& letter, Point at) {
                                            label(c, letter, figures, at, {.fill = {0xb8b8b8, 0x989898}, .line = {0, 0}, .lineWidth = 0, .drop = 0}, 0);
                                        }});
}

SlotFeatures describe() {
    const std::vector<SlotRule> rules{{record::swords, ruleSwords},
                                      {record::swords, howToPlay, record::conjured},
                                      {record::swords, ruleFirstGame},
                                      {record::swords, words::rulePickTimes, record::bonusGame.kindOf(slots::winsTimes)->from},
                                      {record::swords, ruleMore, record::moreGames}};
    return {.rules = rules, .pictures = pictures};
}

}  // namespace art::features::slot_emberlund
