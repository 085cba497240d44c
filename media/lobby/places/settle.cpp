#include "media/lobby/places/places.h"

namespace art {

void settle(Layer& picture, Scene scene, Colour panel) {
    const bool calm = scene == Scene::lobby;
    if (calm) {
        blur(picture, 1.3);
        painted(plate(0, 0, 960, 640),
                around({480, 250}, 760, {{0, alpha(panel, .16)}, {1, alpha(panel, .56)}}))(picture);
    }
    painted(plate(0, 440, 960, 200),
            down(440, 640, {{0, alpha(panel, 0)}, {1, alpha(panel, calm ? .8 : .5)}}))(picture);
    grade(picture, .16, 1.08, calm ? .3 : .26);
}

}  // namespace art
