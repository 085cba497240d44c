#include "records/slots/games/slot_delvarosk.h"

#include "media/slots/SlotFeatures.h"
#include "media/slots/games/slot_delvarosk/Symbols.h"
#include "media/slots/words.h"

namespace art::features::slot_delvarosk {

constexpr Texts complete{"FREE GAMES COMPLETE", "免费游戏结束", "HẾT LƯỢT MIỄN PHÍ", "GAME GRATIS SELESAI", "จบเกมฟรี"};
constexpr Texts youWon{"YOU WON", "您赢得", "BẠN ĐÃ THẮNG", "ANDA MENANG", "คุณชนะ"};
constexpr Texts congratulations{"CONGRATULATIONS", "恭喜", "CHÚC MỪNG", "SELAMAT", "ยินดีด้วย"};

constexpr int netFrames = 7;

static void lowered(cairo_t* c, Size size, double way) { art::slot_delvarosk::net(c, size, way); }

static void fullNet(cairo_t* c, const Wanted& wanted) {
    lowered(c, wanted.size, 1);
    const Point middle{wanted.size.w / 2, wanted.size.h * .45};
    painted(oval(middle, wanted.size.w * .5, wanted.size.h * .5),
            around(middle, wanted.size.w * .45, {{0, {0x04141c, .9}}, {.55, {0x04141c, .6}}, {1, {0x04141c, 0}}}))(c);
}

SlotFeatures describe() {
    return {.pictures = [](Gallery& gallery, const SlotGame& game) {
        using namespace slots;
        const auto addWords = [&](Text key, const Texts& text) {
            gallery.add(key, [&look = game.look, &text](cairo_t* c, const Wanted& wanted) {
                const std::string said = in(text, wanted.language);
                const Font font = fitted(said, look.face.at(wanted.size.h * .72, 2, wanted.language), Size{wanted.size.w - 16, wanted.size.h - 12});
                castLabel(c, said, font, centred(said, font, {wanted.size.w / 2, wanted.size.h / 2}),
                          {.line = 0x04141c, .lineWidth = 3, .edge = font.size * .06});
            });
        };
        gallery.addClip(delvarosk::netFalls.prefix, netFrames,
                        [](cairo_t* c, const Wanted& wanted) { lowered(c, wanted.size, (wanted.frame + 1.) / netFrames); });
        gallery.addClip(delvarosk::netRises.prefix, netFrames,
                        [](cairo_t* c, const Wanted& wanted) { lowered(c, wanted.size, 1 - double(wanted.frame) / netFrames); });
        gallery.add(delvarosk::fullNet.key, fullNet);
        addWords(delvarosk::netTitle.key, words::freeGames);
        for (std::size_t i = 0; const Texts* text : {&complete, &youWon, &congratulations}) addWords(game.spec.total.titles[i++].art.key, *text);
    }};
}

}  // namespace art::features::slot_delvarosk
