// Who comes to the yard for great moments: its dragon, grown up, and Tarquessel himself.
#include "media/boards/games/runlight_tarquessel/Cast.h"
#include "media/parts/Fur.h"
#include "media/parts/Folk.h"
#include "media/slots/games/cslot_tarquessel/Symbols.h"

namespace art::cslot_tarquessel {

void host(Figure& figure) { runlight_tarquessel::fighter(figure, runlight_tarquessel::costumeOf("WK"), "rest", 1); }

// From the tail on, so that the coils nearer to the head lie over the others.
static void dragonBody(Figure& figure, const Line& body, const std::function<double(int)>& thick) {
    constexpr int piece = 9;
    for (int from = 0; from + 1 < int(body.size()); from += piece) {
        const int to = std::min(from + piece + 3, int(body.size()) - 1);
        const Line part(body.begin() + from, body.begin() + to + 1);
        for (int i = from; i < to; i += 4) {
            const Point along = body[std::size_t(i + 1)] - body[std::size_t(i)],
                out = Point{along.y, -along.x} * (1 / std::max(.1, std::hypot(along.x, along.y)));
            figure.add(matter::hide, leaf(body[std::size_t(i)], body[std::size_t(i)] + out * (thick(i) * .95) - along, thick(i) * .2), 0xffb030);
        }
        figure.add(matter::hide, strand(part, thick(from), thick(to)), along(part.front(), part.back(), {0x18c088, 0x30e0a0}),
                   drawn(rungs(part, thick(from), thick(to), 4, .3), {0x087058, .6}, 2));
    }
}

static void maned(Figure& figure, Point face, double size, double gape) {
    mane(figure, {.centre = face, .width = 62 * size, .top = 58 * size, .bottom = 56 * size, .count = 22, .halfWidth = 9 * size,
                  .rootColour = 0xe87818, .tipColour = 0xffe070});
    Sculpture sculpture;
    youngHead(sculpture, Joint({face.x, face.y, 0}, {.turn = -.16, .tilt = .04}), 34 * size, 0, .4 + .6 * gape);
    sculpture.put(figure);
}

void grownDragon(Figure& figure, double way) {
    const Line path = placesAlong("-240,420 -120,340 20,180 150,90 290,110 360,210 300,300 190,290 170,190 260,130 330,150", 7);
    constexpr int length = 105;
    const int head = int(lerp(30, double(path.size()) - 1, way)), tail = std::max(0, head - length);
    const Line body(path.begin() + tail, path.begin() + head + 1);
    dragonBody(figure, body, [&](int i) { return 12 + 34 * std::sqrt(double(i) / double(body.size())); });
    maned(figure, path[std::size_t(head)], lerp(1.1, 2.1, smooth(.3, 1, way)), way);
    figure.outline({0x042c28, .95}, 1.6);
}

}  // namespace art::cslot_tarquessel
