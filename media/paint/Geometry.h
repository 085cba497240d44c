// Points, sizes and the arithmetic that drawing needs. x grows to the right, y downwards. The records have other types
// for places, which are plain data without arithmetic.
#pragma once

#include <algorithm>
#include <cmath>

namespace art {

constexpr double pi = 3.14159265358979323846;

struct Point {
    double x = 0, y = 0;

    friend Point operator+(Point a, Point b) { return {a.x + b.x, a.y + b.y}; }
    friend Point operator-(Point a, Point b) { return {a.x - b.x, a.y - b.y}; }
    friend Point operator*(Point a, double by) { return {a.x * by, a.y * by}; }
};

struct Size {
    double w, h;
};

struct Area {
    double x, y, w, h;

    Point middle() const { return {x + w / 2, y + h / 2}; }
    constexpr Area grown(double by) const { return {x - by, y - by, w + 2 * by, h + 2 * by}; }
};

inline double lerp(double a, double b, double t) { return a + (b - a) * t; }
inline Point between(Point a, Point b, double t) { return {lerp(a.x, b.x, t), lerp(a.y, b.y, t)}; }

// 0 below `from`, 1 above `to`, with a soft transition between them.
inline double smooth(double from, double to, double x) {
    x = std::clamp((x - from) / (to - from), 0., 1.);
    return x * x * (3 - 2 * x);
}

// Angles start at the right and run clockwise.
inline Point polar(Point centre, double angle, double distance) {
    return {centre.x + std::cos(angle) * distance, centre.y + std::sin(angle) * distance};
}
inline double angleOf(Point from, Point to) { return std::atan2(to.y - from.y, to.x - from.x); }
inline double distance(Point a, Point b) { return std::hypot(b.x - a.x, b.y - a.y); }

// The offset to a place on a dial. Angle 0 points up, and angles run clockwise.
inline Point dial(double angle, double distance) { return {distance * std::sin(angle), -distance * std::cos(angle)}; }

}  // namespace art
