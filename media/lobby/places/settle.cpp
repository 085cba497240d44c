#include "media/lobby/places/places.h"

namespace art {

void settle(Layer& picture, Scene scene, Colour panel) {
    const double top = scene == Scene::lobby ? 540 : 440;  // a lobby has words at its foot alone
    painted(plate(0, top, 960, 640 - top), down(top, 640, {{0, alpha(panel, 0)}, {1, alpha(panel, .5)}}))(picture);
    grade(picture, .14, 1.12, scene == Scene::lobby ? .12 : .18);
}

}  // namespace art
