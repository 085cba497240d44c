/*
 * Draws a long flying dragon along a line, from the tail forwards, so that parts nearer to the
 * head cover the others. The spine is first cut into evenly spaced places, and width, direction,
 * comb, belly and legs are worked out from a place's number. The legs go in between pieces of the
 * body, and the head is stamped on last, over the neck.
 */
#include "media/parts/Dragons.h"

#include "media/paint/Noise.h"
#include "media/parts/Fur.h"
#include "media/parts/Jaws.h"
#include "media/parts/Scales.h"

namespace art {

void skyDragon(Figure& figure, const SkyDragon& look, const Line& spine, double thick, double headSize) {
    const Line path = placesAlong(spine, thick * .22);
    const int count = int(path.size());
    // Before the taper the width is .74 of `thick` at the neck, 1.08 at about .28 of the way, and
    // .74 again from .56 on. The second factor then thins the tail.
    const auto widthAt = [&](int i) {
        const double along = double(i) / count;
        return thick * (.74 + .34 * std::sin(pi * std::min(1., along * 1.8))) * (1 - .86 * smooth(.45, 1, along));
    };
    // The side of the comb. With the head to the right of the tail, `on` points to (1, 0) and this
    // gives (0, -1), which is up; a spine running the other way has its comb below. The lower
    // bound of .1 avoids a division by zero where neighbours coincide.
    const auto outwards = [&](int i) {
        const Point on = path[std::size_t(std::max(0, i - 1))] - path[std::size_t(std::min(count - 1, i + 1))];
        return Point{on.y, -on.x} * (1 / std::max(.1, std::hypot(on.x, on.y)));
    };
    // Made once and shared by the legs and the pieces of the body.
    const Drawing scaly = scales({0, 0}, {960, 640}, thick * .2, 0, [&](Point at) { return mix(look.hide.body, look.hide.light, noise(at.x / 24,
        at.y / 24) * .75); });
    const auto leg = [&](int i, double side, Point knee, Point paw) {
        const Point hip = path[std::size_t(i)] + outwards(i) * (widthAt(i) * .2 * side);
        for (const double toe : {-.9, -.3, .3, .9})
            figure.add(matter::horn, leaf(paw, polar(paw, angleOf(knee, paw) + toe, thick * .7), thick * .11, thick * .1), look.belly);
        for (const double tuft : {-.5, 0., .5}) lock(figure, {knee, polar(knee, angleOf(paw, knee) + tuft, thick * .9), thick * .18, thick * tuft * .2,
            look.flame, look.tip});
        figure.add(matter::enamel, together({strand({hip, knee, paw}, thick * .72, thick * .3), disc(paw, thick * .23)}), look.hide.body, scaly);
    };
    // Draws one leg on the belly's side, its knee towards the tail and its paw towards the head.
    // Two places on either side are read, so a dragon with legs needs at least 9: .24 * 9 gives
    // place 2, and .6 * 9 gives 5.
    const auto pair = [&](double along) {
        const int i = int(along * count);
        const Point at = path[std::size_t(i)], out = outwards(i), on = path[std::size_t(i - 2)] - path[std::size_t(i + 2)],
                    ahead = on * (1 / std::hypot(on.x, on.y));
        leg(i, -1, at - out * (thick * 1.0) - ahead * (thick * .3), at - out * (thick * 1.25) + ahead * (thick * .75));
    };
    const Point end = path.back();
    for (const double angle : {-.9, .9, -.45, .45, 0.})
        lock(figure, {end, polar(end, angleOf(path[std::size_t(count - 5)], end) + angle, thick * (1.5 - .5 * std::abs(angle))), thick * .2, thick * .12 * angle,
            look.flame, look.tip});
    // The body is drawn in pieces with the legs between them; without legs in one piece.
    const int piece = look.legs ? 7 : count;
    // Starting from count - 2 leaves at least two places for the last piece. With 30 places and
    // legs, pieces start at 28, 21, 14, 7 and 0.
    for (int from = (count - 2) / piece * piece; from >= 0; from -= piece) {
        // Two extra places overlap the piece behind and hide the seam.
        const int to = std::min(from + piece + 2, count - 1);
        // A leg comes before its own piece, which covers the hip, but after the pieces nearer to
        // the tail.
        for (const double along : {.24, .6})
            if (look.legs && int(along * count) >= from && int(along * count) < from + piece) pair(along);
        // Stops at from + piece, not at `to`, so that no spike of the overlap is drawn twice. The
        // body follows and covers the roots.
        for (int i = std::min(to, from + piece); i > from; --i) {
            const Point root = path[std::size_t(i)], tip = root + outwards(i) * (widthAt(i) * .98) + (path[std::size_t(i)] - path[std::size_t(i - 1)]) * 1.8;
            figure.add(matter::horn, leaf(root, tip, widthAt(i) * .17), art::along(root, tip, {{0, look.flame}, {1, look.tip}}));
        }
        Line back, belly, under;
        for (int i = from; i <= to; ++i) back.push_back(path[std::size_t(i)] + outwards(i) * (widthAt(i) * .5)),
            under.push_back(path[std::size_t(i)] - outwards(i) * (widthAt(i) * .16));
        for (int i = to; i >= from; --i) belly.push_back(path[std::size_t(i)] - outwards(i) * (widthAt(i) * .5));
        figure.add(matter::enamel, blob(joined({back, belly})), look.hide.body, scaly);
        figure.mark(painted(blob(joined({under, belly})), look.belly, [&](cairo_t* c) {
            for (int i = from; i <= to; ++i) {
                const Point at = path[std::size_t(i)];
                drawn(curve({at, at - outwards(i) * widthAt(i)}), {0x8a4a10, .7}, 1.2)(c);
            }
        }));
    }
    // cairo cannot scale by 0, so this must come before the stamp.
    if (headSize == 0) return;
    figure.stamp([&](cairo_t* c) {
        // Puts the point (78, 104) of the head's drawing on the start of the spine. The shift is
        // made before the scaling and so has to be multiplied by headSize itself.
        cairo_translate(c, path[0].x - 78 * headSize, path[0].y - 104 * headSize);
        cairo_scale(c, headSize, headSize);
        Figure head(c, Area{-10, -10, 230, 200});
        dragonHead(head, look.hide, look.closed);
        head.canvas.put(c);
    });
}

}  // namespace art
