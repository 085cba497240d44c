// A rounded cube, drawn by tracing four rays of sight for each pixel.
#include "media/tables/Die.h"

#include <array>
#include <optional>

#include "media/paint/Shape.h"

namespace art {

namespace {

// A place or direction in space. Indices wrap around, so `axis + 1` and `axis + 2` are always the
// two other axes: for axis 2 they are 0 and 1. An index mustn't be negative.
struct Vector {
    std::array<double, 3> parts{};

    double& operator[](int i) { return parts[std::size_t(i % 3)]; }
    double operator[](int i) const { return parts[std::size_t(i % 3)]; }
    friend Vector operator+(Vector a, Vector b) { return {{a[0] + b[0], a[1] + b[1], a[2] + b[2]}}; }
    friend Vector operator*(Vector a, double by) { return {{a[0] * by, a[1] * by, a[2] * by}}; }
};

double dot(Vector a, Vector b) { return a[0] * b[0] + a[1] * b[1] + a[2] * b[2]; }
Vector cross(Vector a, Vector b) {
    return {{a[1] * b[2] - a[2] * b[1], a[2] * b[0] - a[0] * b[2], a[0] * b[1] - a[1] * b[0]}};
}
Vector normal(Vector a) { return a * (1 / std::sqrt(dot(a, a))); }

// Half the width of the core is .39, and the coat brings the cube to .56, in units of the radius
// it's drawn with.
constexpr double rounding = .17, core = .56 - rounding;  // the cube is a smaller cube, the core, with a round coat

// The directions of the faces 1 to 6. Opposite faces add up to 7.
const Vector faces[] = {{}, {{0, 0, 1}}, {{0, 1, 0}}, {{1, 0, 0}}, {{-1, 0, 0}}, {{0, -1, 0}}, {{0, 0, -1}}};

// The index is the number of pips, so entry 0 is empty and only fills the place.
const std::vector<Point> diePips[] = {{},
                                      {{0, 0}},
                                      {{-1, -1}, {1, 1}},
                                      {{-1, -1}, {0, 0}, {1, 1}},
                                      {{-1, -1}, {1, -1}, {-1, 1}, {1, 1}},
                                      {{-1, -1}, {1, -1}, {0, 0}, {-1, 1}, {1, 1}},
                                      {{-1, -1}, {1, -1}, {-1, 0}, {1, 0}, {-1, 1}, {1, 1}}};

struct Surface {
    Colour colour;
    Vector normal;
};

class Cube {
public:
    // Turns lamp, eye and sky into the cube's own directions once, so that the cube itself stays
    // square to the axes and the tracing is simple. `top` must be from 1 to 6, as entry 0 of
    // `faces` has no direction. Only a reference to `look` is kept, so it must outlive the cube.
    Cube(int top, const DieLook& look, double turn) : look(look), up(faces[top]), turn(turn) {
        // Any axis square to `up` will do: x, unless the top is 3 or 4, which lie on x themselves.
        // For a top of 1, `ahead` becomes the direction of face 2.
        right = std::abs(up[0]) > .5 ? Vector{{0, 1, 0}} : Vector{{1, 0, 0}};
        ahead = cross(up, right);
        const Light light;
        lamp = fromScreen(normal({{light.x, light.y, light.z}}));
        eye = fromScreen({{0, 0, 1}});
        half = normal(lamp + eye);
        sky = fromScreen({{0, -1, 0}});
    }

    // The colour at a place on the screen; empty if the cube isn't there.
    std::optional<Colour> seenAt(double x, double y) const {
        const std::optional<Vector> hit = met(fromScreen({{x, y, 2}}));
        if (!hit) return {};
        return shaded(surfaceAt(*hit));
    }

private:
    // Converts a direction on the screen (right, down, towards the eye) into one of the cube.
    Vector fromScreen(Vector p) const {
        // Tilts by `lookDown` first, then turns about the upright axis. The screen's y grows
        // downwards, hence the minus. For .92 the direction to the eye, {0, 0, 1}, gets a height
        // of .80 and .61 towards the viewer.
        const double high = -p[1] * std::cos(look.lookDown) + p[2] * std::sin(look.lookDown),
                     near = p[1] * std::sin(look.lookDown) + p[2] * std::cos(look.lookDown);
        const double across = p[0] * std::cos(turn) + near * std::sin(turn),
                     along = -p[0] * std::sin(turn) + near * std::cos(turn);
        return right * across + ahead * along + up * high;
    }

