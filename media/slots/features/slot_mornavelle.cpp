/*
 * Builds a bonus in which masks are lifted, and repaints several of the slot's plates to suit its
 * layout. The rules start from the bonus record, then get their own wording and a rule for the
 * mask. The callback adds the reveal stage, puts its own total board and free-games bar in the
 * gallery, and registers the plate for the lines and the mask's clip. The bar is a wrapper round
 * the painter stored before it, so that one has to be registered first.
 */
#include "records/slots/games/slot_mornavelle.h"

#include "media/paint/Matter.h"
#include "media/slots/Celebration.h"
#include "media/slots/RevealStage.h"
#include "media/slots/words.h"

namespace art::features::slot_mornavelle {

namespace record = slots::mornavelle;

// The # stands for the number of picks.
constexpr Texts pick{"LIFT # MASKS", "揭开#张面具", "MỞ # MẶT NẠ", "BUKA # TOPENG", "เปิดหน้ากาก # ใบ"};
constexpr Texts ruleMask{"The mask is wild too. When it wins, it shows the symbol that it stands for.", "面具也是百搭，获奖时会显示它所代替的图案。",
                         "Mặt nạ cũng là Wild. Khi thắng, nó hiện biểu tượng mà nó thay thế.",
                         "Topeng juga Wild. Saat menang, ia menampilkan simbol yang digantikannya.", "หน้ากากเป็นไวลด์ด้วย เมื่อชนะจะแสดงสัญลักษณ์ที่มันแทน"};
constexpr Texts ruleQueens{"Three queens anywhere start the bonus, in free games too. There you pick # times.",
                           "任意位置三位女王开启奖励游戏（免费游戏中亦可），可选择#次。",
                           "Ba nữ hoàng ở bất kỳ đâu mở vòng thưởng, kể cả trong lượt miễn phí. Bạn được chọn # lần.",
                           "Tiga ratu di mana saja membuka bonus, juga dalam game gratis. Anda memilih # kali.",
                           "ราชินีสามตัวที่ใดก็ได้เริ่มโบนัส รวมถึงในเกมฟรี ให้คุณเลือก # ครั้ง"};

static void linesPlate(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    const auto [w, h] = wanted.size;
    const SlotLook& look = game.look;
    const std::string number = std::to_string(game.spec.lines.count), name = in(words::lines, wanted.language);
    panel(c, {1.5, 1.5, w - 3, h - 5}, 12, look.panelHue(), look.rim(2.2));
    metalLabel(c, number, {look.face.rankFace, 40}, {w * .22, h * .47}, {.line = look.base * .1});
    // The name may take .52 of the width around .63, so it stays between .37 and .89 and clear of
    // the number centred at .22. The font is fitted to that space in each language.
    label(c, name, fitted(name, {typeface::text, 18, .6}, w * .52), {w * .63, h * .47}, {.shade = {0, .6}, .drop = 1});
}

static void total(cairo_t* c, const SlotGame& game, const Wanted& wanted) {
    constexpr double left = 140;  // the board's edge
    // Only the board is shifted, to x = 140 to 780. The total is drawn outside the shift, because
    // its position in the record is measured from the picture's own corner.
    placed([&](cairo_t* c) {
        titledBoard(c, game.look, in(words::totalWin, wanted.language), {.size = {640, wanted.size.h}, .language = wanted.language});
    }, {left, 0})(c);
    totalInLight(c, game.look, game.spec.total.total.at);
}

// The bar's lower edge covers the uppermost line box on each side, so the line's number is written on the bar.
static void addFreeBar(Gallery& gallery, const SlotGame& game) {
    const std::string_view key = game.spec.free.bar.picture.key;
    // The old painter is copied before the new one is stored under the same key. Looking it up
    // while drawing would make the bar call itself.
    gallery.add(key, [game, usual = gallery.find(key)->draw](cairo_t* c, const Wanted& wanted) {
        constexpr double low = 60;  // the bar ends where the reels begin
        // The usual bar is drawn only 60 high, whatever height is wanted, so the space below is
        // left for the suns that hang over its edge.
        usual(c, {.size = {wanted.size.w, low}, .language = wanted.language});
        const slots::LineSpec& lines = game.spec.lines;
        // The first line of the first box list is the one written on both sides, so that list must
        // not be empty.
        const int line = lines.boxes[0].front();
        const Colour hue = lineHue(line);
        for (const double left : lines.boxX) {
            // The centre lies at 53 and the star reaches 15.5, so each sun hangs 8.5 below the
            // bar. The figure's area of 40 by 40 around that point holds it completely.
            const Point middle{left + lines.boxSize.width / 2, low - 7};
            Figure sun(c, Area{middle.x - 20, middle.y - 20, 40, 40});
            sun.add(matter::chased(metal::gold, 2), star(middle, 12, 15.5, 12));
            sun.add(matter::enamel, disc(middle, 11), around(middle - Point{3, 4}, 15, {{0, mix(hue, white, .5)}, {.5, hue * .8}, {1, hue * .4}}));
            sun.canvas.put(c);
            label(c, std::to_string(line), {typeface::heavy, 18}, middle, {.line = hue * .15, .lineWidth = 2});
        }
    });
}

SlotFeatures describe() {
    std::vector<SlotRule> rules = rulesOf(record::bonusGame, record::queen);
    // Only the wording is replaced; the rule keeps the symbol and the number that fill its #. The
    // bonus must yield at least one rule for this.
    rules.front().text = ruleQueens;
    rules.push_back({record::mask, ruleMask});
    return {.rules = rules, .pictures = [](Gallery& gallery, const SlotGame& game) {
                addRevealStage(gallery, game, record::bonusGame, {pick});
                gallery.add(game.spec.total.frame.key, [game](cairo_t* c, const Wanted& wanted) { total(c, game, wanted); });
                addFreeBar(gallery, game);
                gallery.add("bgLines", [game](cairo_t* c, const Wanted& wanted) { linesPlate(c, game, wanted); });
                // The mask's clip plays once, and ends wide open.
                gallery.addClip(record::maskSymbol.clip, record::maskFrames,
                                [mask = game.artOf(record::maskSymbol)](cairo_t* c, const Wanted& wanted) {
                    // The phase ends at .8 and not at 1, because that is where the mask's art is
                    // open.
                    symbolAt(c, mask, .8 * (wanted.frame + 1) / record::maskFrames, wanted.size);
                });
            }};
}

}  // namespace art::features::slot_mornavelle
