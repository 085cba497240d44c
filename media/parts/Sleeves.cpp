#include "media/parts/Sleeves.h"

#include "media/parts/Cloth.h"
#include "media/parts/Faces.h"
#include "media/sculpt/Sculpture.h"

namespace art {

namespace {

// How much two pixels differ in hue, whatever light lies on them; or as black does from white.
double unlike(std::uint32_t a, std::uint32_t b) {
    const auto channel = [](std::uint32_t pixel, int shift) { return double(pixel >> shift & 255); };
    const auto brightest = [&](std::uint32_t pixel) { return std::max({channel(pixel, 0), channel(pixel, 8), channel(pixel, 16), 1.}); };
    const double most = brightest(a), mostBelow = brightest(b);
    if (channel(b, 24) < 250) return 1;  // nothing lies there, or only an edge
    double other = std::abs(most / channel(a, 24) - mostBelow / channel(b, 24));
    for (int shift = 0; shift < 24; shift += 8) other = std::max(other, std::abs(channel(a, shift) / most - channel(b, shift) / mostBelow));
    return other;
}

// Leaves out the beginning of a limb where what lies below has its colour.
void melt(Layer& limb, const Layer& below, Point root, double reach) {
    const PixelBox box = limb.boxOn(below);
    for (int y = 0; y < limb.rows(); y++) {
        std::uint32_t* pixels = limb.row(y);
        const std::uint32_t* under = below.row(y + box.top) + box.left;
        for (int x = 0; x < limb.columns(); x++) {
            const double far = distance(root, limb.unitsAt(x + .5, y + .5)) / reach;
            if (far >= 1 || pixels[x] == 0) continue;
            const double kept = std::max(smooth(.45, 1, far), smooth(.3, .5, unlike(pixels[x], under[x])));
            std::uint32_t faded = 0;
            for (int shift = 0; shift < 32; shift += 8) faded |= std::uint32_t((pixels[x] >> shift & 255) * kept) << shift;
            pixels[x] = faded;
        }
    }
    limb.changed();
}

// A limb without an edge where it leaves the trunk; `width` is its own there.
void grow(Figure& figure, Layer limb, const Bend& bones, double width) {
    const Point within = polar(bones.shoulder, angleOf(bones.shoulder, bones.elbow), -width * .4);
    Layer free = limb;  // its shadow falls further out
    fade(free, filled(around(within, width * 1.9, {{.25, {0, 0}}, {1, black}})));
    melt(limb, figure.canvas, within, 1.1 * width);
    figure.stand(free);
    figure.mark([&](cairo_t* c) { limb.put(c); });
}

// Cloth is wider than the arm in it, and gathers in the elbow's bend.
class Sleeve {
public:
    Sleeve(const Figure& figure, Sculpture& sculpture, const DressedArm& arm, const Joints& joints);

private:
    void gather();
    void hang();
    void end(Sculpture& sculpture);

