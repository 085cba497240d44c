/*
 * Supplies the rules and the pictures of a slot with two reveal bonuses, one with boxes and one
 * with gifts. describe() takes the highest prizes from the record for the rules and hands
 * pictures() on as a callback. When the gallery is filled, pictures() sets up both reveal stages,
 * then the boxes, titles, symbols, buttons and small garden clips. The buttons must be in the
 * gallery before confine() wraps them.
 */
#include "records/slots/games/slot_ostrevik.h"

#include "media/parts/Motion.h"
#include "media/parts/Panels.h"
#include "media/parts/Scenery.h"
#include "media/slots/RevealStage.h"
#include "media/slots/games/slot_ostrevik/Symbols.h"
#include "media/slots/words.h"

#include <algorithm>

namespace art::features::slot_ostrevik {

namespace record = slots::ostrevik;

namespace garden = art::slot_ostrevik;

// The languages stand in a fixed order: English, Chinese, Vietnamese, Indonesian, Thai.
constexpr Texts touchBox{"TOUCH A BOX", "请点击礼盒", "CHẠM MỘT HỘP QUÀ", "SENTUH SATU KOTAK", "แตะกล่องของขวัญ"};
constexpr Texts chooseGift{"CHOOSE HER A GIFT", "为她挑选一份礼物", "CHỌN QUÀ TẶNG NÀNG", "PILIH HADIAH UNTUKNYA", "เลือกของขวัญให้เธอ"};
constexpr Texts boxesTitle{"SEVEN BOXES", "七宝礼盒", "BẢY HỘP QUÀ", "TUJUH KOTAK", "กล่องเจ็ดใบ"};
constexpr Texts giftTitle{"SEND A GIFT", "赠送礼物", "TẶNG QUÀ", "KIRIM HADIAH", "มอบของขวัญ"};
constexpr Texts maxBet{"MAX BET", "最大投注", "TỐI ĐA", "MAKS", "สูงสุด"};
// describe() uses this text twice, with fewBoxes and with manyBoxes in place of the #. The seven
// is written out in the words, so it must agree with the covers in the record.
constexpr Texts boxesRule{"Three anywhere let you open # of seven boxes.", "任意位置出现三个，可打开七个礼盒中的#个。",
                          "Ba biểu tượng ở bất kỳ đâu cho mở # trong bảy hộp quà.", "Tiga di mana saja membuka # dari tujuh kotak.",
                          "สามตัวที่ใดก็ได้ ให้เปิดกล่อง # ใบจากเจ็ดใบ"};
constexpr Texts giftRule{"Three anywhere let you choose a gift for Undravel. She repays it with up to # times the bet.",
                         "任意位置出现三个，可为她挑选礼物，回礼最高为总投注的#倍。",
                         "Ba biểu tượng ở bất kỳ đâu cho chọn quà tặng Undravel. Nàng đáp lễ tới # lần tiền cược.",
                         "Tiga di mana saja: pilih hadiah untuk Undravel. Ia membalasnya hingga # kali taruhan.",
                         "สามตัวที่ใดก็ได้ ให้เลือกของขวัญแก่เธอ เธอตอบแทนสูงสุด # เท่าของเดิมพัน"};

// Draws the usual picture called `name` smaller, within `to`.
static void confine(Gallery& gallery, const std::string& name, Area to) {
    // The capture takes the present draw function before add() registers the new one under the
    // same name, so the new picture calls the old one and not itself. The name must already be in
    // the gallery, because the result of find() is used at once.
    gallery.add(name, [usual = gallery.find(name)->draw, to](cairo_t* c, const Wanted& wanted) {
        // The usual picture is asked for the smaller size and lays itself out for it, instead of
        // being scaled down. The frame is not handed on.
        placed([&](cairo_t* c) { usual(c, {{to.w, to.h}, wanted.language}); }, {to.x, to.y})(c);
    });
}

// The small buttons leave room for the amounts above them, and SPIN leaves room for the reels.
static void addButtons(Gallery& gallery, const SlotLook& look) {
    addWordedButton(gallery, look, "btn_line", words::lines, hue::blue);
    addWordedButton(gallery, look, "btn_minus", words::lineBet, hue::blue);
    // The wording doesn't follow the key: btn_plus reads MAX BET, and btn_minus above names the
    // line bet.
    addWordedButton(gallery, look, "btn_plus", maxBet, hue::amber);
    // The ending is a std::string because name below is a plain char pointer, and two of those
    // can't be joined with +.
    for (const std::string ending : {"", "_down"}) {
        for (const char* name : {"btn_line", "btn_minus", "btn_plus"}) confine(gallery, name + ending, {0, 15, 110, 73});
        for (const char* name : {"btn_spin", "btn_stop"}) confine(gallery, name + ending, {0, 60, 196, 100});
    }
}

// Adds a slat beneath each symbol. The slat is part of the symbol's picture, so that both move together when the reel
// turns.
static void addSlats(Gallery& gallery, const SlotGame& game) {
    for (const slots::Symbol& symbol : game.spec.symbols)
        gallery.add(symbol.picture, [art = game.artOf(symbol)](cairo_t* c, const Wanted& wanted) {
            // Five units less in height keep the symbol clear of the thread, which runs 2.5 above
            // the lower edge.
            symbolAt(c, art, 0, {wanted.size.w, wanted.size.h - 5});
            const double middle = wanted.size.w / 2;  // a gold thread that ends before the reel does
            painted(leaf({4, wanted.size.h - 2.5}, {2 * middle - 4, wanted.size.h - 2.5}, 2),
                    along({0, 0}, {2 * middle, 0}, {{0, {0xffc070, 0}}, {.5, {0xffe0a0, .8}}, {1, {0xffc070, 0}}}))(c);
        });
}

// Adds the boxes that the player opens. A plate rises out of an open box, and the client writes the amount into the
// plate's middle.
static void addBoxes(Gallery& gallery, const SlotLook& look) {
    // Papers are chosen by the cover's index, so the record may list at most seven covers; an
    // eighth would read past the end of the array.
    constexpr std::uint32_t papers[] = {0xf04858, 0x28b8e8, 0x48c858, 0xff8830, 0x3868f0, 0xf058b0, 0x18b8a0};
    const slots::RevealSpec& stage = record::pickBox.stage;
    gallery.add(stage.back.key, [](cairo_t* c, const Wanted&) { garden::giftTree(c); });
    for (std::size_t i = 0; i < stage.covers.size(); i++) {
        // One function serves both the still box and the opening clip. It swings the box while t
        // is below .5 and opens it between .5 and .95. The last frame gives t = 1, and the 1.
        // keeps the division from being done in whole numbers.
        const auto box = [paper = papers[i], kind = int(i)](cairo_t* c, const Wanted& wanted) {
            symbolAt(c, [&](Figure& figure, double t) {
                garden::giftBox(figure, paper, t < .5 ? swing(t, 4) : 0, smooth(.5, .95, t), kind);
                figure.outline({0x1c0820, .95});
            }, wanted.frame / (record::boxFrames - 1.), wanted.size);
        };
        gallery.add(stage.covers[i].look, box);
        gallery.addClip(stage.covers[i].opened, record::boxFrames, [box, &look](cairo_t* c, const Wanted& wanted) {
            box(c, wanted);
            // Earlier frames show the box alone. From this frame on the plate covers it in full
            // size.
            if (wanted.frame < record::boxOpensAt) return;
            // The plate is at most 180 wide and otherwise keeps 2 free on each side: a box 200
            // wide gets 180, one 150 wide gets 146.
            const Size tag{std::min(wanted.size.w - 4, 180.), 82};
            const Area at{(wanted.size.w - tag.w) / 2, (wanted.size.h - tag.h) / 2, tag.w, tag.h};
            panel(c, at, 20, hue::red, look.rim(4));
            field(c, at.grown(-9), 12, {0xa82840, 0x4c0820, 0x240410});
        });
    }
    gallery.addClip(record::boxShine.prefix, 4, [](cairo_t* c, const Wanted& wanted) {
        const Point middle{wanted.size.w / 2, wanted.size.h / 2};
        // A star with twelve points looks the same after a turn of pi / 6, which is four steps of
        // pi / 24, so the four frames loop without a jump. The gradient is clear up to .56, which
        // leaves the middle open.
        painted(star(middle, 12, middle.y, 30, wanted.frame * pi / 24),
                around(middle, middle.y, {{.56, {0xfff0b0, 0}}, {.7, {0xfff0b0, .9}}, {1, {0xfff0b0, 0}}}))(c);
    });
}

// Adds a headline with a symbol above it. Both spring up.
static void addTitle(Gallery& gallery, const SlotGame& game, const record::Title& title, Name symbol, const Texts& text) {
    constexpr int frames = 6;
    gallery.addClip(title.clip.prefix, frames, [game, symbol, text](cairo_t* c, const Wanted& wanted) {
        const auto [width, height] = wanted.size;
        // Counting from 1 gives t = 1/6 in the first frame and exactly 1 in the last. With the
        // lower bound of -.3 below, the first frame is already about .36 of the way up, so the
        // title doesn't start from nothing.
        const double t = (wanted.frame + 1.) / frames;
        coinBurst(c, wanted.size, game.look, t);
        placed([&](cairo_t* c) {
            // The offset of -105 is half of 210 and centres the symbol. It reaches from -146 to 42
            // in height, above the headline at 88.
            placed([&](cairo_t* c) { symbolAt(c, game.artOf({symbol, {}}), 0, {210, 188}); }, {-105, -146})(c);
            headline(c, game.look, in(text, wanted.language), {0, 88}, 62, width - 130, wanted.language);
        }, {width / 2, height / 2}, smooth(-.3, 1, t))(c);
    });
}

// Both clips are loops: the phases are 0, .25, .5 and .75, and 1 is left out because it would show
// the moment of 0 again.
static void addGardenLife(Gallery& gallery) {
    gallery.addClip(record::lantern.prefix, 4, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        garden::lantern(figure, {wanted.size.w / 2, 0}, 70, 25, swing(wanted.frame / 4.));
        figure.canvas.put(c);
    });
    gallery.addClip(record::butterfly.prefix, 4, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        garden::butterfly(figure, {26, 30}, 22, pulse(wanted.frame / 4.));
        figure.canvas.put(c);
    });
}

