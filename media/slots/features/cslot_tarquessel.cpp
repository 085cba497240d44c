/*
 * Supplies the rule and the pictures that belong to this one game: the winning frame, a hopping
 * host, the flight of the dragon, and the lights and board of the award. Keys, prefixes and places
 * come from the game's record, so that what is painted here is found under the names used there.
 * The callbacks paint one picture or frame each, from the size, language and frame they are asked
 * for.
 */
#include "records/slots/games/cslot_tarquessel.h"

#include "media/slots/games/cslot_tarquessel/Symbols.h"
#include "media/slots/SlotFeatures.h"
#include "media/slots/words.h"

namespace art::features::cslot_tarquessel {

namespace record = slots::tarquessel;
namespace yard = art::cslot_tarquessel;

// The texts stand in the order English, Chinese, Vietnamese, Indonesian, Thai, here and below.
constexpr Texts awardRule{"The same symbol in all nine cells wins every line, and calls the great dragon.", "九格全部相同时所有线均获奖，并召来巨龙。",
                          "Cùng một biểu tượng ở cả chín ô thắng mọi dòng và gọi rồng lớn.",
                          "Simbol sama di kesembilan sel memenangkan semua garis dan memanggil naga besar.",
                          "สัญลักษณ์เดียวกันครบเก้าช่องชนะทุกไลน์ และเรียกมังกรใหญ่มา"};
constexpr Texts allNine{"ALL NINE!", "九宫同庆", "TRỌN CHÍN Ô!", "SEMBILAN SAMA!", "ครบเก้าช่อง!"};

static void pictures(Gallery& gallery, const SlotGame& game) {
    gallery.add(game.spec.winFrame.plate.key, [](cairo_t* c, const Wanted& wanted) {
        const Area cell = Area{0, 0, wanted.size.w, wanted.size.h}.grown(-2);
        painted(plate(cell, 12), around(cell.middle(), wanted.size.w * .62, {0xfff4b0, 0x38c8a0, 0x0c4878}))(c);
    });
    gallery.addClip(record::host.prefix, 12, [](cairo_t* c, const Wanted& wanted) {
        // Frames run from 0 to 11, so dividing by 11 puts the host on the ground in the first and
        // the last one. It is highest, nearly 16 up, in frames 5 and 6.
        const double hop = 16 * std::sin(pi * wanted.frame / 11.);
        placed([](cairo_t* c) {
            Figure figure(c, Size{280, 280});
            yard::host(figure);
            figure.outline({0x281008, .9});
            place(c, figure.canvas, 4);
        }, {4, 40 - hop}, wanted.size.w / 286)(c);
    });
    constexpr int flight = 14;
    gallery.addClip(record::dragon.prefix, flight, [](cairo_t* c, const Wanted& wanted) {
        Figure figure(c, wanted.size);
        // Adding 1 makes the flight begin at 1/14 instead of 0 and end at exactly 1 in the last
        // frame.
        yard::grownDragon(figure, (wanted.frame + 1.) / flight);
        place(c, figure.canvas, 4);
    });
    // Six steps of pi / 3 make one full wave, so the clip can repeat without a jump: .8, .97, .97,
    // .8, .63, .63. The look is held by reference, so the game must outlive this callback.
    gallery.addClip(record::award.lights.front().clip.prefix, 6,
                    [&look = game.look](cairo_t* c, const Wanted& wanted) { coinBurst(c, wanted.size, look, .8 + .2 * std::sin(wanted.frame * pi / 3)); });
    gallery.add(record::award.pictures.front().second, [game](cairo_t* c, const Wanted& wanted) {
        amountBoard(c, game.look, wanted.size);
        const Point middle{wanted.size.w / 2, wanted.size.h * .46};
        // The rays are as long as the picture is wide, so they are clipped to the inside of the
        // board to keep its rim free.
        clipped(plate(18, 30, wanted.size.w - 36, wanted.size.h - 48, 10),
                all({painted(star(middle, 18, wanted.size.w, 70), fading(middle, wanted.size.w * .6, {0xffd060, .75})), painted(disc(middle, 170), fading(middle, 170, {0xfff0a0, .8})),
                     [&](cairo_t* c) { coinBurst(c, wanted.size, game.look, 1); }}))(c);
        // The headline is as large as the game's own name, which it covers.
        headline(c, game.look, in(allNine, wanted.language), {wanted.size.w / 2, 36}, 56, wanted.size.w - 110, wanted.language);
        // The place of the box is taken from the record's amount, so it moves along when the
        // record changes.
        valueBox(c, game.look, onPicture(record::award.amount.at, record::award.middle, wanted.size), 0);
    });
}

SlotFeatures describe() { return {.rules = {{"A", awardRule}}, .pictures = pictures}; }

}  // namespace art::features::cslot_tarquessel
