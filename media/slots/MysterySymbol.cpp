/*
 * Registers the pictures of the mystery symbol with the gallery and supplies the texts of its
 * rules. `addMystery` only stores painters under the names from the record; the functions above it
 * run when the gallery asks for a picture, with the size, language and frame it wants. These
 * painters hold references to the game's record, its look and the mystery record, so the three
 * must outlive the gallery's use of them. The trigger's two clips share one painter and differ
 * only in the light they pass to it.
 */
#include "media/slots/MysterySymbol.h"

#include "media/paint/Text.h"
#include "media/slots/FreeBar.h"
#include "media/slots/words.h"
#include "records/slots/payTable.h"

namespace art {

namespace {

constexpr Texts mysteryName{"MYSTERY SYMBOL", "神秘图案", "BIỂU TƯỢNG BÍ ẨN", "SIMBOL MISTERI", "สัญลักษณ์ปริศนา"};
constexpr Texts mysteryPaysWords{"MYSTERY SYMBOL PAYS", "神秘图案派彩", "BIỂU TƯỢNG BÍ ẨN TRẢ", "SIMBOL MISTERI MEMBAYAR", "สัญลักษณ์ปริศนาจ่าย"};
// The `#` marks the place of a number and must stay in each translation. The text ends with a
// comma because `ruleMysteryGames` continues the sentence.
constexpr Texts ruleMysteryPrize{"Three anywhere pay # times the whole bet,", "任意位置三个可赢得总注的#倍，",
                                 "Ba biểu tượng ở bất kỳ đâu trả # lần tổng cược,", "Tiga di mana saja membayar # kali total taruhan,",
                                 "สามตัวที่ใดก็ได้จ่าย # เท่าของเดิมพันรวม"};
constexpr Texts ruleMysteryGames{
    "and win # free games with a mystery symbol. On three reels or more it fills them and pays on every played line.",
    "并获得#次带神秘图案的免费游戏。神秘图案出现在三列或以上时会铺满这些列，并在每条投注线上派彩。",
    "và thưởng # lượt miễn phí cùng một biểu tượng bí ẩn. Khi có trên ba cột trở lên, nó phủ kín các cột đó và trả thưởng trên mọi dòng đã cược.",
    "dan memberi # game gratis dengan simbol misteri. Pada tiga gulungan atau lebih simbol itu memenuhinya dan membayar di setiap garis taruhan.",
    "และรับเกมฟรี # ครั้งพร้อมสัญลักษณ์ปริศนา เมื่อปรากฏสามวงล้อขึ้นไปจะขยายเต็มวงล้อและจ่ายทุกไลน์ที่เดิมพัน"};

// The blurred stroke in the accent colour is wider than the gold one and lies beneath it, so it
// shows as a glow on both sides. The inset of 5 leaves room for that glow and for the corner stars
// within the picture.
void mysteryMark(cairo_t* c, const SlotLook& look, Size size) {
    const Shape edge = plate(5, 5, size.w - 10, size.h - 10, 10);
    Figure figure(c, size);
    figure.smudge(drawn(edge, look.accent, 7), 2);
    figure.add(matter::cast(metal::gold), drawn(edge, white, 4));
    for (double x : {10., size.w - 10})
        for (double y : {10., size.h - 10}) figure.add(matter::chased(metal::gold, 3), star({x, y}, 4, 10, 4));
    figure.canvas.put(c);
}

// Shows what a symbol pays. On a wide plate the amounts stand side by side after the symbol's picture, otherwise one
// below the other on the bar's own plate.
void mysteryPays(cairo_t* c, const SlotGame& game, const slots::Symbol& symbol, Size size, std::string_view language) {
    // The shape of the picture alone selects the layout: 300 x 90 is wide, 120 x 90 isn't.
    const bool wide = size.w > 2 * size.h;
    if (wide) goldenField(c, game.look, {5, 5, size.w - 10, size.h - 12});
    if (wide) placed([&](cairo_t* c) { symbolAt(c, game.artOf(symbol), 0, {size.h, size.h - 6}); }, {6, 2})(c);
    if (wide) valueName(c, game.look, in(mysteryPaysWords, language), 18, {(size.h + size.w) / 2, 14}, size.w - size.h - 24);
    // Runs from five symbols down to three, so the highest count comes first.
    for (int place = 0; place < 3; place++) {
        const int count = 5 - place;
        // On a plate of 300 x 90 the columns start at x = 104, 170 and 236, to the right of a
        // square kept for the symbol. In the other layout the rows lie at y = 23, 44 and 65. The
        // amount follows 16 units after its count in both.
        const Point at = wide ? Point{size.h + 14 + place * (size.w - size.h - 12) / 3, size.h - 18} : Point{14, 23. + place * 21};
        label(c, std::to_string(count), {typeface::figures, wide ? 18. : 16.}, at, {.fill = {0xffe070, 0xffc030}}, 0);
        label(c, std::to_string(slots::pays(game.spec, symbol.code, count)), {typeface::figures, wide ? 24. : 21.}, at + Point{16, 0}, {}, 0);
    }
}

// The scatter in its usual motion, before a light of strength `light`.
void mysteryTrigger(cairo_t* c, const SlotGame& game, double light, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    painted(plate(0, 0, width, height), around({width / 2, height / 2}, width * .75, {{0, {0xfff0a0, light}}, {1, {0xffa020, light}}}))(c);
    // The record must list a symbol with the scatter's code, since the result of the search is
    // used directly.
    const auto scatter = std::ranges::find(game.spec.symbols, game.spec.scatterCode, &slots::Symbol::code);
    // Counting from 1 makes the last of the eight frames reach exactly 1, the end of the motion.
    symbolAt(c, game.artOf(*scatter), (wanted.frame + 1.) / mysteryFrames, wanted.size);
}

// The bar of free games. If the record has a place for the mystery symbol in the bar, the words MYSTERY SYMBOL stand
// before that place.
void mysteryBar(cairo_t* c, const SlotGame& game, const slots::MysterySpec& spec, const Wanted& wanted) {
    const SlotLook& look = game.look;
    const slots::FreeBar& bar = game.spec.free.bar;
    freeGamesBar(c, look, wanted.size.w, wanted.size.h - 3);
    const auto words = [&](const Texts& name, double size, Point middle, double room) {
        goldenRows(c, look, in(name, wanted.language), size, middle, room, wanted.language);
    };
    // The words are centred 53 units left of the number and may be 68 wide, so they end 19 units
    // before it. The golden field begins 6 units before it, which leaves a gap of 13.
    for (const auto& [at, name] : {std::pair{bar.games.at, words::freeGames}, {bar.win.at, words::win}}) {
        goldenField(c, look, {at.x - 6, at.y + 4, at.width + 12, at.height - 8});
        words(name, 22, {at.x - 53, at.y + at.height / 2}, 68);
    }
    const double left = bar.games.at.x + bar.games.at.width + 14, right = spec.symbolAt.x - 4;
    // A width of 0 means that the record has no place for the symbol, and the bar then ends with
    // the two readouts.
    if (spec.symbolAt.width == 0) return;
    words(mysteryName, 26, {(left + right) / 2, bar.games.at.y + bar.games.at.height / 2}, right - left - 16);
    // One field lies behind both the symbol and its pays: it begins 2 units before the symbol and
    // ends 12 units before the right edge of the picture of the pays.
    goldenField(c, look, {spec.symbolAt.x - 2, spec.symbolAt.y + 1, spec.paysAt.x + spec.pays.width - 10 - spec.symbolAt.x, spec.symbolAt.height - 2});
}

}  // namespace

// The order matters, because the two texts form one sentence. Each row names the value that
// belongs to its text.
std::vector<SlotRule> mysteryRules() {
    return {{slots::wild, ruleMysteryPrize, slots::mysteryPrize}, {slots::wild, ruleMysteryGames, slots::mysteryGames}};
}

void addMystery(Gallery& gallery, const SlotGame& game, const slots::MysterySpec& spec, std::string_view won, std::string_view drawn) {
    // The painter keeps copies of `before` and `text`, because it runs after this helper has
    // returned. The headline's room is the width less the height, which leaves half a height free
    // at each end.
    const auto addHeadline = [&](std::string_view name, std::string before, const Texts& text) {
        gallery.add(name, [game, before, text](cairo_t* c, const Wanted& wanted) {
            const auto [width, height] = wanted.size;
            headline(c, game.look, before + in(text, wanted.language), {width / 2, height / 2}, height * .6, width - height, wanted.language);
        });
    };
    addHeadline(won, std::to_string(game.spec.free.award) + " ", words::freeGames);
    addHeadline(drawn, "", mysteryName);
    // An empty name means that the game has no such clip. The light grows with the motion, from
    // .125 in the first frame to 1 in the last.
    if (!spec.trigger.clip.empty())
        gallery.addClip(spec.trigger.clip, mysteryFrames, [game](cairo_t* c, const Wanted& wanted) {
            mysteryTrigger(c, game, (wanted.frame + 1.) / mysteryFrames, wanted);
        });
    if (!spec.trigger.then.empty())
        gallery.addClip(spec.trigger.then, mysteryFrames, [game](cairo_t* c, const Wanted& wanted) {
            // The light starts at 1, where the first clip ends, sinks to .6 in frame 4 and rises
            // again, so the clip can repeat without a jump.
            mysteryTrigger(c, game, .8 + .2 * std::cos(2 * pi * wanted.frame / mysteryFrames), wanted);
        });
    gallery.add(spec.mark, [game](cairo_t* c, const Wanted& wanted) { mysteryMark(c, game.look, wanted.size); });
    gallery.add(game.spec.free.bar.picture.key, [game, &spec](cairo_t* c, const Wanted& wanted) { mysteryBar(c, game, spec, wanted); });
    // If the record names the ordinary reel's background here, that picture serves for both and
    // none is added under its name.
    if (spec.scroll.back.key != game.spec.reel.back.key)
        gallery.add(spec.scroll.back.key, [game](cairo_t* c, const Wanted& wanted) {
            reelBackground(c, {0, 0, wanted.size.w, wanted.size.h}, game.look, game.look.ground());
            mysteryMark(c, game.look, wanted.size);
        });
    // `symbol` refers to an element of the record's own list, not to a copy in the loop, so the
    // painter may keep the reference as long as the record exists.
    for (const slots::Symbol& symbol : game.spec.symbols)
        gallery.add(spec.paysOf(symbol.code), [game, &symbol](cairo_t* c, const Wanted& wanted) { mysteryPays(c, game, symbol, wanted.size, wanted.language); });
}

}  // namespace art
