// The ring that counts down at a shared table: a light runs round it once each second.
#include "records/skins/countdown.h"
#include "media/lobby/brandGallery.h"
#include "media/paint/Figure.h"

namespace art {

void addCountdown(Gallery& gallery) {
    constexpr Point middle{countdown::size.width / 2, countdown::size.height / 2};
    constexpr double track = 30;
    constexpr int frames = 14;
    gallery.add(countdown::ground.key, [=](cairo_t* c, const Wanted&) {
        Figure dial(c, Size{countdown::size.width, countdown::size.height});
        dial.add(matter::cast(metal::gold), ring(middle, 37, 33.5));
        dial.mark(disc(middle, 34), around(middle, 34, {0x1c2030, 0x06070e}));
        dial.mark(drawn(disc(middle, track), {0xffffff, .12}, 4.5));
        dial.canvas.put(c);
    });
    for (const countdown::Ring& one : countdown::rings)
        gallery.addClip(one.clip.prefix, frames, [=, colour = Colour(one.colour)](cairo_t* c, const Wanted& wanted) {
            // The 2. keeps the division out of whole numbers. Frame 0 already shows a fourteenth
            // of the circle; frame 6 gives (14. / 14 - .5) * pi = pi / 2, half a turn from the
            // start at -pi / 2; frame 13 gives 1.5 * pi, the closed ring.
            const double end = (2. * (wanted.frame + 1) / frames - .5) * pi;
            drawn(arc(middle, track, -pi / 2, end), colour, 4.5)(c);
            // The bright head is left out of the last frame, because the closed ring has no
            // leading end to mark.
            if (wanted.frame + 1 < frames) painted(disc(polar(middle, end, track), 3.2), mix(colour, white, .75))(c);
        });
}

}  // namespace art