    // The way from the nearest point of the core to `p`. Its length less `rounding` is the
    // distance to the surface, and its direction is the surface's normal. For {.56, .1, 0} it's
    // {.17, 0, 0}, so the distance is 0. Inside the core it's zero and has no direction, but rays
    // start outside and stop at the coat.
    static Vector fromCore(Vector p) {
        Vector out;
        for (int i = 0; i < 3; i++) out[i] = std::copysign(std::max(0., std::abs(p[i]) - core), p[i]);
        return out;
    }

    // Follows the ray in steps as long as the distance to the surface, so that the ray never passes through it.
    std::optional<Vector> met(Vector from) const {
        double travelled = 0;
        // Rays start 2 in front of the centre, so 4 takes them well past the cube, whose corners
        // are .85 from the centre. A ray that needs more than 48 steps counts as a miss.
        for (int i = 0; i < 48 && travelled < 4; i++) {
            const Vector place = from + eye * -travelled, out = fromCore(place);
            const double remaining = std::sqrt(dot(out, out)) - rounding;
            if (remaining < .001) return place;
            travelled += remaining;
        }
        return {};
    }

    Surface surfaceAt(Vector place) const {
        const Hue& hue = look.hue;
        Surface surface{mix(hue.body, hue.light, .06), normal(fromCore(place))};
        int axis = 0, face = 0;
        for (int i = 1; i < 3; i++)
            if (std::abs(place[i]) > std::abs(place[axis])) axis = i;
        // The longest part of `place` tells the axis, and its sign the face. At {.2, -.56, .1} the
        // axis is 1; face 5 gives .56 and face 2 gives -.56, so it's 5.
        for (int i = 1; i <= 6; i++)
            if (faces[i][axis] * place[axis] > .1) face = i;
        const double fromMiddle = std::hypot(place[axis + 1], place[axis + 2]);
        surface.colour = mix(surface.colour, toneAt({{0, hue.light}, {.55, hue.body}, {1, hue.deep}}, fromMiddle / .7), look.glow);
        // Faces count from 1 and pictures from 0, so a list that isn't empty needs all six.
        if (!look.pictures.empty()) return {pictured(look.pictures[std::size_t(face - 1)], place, surface.colour), surface.normal};
        const double size = face == 1 ? .15 : .104;
        for (Point pip : diePips[face]) {
            const double x = place[axis + 1] - pip.x * .27, y = place[axis + 2] - pip.y * .27,
                         away = std::hypot(x, y) / size;
            if (away >= 1) continue;
            // A pip is a hollow with a dark rim.
            surface.colour = away > .86 ? hue.deep * .8 : face % 3 == 1 ? look.luckyPip : look.pip;
            // The normal leans towards the pip's middle, more so near the rim. As .5625 is .75
            // squared, its length stays 1: at `away` = .8 it's .6 sideways and .8 outwards.
            surface.normal[axis] = std::copysign(std::sqrt(1 - .5625 * away * away), place[axis]);
            surface.normal[axis + 1] = -x / size * .75;
            surface.normal[axis + 2] = -y / size * .75;
        }
        return surface;
    }

    // The colour of a face that shows a picture. The picture stands upright on the sides, and faces the viewer on top.
    Colour pictured(const Layer& picture, Vector place, Colour ground) const {
        const double across = dot(place, right), along = dot(place, ahead), high = dot(place, up);
        const Point on = high > std::max(std::abs(across), std::abs(along)) ? Point{across, along}
                         : std::abs(along) > std::abs(across)               ? Point{across, -high}
                                                                            : Point{across > 0 ? -along : along, -high};
        const int column = int((on.x / 1.02 + .5) * picture.columns()), row = int((on.y / 1.02 + .5) * picture.rows());
        if (column < 0 || row < 0 || column >= picture.columns() || row >= picture.rows()) return ground;
        const std::uint32_t pixel = picture.row(row)[column];
        const Colour paint = Colour(pixel & 0xffffff) * .78;  // dimmed, since the lamp would bleach the picture
        // The pixel's colour is already multiplied by its opacity, as is usual in Cairo's images,
        // so only the ground has to be weighted here.
        const Colour under = ground * (1 - (pixel >> 24) / 255.);
        return {paint.r + under.r, paint.g + under.g, paint.b + under.b};
    }

