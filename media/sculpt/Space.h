// Places in space: x to the right, y down, z towards the viewer, in the picture's units.
#pragma once

#include <algorithm>
#include <cmath>

namespace art {

struct Vec {
    double x = 0, y = 0, z = 0;

    friend constexpr Vec operator+(Vec a, Vec b) { return {a.x + b.x, a.y + b.y, a.z + b.z}; }
    friend constexpr Vec operator-(Vec a, Vec b) { return {a.x - b.x, a.y - b.y, a.z - b.z}; }
    friend constexpr Vec operator*(Vec a, double by) { return {a.x * by, a.y * by, a.z * by}; }
    friend constexpr double dot(Vec a, Vec b) { return a.x * b.x + a.y * b.y + a.z * b.z; }
    friend constexpr Vec cross(Vec a, Vec b) {
        return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
    }
    friend double length(Vec v) { return std::sqrt(dot(v, v)); }
    friend Vec unit(Vec v) { return v * (1 / std::max(1e-12, length(v))); }
    friend constexpr Vec between(Vec a, Vec b, double t) { return a + (b - a) * t; }
};

struct Turn {
    double turn = 0;  // to the right
    double nod = 0;   // down
    double tilt = 0;  // clockwise
};

// What hangs on a joint moves and turns with it: a head on its neck, an eye in its head.
class Joint {
public:
    Joint() = default;
    Joint(Vec at, Turn by = {}) : origin(at), x(turned({1, 0, 0}, by)), y(turned({0, 1, 0}, by)), z(turned({0, 0, 1}, by)) {}

    Joint at(Vec place, Turn by = {}) const {
        const Joint inner(place, by);
        Joint result;
        result.origin = out(place);
        result.x = along(inner.x), result.y = along(inner.y), result.z = along(inner.z);
        return result;
    }

    Vec out(Vec place) const { return origin + along(place); }  // from this joint's places to those of the whole
    Vec in(Vec place) const {
        place = place - origin;
        return {dot(place, x), dot(place, y), dot(place, z)};
    }
    Vec along(Vec way) const { return x * way.x + y * way.y + z * way.z; }

    Vec origin, x{1, 0, 0}, y{0, 1, 0}, z{0, 0, 1};

private:
    static Vec turned(Vec p, Turn by) {
        double c = std::cos(by.tilt), s = std::sin(by.tilt);
        p = {c * p.x - s * p.y, s * p.x + c * p.y, p.z};
        c = std::cos(by.nod), s = std::sin(by.nod);
        p = {p.x, c * p.y + s * p.z, c * p.z - s * p.y};
        c = std::cos(by.turn), s = std::sin(by.turn);
        return {c * p.x + s * p.z, p.y, c * p.z - s * p.x};
    }
};

}  // namespace art
