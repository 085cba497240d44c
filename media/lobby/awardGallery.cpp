/*
 * Hands the gallery named functions that paint the award pictures, both stills and clips. A
 * function runs when the gallery calls it, with the size wanted and, for a clip, the frame, and
 * passes these on to the drawing code. That may be after addAwards has returned, so whatever a
 * function holds must outlive this call.
 */
#include "media/lobby/awards/Jackpot.h"
#include "media/lobby/awards/Prizes.h"
#include "media/lobby/brandGallery.h"
#include "media/parts/Coins.h"
#include "media/parts/Panels.h"

namespace art {

void addAwards(Gallery& gallery) {
    gallery.add("jackpot_plate", [](cairo_t* c, const Wanted& wanted) { jackpotBoard(c, wanted.size); });
    gallery.add("verdict_plate", [](cairo_t* c, const Wanted& wanted) {
        // Taking 11 off the height leaves 4 units free above the panel and 7 below it.
        panel(c, {4, 4, wanted.size.w - 8, wanted.size.h - 11}, 24, nightBlue, {.width = 4});
    });
    gallery.add("won_frame", [](cairo_t* c, const Wanted& wanted) {
        Figure frame(c, wanted.size);
        frame.add(matter::cast(metal::gold), drawn(plate(6, 6, wanted.size.w - 12, wanted.size.h - 12, 14), white, 5));
        shadow(c, frame.canvas, 0xffc840, {0, 0}, 2.4, 1.2);
        frame.canvas.put(c);
    });
    // Capturing by reference works because prizes() views a static array; references into a
    // temporary copy would dangle.
    for (const Prize& prize : prizes()) {
        gallery.add(prize.picture, [&prize](cairo_t* c, const Wanted& wanted) { prizePicture(c, prize, wanted.size); });
        gallery.add(prize.caption, [&prize](cairo_t* c, const Wanted& wanted) { prizeCaption(c, prize, wanted.size); });
    }
    // These pictures are shipped for all languages at once, so their names say the language.
    constexpr std::pair<const char*, const char*> languages[] = {{"congratulation_en", "eng"},
                                                                 {"congratulation_vi", "vi"},
                                                                 {"congratulation_cn", "zh-cn"},
                                                                 {"congratulation_id", "id"}};
    // The array ends with this function, but the lambda copies a pointer to a string literal,
    // which lives on.
    for (const auto& [name, language] : languages)
        gallery.add(name, [language = language](cairo_t* c, const Wanted& wanted) {
            congratulation(c, wordsOf("congratulation", language), wanted.size);
        });

    // The 12 is also passed to turningCoin below, so change both together.
    gallery.addClip("jackpot_coin_", 12,
                    [](cairo_t* c, const Wanted& wanted) { turningCoin(c, wanted.frame, 12, wanted.size); });
    gallery.addClip("light_", lightFrames,
                    [](cairo_t* c, const Wanted& wanted) { prizeLight(c, wanted.frame, wanted.size); });
    gallery.addClip("firework_", fireworkFrames,
                    [](cairo_t* c, const Wanted& wanted) { fireworks(c, wanted.frame, wanted.size); });
}

}  // namespace art