    Colour shaded(const Surface& s) const {
        const Light light;
        // Light reaches a little round the edge: a surface square to the lamp's direction still
        // gets .3 / 1.3 = .23, and it fades to 0 only at -.3. `upward` runs from 0, facing down,
        // to 1, facing the sky.
        const double direct = std::max(0., (dot(s.normal, lamp) + .3) / 1.3), upward = .5 + .5 * dot(s.normal, sky);
        const double gleam = std::pow(std::max(0., dot(s.normal, half)), 40) * .75;
        const double edge = std::pow(1 - std::max(0., dot(s.normal, eye)), 3) * .5 * upward;
        auto channel = [&](double body, double ground, double sky, double key, double rim) {
            // `sky` is here the light's colour and hides the member of that name. The sum can
            // exceed 1, so it's capped before the glow is mixed in.
            const double lit = body * (.62 * lerp(ground, sky, upward) + .78 * direct * key) + gleam * key + edge * rim;
            return lerp(std::min(1., lit), body * (.8 + .2 * upward), look.glow);
        };
        return {channel(s.colour.r, light.ground.r, light.sky.r, light.key.r, light.rim.r),
                channel(s.colour.g, light.ground.g, light.sky.g, light.key.g, light.rim.g),
                channel(s.colour.b, light.ground.b, light.sky.b, light.key.b, light.rim.b)};
    }

    const DieLook& look;
    Vector up, right, ahead;  // directions of the cube
    double turn;
    Vector lamp, eye, half, sky;
};

}  // namespace

const std::vector<Point>& pipsOf(int face) { return diePips[face]; }

// One unit of the cube is `radius`, so even a corner, .85 from the centre, stays within the layer
// however the die is turned.
void dieInTheAir(cairo_t* c, Point at, double radius, int top, const DieLook& look, double turn) {
    const Cube cube(top, look, turn);
    Layer layer(c, Area{at.x, at.y, 0, 0}.grown(radius));
    for (int row = 0; row < layer.rows(); row++) {
        std::uint32_t* pixels = layer.row(row);
        for (int column = 0; column < layer.columns(); column++) {
            double r = 0, g = 0, b = 0, covered = 0;
            for (Point part : {Point{.25, .25}, {.75, .25}, {.25, .75}, {.75, .75}}) {
                const Point place = (layer.unitsAt(column + part.x, row + part.y) - at) * (1 / radius);
                const std::optional<Colour> seen = cube.seenAt(place.x, place.y);
                if (!seen) continue;
                r += seen->r, g += seen->g, b += seen->b, covered++;
            }
            // Four rays add up to 4 at most, and 4 * 63.75 is 255. Rays that miss add neither
            // colour nor cover, so the colours come out multiplied by the opacity: two hits give a
            // cover of 127. A colour part above 1 could spill into the next channel.
            auto byte = [](double sum) { return std::uint32_t(sum * 63.75); };
            pixels[column] = byte(covered) << 24 | byte(r) << 16 | byte(g) << 8 | byte(b);
        }
    }
    layer.changed();
    layer.put(c);
}

// The shadow is a soft disc, flattened to .62 and moved down and slightly right. It's drawn first,
// so that the die covers its middle.
void die(cairo_t* c, Point at, double radius, int top, const DieLook& look, double turn) {
    const Tones soft{{0, {0x01020a, .75}}, {.6, {0x01020a, .32}}, {1, {0x01020a, 0}}};
    placed(painted(disc({0, 0}, .98), around({0, 0}, .3, .98, soft)), at + Point{.06, .36} * radius, radius,
           radius * .62)(c);
    dieInTheAir(c, at, radius, top, look, turn);
}

}  // namespace art