static void pictures(Gallery& gallery, const SlotGame& game) {
    // Some pictures keep this reference in their lambdas, so game must live for as long as the
    // gallery draws them.
    const SlotLook& look = game.look;
    addRevealStage(gallery, game, record::sendGift.stage, {chooseGift});
    addRevealStage(gallery, game, record::pickBox.stage, {touchBox});
    // This comes after addRevealStage() for the same stage, so that the boxes and the tree are the
    // last pictures added under the stage's keys.
    addBoxes(gallery, look);
    gallery.add(record::pickBox.stage.result.panel.key, [&look](cairo_t* c, const Wanted& wanted) {
        titledBoard(c, look, in(words::bonus, wanted.language), wanted);
        valueName(c, look, in(words::win, wanted.language), 26, {305, 130}, 300);
        // The box spans 105 to 505, so its middle is the 305 at which the name above it is
        // centred.
        valueBox(c, look, {105, 155, 400, 90}, 0);
    });
    addTitle(gallery, game, record::freeTitle, slots::scatter, words::freeGames);
    addTitle(gallery, game, record::pickBox.title, record::fewBoxesSymbol, boxesTitle);
    addTitle(gallery, game, record::sendGift.title, record::giftSymbol, giftTitle);
    addSlats(gallery, game);
    addButtons(gallery, look);
    addGardenLife(gallery);
}

SlotFeatures describe() {
    // Only the first group of prizes of each stage counts here. Both the list of groups and the
    // values in its first group must have entries, since front() and max() need at least one.
    const int box = std::ranges::max(record::pickBox.stage.prizes.front().values), gift = std::ranges::max(record::sendGift.stage.prizes.front().values);
    return {.rules = {{record::giftSymbol, giftRule, gift},
                      {record::fewBoxesSymbol, boxesRule, record::fewBoxes}, {record::fewBoxesSymbol, words::rulePickMoney, box},
                      {record::manyBoxesSymbol, boxesRule, record::manyBoxes}, {record::manyBoxesSymbol, words::rulePickMoney, box}},
            .pictures = pictures};
}

}  // namespace art::features::slot_ostrevik
