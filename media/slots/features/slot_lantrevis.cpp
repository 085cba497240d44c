/*
 * Adds a pick stage to the slot and animates its pots with a falling rainbow, bursts of coins and
 * a fiddler who leaps up. The rules are derived from the same record entry that sets up the stage.
 * After the stage is added, its background painter is taken out of the gallery, wrapped so that it
 * also writes the pick headline, and stored again under the same key.
 */
#include "records/slots/games/slot_lantrevis.h"

#include "media/parts/Motion.h"
#include "media/slots/RevealStage.h"

namespace art::features::slot_lantrevis {

namespace record = slots::lantrevis;

constexpr Texts pick{"PICK # POTS", "选择#个金罐", "CHỌN # CHIẾC HŨ", "PILIH # KUALI", "เลือกหม้อ # ใบ"};
constexpr Texts win{"FOR MORE GAMES AND WINS", "赢取更多游戏和倍数", "THÊM LƯỢT VÀ HỆ SỐ", "TAMBAH GAME DAN PENGALI", "รับเกมและตัวคูณเพิ่ม"};

// The rainbow comes down from the upper right into the pot's mouth, where gold springs up.
void rainbow(cairo_t* c, const SlotLook& look, Size size, double t) {
    constexpr std::uint32_t bands[] = {0xff3a3a, 0xff9a1a, 0xffe63c, 0x3cd45a, 0x2aa8ff, 0x8a4af4};
    const double band = size.w * .022, come = smooth(0, .55, t), shown = smooth(1, .8, t);
    // The arc's centre lies level with the mouth, .655 of the width to its right, so a quarter
    // circle from the top ends exactly in the pot.
    const Point mouth{size.w * .085, size.h * .92}, centre{size.w * .74, mouth.y};
    for (int i = 0; i < 6; i++) {
        const Paint paint = along(mouth, {centre.x, 0}, {{0, {bands[i], .92 * shown}}, {.7, {bands[i], .8 * shown}}, {1, {bands[i], 0}}});
        // The angle pi * 1.5 is the top of the circle and pi its left end: `come` draws the start
        // of the arc down from one to the other. The first colour lies outermost, 2.5 bands beyond
        // the middle radius. The extra .6 makes neighbouring bands overlap, so no gap shows.
        drawn(arc(centre, centre.x - mouth.x + (2.5 - i) * band, pi * (1.49 - .49 * come), pi * 1.5), paint, band + .6)(c);
    }
    // The coins wait until the rainbow has nearly landed, and the rest of the time is stretched to
    // run from 0 to 1. The offset is half the burst's size, which centres it on the mouth.
    if (t > .4) placed([&](cairo_t* c) { coinBurst(c, {size.w * .17, size.h * .16}, look, (t - .4) / .6); }, mouth - Point{size.w * .085, size.h * .08})(c);
}

// The fiddler rises from behind the pot's rim, plays, and sinks back.
void leap(cairo_t* c, const SlotGame& game, Size size, double t) {
    const double rim = size.h * .64, up = smooth(0, .25, t) * smooth(1, .82, t);
    placed([&](cairo_t* c) { coinBurst(c, {size.w, rim}, game.look, t); }, {0, 30})(c);
    const SymbolArt fiddler = game.artOf({slots::wild, {}});
    // Without art for the wild only the coins are shown.
    if (!fiddler) return;
    const Drawing figure = [&](cairo_t* c) { symbolAt(c, fiddler, smooth(.2, .85, t), {240, 214}); };
    // The clip hides what is below the rim. At `up` = 0 the figure's top lies on the rim and
    // nothing shows; at 1 it stands 160 of its 214 units above it, plus the sway.
    clipped(plate(0, 0, size.w, rim), placed(figure, {size.w / 2 - 120, rim - up * (160 + 10 * pulse(t, 3))}))(c);
}

SlotFeatures describe() {
    return {.rules = rulesOf(record::bonusGame, slots::scatter),
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                const slots::RevealSpec& stage = record::bonusGame;
                addRevealStage(gallery, game, stage, {pick, win});
                // The hints `pick` and `win` disappear before the player may pick, so `pick` is also written on the
                // background.
                const Gallery::Draw meadow = gallery.find(stage.back.key)->draw;
                // The wrapper holds its own copy of the old painter; looking the key up while
                // drawing would find the wrapper itself.
                gallery.add(stage.back.key, [&look = game.look, &stage, meadow](cairo_t* c, const Wanted& wanted) {
                    meadow(c, wanted);
                    headline(c, look, in(pick, wanted.language, stage.picks), {428, 46}, 42, 290, wanted.language);
                });
                for (const slots::Opening& opening : {record::potRainbow, record::smallPotRainbow})
                    gallery.addClip(opening.clip, 14, [game](cairo_t* c, const Wanted& wanted) {
                        // The last frame gives 14 / 14.5, about .97, because at t = 1 the rainbow
                        // has faded out completely.
                        rainbow(c, game.look, wanted.size, (wanted.frame + 1) / 14.5);
                    });
                gallery.addClip(record::potUp.clip, 14, [game](cairo_t* c, const Wanted& wanted) {
                    leap(c, game, wanted.size, (wanted.frame + .5) / 14);
                });
            }};
}

}  // namespace art::features::slot_lantrevis
