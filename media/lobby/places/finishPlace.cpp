#include "media/lobby/places/places.h"

namespace art {

// Makes the scenery a little blurred in the middle, so that icons and tiles stand out from it. Its edges stay sharp.
static void quieten(Layer& picture, Scene scene, Colour panel) {
    Layer soft = picture, buttons = picture.blank();
    blur(soft, scene == Scene::home ? 1 : 1.6);
    filled(alpha(panel, scene == Scene::home ? .16 : .1))(soft);
    painted(plate(176, 120, 608, 440), white)(buttons);
    blur(buttons, 14);
    fade(soft, [&](cairo_t* c) { buttons.put(c); });
    soft.put(picture);
}

void finishPlace(Layer& picture, Scene scene, Colour panel) {
    if (scene == Scene::lobby || scene == Scene::home) quieten(picture, scene, panel);
    const double top = scene == Scene::lobby ? 540 : 440;  // a lobby has words only at the bottom
    painted(plate(0, top, 960, 640 - top), down(top, 640, {{0, alpha(panel, 0)}, {1, alpha(panel, scene == Scene::login ? .14 : .5)}}))(picture);
    grade(picture, .14, 1.12, scene == Scene::lobby ? .12 : .18);
}

}  // namespace art
