#include "media/lobby/halls/halls.h"
#include "media/lobby/halls/HallLight.h"
#include "media/lobby/places/Motifs.h"
#include "media/lobby/places/places.h"
#include "media/parts/Scenery.h"

namespace art::hall {

namespace peacock {

constexpr Point root{480, 566};

// A peacock's spread tail: rows of feathers, the farthest of which reach beyond the picture.
void wheel(Layer& picture) {
    Figure p(picture, {0, 0, 960, 640});
    for (const auto& [reach, count, eye] : {std::tuple{660., 25, 34.}, {520., 23, 33.}, {390., 19, 31.}, {270., 15, 27.}, {170., 11, 21.}})
        for (int i = 0; i < count; ++i) {
            const double t = i / (count - 1.) * 2 - 1, angle = t * 1.62, length = reach * (1 + .18 * t * t);
            const Point tip = root + dial(angle, length + eye * .6);
            p.mark(leaf(root, tip, eye * 1.15), along(root, tip, {{0, 0x06283c}, {.55, i % 2 ? 0x0c5a5cu : 0x0a4a64u}, {1, i % 2 ? 0x1c9a80u : 0x147a94u}}));
            motif::eyedFeather(p, root, angle, length, eye);
        }
    p.canvas.put(picture);
}

}  // namespace peacock

void peacockWheel(Layer& picture, Scene scene) {
    if (beforeLobby(scene)) return peacockGarden(picture, scene);
    filled(around(peacock::root, 800, {{0, 0x0c6a80}, {.5, 0x0a2c5c}, {1, 0x060c30}}))(picture);
    peacock::wheel(picture);
    // The picture gets darker towards its edges, so that tiles stand out from it.
    filled(around(peacock::root, 640, {{0, {0x041c44, .1}}, {.5, {0x041c44, .62}}, {1, {0x020a28, .74}}}))(picture);
    shadeEdges(picture, 0x020a24, .5, {480, 380});
    glowSpot(picture, peacock::root, 380, {0x3ad0e0, .5});
    grade(picture, .06, 1.12, 0);
}

}  // namespace art::hall
