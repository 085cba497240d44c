/*
 * Registers the award pictures and clips in the catalogue under their names. Each entry is a
 * function that draws later, at the size in the order it is given, and for clips also at a given
 * frame.
 */
#include "media/lobby/awards/Jackpot.h"
#include "media/lobby/awards/Prizes.h"
#include "media/lobby/Catalogue.h"
#include "media/parts/Coins.h"

namespace art {

void addAwards(Catalogue& all) {
    auto& p = all.pictures;
    p["jackpot_rays"] = [](cairo_t* c, const Order& o) { jackpotRays(c, o.size); };
    p["jackpot_plate"] = [](cairo_t* c, const Order& o) { jackpotBoard(c, o.size); };
    // The functions keep references to the prizes, so the list behind `prizes()` must live as long
    // as the catalogue's entries.
    for (const Prize& prize : prizes()) {
        p[prize.picture] = [&prize](cairo_t* c, const Order& o) { prizePicture(c, prize, o.size); };
        p[prize.caption] = [&prize](cairo_t* c, const Order& o) { prizeCaption(c, prize, o.size); };
    }
    // Shipped in all languages.
    constexpr std::pair<const char*, const char*> languages[] = {{"congratulation_en", "eng"},
                                                                 {"congratulation_vi", "vi"},
                                                                 {"congratulation_cn", "zh-cn"},
                                                                 {"congratulation_id", "id"}};
    for (const auto& [key, language] : languages)
        p[key] = [language](cairo_t* c, const Order& o) {
            // The words are looked up at each drawing, not when the entry is made.
            congratulation(c, wordsOf("congratulation", language), o.size);
        };

    // The clip's frame count is also passed to `turningCoin`, so change both together.
    all.clips["jackpot_coin_"] = {12, [](cairo_t* c, const Order& o, int frame) { turningCoin(c, frame, 12, o.size); }};
    all.clips["light_"] = {lightFrames, [](cairo_t* c, const Order& o, int frame) { light(c, frame, o.size); }};
    all.clips["firework_"] = {fireworkFrames,
                              [](cairo_t* c, const Order& o, int frame) { fireworks(c, frame, o.size); }};
}

}  // namespace art
