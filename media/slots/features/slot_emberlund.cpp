#include "records/slots/games/slot_emberlund.h"

#include "media/paint/Text.h"
#include "media/slots/RevealStage.h"
#include "media/slots/words.h"

#include <utility>

namespace art::features::slot_emberlund {

namespace record = slots::emberlund;

constexpr Texts magic{"MAGIC", "魔法", "PHÉP THUẬT", "AJAIB", "เวทมนตร์"};
constexpr Texts evil{"EVIL", "邪恶", "TÀ ÁC", "JAHAT", "ตัวร้าย"};
constexpr Texts more{"# MORE FREE GAMES", "再得#次免费游戏", "THÊM # LƯỢT MIỄN PHÍ", "TAMBAH # GAME GRATIS", "เกมฟรีเพิ่ม # ครั้ง"};
constexpr Texts howToPlay{"Touch ninjas until you meet an evil one. A magic one uncovers # more.", "点击忍者，直到遇到邪恶忍者为止。魔法忍者会再揭开#名。",
                          "Chạm vào các ninja cho đến khi gặp kẻ tà ác. Ninja phép thuật mở thêm # người.",
                          "Sentuh ninja sampai bertemu yang jahat. Ninja ajaib membuka # lagi.", "แตะนินจาจนกว่าจะเจอตัวร้าย นินจาเวทมนตร์เปิดเพิ่มอีก # ตัว"};
constexpr Texts ruleSwords{"Three bonus symbols anywhere start the bonus.", "任意位置三个奖励图案开启奖励游戏。", "Ba biểu tượng Bonus ở bất kỳ đâu mở vòng thưởng.",
                           "Tiga simbol Bonus di mana saja membuka bonus.", "สัญลักษณ์โบนัสสามตัวที่ใดก็ได้เริ่มโบนัส"};
constexpr Texts ruleFirstGame{"You have one free game, and a pick may add more.", "起始为1次免费游戏，选择可增加次数。",
                              "Bạn có một lượt miễn phí, mỗi lần chọn có thể thêm lượt.", "Anda mendapat satu game gratis, dan pilihan bisa menambahnya.",
                              "เริ่มที่เกมฟรี 1 ครั้ง และการเลือกอาจเพิ่มได้อีก"};
constexpr Texts ruleMore{"In free games two bonus symbols win # more.", "免费游戏中两个奖励图案再赢得#次。", "Trong lượt miễn phí, hai Bonus thưởng thêm # lượt.",
                         "Dalam game gratis, dua Bonus memberi # game lagi.", "ในเกมฟรี โบนัสสองตัวได้เพิ่มอีก # ครั้ง"};

// Of paper where it was won, dark where it was missed; the screen writes the number.
void prizeTag(cairo_t* c, const SlotLook& look, const Texts& name, bool won, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    const std::string text = in(name, wanted.language);
    panel(c, {4, 4, width - 8, height - 10}, 12, won ? Hue{white, 0xffecc0, 0xe8b878} : look.glass(), look.rim(3), won ? 1 : .55);
    label(c, text, fitted(text, {typeface::heavy, 18}, width - 22), {width / 2, height * .75},
          {.fill = won ? Tones{0x58180c, 0x58180c} : Tones{0xfff4c6, 0xfff4c6}, .drop = 0});
}

void ninjaSign(cairo_t* c, const Texts& name, const Hue& hue, const Wanted& wanted) {
    const Point middle{wanted.size.w / 2, wanted.size.h / 2};
    const std::string text = in(name, wanted.language);
    Figure burst(c, wanted.size);
    burst.add(matter::enamel, scaled(star(middle, 12, middle.y - 3, middle.y * .7), middle, middle.x / middle.y, 1), glazed(0, wanted.size.h, hue));
    burst.outline(hue.deep * .4);
    place(c, burst.canvas, 2);
    label(c, text, fitted(text, {typeface::heavy, 26}, wanted.size.w - 24), middle, {.line = hue.deep * .4, .lineWidth = 2});
}

void startPanel(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    rayedPanel(c, look, in(words::bonus, wanted.language), wanted);
    const Font font{typeface::text, 27};
    const auto lines = wrapped(in(howToPlay, wanted.language, record::conjured), font, wanted.size.w - 110);
    double y = 158 - 20 * double(lines.size() - 1);
    for (const std::string& line : lines) label(c, line, font, {wanted.size.w / 2, std::exchange(y, y + 40)}, {.line = look.base * .2, .lineWidth = 2});
}

// The screen writes in red, which needs paper beneath it.
void paperFields(Gallery& gallery, std::string_view picture, const std::vector<::Area>& fields) {
    gallery.add(picture, [before = gallery.find(picture)->draw, fields](cairo_t* c, const Wanted& wanted) {
        before(c, wanted);
        for (const ::Area& at : fields) painted(plate(at.x - 6, at.y + 3, at.width + 12, at.height - 6, 9), down(at.y, at.y + at.height, {0xfff6dc, 0xe8c48c}))(c);
    });
}

void pictures(Gallery& gallery, const SlotGame& game) {
    const SlotLook& look = game.look;
    const slots::RevealSpec& stage = slots::slot_emberlund_bonusGame;
    addRevealStage(gallery, game, stage, {});
    const slots::PrizeKind &games = *stage.kindOf(slots::winsGames), &times = *stage.kindOf(slots::winsTimes);
    paperFields(gallery, stage.back.key, {games.tally.at, times.tally.at});
    paperFields(gallery, stage.result.panel.key, {games.result.at, times.result.at});
    for (const auto& [kind, name] : {std::pair{slots::winsGames, words::freeGames}, {slots::winsTimes, words::multiplier}})
        for (const bool won : {true, false})
            gallery.add(won ? stage.kindOf(kind)->picture.key : stage.kindOf(kind)->missed.key,
                        [&look, text = name, won](cairo_t* c, const Wanted& wanted) { prizeTag(c, look, text, won, wanted); });
    gallery.add("MAGIC", [](cairo_t* c, const Wanted& wanted) { ninjaSign(c, magic, hue::violet, wanted); });
    gallery.add("EVIL", [](cairo_t* c, const Wanted& wanted) { ninjaSign(c, evil, hue::red, wanted); });
    gallery.add(record::startPanel.key, [&look](cairo_t* c, const Wanted& wanted) { startPanel(c, look, wanted); });
    for (const auto& [art, name] : {std::pair{record::title, words::bonus}, {game.spec.free.more, more}})
        gallery.add(art.key, [&look, text = name](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            headline(c, look, in(text, wanted.language, record::moreGames), {width / 2, height / 2}, height * .56, width - height, wanted.language);
        });
    // White, for the screen to colour.
    const Font figures{typeface::figures, 80};
    gallery.addFont(stage.number.font, {figures, [=](cairo_t* c, const std::string& letter, Point at) {
                                            label(c, letter, figures, at, {.line = 0x401010, .lineWidth = 2}, 0);
                                        }});
}

SlotFeatures describe() {
    const std::vector<SlotRule> rules{{record::swords, ruleSwords},
                                      {record::swords, howToPlay, record::conjured},
                                      {record::swords, ruleFirstGame},
                                      {record::swords, words::rulePickTimes, slots::slot_emberlund_bonusGame.kindOf(slots::winsTimes)->from},
                                      {record::swords, ruleMore, record::moreGames}};
    return {.rules = rules, .pictures = pictures};
}

}  // namespace art::features::slot_emberlund
