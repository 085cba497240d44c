/*
 * Draws star coins from a ready-made face and a rim of shifted discs. `starCoin` lays the rim down
 * first and then the face, squashed by the tilt; `turningCoin` makes frames from it. The copies of
 * the face are made on first use and shared by later coins.
 */
#include "media/lobby/Coin.h"

namespace lobby {

using namespace art;

namespace {

const double faceRadius = 64;
const double thickness = .17;  // of the radius

Layer drawFace() {
    // `K` is shared by other drawing code, so it is put back once the large face is done.
    double before = K;
    K = 3;
    Layer l(-faceRadius, -faceRadius, 2 * faceRadius, 2 * faceRadius);
    clipped(l.c, disc({0, 0}, faceRadius), [](cairo_t* c) {
        coin(c, 0, 0, faceRadius);
        for (int i = 0; i < 72; i++) {  // milling
            double a = i * PI / 36;
            stroke(c, line({{54 * cos(a), 54 * sin(a)}, {62 * cos(a), 62 * sin(a)}}), plain(0x5e2c05, .35), 1.6);
        }
    });
    K = before;
    return l;
}

// Drawn once, large, and then only laid over at an angle; smaller coins take a smaller copy.
const Layer& face(double radius) {
    static const std::vector<Layer> copies = [] {
        std::vector<Layer> made{drawFace()};
        for (int i = 0; i < 3; i++) made.push_back(half(made.back()));
        return made;
    }();
    // Moves on while the next copy still has enough pixels for `radius` at the current `K`.
    size_t i = 0;
    while (i + 1 < copies.size() && copies[i + 1].k * faceRadius >= radius * K) i++;
    return copies[i];
}

void edge(cairo_t* c, double radius, double squash, double depth) {
    const double step = .8;
    for (double z = depth; z > 0; z -= step) {
        cairo_save(c);
        cairo_translate(c, z, 0);
        cairo_scale(c, squash, 1);
        fill(c, disc({0, 0}, radius), along({0, -radius}, {0, radius}, {0xc8801a, 0xffe08a, 0x9a5a10, 0xe0a030, 0x5e2c05}));
        cairo_restore(c);
    }
}

}  // namespace

void starCoin(cairo_t* c, P at, double radius, CoinPose pose) {
    // Never 0, since cairo can't draw with a scale of 0.
    double squash = std::max(.04, std::abs(std::cos(pose.tilt)));
    cairo_save(c);
    cairo_translate(c, at.x, at.y);
    cairo_rotate(c, pose.towards);
    edge(c, radius, squash, thickness * radius * std::abs(std::sin(pose.tilt)));
    cairo_scale(c, squash, 1);
    // Turns back by `towards`, so that the lean doesn't turn the star.
    cairo_rotate(c, pose.spin - pose.towards);
    cairo_scale(c, radius / faceRadius, radius / faceRadius);
    face(radius).put(c);
    cairo_restore(c);
}

Layer turningCoin(int frame, int frames, Size size) {
    Layer l = sheet(size);
    double angle = frame * PI / frames;  // both sides look alike
    // Past the upright edge the coin leans the other way, so its rim changes sides.
    starCoin(l.c, {size.w / 2, size.h / 2}, std::min(size.w, size.h) * .46, {angle, std::cos(angle) < 0 ? PI : 0});
    return l;
}

}  // namespace lobby