    const DressedArm& arm;
    const Joints joints;
    bool bent;  // it reaches beyond the elbow
    Vec knee, hem;
    double open;
    Mass& cloth;
    const Print print;
};

Sleeve::Sleeve(const Figure& figure, Sculpture& sculpture, const DressedArm& arm, const Joints& joints)
    : arm(arm), joints(joints), open(arm.width * lerp(.6, .4, arm.covered) * arm.flare), cloth(sculpture.mass(finishOf(arm.weave), arm.width * .3)),
      print(printed(figure, filled(arm.cloth))) {
    const auto& [shoulder, elbow, wrist] = joints;
    const double wide = arm.width * .62;
    bent = arm.covered > .55;
    hem = bent ? between(elbow, wrist, 2 * arm.covered - 1) : between(shoulder, elbow, std::min(.86, 2 * arm.covered));
    knee = bent ? elbow : hem;
    const double atElbow = bent ? lerp(wide, open, .35) : open;
    cloth.limb(bent ? elbow : shoulder, bent ? atElbow : wide, hem, open, plain(arm.weave));
    end(sculpture);
    if (bent) {
        cloth.on({}).blend(arm.width * .3).limb(shoulder, wide, elbow, atElbow, plain(arm.weave));
        gather();
    }
    hang();
    cloth.on({}).pattern(print);
}

void Sleeve::gather() {
    const auto& [shoulder, elbow, wrist] = arm.bones;
    const double inner = angleOf(elbow, between(shoulder, wrist, .5)), w = arm.width;
    const Point pit = polar(elbow, inner, w * .5);
    for (const double fan : {-1.05, -.1, .8}) fold(cloth, print, polar(pit, inner + pi + fan, w * .04), polar(pit, inner + pi + fan, w * .8), w * .2);
}

void Sleeve::hang() {
    const Point from{joints.shoulder.x, joints.shoulder.y}, to{knee.x, knee.y};
    const double w = arm.width, way = angleOf(from, to), low = std::cos(way) > 0 ? pi / 2 : -pi / 2;
    for (const double along : {.2, .52}) {
        const Point middle = between(from, to, along);
        fold(cloth, print, polar(middle, way + low, w * .6), polar(polar(middle, way, w * .6), way - low, w * .2), w * .2);
    }
}

// Cut straight across, and dark within.
void Sleeve::end(Sculpture& sculpture) {
    Joint out(hem);  // its y leaves the sleeve
    out.y = unit(hem - (bent ? joints.elbow : joints.shoulder));
    out.x = unit(cross(out.y, {0, 0, 1}));
    out.z = cross(out.x, out.y);
    const double room = open * 1.3;
    const Colour inside = print(hem, plain(arm.weave)) * .35;
    cloth.blend(0).on(out).hollow(plate(-room, 0, 2 * room, room * 1.2), room, -room, inside).hollow({}, Vec{.84, .7, .84} * open, inside);
    if (arm.cuff.a <= 0) return;
    const double radius = open * 1.1, deep = arm.width * .17;
    sculpture.mass(finishOf(arm.weave), 0).on(out).turnery(plate(radius * .78, -deep, radius * .22, deep * 1.3, deep * .3), {}, arm.cuff);
}

}  // namespace

void dressedArm(Figure& figure, const DressedArm& arm) {
    Sculpture sculpture;
    Mass& skin = sculpture.mass(finish::skin);
    Joints joints = inSpace(arm.bones, arm.width);
    if (arm.covered >= 1) joints.wrist.z = 0;  // nobody shall look into the sleeve
    if (arm.covered <= .55) art::arm(skin, joints, arm.width, arm.skin);
    else if (arm.covered < 1) skin.limb(between(joints.elbow, joints.wrist, .5), arm.width * .33, joints.wrist, arm.width * .25, arm.skin);
    if (arm.grasp != Grasp::none) hand(skin, arm.hand, arm.grasp, joints.wrist.z);
    if (arm.covered > 0) Sleeve(figure, sculpture, arm, joints);
    Layer whole = sculpture.render(figure.canvas);
    grow(figure, whole, arm.bones, arm.width * 1.2);
    if (arm.grasp == Grasp::none) return;
    const Point palm = polar(arm.hand.wrist, arm.hand.angle, arm.hand.length * .5);
    fade(whole, painted(disc(palm, arm.hand.length * .6), black));
    figure.mark([&](cairo_t* c) { whole.put(c); });  // a hand that comes back lies before the shoulder
}

void flyingSilk(Figure& figure, const Line& way, double width, Colour hem, double turns) {
    const Line spine = placesAlong(way, width * .2);
    const auto last = spine.size() - 1;
    Matter light = matter::silk;
    light.relief = Relief::bevelled;
    light.edge = width * .16;
    Line border[5];  // lines along the silk, from one edge to the other
    for (std::size_t i = 0; i <= last; i++) {
        const double t = double(i) / double(last), across = angleOf(spine[i > 0 ? i - 1 : 0], spine[std::min(i + 1, last)]) + pi / 2;
        const double half = width * lerp(.34, .62, t) * (.62 + .38 * std::cos(t * turns * 2 * pi));
        for (int k = 0; k < 5; k++) border[k].push_back(polar(spine[i], across, half * (k / 2. - 1)));
    }
    Line outline = border[0];
    outline.back().corner = outline.front().corner = true;
    outline.insert(outline.end(), border[4].rbegin(), border[4].rend());
    outline.back().corner = true;
    outline[border[0].size()].corner = true;
    Tones shades;
    for (int i = 0; i <= 16; i++) shades.push_back({i / 16., mix(0xb4bce8, 0xffffff, .5 + .5 * std::cos(i / 16. * turns * 2 * pi + .7))});
    figure.add(light, blob(outline), along(spine.front(), spine.back(), shades),
               all({drawn(curve(border[1]), {0x7880c8, .35}, width * .05), drawn(curve(border[2]), {0xe080b0, .3}, width * .05),
                    drawn(curve(border[3]), {0x7880c8, .35}, width * .05), drawn(curve(border[0]), hem, width * .14),
                    drawn(curve({border[0].back(), border[4].back()}), hem, width * .3)}));
}

}  // namespace art
