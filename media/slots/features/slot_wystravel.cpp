/*
 * Supplies the rules and pictures of a slot in which a won sign turns out to be one of three kinds
 * of feature. describe() joins the shared helpers for the pick, the wild reels and the rocks with
 * this slot's own signs, name plates and glowing frame. A kind is known by its place in the
 * record's list, and that index selects its name, emblem and turned sign.
 */
#include "records/slots/games/slot_wystravel.h"

#include "media/parts/Motion.h"
#include "media/slots/ReelPick.h"
#include "media/slots/RevealStage.h"
#include "media/slots/WildReels.h"
#include "media/slots/games/slot_wystravel/Symbols.h"

namespace art::features::slot_wystravel {

namespace camp = art::slot_wystravel;

// The order must match the record's kinds, since kindPlate() uses the kind's index to find its
// name.
constexpr Texts kindNames[] = {{"GOLD RUSH", "淘金潮", "ĐỔ XÔ TÌM VÀNG", "BERBURU EMAS", "ตื่นทอง"},
                               {"GOLD FEVER", "黄金热", "CƠN SỐT VÀNG", "DEMAM EMAS", "ไข้ทองคำ"},
                               {"STRIKE LUCKY", "幸运一镐", "TRÚNG MỎ", "GALIAN MUJUR", "ขุดเจอโชค"}};
constexpr Texts ruleSign{"Touch a won sign to learn which of three kinds they are.", "点击中奖的路牌，揭晓三种玩法之一。",
                         "Chạm vào một biển báo thắng để biết đó là loại nào trong ba loại.",
                         "Sentuh papan yang menang untuk melihat jenisnya, satu dari tiga.", "แตะป้ายที่ชนะเพื่อดูว่าได้แบบใดในสามแบบ"};
constexpr Texts ruleKinds{
    "Gold Rush: the reels are full of wilds. Gold Fever: the middle reel is wild. Strike Lucky: # symbols that you find in the rocks turn wild.",
    "淘金潮：转轴布满百搭。黄金热：中间一列全为百搭。幸运一镐：从岩石中找到的#个图案变为百搭。",
    "Đổ Xô Tìm Vàng: các cột có rất nhiều Wild. Cơn Sốt Vàng: cả cột giữa là Wild. Trúng Mỏ: # biểu tượng bạn tìm thấy trong đá thành Wild.",
    "Berburu Emas: gulungan penuh Wild. Demam Emas: gulungan tengah menjadi Wild. Galian Mujur: # simbol yang Anda temukan di batu menjadi Wild.",
    "ตื่นทอง: วงล้อเต็มไปด้วยไวลด์ ไข้ทองคำ: วงล้อกลางเป็นไวลด์ ขุดเจอโชค: สัญลักษณ์ # ตัวที่พบในก้อนหินกลายเป็นไวลด์"};
constexpr Texts tip{"BREAK # ROCKS FOR WILDS", "敲开#块岩石，寻找百搭", "ĐẬP # HÒN ĐÁ TÌM WILD", "PECAHKAN # BATU, CARI WILD", "ทุบหิน # ก้อนเพื่อหาไวลด์"};

static void kindPlate(cairo_t* c, const SlotLook& look, int kind, const Wanted& wanted) {
    const auto [width, height] = wanted.size;
    panel(c, {3, 2, width - 6, height - 13}, 14, {0xffe0a0, 0x8c5420, 0x40200c}, look.rim(3));
    Figure emblem(c, wanted.size);
    camp::signEmblem(emblem, kind + 1, {40, height / 2 - 4}, .76);
    emblem.outline({0x201004, .95});
    emblem.canvas.put(c);
    // For this kind the name must end where the lucky symbols begin; the subtraction turns their
    // stage position into one on the plate. The others use almost the full width: on a plate 300
    // wide, right is 286 and the name lies between 78 and 284.
    const double right = kind == slots::wystravel::strikeLucky ? slots::wystravel::luckySymbols.x - slots::wystravel::plateAt.x : width - 14;
    valueName(c, look, in(kindNames[kind], wanted.language), 26, {(76 + right) / 2, height / 2 - 4}, right - 80);
}

// A standing sign. Its picture is wider than the cell, so that its board has room to swing without touching the
// neighbours.
static SymbolArt standing(const SymbolArt& sign) {
    // The sign is captured by copy because the caller may pass a temporary, as describe() does for
    // the turned signs.
    return [sign](Figure& figure, double t) {
        figure.view({-13, -17}, 176);
        sign(figure, t);
    };
}

static void glowingFrame(cairo_t* c, const SlotLook& look, const Wanted& wanted) {
    // The frame is drawn on a layer of its own so that the glow can be made from its shape, and is
    // then put over that glow.
    Layer edge(c, {0, 0, wanted.size.w, wanted.size.h});
    drawn(plate(4, 4, wanted.size.w - 8, wanted.size.h - 8, 10), mix(look.accent, white, pulse(wanted.frame / 4.)), 3)(edge);
    shadow(c, edge, look.accent, {0, 0}, 2.4, 1 + 2 * pulse(wanted.frame / 4.));
    edge.put(c);
}

SlotFeatures describe() {
    using namespace slots::wystravel;
    return {.rules = {{slots::scatter, ruleSign}, {slots::wild, ruleKinds, luckyStrike.picks}},
            .pictures = [](Gallery& gallery, const SlotGame& game) {
                const SlotLook& look = game.look;
                addReelPick(gallery, look, signPick);
                addWildReels(gallery, look, feverWilds);
                addRevealStage(gallery, game, luckyStrike, {tip});
                addCellClip(gallery, signWins.front(), standing(camp::signpost));
                gallery.addClip(signWins.back().clip, 4, [&look](cairo_t* c, const Wanted& wanted) { glowingFrame(c, look, wanted); });
                // Each drawing copies number, as the counter moves on at the end of the pass. The
                // camp's drawings count the kinds from 1, hence number + 1 there.
                for (int number = 0; const Kind& kind : kinds) {
                    addCellClip(gallery, kind.sign.front(), standing([number](Figure& figure, double t) { camp::turnedSign(figure, number + 1, t); }));
                    gallery.add(kind.plate.key, [&look, number](cairo_t* c, const Wanted& wanted) { kindPlate(c, look, number, wanted); });
                    number++;
                }
            }};
}

}  // namespace art::features::slot_wystravel
